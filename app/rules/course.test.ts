import { ENG, ZHO } from '../constants/codes'
import { COLORS } from '../constants/colors'
import { eng } from '../i18n/eng'
import { zho } from '../i18n/zho'
import {
  adjustedPriceLine,
  amountToPay,
  hasPlaces,
  isAdjusted,
  lessonCount,
  placesLine,
  priceLine,
  statusBox,
} from './course'

const english = { t: eng, lang: ENG } as const
const chinese = { t: zho, lang: ZHO } as const
const WHOLE = { course_type_id: '1', price: '800', price_per_lession: '80' }

test.each([
  ['a whole course', WHOLE, 10, 'HK$800/共10堂', '$800/10 Lesson(s)'],
  ['one lesson', { ...WHOLE, course_type_id: '3' }, 10, 'HK$80/共10堂', '$80/10 Lesson(s)'],
  ['any lessons', { ...WHOLE, course_type_id: '4' }, 10, 'HK$80/共1堂', '$80/1 Lesson(s)'],
  ['a price of 0', { ...WHOLE, price: '0.00' }, 10, '共10堂', '10 Lesson(s)'],
  ['an agreed private lesson', { ...WHOLE, course_type_id: '2' }, undefined, 'HK$80/共1堂', '$80/1 Lesson(s)'],
  ['a price without its amount', { course_type_id: '3', price: '800' }, '', '共0堂', '0 Lesson(s)'],
])('price of %s', (_, course, ofClass, inChinese, inEnglish) => {
  const lessons = lessonCount(course, ofClass)
  expect([priceLine(course, lessons, chinese), priceLine(course, lessons, english)]).toEqual([inChinese, inEnglish])
})

test('the featured card counts only the lessons of whole courses', () => {
  expect(['1', '2', '3', '4'].map(course_type_id => lessonCount({ course_type_id }, 8, true))).toEqual([8, 1, 1, 1])
})

test.each([
  [{ ...WHOLE, adjust_price: 640 }, true, '$640/10 Lesson(s)'],
  [{ ...WHOLE, course_type_id: '3', adjust_price: '640', adjust_price_per_lession: '64' }, true, '$64/10 Lesson(s)'],
  [{ ...WHOLE, adjust_price: '0' }, true, null],
  [{ ...WHOLE, adjust_price: '' }, false, null],
])('adjusted price of %j', (course, struck, line) => {
  expect([isAdjusted(course), adjustedPriceLine(course, 10, english)]).toEqual([struck, line])
})

test('a course reduced to nothing says so where it is read and paid', () => {
  const free = { ...WHOLE, adjust_price: '0' }
  const lines = (['lessons', 'amount'] as const).map(atZero => adjustedPriceLine(free, 10, english, atZero))
  expect(lines).toEqual(['10 Lesson(s)', '$0/10 Lesson(s)'])
})

test.each([
  ['a whole course', { ...WHOLE, price: '1,250' }, 1250],
  ['a reduced whole course', { ...WHOLE, adjust_price: '640.5', adjust_price_per_lession: '64' }, 640.5],
  ['a course reduced to nothing', { ...WHOLE, adjust_price: 0 }, 0],
  ['one lesson', { ...WHOLE, course_type_id: '3', adjust_price: '640' }, 80],
  ['a reduced lesson', { ...WHOLE, course_type_id: '4', adjust_price_per_lession: 64 }, 64],
  ['a course without prices', { course_type_id: '2' }, undefined],
])('%s costs what its page says', (_, course, amount) => expect(amountToPay(course)).toBe(amount))

test.each([
  ['10', '7', '尚餘3/共10學額', '3 left / 10 Place(s)', true],
  ['10', 10, '尚餘0/共10學額', '0 left / 10 Place(s)', false],
  [10, 11, '尚餘0/共10學額', '0 left / 10 Place(s)', false],
  [10, '', '尚餘0/共10學額', '0 left / 10 Place(s)', true],
  ['', 3, '尚餘0/共0學額', '0 left / 0 Place(s)', false],
])('places of %j with %j taken', (vacancy, number_student_registration, inChinese, inEnglish, free) => {
  const course = { vacancy, number_student_registration }
  expect([placesLine(course, chinese), placesLine(course, english)]).toEqual([inChinese, inEnglish])
  expect(hasPlaces(course)).toBe(free)
})

const free = { vacancy: 10, number_student_registration: '7' }
const full = { vacancy: 10, number_student_registration: '10' }
test.each([
  ['private', { ...full, course_type_id: '2' }, { status: '0' }, 'Available!', 'Available!', COLORS.GREEN],
  ['open', free, { status: '0', status_name: 'Enrol' }, 'Enrol!', 'Enrol!', COLORS.ORANGE],
  ['running', free, { status: '2', status_name: 'Running' }, 'Running!', 'Running', COLORS.GREEN],
  ['full and running', full, { status: '2', status_name: 'Running' }, 'Full!', 'Full!', COLORS.GREEN],
])('status of a course that is %s', (_, course, ofClass, inLists, featured, color) => {
  expect(statusBox(course, ofClass, eng)).toEqual({ color, text: inLists })
  expect(statusBox(course, ofClass, eng, true)).toEqual({ color, text: featured })
})

test('a course without a class has no status, and one without places is not full', () => {
  expect(statusBox(free, {}, eng)).toBeNull()
  expect(statusBox({}, { status_name: 'Enrol' }, eng)?.text).toBe('Enrol!')
})
