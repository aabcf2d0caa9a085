import dayjs from 'dayjs'
import type { SearchCriteria, SearchResult, SortChoice } from '@/api/records'
import { PRIVATE_COURSE } from '@/app/constants/codes'
import { courseTypes } from '../market/catalogue'
import { banners } from '../market/pages'
import type { Course, CourseClass, Position, Text } from '../market/types'
import { momentText } from '../market/values'
import type { World } from '../market/world'
import type { Context, RequestOf } from './handler'
import { isAhead } from './lessons'
import { courseWithState, openCourses } from './rows'
import { idList } from './signIn'

const PAGE = 20
/** Kilometres that count as nearby. */
const NEARBY = 8
/** The middle of the city, from where distances count for a phone that doesn't say where it is. */
export const middle: Position = { latitude: 22.3193, longitude: 114.1694 }

export function distance(from: Position, to: Position) {
  const north = (to.latitude - from.latitude) * 111.2
  const east = (to.longitude - from.longitude) * 103 // at Hong Kong's latitude
  return Math.hypot(north, east)
}
const positionOf = ({ geo_lat, geo_lng }: SearchCriteria): Position =>
  Number(geo_lat) ? { latitude: Number(geo_lat), longitude: Number(geo_lng) } : middle

/** The lessons of a class that are still to come. A private one belongs to whoever has booked it. */
export const lessonsAhead = (courseClass: CourseClass, world: World) =>
  world.course(courseClass.courseId).type === PRIVATE_COURSE ? [] : world.lessonsOf(courseClass).filter(isAhead)

/** What searches look at in a course. */
function facts(course: Course, context: Context, position: Position) {
  const { world } = context
  const classes = world.classesOf(course)
  const [first] = classes
  const teacher = world.teacher(course.teacherId)
  const resume = world.resumes.find(({ id }) => id === course.resumeId)
  const category = world.categories.find(({ id }) => id === course.categoryId)
  const type = courseTypes.find(({ id }) => id === course.type)
  const regions = classes.map(({ districtId }) => world.regionOf(districtId))
  const both = (texts: (Text | undefined)[]) => texts.flatMap(text => (text ? [text.eng, text.zho] : []))
  return {
    course,
    row: courseWithState(course, context),
    isPrivate: course.type === PRIVATE_COURSE,
    code: first.code,
    begin: world.lessonsOf(first).at(0)?.start,
    ahead: classes.flatMap(row => lessonsAhead(row, world)),
    resume,
    experience: resume?.experience.reduce((years, { year }) => years + (Number(year) || 0), 0) ?? 0,
    price: world.lessonPriceOf(first),
    distance: Math.min(...classes.map(row => distance(position, row.position))),
    /** A region's first district stands for the whole of it. */
    districtIds: [...classes.map(({ districtId }) => districtId), ...regions.map(({ districts }) => districts[0].id)],
    places: both([
      ...classes.map(({ address }) => address),
      ...classes.map(({ districtId }) => world.district(districtId).name),
      ...regions.map(({ name }) => name),
    ]),
    words: [
      ...both([course.title, course.description, category?.name, type?.name]),
      teacher.firstName,
      teacher.lastName,
      resume?.teacherName ?? '',
      ...classes.map(({ code }) => code),
    ],
  }
}
type Facts = ReturnType<typeof facts>

const listOf = <Row>(list?: string): Row[] => (list ? JSON.parse(list) : [])
/** Full-width letters are letters. */
const plain = (text: string) => text.normalize('NFKC').toLowerCase()
const mentions = (texts: string[], wanted = '') => {
  const all = plain(texts.join('\n'))
  return plain(wanted)
    .split(/[\s\p{P}]+/u)
    .every(word => all.includes(word))
}
/** One of the choices fits, or there are none. */
const anyOf = <Choice>(choices: Choice[], fits: (choice: Choice) => boolean) => !choices.length || choices.some(fits)
const holdsOne = (wanted: string | undefined, held: string[]) => anyOf(idList(wanted), id => held.includes(id))

type Range = { start_time: string; end_time: string }
const startsWithin = (start: Date, { start_time, end_time }: Range) => {
  const hour = dayjs(start).hour() + dayjs(start).minute() / 60
  return hour >= parseInt(start_time) && hour <= parseInt(end_time)
}

const conditions: ((wanted: SearchCriteria, found: Facts) => boolean)[] = [
  ({ street_name }, { places }) => mentions(places, street_name),
  ({ course_name }, { words }) => mentions(words, course_name),
  ({ search_nearby }, { distance }) => !search_nearby || distance <= NEARBY,
  ({ category_id }, { course }) => holdsOne(category_id, [course.categoryId]),
  ({ district_id }, { districtIds }) => holdsOne(district_id, districtIds),
  ({ age_group_id }, { course }) => holdsOne(age_group_id, course.ageGroupIds),
  ({ course_lang_id }, { course }) => holdsOne(course_lang_id, course.languageIds),
  ({ course_type_id }, { course }) => !course_type_id || course.type === course_type_id,
  ({ group_class }, { isPrivate }) => !group_class || !isPrivate,
  ({ number_of_vacancy }, { row }) => Number(row.vacancy) <= (number_of_vacancy || Infinity),
  ({ price_from, price_to }, { price }) => price >= (price_from || 0) && price <= (price_to || Infinity),
  // A private lesson is held when both sides like.
  ({ timer }, { isPrivate, ahead }) =>
    isPrivate || anyOf(listOf<Range>(timer), range => ahead.some(({ start }) => startsWithin(start, range))),
  ({ lesson_day }, { isPrivate, begin }) => isPrivate || holdsOne(lesson_day, [String(begin?.getDay())]),
  ({ teacher_experience }, { experience }) =>
    anyOf(
      listOf<{ start: string; end: string }>(teacher_experience),
      ({ start, end }) => experience >= Number(start) && experience <= (Number(end) || Infinity),
    ),
  ({ teacher_gender }, { resume }) => !teacher_gender || String(JSON.parse(teacher_gender)) === resume?.gender,
  ({ teacher_certification: without }, { resume }) => !without || (without === '0') === !!resume?.certificates.length,
]

/** The least comes first. */
const orders: [keyof SortChoice, (found: Facts) => number][] = [
  ['price_low_to_high', ({ price }) => price],
  ['price_high_to_low', ({ price }) => -price],
  ['distance_short_to_long', ({ distance }) => distance],
  ['lesson_date_near_to_far', ({ ahead: [next] }) => (next ? +next.start : Infinity)],
  ['publish_date_new_to_old', ({ course }) => -course.published],
  ['teacher_review_max_to_min', ({ row }) => -(row.teacher_review?.teacher_review_total_stars ?? 0)],
]

const advertisement = ({ language }: Context): SearchResult => {
  const { picture, link, courseId } = banners[1]
  return { is_adsertise: 1, image: [{ path: `${picture}-${language}.jpg` }], link, course_id: courseId }
}

/** A page of the fitting courses in order, with an advertisement among those of the first. */
export function search(wanted: SearchCriteria, context: Context, page = 1): SearchResult[] {
  const position = positionOf(wanted)
  const measure = orders.find(([key]) => Number(wanted[key]) === 1)?.[1] ?? (() => 0)
  const found = openCourses(context.world)
    .map(course => facts(course, context, position))
    .filter(candidate => conditions.every(fits => fits(wanted, candidate)))
    .sort((one, other) => measure(one) - measure(other) || 0)
    .map(({ course, row, code, distance: away }): SearchResult => ({
      ...row,
      is_adsertise: 0,
      code,
      distance: away,
      created_date: momentText(course.published),
      CourseClassReview: { draw_star: row.teacher_review?.teacher_review_total_stars ?? 0 },
    }))
  if (found.length > 3) found.splice(3, 0, advertisement(context))
  return found.slice((page - 1) * PAGE, page * PAGE)
}

export const studentSearch = ({ page, ...wanted }: RequestOf<'studentSearch'>, context: Context) =>
  search(wanted, context, page)
