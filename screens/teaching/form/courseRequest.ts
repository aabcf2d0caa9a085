import type { Upload } from '@/api/endpoint'
import type { CourseFormRequest } from '@/api/records'
import { strings } from '@/app/i18n'
import type { CourseForm } from './courseForm'
import { isOfAnyLesson, isPrivate, type Listing } from './listing'

export type CourseToPublish = CourseFormRequest & { picture: Upload[] }

const AT_ONCE = 1
const idList = (ids: string) => ids && `[${ids}]`

/** What the server gets of a finished form, whether it is published from there or from its preview. */
export function courseRequest(form: CourseForm, listing: Listing): CourseToPublish {
  const { type, plan, params } = listing
  const { list_lesson, list_class, listImages, region_id, district_id, address, ...course } = form
  const { vacancy, vacancy_each_lession, ...fields } = course
  const { min_number, min_number_each_lesson } = fields
  const eachLesson = isOfAnyLesson(listing)
    ? { vacancy_each_lession, min_number_each_lesson: min_number_each_lesson || '0' }
    : { vacancy_each_lession: vacancy, min_number_each_lesson: min_number }
  const onlyClass = {
    id: (params.courseUpdate && params.course_class_id) || '',
    region_id,
    district_id,
    address,
    vacancy,
    min_number,
    ...eachLesson,
  }
  const lessons = list_lesson.map(({ start_time, end_time, ...row }) => ({
    ...row,
    start_time: `${row.date_lesson} ${start_time}`,
    end_time: `${row.date_lesson} ${end_time}`,
  }))
  const venues = list_class.map((row, at) => ({ ...row, text: `${strings.class} ${at + 1}` }))

  return {
    ...fields,
    course_type_id: type,
    course_id: (params.courseUpdate && params.course_id) || '',
    approve_method: isPrivate(listing) ? AT_ONCE : fields.approve_method,
    is_swap_class: fields.is_swap_class && Number(fields.is_swap_class),
    course_lang_id: idList(fields.course_lang_id),
    age_group_id: idList(fields.age_group_id),
    min_number: min_number || '0',
    min_number_each_lesson: min_number_each_lesson || '0',
    max_lession_can_open_each_class: (plan && plan.max_lession_can_open_each_class) || 1,
    teacher_purchase_plan_transaction_id: plan && plan.teacher_purchase_plan_transaction_id,
    course_price_amount: params.amount ?? 0,
    lession: isPrivate(listing) ? null : JSON.stringify(lessons),
    class: JSON.stringify(isPrivate(listing) ? venues : [onlyClass]),
    number_pic: listImages.length,
    image_type: `[${listImages.map(({ id }) => id).join()}]`,
    picture: listImages.map(({ image }) => image),
  }
}
