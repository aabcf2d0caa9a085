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
  price: Numeric
  min_number: Numeric
  min_number_each_lesson?: Numeric
  number_pic: number
  image_type: string
  lession: string | null
  class: string
} & CourseTexts

type CourseTexts = Record<
  | 'course_title_zho'
  | 'course_title_eng'
  | 'course_description'
  | 'course_remark'
  | 'course_certification'
  | 'course_term_and_condition',
  string
>

/** The course form as its screen holds it and as it is kept on the phone. */
export type CourseFormState = CourseTexts & {
  course_type_id: CourseType | ''
  course_region: string
  course_district: string
  course_address: string
  course_category_id: string
  course_lang_id: string[]
  age_group_id: string[]
  vacancy: Numeric
  vacancy_each_lession: Numeric
  min_number: Numeric
  min_number_each_lesson: Numeric
  price: string
  approve_method: Numeric
  is_swap_class: Numeric
  member_resume_id: string
  list_lesson: LessonFields[]
  list_class: VenueFields[]
  listImages: CoursePicture[]
}
export type LessonFields = {
  id: string
  date_lesson: string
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
  text: string
}
/** `id` is the image type. */
export type CoursePicture = {
  id: string
  image: { uri: string; type?: string; width?: number; height?: number; path?: string; size?: Numeric }
}

/** An unfinished form, under the id of its purchase plan. */
export type CourseFormDraft = Record<string, CourseFormState>
