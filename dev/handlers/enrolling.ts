import dayjs from 'dayjs'
import { isDeepStrictEqual } from 'node:util'
import type { EnrolmentOrder } from '@/api/records'
import { ALL_LESSONS, PRIVATE_COURSE } from '@/app/constants/codes'
import type { CourseClass, Enrolment, Text } from '../market/types'
import { text } from '../market/values'
import { nextId, type World } from '../market/world'
import { refuse, type Context } from './handler'
import { attending, isAhead, isSameTime } from './lessons'
import { tellStudent, tellTeacher } from './news'
import { acceptPaidOffer, hasPassed, isOfferGone } from './offers'
import { enrolmentPrice, stampsFor } from './prices'

const texts = {
  full: text('This class is full.', '此課程已滿額。'),
  closed: text('This class no longer takes students.', '此課程已停止報名。'),
  taken: text('This time had already been registered by student', '此時間已有學生報讀'),
  gone: text('The tutor no longer offers this time.', '導師已取消此時段。'),
  twice: text('You have already signed up for this lesson.', '你已報讀此堂。'),
  credits: text('You do not have that many credits.', '積分不足。'),
  stamps: text('You do not have enough stamps.', '印花不足。'),
  signUp: text('New sign-up request', '新的報名申請'),
  paid: text('Payment received', '已收到付款'),
  newStudent: text('New student', '新學生'),
}

/** A private lesson comes into being once it is paid for; the other courses have theirs to choose from. */
function lessonsOrdered(courseClass: CourseClass, lessonId: string | undefined, world: World) {
  const { type } = world.course(courseClass.courseId)
  if (type === PRIVATE_COURSE) return []
  const lessons = world.lessonsOf(courseClass)
  if (type === ALL_LESSONS) return lessons
  const chosen = lessons.find(lesson => isAhead(lesson) && (!lessonId || lesson.id === lessonId))
  return chosen ? [chosen] : []
}

/** Two children may share their parent's phone number. */
const isForSame = (one: Enrolment, other: Enrolment) =>
  one.studentId === other.studentId && isDeepStrictEqual(one.attendee, other.attendee)

/** Why the place can't be had. */
function whyTaken(order: Enrolment, world: World): Text | undefined {
  const courseClass = world.courseClass(order.classId)
  if (!world.takesStudents(courseClass)) return texts.closed
  const { agreed } = order
  if (agreed) {
    if (!(agreed.end > new Date())) return hasPassed
    const taken = world.allLessonsOf(courseClass).filter(lesson => attending(lesson, world).length)
    if (taken.some(lesson => isSameTime(lesson, agreed))) return texts.taken
    return isOfferGone(order, world) ? texts.gone : undefined
  }
  const lessons = order.lessonIds.map(id => world.lesson(id))
  if (lessons.some(lesson => attending(lesson, world).some(place => isForSame(place, order)))) return texts.twice
  // The lesson has begun, or was called off.
  if (!lessons.length) return texts.closed
  return lessons.some(lesson => attending(lesson, world).length >= lesson.vacancy) ? texts.full : undefined
}
/** Why the order can't be served, now that it is made or paid for. */
export function obstacleTo(order: Enrolment, world: World): Text | undefined {
  const { credits, stamps } = world.student(order.studentId)
  const isShort = (order.credits > credits && texts.credits) || (order.stamps > stamps && texts.stamps)
  return whyTaken(order, world) ?? (isShort || undefined)
}

type Cost = Pick<Enrolment, 'method'> & Partial<Pick<Enrolment, 'credits' | 'stamps'>>

/** An enrolment that waits for its payment. It holds no place until then. */
export function order(
  request: Partial<EnrolmentOrder> & { course_class_id: string },
  { method, credits = 0, stamps = 0 }: Cost,
  { world, student, say }: Context,
) {
  const courseClass = world.courseClass(request.course_class_id)
  const { first_name_related: firstName, last_name_related: lastName = '', phone_related: phone = '' } = request
  const isPrivate = world.course(courseClass.courseId).type === PRIVATE_COURSE
  const price = enrolmentPrice(courseClass, world)
  const enrolment: Enrolment = {
    id: nextId(world.enrolments),
    studentId: student.id,
    classId: courseClass.id,
    lessonIds: lessonsOrdered(courseClass, request.class_lession_id, world).map(({ id }) => id),
    checkedInLessonIds: [],
    ...(isPrivate && { agreed: { start: dayjs(request.start_time).toDate(), end: dayjs(request.end_time).toDate() } }),
    status: '2',
    method,
    price,
    credits: Math.min(credits, price),
    stamps,
    refunds: [],
    created: new Date(),
    attendee: firstName ? { firstName, lastName, phone } : undefined,
  }
  const obstacle = obstacleTo(enrolment, world)
  if (obstacle) refuse(say(obstacle))
  world.enrolments.push(enrolment)
  return enrolment
}

/** The lesson that a student and a teacher have agreed on. */
function createPrivateLesson({ classId, agreed, lessonIds }: Enrolment, { lessons }: World) {
  if (!agreed) return
  const id = nextId(lessons)
  lessons.push({ id, classId, ...agreed, cancelled: false, vacancy: 1, minimum: 1, swapLimit: 0 })
  lessonIds.push(id)
}

/** The place is paid for: the teacher hears of it, and answers where the course asks for that. */
export function confirm(enrolment: Enrolment, market: Pick<Context, 'world' | 'push'>) {
  const { world } = market
  const course = world.courseOf(enrolment)
  const student = world.student(enrolment.studentId)
  student.credits -= enrolment.credits
  student.stamps += stampsFor(enrolment.price) - enrolment.stamps
  const isAnswered = course.approvesAtOnce || !!enrolment.agreed
  enrolment.status = isAnswered ? '3' : '1'
  createPrivateLesson(enrolment, world)
  acceptPaidOffer(enrolment, market)
  if (isAnswered) tellTeacher(enrolment, texts.newStudent, market)
  else tellTeacher(enrolment, texts.signUp, market, { enrolmentId: enrolment.id })
  if (enrolment.price) tellStudent(enrolment, texts.paid, market, { group: 4 })
}
