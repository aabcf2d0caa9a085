import { API_SUCCESS_AND_SHOW_MESSSAGE } from '@/api/codes'
import type { EnrolmentStatus } from '@/api/records'
import { ACCEPT_STUDENT_NOTIFICATION, EnrolStatus } from '@/app/constants/codes'
import { declineReasons } from '../market/catalogue'
import type { CourseClass, Enrolment, Lesson, Text } from '../market/types'
import { momentText, text } from '../market/values'
import { hasPlace } from '../market/world'
import { Answer, done, refuse, type Context, type Handlers } from './handler'
import { feeOf } from './histories'
import { attending, canLeave, isAhead, isRunning, lessonsHeld, ownPlaces } from './lessons'
import { tellStudent, tellTeacher } from './news'
import { amountDue, stampsFor } from './prices'
import { teacherRating } from './rows'
import { taughtClass } from './taughtClasses'

const { TYPE_COURSE_STUDENT_GOT_KICK, TYPE_COURSE_STUDENT_CANCEL, TYPE_COURSE_STUDENT_REJECT } = EnrolStatus

const texts = {
  accepted: text('You are in', '報名成功'),
  declined: text('Your sign-up was declined', '報名未獲接納'),
  removed: text('Your place was cancelled', '你的報名已被取消'),
  classOff: text('Class cancelled', '課堂已取消'),
  lessonOff: text('Lesson cancelled', '此堂已取消'),
  finished: text('A student has finished the course', '學生已完成課程'),
  left: text('A student has left', '有學生退出課程'),
  withdrawn: text('A sign-up request was withdrawn', '有報名申請已撤回'),
  done: text('Cancelled. The students have been told.', '已取消，並已通知學生。'),
  refundTakesTime: text('Your refund will arrive within 14 days.', '退款將於14日內存入。'),
  tooLate: text('The class has begun, so it can no longer be cancelled.', '課程已開始，不能取消。'),
  ended: text('This student has left the class already.', '該學生已退出課程。'),
  answered: text('This request has been answered already.', '此申請已處理。'),
  noPlace: text('You have no place in this class.', '你沒有報讀此課程。'),
}

/** Credits go back as credits, and the rest the way it came. */
function refund(enrolment: Enrolment, amount: number, credits: number, { world }: Context) {
  if (!amount) return
  world.student(enrolment.studentId).credits += credits
  enrolment.refunds = [...enrolment.refunds, { at: new Date(), amount, credits }]
}
/** Ends an enrolment; what is left of its fee is refunded, and the stamps that it earned are taken back. */
function giveBack(enrolment: Enrolment, status: EnrolmentStatus, context: Context) {
  const { world } = context
  const student = world.student(enrolment.studentId)
  student.stamps = Math.max(0, student.stamps + enrolment.stamps - stampsFor(enrolment.price))
  enrolment.status = status
  const fee = feeOf(enrolment)
  refund(enrolment, fee, Math.min(enrolment.credits, fee), context)
}

function callOff(courseClass: CourseClass, reason: Text, context: Context) {
  const { world, say } = context
  const places = world.enrolmentsIn(courseClass).filter(isRunning)
  for (const enrolment of places) {
    giveBack(enrolment, TYPE_COURSE_STUDENT_CANCEL, context)
    tellStudent(enrolment, texts.classOff, context, { reason })
  }
  courseClass.fixedStatus = '3'
  courseClass.letStudentsDown ||= places.length > 0
  // A swap may have brought somebody from another class.
  for (const lesson of world.allLessonsOf(courseClass)) callLessonOff(lesson, reason, context)
  return done(say(texts.done))
}

/** Its share of the fee becomes credits; an enrolment without a lesson left ends. */
function callLessonOff(lesson: Lesson, reason: Text, context: Context) {
  const { world } = context
  const places = isAhead(lesson) ? attending(lesson, world).filter(isRunning) : []
  for (const place of places) {
    const held = lessonsHeld(place, world)
    if (held.length === 1) giveBack(place, TYPE_COURSE_STUDENT_CANCEL, context)
    else {
      const share = Math.round(feeOf(place) / held.length)
      refund(place, share, share, context)
    }
    tellStudent(place, texts.lessonOff, context, { lessons: [lesson], reason })
  }
  lesson.cancelled = true
}

export const cancellations: Handlers = {
  cancelClass: ({ course_class_id: id, remarks }, context) => callOff(taughtClass(id, context), text(remarks), context),
  teacherCancelClass: ({ course_class_id: id, remarks }, context) =>
    callOff(taughtClass(id, context), text(remarks), context),
  teacherCancelLesson({ class_lession_id: id, remarks }, context) {
    const lesson = context.world.lesson(id)
    taughtClass(lesson.classId, context)
    if (lesson.start < new Date()) refuse(context.say(texts.tooLate))
    callLessonOff(lesson, text(remarks), context)
    return done(context.say(texts.done))
  },
  teacherCancelStudent({ student_course_payment_transaction_id: id, remarks }, context) {
    const enrolment = context.world.enrolment(id)
    taughtClass(enrolment.classId, context)
    if (!hasPlace(enrolment)) refuse(context.say(texts.ended))
    if (enrolment.isPaidOut) refuse(context.say(texts.tooLate))
    giveBack(enrolment, TYPE_COURSE_STUDENT_GOT_KICK, context)
    tellStudent(enrolment, texts.removed, context, { reason: text(remarks) })
    return done(context.say(texts.done))
  },
  kickStudentFromClass: () => done(),

  /** What a confirmed place has cost takes the bank a while; credits and an unanswered request are back at once. */
  studentCancelClass({ course_class_id: classId, class_lession_id: lessonId }, context) {
    const { world, say } = context
    const places = ownPlaces(world.courseClass(classId), context).filter(place => canLeave(place, world))
    // A place goes by its first lesson, which another place may hold, too.
    const named = places.find(({ lessonIds }) => lessonIds[0] === lessonId)
    const holding = places.find(({ lessonIds }) => !lessonId || lessonIds.includes(lessonId))
    const enrolment = named ?? holding
    if (!enrolment) return refuse(say(texts.tooLate))
    const wasConfirmed = enrolment.status === '3'
    const isWithBank = wasConfirmed && amountDue(enrolment) > 0
    giveBack(enrolment, TYPE_COURSE_STUDENT_CANCEL, context)
    tellTeacher(enrolment, wasConfirmed ? texts.left : texts.withdrawn, context)
    return isWithBank ? new Answer(API_SUCCESS_AND_SHOW_MESSSAGE, say(texts.refundTakesTime)) : done()
  },
  getStudentCancelList: (_, { world, student, say }) =>
    world.enrolments
      .filter(({ studentId }) => studentId === student.id)
      .flatMap(enrolment => enrolment.refunds.map(refunded => ({ ...refunded, enrolment })))
      .sort((one, other) => +other.at - +one.at)
      .map(({ at, amount, credits, enrolment }) => {
        const back = (provider: string) => (enrolment.method === provider ? amount - credits : 0)
        return {
          course_title: say(world.courseOf(enrolment).title),
          class_code: world.courseClass(enrolment.classId).code,
          action_time: momentText(at),
          price: String(amount),
          payme: back('2'),
          paypal: back('3'),
          stripe: back('4'),
          wallet: credits,
        }
      }),
  getTeacherCancelNumberLate: (_, { world, teacher }) => ({ teacher_review: teacherRating(teacher, world) }),

  acceptDeclineStudent(request, context) {
    const { world, say } = context
    const enrolment = world.enrolment(request.student_course_payment_transaction_id)
    taughtClass(enrolment.classId, context)
    if (enrolment.status !== '1') refuse(say(texts.answered))
    if (request.action === ACCEPT_STUDENT_NOTIFICATION) {
      enrolment.status = '3'
      tellStudent(enrolment, texts.accepted, context)
    } else {
      const reason = declineReasons.find(({ id }) => id === request.course_reason_id)?.name
      giveBack(enrolment, TYPE_COURSE_STUDENT_REJECT, context)
      tellStudent(enrolment, texts.declined, context, { reason })
    }
    return {}
  },
  finishClass({ course_class_id: classId }, context) {
    const { world, student, say } = context
    const places = world
      .enrolmentsIn(world.courseClass(classId))
      .filter(({ studentId, status }) => studentId === student.id && status === '3')
    const place = places.find(row => !canLeave(row, world)) ?? places[0]
    if (!place) return refuse(say(texts.noPlace))
    place.status = '7'
    tellTeacher(place, texts.finished, context)
    return {}
  },
}
