import type { CourseDetail, HeldLesson } from '@/api/records'
import { ENG, type LanguageCode } from '@/app/constants/codes'
import { checkNull, format } from '@/app/constants/utils'
import type { Strings } from '@/app/i18n'
import { isPrivate } from '@/app/rules/course'
import { momentText } from '@/app/rules/moments'
import { plainText } from '@/app/rules/plainText'

const times = ({ start_date, start_time, end_time }: HeldLesson) =>
  [start_time, end_time]
    .map(time => momentText(`${start_date} ${time}`, 'YYYY-MM-DD HH:mm'))
    .filter(Boolean)
    .join(' - ')

/** A course line by line; what it doesn't say is left out. */
export function summaryOf(course: CourseDetail, { t, lang }: { t: Strings; lang: LanguageCode }) {
  const { CourseClass: classes } = course
  const lessons = classes[0]?.ClassLession ?? []
  const ofGroup = (rows: { title: string; value?: string | number }[]) => (isPrivate(course) ? [] : rows)
  return [
    { title: t.course_title, value: course.course_title },
    ...ofGroup([
      { title: t.region, value: classes[0]?.region_name },
      { title: t.district, value: classes[0]?.district_name },
      { title: t.address, value: classes[0]?.address },
    ]),
    { title: t.category, value: course.category_name },
    ...ofGroup([
      { title: t.noOfLesson, value: lessons.length },
      ...lessons.map((lesson, at) => ({ title: format(t.lesson_number, at + 1), value: times(lesson) })),
    ]),
    ...(isPrivate(course)
      ? classes.map(({ label }, at) => ({ title: `${t.class_locations} ${at + 1}`, value: label }))
      : []),
    { title: t.language, value: course.course_lang },
    ...ofGroup([{ title: t.noOfStudent, value: course.vacancy }]),
    { title: t.course_fee_hkd, value: course.price },
    ...ofGroup([{ title: t.approveMethod, value: course.approve_method_name }]),
    { title: lang === ENG ? t.swap_class : t.swap, value: course.swap_class_name },
    { title: t.description, value: plainText(course.course_description) },
    { title: t.remarks, value: plainText(course.course_remark) },
    { title: t.course_certification, value: plainText(course.course_certification) },
    { title: t.terms, value: plainText(course.course_term_and_condition) },
    { title: t.tutorCV, value: course.MemberResume?.name },
  ].filter(({ value }) => !checkNull(value))
}
