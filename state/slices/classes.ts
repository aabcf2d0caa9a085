import type { Reply } from '@/api/endpoint'
import type {
  CalendarEvent,
  CalendarEvents,
  CalendarTimeGroup,
  StudentEnrolment,
  CourseCalendarMonth,
  TodayLesson,
  LessonRoster,
  LessonSearchRow,
  LessonSwap,
  OngoingClass,
  Refund,
  StudentClass,
  TeacherClass,
  TeacherClassDetail,
  TutorRating,
} from '@/api/records'
import { actionTypes } from '../actionTypes'
import { requestSlice } from '../slice'

/** Class lists, calendars, rosters and what is done to a class. */
export const classes = {
  getListCourseClassWithStatus: requestSlice(
    {
      courseClassesAll: [] as TeacherClass[],
      courseClassesCancel: [] as TeacherClass[],
      courseClassesPending: [] as TeacherClass[],
      // Their number is shown, so none yet is told from none.
      courseClassesComplete: '' as TeacherClass[] | '',
    },
    {
      GET_LIST_COURSE_CLASS_WITH_STATUS_ALL: 'courseClassesAll',
      GET_LIST_COURSE_CLASS_WITH_STATUS_CANCEL: 'courseClassesCancel',
      GET_LIST_COURSE_CLASS_WITH_STATUS_PENDING: 'courseClassesPending',
      GET_LIST_COURSE_CLASS_WITH_STATUS_COMPLETE: 'courseClassesComplete',
    },
    { owner: 'teacher', persisted: true },
  ),
  getListCourseClassWith3Status: requestSlice(
    { courseClasses3Status: [] as OngoingClass[] },
    { GET_LIST_COURSE_CLASS_WITH_3_STATUS: 'courseClasses3Status' },
    { owner: 'teacher', persisted: true },
  ),
  getListCourseClassWithStatusStudent: requestSlice(
    {
      courseClassesAll: [] as StudentClass[],
      courseClassesCancel: [] as StudentClass[],
      courseClassesConfirm: [] as StudentClass[],
      courseClassesPending: [] as StudentClass[],
      courseClassesComplete: '' as StudentClass[] | '',
    },
    {
      GET_LIST_COURSE_CLASS_WITH_STATUS_ALL_STUDENT: 'courseClassesAll',
      GET_LIST_COURSE_CLASS_WITH_STATUS_CANCEL_STUDENT: 'courseClassesCancel',
      GET_LIST_COURSE_CLASS_WITH_STATUS_CONFIRM_STUDENT: 'courseClassesConfirm',
      GET_LIST_COURSE_CLASS_WITH_STATUS_PENDING_STUDENT: 'courseClassesPending',
      GET_LIST_COURSE_CLASS_WITH_STATUS_COMPLETE_STUDENT: 'courseClassesComplete',
    },
    { owner: 'student', persisted: true },
  ),
  getClassWithListSection: requestSlice(
    { courseSections: [] as unknown[] },
    { GET_LIST_CLASS_WITH_SECTION: 'courseSections' },
    { owner: 'student' },
  ),
  getFinishCourseClass: requestSlice(
    { finishClasses: [] as (TeacherClass | StudentClass)[] },
    { GET_FINISH_COURSE_CLASS: 'finishClasses' },
    { owner: 'both', atRequest: 'emptied' },
  ),

  getCourseCalendar: requestSlice(
    { courseCalendarsTeacher: [] as CourseCalendarMonth | [], courseCalendarsStudent: [] as CourseCalendarMonth | [] },
    { GET_COURSE_CALENDAR_STUDENT: 'courseCalendarsStudent', GET_COURSE_CALENDAR_TEACHER: 'courseCalendarsTeacher' },
    { owner: { student: ['courseCalendarsStudent'], teacher: ['courseCalendarsTeacher'] } },
  ),
  getCourseCalendarDetail: requestSlice(
    {
      courseCalendarDetailStudent: [] as CalendarTimeGroup[] | '',
      courseCalendarDetailTeacher: [] as CalendarTimeGroup[] | '',
    },
    {
      GET_COURSE_CALENDAR_DETAIL_STUDENT: 'courseCalendarDetailStudent',
      GET_COURSE_CALENDAR_DETAIL_TEACHER: 'courseCalendarDetailTeacher',
    },
    {
      atRequest: 'emptied',
      owner: { student: ['courseCalendarDetailStudent'], teacher: ['courseCalendarDetailTeacher'] },
    },
  ),
  getAllEventCalendar: requestSlice(
    { events: '' as CalendarEvents | '', accessToken: '' },
    {
      GET_ALL_EVENT_CALENDAR: (events: CalendarEvents, { request }: { request: { accessToken: string } }) => ({
        events,
        accessToken: request.accessToken,
      }),
    },
    { owner: 'both' },
  ),
  syncEventCalendar: requestSlice(
    { result: '' as CalendarEvent | '' },
    { SYNC_EVENT_CALENDAR: 'result' },
    { owner: 'both' },
  ),

  getTeacherClassDetail: requestSlice(
    { courseClass: '' as TeacherClassDetail | '' },
    { GET_TEACHER_CLASS_DETAIL: 'courseClass' },
    { owner: 'teacher', atRequest: 'emptied' },
  ),
  getStudentEnrolClassLessionDetail: requestSlice(
    { students: [] as LessonRoster | [] },
    { GET_STUDENT_ENROL_CLASS_LESSON_DETAIL: 'students' },
    {
      owner: 'teacher',
      clearedBy: actionTypes.GET_STUDENT_ENROL_CLASS_LESSON_DETAIL.CLEAR,
    },
  ),
  getStudentEnrolClass: requestSlice(
    { studentEnrolClasses: [] as StudentEnrolment | [] },
    { GET_STUDENT_ENROL_CLASS: 'studentEnrolClasses' },
    { owner: 'teacher' },
  ),
  getDaysListCourseClassStatus: requestSlice(
    { courseClassesTodayStatus: [] as TodayLesson[] },
    { GET_TEACHER_CLASS_TODAY_LIST_STATUS: 'courseClassesTodayStatus' },
    { owner: 'teacher' },
  ),
  checkInStatus: requestSlice(
    { checkInStatus: [] as Reply | [] },
    { CHECK_IN_STATUS: 'checkInStatus' },
    { owner: 'both' },
  ),
  getTeacherCancelNumberLate: requestSlice(
    { teacherCancelNumberLate: [] as TutorRating | [] },
    { GET_TEACHER_CANCEL_NUMBER_LATE: 'teacherCancelNumberLate' },
    { owner: 'teacher' },
  ),
  getStudentCancelList: requestSlice(
    { studentCancelList: [] as Refund[] },
    { GET_STUDENT_CANCEL_LIST: 'studentCancelList' },
    { owner: 'student' },
  ),
  updateTeacherNote: requestSlice(
    { result: '' as Reply | '' },
    { UPDATE_TEACHER_NOTE: 'result' },
    { owner: 'teacher' },
  ),
  teacherCancelClass: requestSlice(
    { result: '' as Reply | '' },
    { TEACHER_CANCEL_CLASS: 'result' },
    { owner: 'teacher' },
  ),
  teacherCancelLesson: requestSlice(
    { result: '' as Reply | '' },
    { TEACHER_CANCEL_LESSON: 'result' },
    { owner: 'teacher' },
  ),
  teacherCancelStudent: requestSlice(
    { result: '' as Reply | '' },
    { TEACHER_CANCEL_STUDENT: 'result' },
    { owner: 'teacher' },
  ),
  cancelClass: requestSlice({}, { CANCEL_CLASS: null }, { owner: 'student' }),
  kickStudentFromClass: requestSlice({}, { KICK_STUDENT_FROM_CLASS: null }, { owner: 'teacher' }),
  finishClass: requestSlice({}, { FINISH_CLASS: null }, { owner: 'student' }),
  studentCancelClass: requestSlice({}, { STUDENT_CANCEL_CLASS: null }, { owner: 'student' }),
  acceptDeclineStudent: requestSlice({}, { ACCEPT_DECLINE_STUDENT: null }, { owner: 'teacher' }),
  removeClassLesson: requestSlice({}, { REMOVE_CLASS_LESSON: null }, { owner: 'student' }),

  lessonSearch: requestSlice({ result: [] as LessonSearchRow[] }, { LESSON_SEARCH: 'result' }, { owner: 'both' }),
  swapLesson: requestSlice({ result: [] as unknown }, { SWAP_LESSON: 'result' }, { owner: 'both' }),
  getSwapClassHistory: requestSlice(
    { swapClassHistoriesTeacher: [] as LessonSwap[], swapClassHistoriesStudent: [] as LessonSwap[] },
    {
      GET_SWAP_CLASS_HISTORY_STUDENT: 'swapClassHistoriesStudent',
      GET_SWAP_CLASS_HISTORY_TEACHER: 'swapClassHistoriesTeacher',
    },
    { owner: { student: ['swapClassHistoriesStudent'], teacher: ['swapClassHistoriesTeacher'] } },
  ),
  getSwapLessonDetail: requestSlice({ result: '' as unknown }, { GET_SWAP_LESSON_INFO: 'result' }, { owner: 'both' }),
}
