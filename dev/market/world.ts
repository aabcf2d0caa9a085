import type { ClassStatus } from '@/api/records'
import { ANY_LESSON, PRIVATE_COURSE, TYPE_STUDENT, type RoleCode } from '@/app/constants/codes'
import { categories } from './catalogue'
import { createClasses, createLessons } from './classes'
import { createCourses } from './courses'
import { createEnrolments, createReviews, createSwaps } from './enrolments'
import { createStudents, createTeachers } from './members'
import { createBroadcasts, createNotifications, createRooms } from './messages'
import { createPlans, createStatements } from './money'
import { regions } from './places'
import { createResumes } from './resumes'
import { createGifts, createRedemptions, stores } from './rewards'
import type { Course, CourseClass, Enrolment, Payment, Session, Upload } from './types'

/** Everything the marketplace knows, made anew around the present day. */
export class World {
  readonly regions = regions
  readonly categories = categories
  readonly stores = stores
  students = createStudents()
  teachers = createTeachers()
  resumes = createResumes()
  courses = createCourses()
  classes = createClasses()
  lessons = createLessons()
  enrolments = createEnrolments(this.courses, this.classes, this.lessons)
  swaps = createSwaps(this.enrolments)
  reviews = createReviews()
  rooms = createRooms(this.lessons)
  notifications = createNotifications(
    this.enrolments
      .filter(({ status }) => status === '1')
      .map(row => ({
        id: row.id,
        classId: row.classId,
        teacherId: this.courseOf(row).teacherId,
        name: this.student(row.studentId).firstName,
      })),
  )
  broadcasts = createBroadcasts()
  gifts = createGifts()
  redemptions = createRedemptions()
  plans = createPlans()
  statements = createStatements(
    this.enrolments
      .filter(({ isPaidOut }) => isPaidOut)
      .map(row => {
        const { id: courseId, teacherId } = this.courseOf(row)
        return { ...row, courseId, teacherId, name: this.nameOf(row) }
      }),
  )
  payments: Payment[] = []
  /** Classes that students have complained about. */
  reports: { studentId: string; classId: string }[] = []
  sessions: Session[] = []
  uploads: Upload[] = []

  // By id. A missing row ends the request with a refusal.
  student(id: string) {
    return byId(this.students, id)
  }
  teacher(id: string) {
    return byId(this.teachers, id)
  }
  account(role: RoleCode, id: string) {
    return role === TYPE_STUDENT ? this.student(id) : this.teacher(id)
  }
  course(id: string) {
    return byId(this.courses, id)
  }
  courseClass(id: string) {
    return byId(this.classes, id)
  }
  lesson(id: string) {
    return byId(this.lessons, id)
  }
  enrolment(id: string) {
    return byId(this.enrolments, id)
  }
  resume(id: string) {
    return byId(this.resumes, id)
  }
  plan(id: string) {
    return byId(this.plans, id)
  }
  district(id: string) {
    const districts = this.regions.flatMap(region => region.districts)
    return byId(districts, id)
  }

  // From one row to its neighbours.
  regionOf(districtId: string) {
    return this.regions.find(({ districts }) => districts.some(({ id }) => id === districtId)) ?? this.regions[0]
  }
  /** The student of an enrolment or a review. */
  nameOf({ studentId }: { studentId: string }) {
    const { firstName, lastName } = this.student(studentId)
    return `${firstName} ${lastName}`
  }
  /** The course of an enrolment, a lesson, a review, a room: of whatever belongs to a class. */
  courseOf({ classId }: { classId: string }) {
    return this.course(this.courseClass(classId).courseId)
  }
  classesOf(course: Course) {
    return this.classes.filter(({ courseId }) => courseId === course.id)
  }
  /** The class's own lessons, in the order in which they are held. One that was called off goes, unless all were. */
  lessonsOf(courseClass: CourseClass) {
    const own = this.allLessonsOf(courseClass).filter(({ isExtra }) => !isExtra)
    const held = own.filter(({ cancelled }) => !cancelled)
    return held.length ? held : own
  }
  /** Also those that were called off, and the times that swaps have added. */
  allLessonsOf({ id }: CourseClass) {
    return this.lessons.filter(({ classId }) => classId === id).sort((one, other) => +one.start - +other.start)
  }
  enrolmentsIn({ id }: CourseClass) {
    return this.enrolments.filter(({ classId }) => classId === id)
  }
  /** The enrolments that take up a place: paid for, confirmed or finished. */
  placesTaken(courseClass: CourseClass) {
    return this.enrolmentsIn(courseClass).filter(hasPlace)
  }
  /** A class's places, and how many are taken. Where students choose single lessons, each of `lessons` has its own. */
  countPlaces(courseClass: CourseClass, lessons = this.lessonsOf(courseClass)) {
    if (this.course(courseClass.courseId).type !== ANY_LESSON)
      return { vacancy: courseClass.vacancy, taken: this.placesTaken(courseClass).length }
    const chosen = this.enrolments.filter(hasPlace).flatMap(({ lessonIds }) => lessonIds)
    return {
      vacancy: lessons.reduce((sum, { vacancy }) => sum + vacancy, 0),
      taken: chosen.filter(lessonId => lessons.some(({ id }) => id === lessonId)).length,
    }
  }
  countTaken(courseClass: CourseClass) {
    return this.countPlaces(courseClass).taken
  }
  reviewsOf(course: Course) {
    return this.reviews.filter(review => this.courseOf(review) === course)
  }

  /** Not started, ongoing or finished by the lessons' times, unless the class has a status of its own. */
  statusOf(courseClass: CourseClass): ClassStatus {
    if (courseClass.fixedStatus) return courseClass.fixedStatus
    if (this.course(courseClass.courseId).type === PRIVATE_COURSE) return '2'
    const lessons = this.lessonsOf(courseClass)
    if (lessons.length && lessons.every(({ cancelled }) => cancelled)) return '3'
    const now = new Date()
    if (lessons.every(({ end }) => end < now)) return '1'
    return lessons.some(({ start }) => start <= now) ? '2' : '0'
  }
  /** Approved, and neither finished nor called off. */
  takesStudents(courseClass: CourseClass) {
    return ['0', '2'].includes(this.statusOf(courseClass))
  }
  /** The price of one lesson, adjusted where the teacher has done so. */
  lessonPriceOf(courseClass: CourseClass) {
    return courseClass.adjustedPrice ?? this.course(courseClass.courseId).lessonPrice
  }
}

/** An unfinished checkout holds no place. */
export const hasPlace = ({ status }: Enrolment) => ['1', '3', '7'].includes(status)

/** Thrown when a request names a row that doesn't exist. */
export class MissingRow extends Error {}

export function byId<Row extends { id: string }>(rows: readonly Row[], id: string) {
  const row = rows.find(candidate => candidate.id === String(id))
  if (!row) throw new MissingRow(`No record ${id}`)
  return row
}
/** An id that no row of the table has yet. */
export const nextId = (rows: readonly { id: string }[]) =>
  String(1 + rows.reduce((highest, { id }) => Math.max(highest, Number(id)), 0))
