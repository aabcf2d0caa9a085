import type { FavouriteCourse, FavouriteFilter, FavouriteSort } from '@/api/records'
import { filteredBy, sortedBy } from './arrange'

const now = '2027-03-10 12:00'
const classOf = (distance: string, ...starts: string[]) => ({
  status: '0' as const,
  status_name: `${distance} km`,
  num_of_lession: starts.length,
  distance,
  class_lession: starts.map(start_time => ({ start_time })),
})
const course = (course_id: string, fields: Partial<FavouriteCourse>): FavouriteCourse => ({
  course_id,
  course_title: '',
  course_type_id: '1',
  image: [],
  district_name: '',
  is_faviour: true,
  price: '',
  price_per_lession: '',
  vacancy: '8',
  number_student_registration: '0',
  course_lang_id: '1',
  CourseClass: [],
  ...fields,
})
const stars = (teacher_review_total_stars: number) => ({ teacher_review_total_stars, teacher_review_total_comments: 1 })

const courses = [
  course('9', {
    price_per_lession: '1,400',
    adjust_price_per_lession: '1,250',
    teacher_review: stars(3.5),
    CourseClass: [classOf('12.5', '2027-03-10 14:00:00'), classOf('3.2', '2027-03-20 19:00:00')],
  }),
  course('10', { price_per_lession: '80.50', vacancy: '2', course_lang_id: ['1', '2'], CourseClass: undefined }),
  course('4', {
    price_per_lession: 300,
    course_type_id: '2',
    teacher_review: stars(5),
    CourseClass: [classOf('4', '2027-03-01 09:30:00', '2027-03-11 13:00:00')],
  }),
]
const ids = (rows: readonly FavouriteCourse[]) => rows.map(row => row.course_id).join(' ')

test.each<[keyof FavouriteSort, string]>([
  ['price_low_to_high', '10 4 9'],
  ['price_high_to_low', '9 4 10'],
  ['publish_date_new_to_old', '10 9 4'],
  ['review_max_to_min', '4 9 10'],
  ['distance_short_to_long', '9 4 10'],
  ['lesson_date_near_to_far', '9 4 10'],
])('%s', (key, order) => {
  expect(ids(sortedBy({ [key]: 1 }, now)(courses))).toBe(order)
})

test('by distance a card tells of the nearest class, and the loaded list keeps its own', () => {
  const [first] = sortedBy({ distance_short_to_long: 1 }, now)(courses)
  expect(first.CourseClass[0].status_name).toBe('3.2 km')
  expect(courses[0].CourseClass[0].status_name).toBe('12.5 km')
})

const timer = (start_time: string, end_time: string) => JSON.stringify([{ start_time, end_time }])
test.each<[string, Partial<FavouriteFilter>, string]>([
  ['nothing', { course_lang_id: '[]', price_from: 0, price_to: 0 }, '9 10 4'],
  ['private classes', { course_type_id: '2' }, '4'],
  ['group classes', { group_class: true }, '9 10'],
  ['a price range, its ends included', { price_from: 300, price_to: 1250 }, '9 4'],
  ['a lowest price while the highest is unknown', { price_from: 300, price_to: 0 }, '9 4'],
  ['small classes', { number_of_vacancy: 2 }, '10'],
  ['languages', { course_lang_id: '[2,"3"]' }, '10'],
  ['all that no course fits', { course_lang_id: '["3"]' }, ''],
  ['the hours of lessons from tomorrow on, their ends included', { timer: timer('13:00', '19:00') }, '9 4'],
  ['hours that only past lessons keep, which then are no condition', { timer: timer('9:00', '12:00') }, '9 10 4'],
])('narrowed by %s', (_, filter, left) => {
  expect(ids(filteredBy({ ...filter }, now)(courses))).toBe(left)
})
