import type { Picture } from '@/app/constants/pictures'
import type { ClassDetail, ClassLesson, HeldClassDetail } from './classes'
import type { TeacherType } from './members'
import type { PublicResume } from './resumes'
import type { ClassKey, ClassStatus, CourseKey, CourseType, DayMark, Numeric } from './shared'

/** A course as every list carries it. An adjusted price that is missing or "0" changes nothing. */
export type Course = {
  course_id: string
  course_title: string
  course_type_id: CourseType
  image: Picture[]
  district_name: string
  is_faviour: boolean
  price: Numeric
  price_per_lession: Numeric
  adjust_price?: Numeric
  adjust_price_per_lession?: Numeric
  vacancy: Numeric
  number_student_registration: Numeric
  is_course_catalog?: boolean
  teacher_review?: TeacherReview
}
export type TeacherReview = { teacher_review_total_stars: number; teacher_review_total_comments: Numeric }

/** The state of a course's current class; some lists hold it in the course, others in its `CourseClass`. */
export type CourseState = { status: ClassStatus; status_name: string; num_of_lession: number }
export type CourseWithState = Course & CourseState
export type CourseWithClasses = Course & { CourseClass: CourseState[] }

export type FavouriteCourse = Course & {
  /** Several where it is taught in several languages. */
  course_lang_id: string | string[]
  CourseClass: (CourseState & { distance: string; class_lession: { start_time: string }[] })[]
}

/** Results mix courses with advertisements, which open their `link` or else their course. */
export type SearchResult = FoundCourse | Advertisement
export type FoundCourse = CourseWithState & {
  is_adsertise: 0
  code?: string
  distance?: number
  created_date?: string
  CourseClassReview?: { draw_star: number }
}
export type Advertisement = { is_adsertise: 1; image: Pick<Picture, 'path'>[]; link?: string; course_id?: string }

export type Banner = { path: string; link?: string; course_id?: string }

export type HomePage<Categories = CategoryTile[]> = {
  sections: HomeSection[]
  category: Categories
  teachers: { resume: Tutor[]; review_average_rating: Tutor[] }
}
export type HeldHomePage = HomePage<CategoryTile[][]>
/** Section "1" is the featured one. */
export type HomeSection = {
  course_section_id: string
  name: string
  params: SectionCourse[]
}
export type SectionCourse = CourseWithClasses & {
  course_section_id: string
  course_section_label: string
  course_section_name?: string
}
export type CategoryTile = { id: string; name: string; path: string; background_color?: string }
export type Tutor = {
  Member?: {
    id: string
    MemberImage?: Pick<Picture, 'path'>[]
    MemberRole?: { first_name: string; last_name: string; teacher_type: TeacherType }[]
  }
  MemberResume?: { id: string; type?: string; gender?: string }
  MemberResumeImage?: Pick<Picture, 'path'>[]
  teacher_review?: TeacherReview
}

/** A course as its own page shows it. `is_swap_class` and `approve_method` "1" are yes and at once. */
export type FullCourse<Class = ClassDetail> = Course & {
  CourseClass: Class[]
  MemberResume?: PublicResume
  teacher_id: string
  teacher_type: TeacherType
  teacher_name: string
  first_name: string
  last_name: string
  avatar: string
  school_title?: string
  approve_method: string
  approve_method_name: string
  is_swap_class: Numeric
  swap_class_name: string
  is_cancel: boolean
  is_redeem: boolean
  redeem_stamp?: number
  gift_stamp: Numeric
  category_name: string
  course_lang: string
  course_description: string
  course_remark: string
  course_certification: string
  course_term_and_condition: string
}
/** A private course has `no_of_lesson`, any other `no_of_class` and `calendarObj`, by the lessons' dates. */
export type CourseDetail = FullCourse<HeldClassDetail> & {
  calendarObj?: Record<string, DayMark & { index: number }>
  no_of_class?: number
  no_of_lesson?: number
}

/** What the server works out for a course not yet published. The tutor's rating stands among the venues. */
export type PreviewFigures = {
  stamps: number
  locations?: { [venue: `location_${number}`]: Position; teacher_review?: TeacherReview }
}
export type PreviewQuestion = Record<'teacher_id' | 'price' | 'locations', string>
export type LessonAtRegistration = Pick<ClassLesson, 'class_lession_id'>
export type PriceAdjustment = CourseKey & ClassKey & { adjust_price: Numeric }

/** A home section's full list; the label of a tutor section asks for tutors. */
export type SectionKey = { course_section_id: string; course_section_label: string; teacher_section_label?: string }
export type Position = { geo_lat: Numeric; geo_lng: Numeric }
