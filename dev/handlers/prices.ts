import { ALL_LESSONS } from '@/app/constants/codes'
import type { CourseClass, Enrolment } from '../market/types'
import type { World } from '../market/world'

/** How many lessons one enrolment is for: all of a whole run, else one. */
export const lessonCount = (courseClass: CourseClass, world: World) =>
  world.course(courseClass.courseId).type === ALL_LESSONS ? world.lessonsOf(courseClass).length : 1

/** The prices of an enrolment and of one lesson; the adjusted ones only where the teacher has set one. */
export function prices(courseClass: CourseClass, world: World) {
  const { lessonPrice } = world.course(courseClass.courseId)
  const { adjustedPrice } = courseClass
  const lessons = lessonCount(courseClass, world)
  return {
    price: Math.round(lessonPrice * lessons),
    price_per_lession: Math.round(lessonPrice),
    ...(adjustedPrice !== undefined && {
      adjust_price: Math.round(adjustedPrice * lessons),
      adjust_price_per_lession: Math.round(adjustedPrice),
    }),
  }
}

/** What an enrolment costs, by the prices that the course's page shows. */
export function enrolmentPrice(courseClass: CourseClass, world: World) {
  const { price, adjust_price = price } = prices(courseClass, world)
  return adjust_price
}
/** The stamps that an enrolment earns, by what was paid for it. */
export const stampsFor = (price: number) => (price ? Math.max(1, Math.round(price / 100)) : 0)
/** What is left to pay by a provider. */
export const amountDue = ({ price, credits }: Enrolment) => price - credits

/** Once, before the class begins. There is nothing to lower where stamps pay. */
export const canLowerPrice = (courseClass: CourseClass, world: World) =>
  world.statusOf(courseClass) === '0' &&
  courseClass.adjustedPrice === undefined &&
  !world.course(courseClass.courseId).stampPrice
