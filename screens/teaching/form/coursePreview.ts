import dayjs from 'dayjs'
import type { CourseDetail, PreviewFigures, SessionMember } from '@/api/records'
import { ZHO } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { formatHour, isSameId } from '@/app/constants/utils'
import { currentLanguage, strings } from '@/app/i18n'
import { isOfAnyLesson, isPrivate } from '@/app/rules/course'
import { lessonLabel } from '@/app/rules/lessonLabel'
import type { ShownCourse } from '@/screens/shared/coursePage/shownCourse'
import type { CourseForm } from './courseForm'
import type { Listing } from './listing'
import type { CourseLists } from './useCourseLists'

/** Where the course takes place, by names. */
export function venuesOf(form: CourseForm, listing: Listing, { regions, districtsOf }: CourseLists) {
  const venues = isPrivate(listing) ? form.list_class : [form]
  return venues.map(({ region_id, district_id, address }) => ({
    region_name: regions.find(({ id }) => isSameId(id, region_id))?.label ?? '',
    district_name: districtsOf(region_id).find(({ id }) => isSameId(id, district_id))?.label ?? '',
    address,
  }))
}

function lessonsOf({ list_lesson, min_number }: CourseForm, registered_number: number) {
  const lessons = list_lesson.map(({ id, date_lesson, start_time, end_time }) => ({
    min_number,
    registered_number,
    class_lession_id: id,
    start_date: dayjs(date_lesson).format('YYYY-MM-DD'),
    start_time: `${start_time}:00`,
    end_time: `${end_time}:00`,
  }))
  return lessons
    .sort((one, other) => (one.start_date + one.start_time < other.start_date + other.start_time ? -1 : 1))
    .map(lesson => ({ ...lesson, value: lesson.class_lession_id, label: lessonLabel(lesson) }))
}
const secondsOf = ({ start_date, start_time, end_time }: ReturnType<typeof lessonsOf>[number]) =>
  dayjs(`${start_date} ${end_time}`).diff(`${start_date} ${start_time}`, 'second')

/** A finished form as students will see the course. `figures` are what only the server knows. */
export function coursePreview(
  form: CourseForm,
  listing: Listing,
  lists: CourseLists,
  teacher: SessionMember | '',
  figures?: PreviewFigures,
): ShownCourse {
  const language = currentLanguage()
  const venues = venuesOf(form, listing, lists)
  const { courseUpdate, course_id } = listing.params
  const taken = courseUpdate ? listing.taken : 0
  const lessons = isPrivate(listing) ? [] : lessonsOf(form, taken)
  // The time that the price is for.
  const timed = isOfAnyLesson(listing) ? lessons.slice(0, 1) : lessons
  const seconds = timed.reduce((sum, lesson) => sum + secondsOf(lesson), 0)
  const { first_name, last_name, image: avatar, id: teacher_id, teacher_type = '0' } = teacher || {}
  const languages = form.course_lang_id.split(',')
  return {
    ...form,
    course_id: courseUpdate ? course_id : '',
    teacher_id,
    first_name,
    last_name,
    avatar,
    teacher_type,
    course_type_id: listing.course_type_id,
    course_title: language === ZHO ? form.course_title_zho : form.course_title_eng,
    course_lang: lists.languages
      .filter(({ id }) => languages.includes(String(id)))
      .map(({ name }) => name)
      .join(', '),
    price_per_lession: form.price,
    number_student_registration: taken,
    isReView: true,
    is_faviour: false,
    gift_stamp: figures?.stamps ?? 0,
    teacher_review: figures?.locations?.teacher_review,
    district_name: venues.length > 1 ? strings.multiple_location : venues[0]?.district_name,
    image: form.listImages.map(({ id, image: { uri, width, height } }) => ({
      image_type_id: id,
      path: uri,
      width,
      height,
    })),
    calendarObj: Object.fromEntries(
      lessons.map(({ start_date }) => [start_date, { selected: true, selectedColor: COLORS.ORANGE_CALENDAR }]),
    ),
    CourseClass: venues.map((venue, at) => ({
      ...venue,
      ...figures?.locations?.[`location_${at}`],
      value: String(at + 1),
      label: Object.values(venue).join(' - '),
      is_register: false,
      min_number: form.min_number,
      registered_number: taken,
      ClassLession: lessons,
      num_of_lession: lessons.length || 1,
      total_lession_time: formatHour(seconds, language),
    })),
  }
}

/** A class that is changed keeps its state, and what it costs and earns unless the fee is a new one. */
export function withListed(course: ShownCourse, listed: CourseDetail): ShownCourse {
  const { price, CourseClass, adjust_price, adjust_price_per_lession, gift_stamp, is_redeem, redeem_stamp } = listed
  const costs = { adjust_price, adjust_price_per_lession, gift_stamp, is_redeem, redeem_stamp }
  return {
    ...course,
    ...(Number(price) === Number(course.price) && costs),
    CourseClass: course.CourseClass?.map((row, at) => ({ ...row, status: CourseClass[at]?.status })),
  }
}
