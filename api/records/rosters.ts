import type { Picture } from '@/app/constants/pictures'
import type { TeacherReview } from './courses'
import type { ClassStatus, CourseKey, CourseType, EnrolmentStatus, LessonKey, Numeric } from './shared'

/** A course with its classes and students, as its teacher sees it. */
export type TeacherClassDetail = {
  Course: TaughtCourse
  CourseClass: TaughtClass[]
  student: EnrolledStudent[]
}
export type TaughtCourse = {
  id: string
  course_title: string
  course_title_eng: string
  course_title_zho: string
  course_type_id: CourseType
  status: string
  teacher_note: string
  price: Numeric
  course_category_id: string
  approve_method: string
  is_swap_class: string
  member_resume_id: string
  course_lang_id: string[]
  age_group_id: string[]
  image: (Picture & { size?: Numeric })[]
  course_language: Record<
    'course_description' | 'course_remark' | 'course_term_and_condition' | 'course_certification',
    string
  >[]
}
/** One venue of a private course, or the one class of any other. */
export type TaughtClass = {
  id: string
  code: string
  district: string
  address: string
  region_id: string
  district_id: string
  vacancy: Numeric
  vacancy_each_lession: Numeric
  min_number: Numeric
  min_number_each_lesson: Numeric
  registered_number: number
  can_adjust_price: boolean
  class_lession: TaughtLesson[]
}
/** `status` "0" is cancelled, "1" active. Times hold date and time. */
export type TaughtLesson = {
  id: string
  class_lession_id: string
  course_class_id: string
  status: '0' | '1'
  display_all: string
  start_time: string
  end_time: string
  max_lesson_can_swap: Numeric
  is_class_lesson: boolean
  is_swap_class: boolean
  is_swap_lesson: boolean
  lession_swap_id?: string
}

type Student = { student_id: string; first_name: string; last_name: string; avatar: string }
export type EnrolledStudent = Student & {
  course_class_id: string
  student_course_payment_transaction_id: string
  student_course_payment_transaction_id_status: EnrolmentStatus
}

/** Who takes part in one lesson, and the teacher's courses to which a lesson can be moved. */
export type LessonRoster = {
  student: RosterStudent[]
  is_swap_class: boolean
  course_class?: unknown
  courses?: SwapCourse[]
}
export type RosterStudent = Student & {
  status: EnrolmentStatus
  is_checkin: boolean
  is_swap?: boolean
  swap_to?: string
  swap_course_title?: string
  swap_time?: string
}
export type SwapCourse = { course_id: string; label: string; value: string; class_lession: SwapCourseLesson[] }
export type SwapCourseLesson = {
  id: string
  label: string
  value: string
  course_id: string
  course_title: string
  course_type_id: CourseType
  course_class_id: string
  course_class_timeslot_id: string
  start_time: string
  end_time: string
}

/** One student's enrolment in a course, as the teacher sees it. */
export type StudentEnrolment = {
  Course?: { course_title: string; image: string; is_swap_class: boolean }
  CourseClass?: {
    code: string
    status: ClassStatus
    district: string
    class_lession: { id: string; display_all: string; end_time: string }[]
  }[]
}

export type TodayLesson = {
  id: string
  course_id: string
  course_class_id: string
  course_lesson_id: string
  course_type_id: CourseType
  course_title: string
  course_image: Picture[]
  district: string
  start_time: string
  end_time: string
  display_date: string
  display_time: string
  is_swap_class: boolean
  lession_swap_id?: string
}

/** `status` "1" checks in, "0" takes it back. */
export type CheckIn = LessonKey & { student_id: string; lession_swap_id: string; status: '0' | '1' }
export type CheckedIn = {
  CourseClass: { Course: { CourseImage: Picture[]; CourseLanguage: { course_title: string }[] } }
  ClassLession: LessonTimes
}
type LessonTimes = { start_time: string; end_time: string }

/** A student finds lessons to take instead, within one course or course by course; a teacher finds courses. */
export type LessonSearchRow = {
  id?: string
  course_id?: string
  course_title?: string
  label?: string
  value?: string
  name?: string
  CourseImage?: Pick<Picture, 'path'>[]
  CourseClass?: { code: string }
  ClassLession?: CandidateLesson[]
}
export type CandidateLesson = LessonTimes & {
  id: string
  label?: string
  value?: string
  registered?: boolean
  course_id?: string
  course_class_id?: string
}
export type LessonSearch = CourseKey &
  LessonKey & {
    swap_lesson: '1'
    course_title_keywords?: string
    region_id?: string
    district_id?: string
    week?: string
    timer?: string
    page?: number
  }
export type LessonExchange = CourseKey & LessonKey & { to_class_lession_id: string }
export type SwappedLesson = { ClassLession: LessonTimes }

/** A lesson moved `_from` one day `_to` another; `start_time` belongs to the old lesson, `end_time` to the new. */
export type LessonSwap = {
  course_title: string
  code: string
  course_image: Picture[]
  start_day_from: string
  start_time: string
  start_day_to: string
  end_time: string
  student?: string
  student_image?: string
}

export type TutorRating = { teacher_review?: Pick<TeacherReview, 'teacher_review_total_stars'> }

/** The answer to a sign-up request, with the ids of the notification that announced it. */
export type SignUpAnswer = CourseKey &
  LessonKey & {
    action: '1' | '2'
    student_course_payment_transaction_id: string
    inbox_id: string
    student_id: string
    student_name?: string
    course_reason_id?: string | -1
  }

/** What the teacher cancels, and the reason typed for it. */
export type Cancellation<Key extends string> = Record<Key | 'remarks', string>
