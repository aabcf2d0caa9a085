import type { Picture } from '@/app/constants/pictures'
import type { CheckOption, ChipOption, CourseType, Numeric, Option, Selectable } from './shared'

export type CourseCategory = { id: string; name: string }
export type CategoryOption = Option<CourseCategory>
export type CategoryInterest = Selectable<CourseCategory>

/** The first district of a region stands for the whole region. */
export type RegionDistrict = { id: string; name: string; child: District[] }
export type District = { id: string; name: string; parent_id: string }
export type RegionOption = Omit<Option<RegionDistrict>, 'child'> & { child: DistrictOption[] }
export type DistrictOption = ChipOption<District> & { disabled: boolean }

export type CourseLanguage = { id: string; name: string }
export type CourseLanguageOption = CheckOption<CourseLanguage>
export type CourseTypeRow = { id: CourseType; name: string; course_location: number }
export type CourseTypeOption = ChipOption<CourseTypeRow, CourseType>
/** `value` and `label` come ready for the pickers. */
export type AgeGroup = { value: string; label: string }

/** How enrolments are approved, whether lessons may be swapped, whether stamps buy a place. */
export type CourseChoice = { id: number; value: string }
export type CourseChoiceOption = CheckOption<CourseChoice, number>
export type SwapChoiceOption = CheckOption<CourseChoice> & { key: number }

/** A picture slot of the course form; the form keeps the picked picture and its error in the held one. */
export type ImageType = { id: string; name: string }
export type ImageSlot = ImageType & { aspectRatioConfig: '4_3' | '16_9'; error: string; data: string }

export type CoursePriceRow = { id: Numeric; no_of_lession: string; total: Numeric }
export type CourseTypePrice<Row = CoursePriceRow> = {
  table_price: Row[]
  course_location: number
  enrolment: string
  expiry_date: number
}
export type HeldCourseTypePrice = CourseTypePrice<Option<CoursePriceRow, Numeric>> & { course_type_id?: CourseType }

/** The texts of a reason; only the first is in use. */
export type CourseReason = { CourseReasonLanguage: { reason_id: string; name: string }[] }
export type RejectionReason = {
  CourseRejectRegistrationReasonLanguage: { course_reject_registration_reason_id: string; name: string }[]
}
/** A reason without a text has the `value` -1. */
export type ReasonOption = Option<object, string | -1>

export type TermCondition = { TermConditionLanguage: { title: string; content: string }[] }
/** For 1 registration, 2 course creation, 3 enrolment, 4 the teacher's settings, 5 the student's. */
export type TermsKind = '1' | '2' | '3' | '4' | '5'
export type PublishedVersion = { number: string }

export type IntroductionEntry = { id: string }
export type IntroductionSlide = { title: string; content: string; link: string; image?: Omit<Picture, 'image_type_id'> }
export type TeacherHomePicture = { path: string }

/** Keywords separated by commas: 1 districts, 2 categories. */
export type PopularKeywords = { type: 1 | 2; content: string }
