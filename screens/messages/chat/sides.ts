import type { ChatClass } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { IC_CHECK_GREEN, IC_CHECK_ORANGE } from '@/app/constants/images'
import { SCREENS } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'

/** What the screen was opened with, and what the server has added. */
type Course = { known: Partial<ChatClass>; loaded?: ChatClass }

/** What a room sends and draws on each side. */
export const sides = {
  student: {
    ownId: 'student_id',
    /** What names the room beside its class and people. */
    roomKey: 'kind',
    /** The way to the course's page, once it is known. Another course may have been open when the message came. */
    openCourse: ({ known: { course_id } }: Course) =>
      course_id ? () => NavigationService.push(SCREENS.CourseDetailStudent, { params: course_id }) : undefined,
    text: 'studentText',
    picture: 'studentPicture',
    bubble: COLORS.ORANGE,
    proposal: { color: COLORS.YELLOW, ink: COLORS.ORANGE, check: IC_CHECK_ORANGE },
    accept: { swap: 'accept', lesson: 'sign_up' },
  },
  teacher: {
    ownId: 'teacher_id',
    roomKey: 'class_lession_id',
    openCourse: ({ loaded: params }: Course) =>
      params && (() => NavigationService.navigate(SCREENS.CourseDetailTeacher, { params })),
    text: 'teacherText',
    picture: 'teacherPicture',
    bubble: COLORS.GREEN,
    proposal: { color: COLORS.GREEN, ink: COLORS.GREEN, check: IC_CHECK_GREEN },
    accept: { swap: 'accept', lesson: 'accept' },
  },
} as const
