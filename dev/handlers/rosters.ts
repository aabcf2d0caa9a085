import type { RosterStudent, SwapCourse } from '@/api/records'
import type { CourseClass, Enrolment, Lesson } from '../market/types'
import { momentText, text } from '../market/values'
import type { World } from '../market/world'
import { refuse, type Context, type Handlers } from './handler'
import { attending, lessonsHeld, lessonsToJoin, slotText, swapsOf } from './lessons'
import { coursePictures } from './rows'
import { notYours, person, taughtClass } from './taughtClasses'

const texts = {
  notEnrolled: text('This student is not enrolled in the lesson.', '該學生並未報讀此堂。'),
  unknownLesson: text('This code belongs to no lesson.', '此QR Code不屬於任何課堂。'),
}

/** A time that was made for a swap goes by the swap's id alone. */
const findLesson = (
  { class_lession_id: lessonId, lession_swap_id: swapId }: { class_lession_id: string; lession_swap_id?: string },
  { lessons, swaps }: World,
) => {
  const id = lessonId || swaps.find(swap => swap.id === swapId)?.toLessonId
  return lessons.find(lesson => lesson.id === id)
}

/** Where a student's swaps have led from a lesson; the lesson itself, if they have led back or never away. */
const movedFrom = (lesson: Lesson, enrolment: Enrolment, world: World) =>
  swapsOf(enrolment, world).reduce(
    (at, { fromLessonId, toLessonId }) => (fromLessonId === at.id ? world.lesson(toLessonId) : at),
    lesson,
  )

/** The students of a lesson, then those who moved to another. */
function roster(lesson: Lesson, { world, say, language }: Context): RosterStudent[] {
  const row = (enrolment: Enrolment) => ({
    ...person(enrolment.studentId, world),
    status: enrolment.status,
    is_checkin: enrolment.checkedInLessonIds.includes(lesson.id),
  })
  const students = world.enrolments.filter(({ status }) => status === '3' || status === '7')
  const present = students.filter(({ lessonIds }) => lessonIds.includes(lesson.id))
  const moved = students.filter(enrolment => !present.includes(enrolment))
  return [
    ...present.map(enrolment => ({
      ...row(enrolment),
      is_swap: swapsOf(enrolment, world).some(({ toLessonId }) => toLessonId === lesson.id),
    })),
    ...moved.flatMap(enrolment => {
      const to = movedFrom(lesson, enrolment, world)
      if (to === lesson) return []
      return {
        ...row(enrolment),
        swap_to: to.id,
        swap_course_title: say(world.courseOf(to).title),
        swap_time: slotText(to, language),
      }
    }),
  ]
}

/** The asking teacher's lessons that a student can swap into, course by course. */
const swapCourses = ({ world, teacher, say, language }: Context): SwapCourse[] =>
  world.courses
    .filter(({ teacherId }) => teacherId === teacher.id)
    .map(course => ({
      course_id: course.id,
      value: course.id,
      label: say(course.title),
      class_lession: lessonsToJoin(course, world).map(lesson => ({
        id: lesson.id,
        value: lesson.id,
        label: slotText(lesson, language),
        course_id: course.id,
        course_title: say(course.title),
        course_type_id: course.type,
        course_class_id: lesson.classId,
        course_class_timeslot_id: lesson.id,
        start_time: momentText(lesson.start),
        end_time: momentText(lesson.end),
      })),
    }))
    .filter(({ class_lession }) => class_lession.length)

export const rosters: Handlers = {
  getStudentEnrolClassLessionDetail({ course_class_id: classId, ...key }, context) {
    const courseClass = taughtClass(classId, context)
    const lesson = findLesson(key, context.world)
    return {
      student: lesson?.classId === classId ? roster(lesson, context) : [],
      is_swap_class: context.world.course(courseClass.courseId).allowsSwaps,
      course_class: courseClass.code,
      courses: swapCourses(context),
    }
  },
  getStudentEnrolClass({ student_id: studentId, course_id: courseId }, { world, teacher, say, language }) {
    const course = world.course(courseId)
    if (course.teacherId !== teacher.id) refuse(say(notYours))
    // Whoever waits for the teacher's answer is no student of the class yet.
    const placesIn = (row: CourseClass) =>
      world.placesTaken(row).filter(place => place.studentId === studentId && place.status !== '1')
    return {
      Course: { course_title: say(course.title), image: course.pictures.standard, is_swap_class: course.allowsSwaps },
      CourseClass: world
        .classesOf(course)
        .filter(row => placesIn(row).length)
        .map(row => ({
          code: row.code,
          status: world.statusOf(row),
          district: say(world.district(row.districtId).name),
          class_lession: placesIn(row)
            .flatMap(place => lessonsHeld(place, world))
            .map(lesson => ({
              id: lesson.id,
              display_all: slotText(lesson, language),
              end_time: momentText(lesson.end),
            })),
        })),
    }
  },

  /** From a student's scanner or from the teacher's roster. */
  checkInStatus({ student_id: studentId, status, ...key }, { world, session, say }) {
    const lesson = findLesson(key, world) ?? refuse(say(texts.unknownLesson))
    const course = world.courseOf(lesson)
    if (![studentId, course.teacherId].includes(session?.memberId ?? '')) refuse(say(notYours))
    const places = attending(lesson, world).filter(enrolment => enrolment.studentId === studentId)
    const isThere = ({ checkedInLessonIds }: Enrolment) => checkedInLessonIds.includes(lesson.id)
    // Whoever comes with a child is checked in once for each.
    const place = places.find(row => isThere(row) === (status === '0')) ?? places[0]
    if (!place) return refuse(say(texts.notEnrolled))
    const others = place.checkedInLessonIds.filter(id => id !== lesson.id)
    place.checkedInLessonIds = status === '0' ? others : [...others, lesson.id]
    return {
      CourseClass: {
        Course: { CourseImage: coursePictures(course), CourseLanguage: [{ course_title: say(course.title) }] },
      },
      ClassLession: { start_time: momentText(lesson.start), end_time: momentText(lesson.end) },
    }
  },
}
