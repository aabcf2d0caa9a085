import { ALL_LESSONS, ANY_LESSON, CourseClassStatus, PRIVATE_COURSE, ZHO, type LanguageCode } from '../constants/codes'
import { COLORS } from '../constants/colors'
import { checkNull, parseStringToNum } from '../constants/utils'
import type { Strings } from '../i18n'

export const {
  COURSE_STATUS_NON_START: NON_START_CLASS_STUDENT,
  COURSE_STATUS_FINISH: FINISHED_CLASS_STUDENT,
  COURSE_STATUS_ONGOING: ONGOING_CLASS_STUDENT,
  COURSE_STATUS_CANCEL: CANCEL_CLASS_STUDENT,
} = CourseClassStatus

/** Servers send amounts and counts as texts or numbers, or leave them out. */
type Figure = string | number | null
export type PricedCourse = {
  course_type_id?: string
  price?: Figure
  price_per_lession?: Figure
  adjust_price?: Figure
  adjust_price_per_lession?: Figure
  vacancy?: Figure
  number_student_registration?: Figure
}
type Language = { t: Strings; lang: LanguageCode }

export const isPrivate = (course: PricedCourse) => course.course_type_id === PRIVATE_COURSE
/** Students choose single lessons of it. */
export const isOfAnyLesson = (course: PricedCourse) => course.course_type_id === ANY_LESSON
/** The list price is struck through; an adjusted price of 0 strikes it without naming another. */
export const isAdjusted = (course: PricedCourse) => !checkNull(course.adjust_price)

const hasAmount = (price?: Figure) => !checkNull(price) && Number(price) !== 0
const wholeNumber = (value?: Figure) => parseInt(String(value), 10) || 0

/** How many lessons the price line names: lists and details say `ofClass`, the featured card counts only whole courses. */
export const lessonCount = (course: PricedCourse, ofClass?: Figure, isFeatured = false) => {
  const isSingle = isFeatured ? course.course_type_id !== ALL_LESSONS : isOfAnyLesson(course)
  if (isSingle) return 1
  // A private lesson that was agreed on in a chat comes without its class.
  return checkNull(ofClass) ? Number(isPrivate(course)) : ofClass
}

function line(amount: Figure | undefined, lessons: string | number, { t, lang }: Language) {
  const chinese = lang === ZHO
  const price = checkNull(amount) ? '' : `${chinese ? 'HK' : ''}$${amount}/`
  return price + (chinese ? `共${lessons}${t.lesson_home_page}` : `${lessons} Lesson(s)`)
}

/** HK$800/共10堂 or $800/10 Lesson(s); without a price only the lessons. */
export function priceLine(course: PricedCourse, lessons: string | number, language: Language) {
  const amount = course.course_type_id === ALL_LESSONS ? course.price : course.price_per_lession
  return line(hasAmount(course.price) ? amount : null, lessons, language)
}

/** What a course reduced to nothing shows: no line at all, only the lessons, or "$0" as well. */
type AtZero = 'nothing' | 'lessons' | 'amount'
export function adjustedPriceLine(
  course: PricedCourse,
  lessons: string | number,
  language: Language,
  atZero: AtZero = 'nothing',
) {
  const isFree = !hasAmount(course.adjust_price)
  if (!isAdjusted(course) || (isFree && atZero === 'nothing')) return null
  const amount = course.course_type_id === ALL_LESSONS ? course.adjust_price : course.adjust_price_per_lession
  return line(isFree && atZero === 'lessons' ? null : amount, lessons, language)
}

/** What an enrolment costs: the whole course, or one lesson of it. A price that is missing isn't a price of nothing. */
export function amountToPay({ course_type_id, ...prices }: PricedCourse) {
  const [list, adjusted] =
    course_type_id === ALL_LESSONS
      ? [prices.price, prices.adjust_price]
      : [prices.price_per_lession, prices.adjust_price_per_lession]
  const amount = parseStringToNum((checkNull(adjusted) ? list : adjusted) ?? '')
  return Number.isFinite(amount) ? amount : undefined
}

/** 尚餘3/共10學額 or 3 left / 10 Place(s). */
export function placesLine(course: PricedCourse, { t, lang }: Language) {
  const taken = course.number_student_registration
  const left = checkNull(taken) ? 0 : Math.max(0, wholeNumber(course.vacancy) - wholeNumber(taken))
  const total = checkNull(course.vacancy) ? 0 : course.vacancy
  return lang === ZHO ? `${t.rest}${left}/${t.total}${total}${t.places_left_new}` : `${left} left / ${total} Place(s)`
}

/** A swap can bring in one student more than there are places. */
export const hasPlaces = ({ vacancy, number_student_registration: taken }: PricedCourse) =>
  wholeNumber(vacancy) > wholeNumber(taken)
const isFull = (course: PricedCourse) => !checkNull(course.vacancy) && !hasPlaces(course)

type ClassStatus = { status?: string; status_name?: string }

/**
 * Null where a course has no class whose status could be named.
 * The featured card names a running class in a plain voice, the lists call everything out.
 */
export function statusBox(course: PricedCourse, { status, status_name }: ClassStatus, t: Strings, isFeatured = false) {
  if (isPrivate(course)) return { color: COLORS.GREEN, text: `${t.available}!` }
  const ongoing = status === ONGOING_CLASS_STUDENT
  const color = ongoing ? COLORS.GREEN : COLORS.ORANGE
  if (isFull(course)) return { color, text: `${t.full}!` }
  return checkNull(status_name) ? null : { color, text: status_name + (ongoing && isFeatured ? '' : '!') }
}
