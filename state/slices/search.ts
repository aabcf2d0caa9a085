export const NORMAL_SEARCH = 1
export const ADVANCE_SEARCH = 2

/** What is left of a search when one of another kind begins. */
export const sortAndFilter = {
  price_low_to_high: '',
  price_high_to_low: '',
  distance_short_to_long: '',
  review_max_to_min: '',
  created_date_new_to_old: '',
  created_date_old_to_new: '',
  course_type_id: '',
  number_of_vacancy: '',
  timer: '',
  price_from: '',
  price_to: '',
  course_lang_id: '',
} as const

export const initialSearch = {
  ...sortAndFilter,
  category_id: '',
  district_id: '',
  teacher_experience: '',
  course_name: '',
  street_name: '',
  type: '',
} as const
