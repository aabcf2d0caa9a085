import type { CourseType, TaughtClass, TaughtLesson, TeacherClassDetail } from '@/api/records'
import { lessonDay, lessonTimes } from '@/app/rules/lessonLabel'
import type { RosterLesson } from '@/screens/shared/lessonSwap'

/** A class as lists, calendars, chats and notifications open its page. */
export type OpenedClass = {
  course_id: string
  course_class_id: string
  /** A notification may not know it. */
  course_title: string
  course_type_id?: CourseType
  status?: string
  fromPushNotification?: boolean
  inbox_id?: string
}

/** Times that swaps have added are no lessons of the class itself. A lesson may come without its marks. */
export const isOwnLesson = ({ is_class_lesson, is_swap_lesson }: Partial<TaughtLesson>) =>
  is_class_lesson ?? !is_swap_lesson
export const ownLessons = ({ CourseClass }: TeacherClassDetail) =>
  CourseClass.flatMap(({ class_lession }) => class_lession).filter(isOwnLesson)

/** A lesson's day and times, written as on the page of its class. */
function momentOf({ display_all, ...lesson }: TaughtLesson) {
  const [, day = lessonDay(lesson.start_time), times = lessonTimes(lesson)] =
    /^(.+?) (\d{1,2}:.+)$/.exec(display_all) ?? []
  return { display_date: day, display_time: times }
}

/** One lesson of the class, as its roster takes it. */
export const rosterLesson = (
  lesson: TaughtLesson,
  { district }: TaughtClass,
  { Course: { id: course_id, course_title, course_type_id } }: TeacherClassDetail,
): RosterLesson => ({
  ...lesson,
  course_id,
  course_title,
  course_type_id,
  district,
  course_lesson_id: isOwnLesson(lesson) ? lesson.class_lession_id : '',
  lession_swap_id: lesson.is_swap_lesson ? lesson.lession_swap_id : '',
  ...momentOf(lesson),
})
