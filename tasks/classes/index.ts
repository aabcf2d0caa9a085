import { badgeTasks } from './badges'
import { calendarTasks } from './calendar'
import { cancellationTasks } from './cancellations'
import { chatTasks } from './chat'
import { chatRoomTasks } from './chatRooms'
import { classListTasks } from './classLists'
import { courseDetailTasks } from './courseDetail'
import { enrolmentTasks } from './enrolments'
import { googleCalendarTasks } from './googleCalendar'
import { notificationTasks } from './notifications'
import { readingTasks } from './reading'
import { rosterTasks } from './rosters'
import { swapTasks } from './swaps'

export * from './badges'
export * from './calendar'
export * from './cancellations'
export * from './chat'
export * from './chatMessage'
export * from './chatRooms'
export * from './classLists'
export * from './courseDetail'
export * from './enrolments'
export * from './googleCalendar'
export * from './notifications'
export * from './rosters'
export * from './swaps'

/** Every task of this folder, for the root task to start. */
export const classTasks = [
  ...classListTasks,
  ...courseDetailTasks,
  ...calendarTasks,
  ...googleCalendarTasks,
  ...rosterTasks,
  ...enrolmentTasks,
  ...cancellationTasks,
  ...swapTasks,
  ...chatTasks,
  ...chatRoomTasks,
  ...notificationTasks,
  ...badgeTasks,
  ...readingTasks,
]
