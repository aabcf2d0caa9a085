/** 1 is a search by words, 2 an advanced one. */
export type SearchKind = 1 | 2

type SortKey =
  | 'price_low_to_high'
  | 'price_high_to_low'
  | 'teacher_review_max_to_min'
  | 'review_max_to_min'
  | 'distance_short_to_long'
  | 'lesson_date_near_to_far'
  | 'publish_date_new_to_old'
  | 'created_date_new_to_old'
  | 'created_date_old_to_new'
/** At most one is 1. */
export type SortChoice = Partial<Record<SortKey, 1 | ''>>

/** Choices of several, and of time ranges, are JSON texts. */
export type SearchCriteria = SortChoice & {
  geo_lat?: string | 0
  geo_lng?: string | 0
  search_nearby?: boolean
  street_name?: string
  course_name?: string
  category_id?: string
  district_id?: string
  course_type_id?: string
  course_lang_id?: string
  age_group_id?: string
  timer?: string
  lesson_day?: string
  price_from?: number | ''
  price_to?: number | ''
  teacher_experience?: string
  teacher_gender?: string
  teacher_certification?: string
  group_class?: boolean
  number_of_vacancy?: number | ''
  vacancy_type?: 1
}
export type SearchRequest = SearchCriteria & { type: SearchKind }
/** The last search as the option screens find it; before the first one its fields are empty. */
export type SavedSearch = SearchCriteria & { type?: SearchKind | '' }

export type FavouriteSort = SortChoice
export type FavouriteFilter = Pick<
  SearchCriteria,
  | 'course_type_id'
  | 'price_from'
  | 'price_to'
  | 'group_class'
  | 'timer'
  | 'course_lang_id'
  | 'number_of_vacancy'
  | 'vacancy_type'
>
