import type { ChatRoom, ClassDetail, CourseDetail, Numeric } from '@/api/records'
import { isSameId } from '@/app/constants/utils'
import type { OfferedLesson } from '../lessonSwap'

/** What a chat is opened with: a room of the inbox, a pushed message, or what a page knows of course and people. */
type OpenedChat = Partial<Omit<ChatRoom, 'kind'>> & { kind?: Numeric; course_class_id: string }
export type StudentChat = OpenedChat & { teacher_id: string }
export type TeacherChat = OpenedChat & { teacher_id: string; student_id: string } & Partial<OfferedLesson> & {
    course_class_timeslot_id?: string
  }

type DiscussedCourse = Pick<
  CourseDetail,
  'course_id' | 'course_title' | 'course_type_id' | 'district_name' | 'teacher_id'
> & {
  CourseClass: Pick<ClassDetail, 'course_class_id' | 'code' | 'district_name'>[]
}
type Asker = {
  student_id: string
  kind: Numeric
  /** The class chosen on the course's page. Without one, or with another course's, the first stands for the course. */
  course_class_id?: string
}

/** A student's chat with the teacher of a course. */
export function courseChat(course: DiscussedCourse, { course_class_id, ...asker }: Asker): StudentChat {
  const { CourseClass: classes = [], ...rest } = course
  const chosen = classes.find(row => isSameId(row.course_class_id, course_class_id)) ?? classes.at(0)
  return {
    ...rest,
    ...asker,
    course_class_id: chosen?.course_class_id ?? '',
    class_lession_id: '0',
    code: chosen?.code ?? '',
    district_name: chosen?.district_name ?? course.district_name,
  }
}
