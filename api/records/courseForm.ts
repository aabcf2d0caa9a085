import type { CourseType, Numeric } from './shared'

/** What the course form sends; lists travel as JSON texts, a private course has no `lession`. */
export type CourseFormRequest = {
  course_type_id: CourseType
  course_id: string
  approve_method: Numeric
  is_swap_class: Numeric
  course_lang_id: string
  age_group_id: string
  member_resume_id: string
  course_category_id: string
  course_price_amount: Numeric
  max_lession_can_open_each_class: number
  /** Which of the tutor's plans the course takes up. */
  teacher_purchase_plan_transaction_id?: Numeric
  price: Numeric
  min_number: Numeric
  min_number_each_lesson?: Numeric
  number_pic: number
  image_type: string
  lession: string | null
  class: string
} & Record<
  | 'course_title_zho'
  | 'course_title_eng'
  | 'course_description'
  | 'course_remark'
  | 'course_certification'
  | 'course_term_and_condition',
  string
>

/** New rows have ids of their own making, from which the server tells them. */
export type LessonFields = {
  id: string
  date_lesson: string
  /** In the request they have the date before them. */
  start_time: string
  end_time: string
  max_lesson_can_swap: string
}
export type VenueFields = {
  id: string
  address: string
  region_id: string
  district_id: string
  vacancy: Numeric
  vacancy_each_lession: Numeric
  text?: string
}
