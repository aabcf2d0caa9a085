import type { Upload } from '@/api/endpoint'
import type { CourseFormRequest } from '@/api/records'
import { ApproveMethodId } from '@/app/constants/codes'
import { strings } from '@/app/i18n'
import { isOfAnyLesson, isPrivate } from '@/app/rules/course'
import type { CourseForm } from './courseForm'
import type { Listing } from './listing'

export type CourseToPublish = CourseFormRequest & { picture: Upload[] }

const idList = (ids: string) => ids && `[${ids}]`

const lessonsIn = ({ list_lesson }: CourseForm) =>
  list_lesson.map(({ start_time, end_time, ...row }) => ({
    ...row,
    start_time: `${row.date_lesson} ${start_time}`,
    end_time: `${row.date_lesson} ${end_time}`,
  }))
const venuesIn = ({ list_class }: CourseForm) =>
  list_class.map((row, at) => ({ ...row, text: `${strings.class} ${at + 1}` }))

/** Any course but a private one has a single class. */
function classIn(form: CourseForm, listing: Listing) {
  const { region_id, district_id, address, vacancy, min_number } = form
  const { courseUpdate, course_class_id } = listing.params
  const eachLesson = isOfAnyLesson(listing)
    ? { vacancy_each_lession: form.vacancy_each_lession, min_number_each_lesson: form.min_number_each_lesson || '0' }
    : { vacancy_each_lession: vacancy, min_number_each_lesson: min_number }
  const id = (courseUpdate && course_class_id) || ''
  return { id, region_id, district_id, address, vacancy, min_number, ...eachLesson }
}

/** What the server gets of a finished form. */
export function courseRequest(form: CourseForm, listing: Listing): CourseToPublish {
  const { course_type_id, plan, params } = listing
  const { listImages: pictures, is_swap_class } = form
  return {
    course_title_zho: form.course_title_zho,
    course_title_eng: form.course_title_eng,
    course_description: form.course_description,
    course_remark: form.course_remark,
    course_certification: form.course_certification,
    course_term_and_condition: form.course_term_and_condition,
    course_category_id: form.course_category_id,
    member_resume_id: form.member_resume_id,
    price: form.price,
    course_type_id,
    course_id: (params.courseUpdate && params.course_id) || '',
    approve_method: isPrivate(listing) ? ApproveMethodId.AUTO_APPROVE : form.approve_method,
    is_swap_class: is_swap_class && Number(is_swap_class),
    course_lang_id: idList(form.course_lang_id),
    age_group_id: idList(form.age_group_id),
    min_number: form.min_number || '0',
    min_number_each_lesson: form.min_number_each_lesson || '0',
    max_lession_can_open_each_class: (plan && plan.max_lession_can_open_each_class) || 1,
    teacher_purchase_plan_transaction_id: plan && plan.teacher_purchase_plan_transaction_id,
    course_price_amount: params.amount ?? 0,
    lession: isPrivate(listing) ? null : JSON.stringify(lessonsIn(form)),
    class: JSON.stringify(isPrivate(listing) ? venuesIn(form) : [classIn(form, listing)]),
    number_pic: pictures.length,
    image_type: `[${pictures.map(({ id }) => id).join()}]`,
    picture: pictures.map(({ image }) => image),
  }
}
