import type { Picture } from '@/app/constants/pictures'
import type { TeacherType } from './members'
import type { ClassKey, ClassStatus, CourseType, Numeric } from './shared'

/** The messages sent about a course's class, between one student and its teacher. */
export type ChatRoom = {
  room_chat_id: string
  /** Empty after a picture or a proposal. */
  last_content: string
  unread: Numeric
  chat_time: string
  kind: string
  student_id: string
  teacher_id: string
  first_name: string
  last_name: string
  teacher_type?: TeacherType
  course_id: string
  course_class_id: string
  class_lession_id: string
  course_type_id: CourseType
  course_title: string
  code: string
  price: Numeric
  number_student_registration: Numeric
  image: Picture[]
  district_name?: string
  district?: string
}
/** A list corrected on the phone has no `total`. */
export type ChatRooms = { detail: ChatRoom[]; total?: number }

/** The lesson to be moved, and with `swap_` the one offered in exchange. */
type ProposedLesson = Record<
  | 'course_id'
  | 'course_title'
  | 'course_type_id'
  | 'course_class_timeslot_id'
  | 'swap_course_id'
  | 'swap_course_class_id'
  | 'swap_course_title'
  | 'swap_course_type_id'
  | 'swap_class_lession_id'
  | 'swap_course_class_timeslot_id',
  string
>
/** `is_json` "1" is a proposal, "2" a text, "3" a picture; `position` 1 the other party's message, 2 one's own. */
export type ChatMessage = {
  content: string
  is_json: string
  position: 1 | 2
  avatar: string
  kind: string
  width?: Numeric
  height?: Numeric
  display_date?: string
  start_time?: string
  end_time?: string
  course_class_id?: string
  class_lession_id?: string
} & Partial<ProposedLesson>

/** An open room, newest message first; a room without messages may have nothing. */
export type ChatDetail = {
  detail?: ChatMessage[]
  RoomChat?: { student_id: string; course_class_id: string; class_lession_id: string }
  CourseClass?: ChatClass
  course_type_id?: CourseType
  teacher_type?: TeacherType
  first_name?: string
  name?: string
}
export type ChatClass = {
  course_id: string
  course_class_id: string
  course_type_id: CourseType
  course_title: string
  status?: ClassStatus
  code: string
  district_name: string
  image: Picture[]
  price: Numeric
  list_register_date_time: { start_time: string; end_time: string }[]
}

export type ChatParties = ClassKey & { teacher_id: string; student_id: string }
export type OutgoingMessage = {
  sender_id: string
  receiver_id: string
  kind: Numeric
  course_class_id: string
  class_lession_id: string
  course_type_id: string
  content: string
  is_json: '1' | '2' | '3'
  width?: Numeric
  height?: Numeric
  start_time?: string
  end_time?: string
} & Partial<ProposedLesson>
/** Tells the teacher that the student is about to pay for the proposed lesson. */
export type PaymentNotice = Omit<OutgoingMessage, 'class_lession_id'>

/** What a pushed message changes in its room's row. */
export type LastMessage = {
  room_id: string
  last_content?: string
  unread_chat: Numeric
  chat_time: string
}

/** Groups: 1 maintenance, 2 promotion, 3 course, 4 payment, 5 announcement. */
export type InboxNotification = {
  inbox_id: string
  push_history_id: string
  push_group: 1 | 2 | 3 | 4 | 5
  push_group_name: string
  pushed_time: string
  date: string
  time: string
  title: string
  short_description: string
  course_title: string
  image: Picture[]
  unread: 0 | 1
}
export type InboxKey = { inbox_id: string; push_history_id: string }
/** An opened one. `is_accept_message` asks the teacher to answer a sign-up, which the further fields describe. */
export type InboxNotificationDetail = InboxNotification & {
  long_description: string
  code: string
  status?: ClassStatus
  is_accept_message?: boolean
  student_id?: string
  student_name?: string
  student_avatar?: string
  student_course_payment_transaction_id?: string
  teacher_id?: string
  course_id?: string
  course_type_id?: CourseType
  course_class_id?: string
  class_lession_id?: string
  start_day?: string
  start_time?: string
  end_time?: string
}

export type UnreadCounts = { unread_chat: number; unread_notification: number }
export type BadgeCounts = Record<
  'unread_chat_student' | 'unread_notification_student' | 'unread_chat_teacher' | 'unread_notification_teacher',
  number
>

/** Which pushes a member wants; anything but "0" is yes. */
export type MemberRoleNotification = Partial<
  Record<
    'push_course_information' | 'push_payment' | 'push_marketing_promotions' | 'push_system_maintenance_kelvora_notice',
    '0' | '1'
  >
>
export type PushSettings = { MemberRoleNotification?: MemberRoleNotification }

/** A notice from a teacher to the students of some courses. Only the first text of each list is in use. */
export type BroadcastNotice = {
  Push: { id: string; created: string }
  PushLanguage: { title: string; short_description: string; long_description: string }[]
  course?: { id: string }
}
export type BroadcastCourse = { Course: { id: string }; CourseLanguage: { course_title: string }[] }
export type Broadcasts = { pushes: BroadcastNotice[]; courses: BroadcastCourse[] }
export type BroadcastDetail = { push: BroadcastNotice; courses: Pick<BroadcastCourse, 'CourseLanguage'>[] }
export type BroadcastKey = { push_id: string; course_id: string | [] }
export type BroadcastForm = { course_id: string[]; title: string; description: string }
