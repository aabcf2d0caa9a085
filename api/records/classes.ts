import type { Picture } from '@/app/constants/pictures'
import type { ClassStatus, CourseType, DayMark, EnrolmentStatus, Numeric, Selectable } from './shared'

type ClassRow = {
  course_class_id: string
  course_id: string
  course_title: string
  code: string
  image: Picture[]
  price: Numeric
  adjust_price?: Numeric
}

/** A class of the signed-in teacher. A course of status "0" counts as not started, whatever its class says. */
export type TeacherClass = ClassRow & {
  course_type_id: CourseType
  course_status: string
  status: ClassStatus
  can_adjust_price: boolean
  total_view: Numeric
  end_day: string
  number_student_registration: Numeric
  vacancy: Numeric
}

/** The list of ongoing classes has one picture for each. */
export type OngoingClass = Omit<TeacherClass, 'image' | 'course_status'> & { path: string }

/** An enrolment of the signed-in student; `status` is the enrolment's, not the class's. */
export type StudentClass = ClassRow & {
  class_lession_id?: string
  status: EnrolmentStatus
  price_per_lession: Numeric
  adjust_price_per_lession?: Numeric
  show_button_cancel_class: boolean
  is_redeem: boolean
}

/** A class on its course's page. */
export type ClassDetail<Lesson = ClassLesson> = {
  course_class_id: string
  code: string
  status: ClassStatus
  is_register: boolean
  is_finish: boolean
  show_button_cancel_class?: boolean
  min_number: Numeric
  registered_number: Numeric
  num_of_lession: number
  total_lession_time: string
  region_name: string
  district_name: string
  address: string
  geo_lat?: Numeric
  geo_lng?: Numeric
  ClassLession: Lesson[]
  ClassLessionSwapHistory?: LessonMove[]
}
/** Only the lessons of courses that aren't private get `value` and `label`. */
export type HeldClassDetail = Selectable<ClassDetail<HeldLesson>> & { value: string; label: string }
export type HeldLesson = ClassLesson & { value?: string; label?: string }

/** Dates are "YYYY-MM-DD", times "HH:mm:ss". */
export type ClassLesson = {
  id?: string
  class_lession_id: string
  course_class_id: string
  start_date: string
  start_time: string
  end_time: string
  min_number: Numeric
  registered_number: Numeric
  is_checkin: boolean
  registered?: boolean
  swap_to?: string
}
/** A swap that the student made, drawn like the lesson it led to. */
export type LessonMove = ClassLesson & {
  to_class_lession_id: string
  start_time_from: string
  end_time_from: string
  start_time_to: string
  end_time_to: string
}

/** A month's lessons by date. */
export type CalendarDays = Record<string, CalendarLesson[]>
/** Month and day have two digits. */
export type MonthKey = { year: string; month: string }
export type DayKey = MonthKey & { day: string }
export type CalendarLesson = {
  course_id: string
  course_class_id: string
  course_type_id: CourseType
  course_title: string
  code: string
  start_date: string
  start_time: string
  end_time: string
  address: string
  course_status: string
  is_swap: number
  first_name_related?: string
  last_name_related?: string
}
/** The month with its marks, its dates in order, and the rows to list: one for each class and colour. */
export type CourseCalendarMonth = {
  calendarObj: Record<string, DayMark & { item: CalendarLesson[] }>
  days: string[]
  render: (CalendarLesson & { selectedColor: string })[]
}

export type CalendarDay = { CourseClass?: DayLesson[] }
export type DayLesson = {
  start_time: string
  end_time: string
  start_date: string
  end_date: string
  course_title: string
  image: Picture[]
  code: string
  district_name: string
}
/** The lessons of a day that begin at `key`. */
export type CalendarTimeGroup = { key: string; value: DayLesson[] }

/** An event of the user's Google calendar. */
export type CalendarEvent = {
  summary?: string
  location?: string
  start?: { dateTime?: string }
  end?: { dateTime?: string }
}
export type CalendarEvents = { items?: CalendarEvent[]; nextPageToken?: string }
