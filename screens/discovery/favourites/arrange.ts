import dayjs from 'dayjs'
import type { FavouriteCourse, FavouriteFilter, FavouriteSort } from '@/api/records'
import { PRIVATE_COURSE } from '@/app/constants/codes'
import { amountOf } from '@/app/constants/utils'
import { isChosen, readChoices } from '@/screens/shared/form/choices'
import type { TimeBand } from '../options/TimeBands'

/** What becomes of the loaded favourites before they are shown. */
export type Arrange = (courses: readonly FavouriteCourse[]) => readonly FavouriteCourse[]
export const asLoaded: Arrange = courses => courses

/** What a lesson costs now. */
const priceOf = ({ price_per_lession, adjust_price_per_lession }: FavouriteCourse) =>
  amountOf(adjust_price_per_lession) || amountOf(price_per_lession)
/** A course may come without its classes, and a class without its lessons. */
const lessonStarts = ({ CourseClass }: FavouriteCourse) =>
  (CourseClass ?? []).flatMap(({ class_lession }) => (class_lession ?? []).map(({ start_time }) => dayjs(start_time)))

/** A card shows the first class of its course. */
const nearestClassFirst = (course: FavouriteCourse) => ({
  ...course,
  CourseClass: [...(course.CourseClass ?? [])].sort((one, other) => Number(one.distance) - Number(other.distance)),
})

/** By what each order measures a course. The least comes first, and a course without a figure last. */
const orders: [keyof FavouriteSort, measure: (course: FavouriteCourse, now: string) => number][] = [
  ['distance_short_to_long', ({ CourseClass: [nearest] }) => (nearest ? Number(nearest.distance) : Infinity)],
  [
    'lesson_date_near_to_far',
    (course, now) => Math.min(...lessonStarts(course).flatMap(start => (start.isAfter(now) ? start.valueOf() : []))),
  ],
  ['price_high_to_low', course => -priceOf(course)],
  ['price_low_to_high', priceOf],
  ['publish_date_new_to_old', ({ course_id }) => -Number(course_id)],
  ['review_max_to_min', ({ teacher_review }) => -Number(teacher_review?.teacher_review_total_stars ?? 0)],
]

export function sortedBy(sort: FavouriteSort, now: string): Arrange {
  const [, measure] = orders.find(([key]) => sort[key] === 1) ?? []
  if (!measure) return asLoaded
  return courses =>
    courses
      .map(course => (sort.distance_short_to_long ? nearestClassFirst(course) : course))
      .map(course => ({ course, figure: measure(course, now) }))
      .sort((one, other) => one.figure - other.figure || 0)
      .map(({ course }) => course)
}

const minutes = (time: string) => {
  const [hour, minute] = time.split(':').map(Number)
  return hour * 60 + minute
}

/** From tomorrow on, a lesson starts within one of the bands. */
const startsWithin = (course: FavouriteCourse, bands: TimeBand[], now: string) =>
  lessonStarts(course).some(start => {
    const time = start.hour() * 60 + start.minute()
    const fits = ({ start_time, end_time }: TimeBand) => time >= minutes(start_time) && time <= minutes(end_time)
    return start.isAfter(now, 'day') && bands.some(fits)
  })

export function filteredBy(filter: FavouriteFilter, now: string): Arrange {
  const { course_type_id, group_class, price_from, price_to, number_of_vacancy } = filter
  const languages = readChoices<string>(filter.course_lang_id)
  const bands = readChoices<TimeBand>(filter.timer)

  const fits = (course: FavouriteCourse) =>
    (!course_type_id || course.course_type_id === course_type_id) &&
    (!group_class || course.course_type_id !== PRIVATE_COURSE) &&
    priceOf(course) >= (price_from || 0) &&
    priceOf(course) <= (price_to || Infinity)
  const fitsToo = (course: FavouriteCourse) =>
    (!number_of_vacancy || Number(course.vacancy) <= number_of_vacancy) &&
    (!languages.length || [course.course_lang_id].flat().some(id => isChosen(languages, id)))

  return courses => {
    const fitting = courses.filter(fits)
    // Times that none of these keeps are no condition.
    const onTime = fitting.filter(course => startsWithin(course, bands, now))
    return (onTime.length ? onTime : fitting).filter(fitsToo)
  }
}
