import { ALL_LESSONS, PRIVATE_COURSE } from '@/app/constants/codes'
import type { CourseClass, Enrolment } from '../market/types'
import type { World } from '../market/world'

const isWholeRun = (courseClass: CourseClass, world: World) => world.course(courseClass.courseId).type === ALL_LESSONS

/** How many lessons stand beside a class's price. The lessons of a private course are agreed on and paid for one by one. */
export const lessonCount = (courseClass: CourseClass, world: World) =>
  world.course(courseClass.courseId).type === PRIVATE_COURSE ? 1 : world.lessonsOf(courseClass).length

/** The prices of a whole run and of one lesson; the adjusted ones only where the teacher has set one. */
export function prices(courseClass: CourseClass, world: World) {
  const { lessonPrice } = world.course(courseClass.courseId)
  const lessons = isWholeRun(courseClass, world) ? world.lessonsOf(courseClass).length : 1
  const { adjustedPrice } = courseClass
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
  const { price, price_per_lession, adjust_price, adjust_price_per_lession } = prices(courseClass, world)
  return isWholeRun(courseClass, world) ? (adjust_price ?? price) : (adjust_price_per_lession ?? price_per_lession)
}
/** What is left to pay by a provider. */
export const amountDue = ({ price, credits }: Enrolment) => price - credits
