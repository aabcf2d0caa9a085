import type { ChatRoom, CourseDetail, Numeric } from '@/api/records'
import { isSameId } from '@/app/constants/utils'
import type { OfferedLesson } from '../lessonSwap'
import { firstClass, type ShownCourse } from './shownCourse'
import { openVenues } from './signUp'

/** What a chat is opened with: a room of the inbox, a pushed message, or what a page knows of course and people. */
type OpenedChat = Partial<Omit<ChatRoom, 'kind'>> & { kind?: Numeric; course_class_id: string }
export type StudentChat = OpenedChat & { teacher_id: string }
export type TeacherChat = OpenedChat & { teacher_id: string; student_id: string } & Partial<OfferedLesson> & {
    course_class_timeslot_id?: string
  }

type DiscussedCourse = Pick<
  CourseDetail,
  'course_id' | 'course_title' | 'course_type_id' | 'district_name' | 'teacher_id'
> &
  Pick<ShownCourse, 'CourseClass'>
type Known = {
  /** The class at the venue that was chosen on the course's page. */
  chosen?: string
  /** The class of the chat from which that page was opened. */
  cameFrom?: string
}

/**
 * The class that a student writes about: the chosen one, or that of the chat that one came from. Otherwise one's own come
 * first, then those that can still be had.
 */
function discussedClass(course: DiscussedCourse, { chosen, cameFrom }: Known) {
  const first = firstClass(course)
  const open = openVenues(course)
  const own = open.filter(({ is_register }) => is_register)
  // Who has a place at the first venue is shown no other.
  const offered = first?.is_register ? own : open
  const withId = (rows: ShownCourse['CourseClass'], id?: string) => rows?.find(row => isSameId(row.course_class_id, id))
  return withId(offered, chosen) ?? withId(course.CourseClass, cameFrom) ?? own.at(0) ?? open.at(0) ?? first
}

/** A student's chat with the teacher of a course. */
export function courseChat(
  course: DiscussedCourse,
  { chosen, cameFrom, ...asker }: Known & { student_id: string; kind: Numeric },
): StudentChat {
  const { CourseClass: _, ...rest } = course
  const discussed = discussedClass(course, { chosen, cameFrom })
  return {
    ...rest,
    ...asker,
    course_class_id: discussed?.course_class_id ?? '',
    class_lession_id: '0',
    code: discussed?.code ?? '',
    district_name: discussed?.district_name ?? course.district_name,
  }
}
