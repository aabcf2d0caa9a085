import dayjs from 'dayjs'
import type { EnrolmentOrder } from '@/api/records'
import { CourseTypeCode, TYPE_TEACHER } from '@/app/constants/codes'
import type { CourseClass, Enrolment, Lesson } from '../market/types'
import { text } from '../market/values'
import { nextId } from '../market/world'
import { refuse, type Context } from './handler'
import { attending } from './lessons'
import { notify } from './notifications'

const texts = {
  full: text('This class is full.', '此課程已滿額。'),
  signUp: text('New sign-up request', '新的報名申請'),
  newStudent: text('New student', '新學生'),
}

/** A private lesson comes into being with the order for it; the other courses have theirs to choose from. */
function lessonsOrdered(courseClass: CourseClass, order: Partial<EnrolmentOrder>, { world }: Context) {
  const { type } = world.course(courseClass.courseId)
  if (type === CourseTypeCode.PRIVATE_COURSE) {
    const agreed: Lesson = {
      id: nextId(world.lessons),
      classId: courseClass.id,
      start: dayjs(order.start_time).toDate(),
      end: dayjs(order.end_time).toDate(),
      cancelled: false,
      vacancy: 1,
      minimum: 1,
      swapLimit: 0,
    }
    world.lessons.push(agreed)
    return [agreed]
  }
  const lessons = world.lessonsOf(courseClass).filter(({ cancelled }) => !cancelled)
  if (type === CourseTypeCode.REGULAR_COURSE_MULTIPLE_LESSON_ENROL_ALL_LESSON) return lessons
  const chosen = lessons.find(({ id, start }) =>
    order.class_lession_id ? id === order.class_lession_id : +start > Date.now(),
  )
  return chosen ? [chosen] : []
}

type Cost = Pick<Enrolment, 'method'> & Partial<Pick<Enrolment, 'credits' | 'stamps'>>

/** Holds a place for the student who asks, until it is paid for. */
export function reserve(order: Partial<EnrolmentOrder> & { course_class_id: string }, cost: Cost, context: Context) {
  const { world, student, say } = context
  const courseClass = world.courseClass(order.course_class_id)
  const lessons = lessonsOrdered(courseClass, order, context)
  if (!lessons.length || lessons.some(lesson => attending(lesson, world).length >= lesson.vacancy))
    refuse(say(texts.full))
  const { first_name_related: firstName, last_name_related: lastName = '', phone_related: phone = '' } = order
  const enrolment: Enrolment = {
    id: nextId(world.enrolments),
    studentId: student.id,
    classId: courseClass.id,
    lessonIds: lessons.map(({ id }) => id),
    checkedInLessonIds: [],
    status: '2',
    price: cost.stamps ? 0 : Math.round(world.lessonPriceOf(courseClass) * lessons.length),
    credits: 0,
    stamps: 0,
    created: new Date(),
    attendee: firstName ? { firstName, lastName, phone } : undefined,
    ...cost,
  }
  world.enrolments.push(enrolment)
  return enrolment
}

/** The place is paid for: the teacher hears of it, and answers where the course asks for that. */
export function confirm(enrolment: Enrolment, market: Pick<Context, 'world' | 'push'>) {
  const { world } = market
  const course = world.courseOf(enrolment)
  const student = world.student(enrolment.studentId)
  student.credits -= enrolment.credits
  student.stamps += enrolment.stamps ? -enrolment.stamps : course.stampsGiven
  enrolment.status = course.approvesAtOnce ? '3' : '1'
  const { eng, zho } = course.title
  const news = {
    memberId: course.teacherId,
    role: TYPE_TEACHER,
    group: 3,
    summary: text(`${student.firstName}: ${eng}`, `${student.firstName}：${zho}`),
    classId: enrolment.classId,
  } as const
  if (course.approvesAtOnce) notify({ ...news, title: texts.newStudent }, market)
  else notify({ ...news, title: texts.signUp, enrolmentId: enrolment.id }, market)
}

/** The payment came to nothing, and a private lesson with it. */
export function release(enrolment: Enrolment, { world }: Pick<Context, 'world'>) {
  enrolment.status = '0'
  if (world.courseOf(enrolment).type === CourseTypeCode.PRIVATE_COURSE)
    world.lessons = world.lessons.filter(({ id }) => !enrolment.lessonIds.includes(id))
}
