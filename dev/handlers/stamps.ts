import type { FreeClass } from '@/api/records'
import type { Course } from '../market/types'
import { dateText, dayAt, text } from '../market/values'
import { confirm, order } from './enrolling'
import { refuse, type Context, type Handlers } from './handler'
import { courseRow, openCourses } from './rows'

const texts = {
  stamps: text('Every enrolment earns stamps. Trade them for lessons and gifts.', '每次報名可獲印花，換領課堂及禮品。'),
  notRedeemable: text('Stamps cannot buy this course.', '此課程不可用印花換領。'),
}

/** A course that stamps can buy. */
const freeClassRow = (course: Course, context: Context): FreeClass => {
  const { course_title, district_name, image, vacancy, number_student_registration } = courseRow(course, context)
  return {
    course_id: course.id,
    course_class_id: context.world.classesOf(course)[0].id,
    course_title,
    district_name,
    image,
    redeem_stamp: course.stampPrice,
    total_vacancy: vacancy,
    number_student_registration,
  }
}

export const stamps: Handlers = {
  getMyStamp: (_, context) => ({
    total_stamp: context.student.stamps,
    stamp_due_date: dateText(dayAt(180)),
    content: context.say(texts.stamps),
    detail: openCourses(context.world)
      .filter(({ stampPrice }) => stampPrice)
      .map(course => freeClassRow(course, context)),
  }),
  exChageStamp({ fist_name_related, ...request }, context) {
    const { stampPrice: stamps } = context.world.courseOf({ classId: request.course_class_id })
    if (!stamps) refuse(context.say(texts.notRedeemable))
    confirm(
      order({ ...request, first_name_related: fist_name_related }, { method: 'stamps', stamps }, context),
      context,
    )
    return {}
  },
  getFreeClassListHistory: (_, context) =>
    context.world.enrolments
      .filter(({ studentId, method }) => studentId === context.student.id && method === 'stamps')
      .toReversed()
      .map(enrolment => ({
        ...freeClassRow(context.world.courseOf(enrolment), context),
        redeem_stamp: enrolment.stamps,
      })),
}
