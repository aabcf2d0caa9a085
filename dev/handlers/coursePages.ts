import type { ClassDetail, FullCourse, LessonMove } from '@/api/records'
import { ANY_LESSON, PRIVATE_COURSE, TYPE_STUDENT, TYPE_TEACHER } from '@/app/constants/codes'
import { formatHour } from '@/app/constants/utils'
import { approvalChoices, courseLanguages, swapChoices } from '../market/catalogue'
import type { Course, CourseClass, Enrolment, Swap, Text } from '../market/types'
import { momentText } from '../market/values'
import type { Context, Handlers } from './handler'
import { canLeave, isOpen, lessonRow, lessonsHeld, ownPlaces, swapsOf } from './lessons'
import { enrolmentPrice, lessonCount, stampsFor } from './prices'
import { publicResume } from './resumes'
import { courseRow } from './rows'

function move(swap: Swap, context: Context): LessonMove {
  const from = context.world.lesson(swap.fromLessonId)
  const to = context.world.lesson(swap.toLessonId)
  return {
    ...lessonRow(to, context),
    swap_to: to.id,
    to_class_lession_id: to.id,
    start_time_from: momentText(from.start),
    end_time_from: momentText(from.end),
    start_time_to: momentText(to.start),
    end_time_to: momentText(to.end),
  }
}

function classDetail(courseClass: CourseClass, context: Context): ClassDetail {
  const { world, say, language, role } = context
  const places = ownPlaces(courseClass, context)
  const { type } = world.course(courseClass.courseId)
  const isPrivate = type === PRIVATE_COURSE
  const isChosenByLesson = type === ANY_LESSON
  const lessonsIn = (held: Enrolment[]) => held.flatMap(place => lessonsHeld(place, world))
  const own = lessonsIn(places)
  const lessons = world.lessonsOf(courseClass).filter(lesson => !isPrivate || own.includes(lesson))
  const open = lessons.filter(lesson => isOpen(lesson, world))
  // The tutor reads of all, students of what they can have or come to.
  const choices =
    isChosenByLesson && role === TYPE_STUDENT ? lessons.filter(lesson => [...open, ...own].includes(lesson)) : lessons
  // Whoever has enrolled others can still come along, or bring one more. Private lessons are all agreed on in one chat.
  const joined = places.filter(({ attendee }) => !attendee || isPrivate)
  // The time that the price is for.
  const timed = lessons.slice(0, lessonCount(courseClass, world))
  const seconds = timed.reduce((sum, { start, end }) => sum + (+end - +start) / 1000, 0)
  const status = world.statusOf(courseClass)
  return {
    course_class_id: courseClass.id,
    code: courseClass.code,
    status,
    // Where students choose single lessons, they can come back for more.
    is_register: joined.length > 0 && (!isChosenByLesson || open.every(lesson => lessonsIn(joined).includes(lesson))),
    is_finish: places.some(place => place.status === '7' || (place.status === '3' && status === '1')),
    show_button_cancel_class: places.some(place => canLeave(place, world)),
    min_number: courseClass.minimum,
    registered_number: world.countTaken(courseClass),
    num_of_lession: lessonCount(courseClass, world),
    total_lession_time: formatHour(seconds, language),
    region_name: say(world.regionOf(courseClass.districtId).name),
    district_name: say(world.district(courseClass.districtId).name),
    address: say(courseClass.address),
    geo_lat: courseClass.position.latitude,
    geo_lng: courseClass.position.longitude,
    ClassLession: choices.map(lesson => lessonRow(lesson, context)),
    ClassLessionSwapHistory: places.flatMap(place => swapsOf(place, world)).map(swap => move(swap, context)),
  }
}

function coursePage(course: Course, classes: CourseClass[], context: Context): FullCourse {
  const { world, say, role } = context
  const teacher = world.teacher(course.teacherId)
  const resume = world.resumes.find(({ id }) => id === course.resumeId)
  const choice = (choices: { id: number; name: Text }[], isChosen: boolean) => {
    const [yes, no] = choices
    return say((isChosen ? yes : no).name)
  }
  const { vacancy, taken } = world.countPlaces(classes[0])
  return {
    ...courseRow(course, context, classes),
    // Tutors read of all places that they have listed.
    ...(role === TYPE_TEACHER && { vacancy, number_student_registration: taken }),
    CourseClass: classes.map(row => classDetail(row, context)),
    ...(resume && { MemberResume: publicResume(resume, context) }),
    teacher_id: teacher.id,
    teacher_type: teacher.kind,
    teacher_name: resume?.teacherName ?? teacher.lastName,
    first_name: teacher.firstName,
    last_name: teacher.lastName,
    avatar: teacher.picture,
    school_title: course.catalogueSchool,
    approve_method: course.approvesAtOnce ? '1' : '2',
    approve_method_name: choice(approvalChoices, course.approvesAtOnce),
    is_swap_class: course.allowsSwaps ? '1' : '0',
    swap_class_name: choice(swapChoices, course.allowsSwaps),
    is_cancel: classes.every(row => world.statusOf(row) === '3'),
    is_redeem: course.stampPrice > 0,
    redeem_stamp: course.stampPrice,
    gift_stamp: stampsFor(enrolmentPrice(classes[0], world)),
    category_name: say(world.categories.find(({ id }) => id === course.categoryId)?.name ?? { eng: '', zho: '' }),
    course_lang: courseLanguages
      .filter(({ id }) => course.languageIds.includes(id))
      .map(({ name }) => say(name))
      .join(', '),
    course_description: say(course.description),
    course_remark: say(course.remark),
    course_certification: say(course.certificate),
    course_term_and_condition: say(course.terms),
  }
}

export const coursePages: Handlers = {
  getCourseDetail({ course_id: courseId }, context) {
    const course = context.world.course(courseId)
    const classes = context.world.classesOf(course)
    if (context.role === TYPE_STUDENT) for (const row of classes) row.views++
    return coursePage(course, classes, context)
  },
  getEnrolCourseDetail({ course_id: courseId, course_class_id: classId }, context) {
    const { world, student } = context
    const courseClass = world.courseClass(classId)
    const ofStudent = world.enrolmentsIn(courseClass).some(({ studentId }) => studentId === student.id)
    const course = world.course(courseId)
    return coursePage(course, ofStudent ? [courseClass] : world.classesOf(course), context)
  },
}
