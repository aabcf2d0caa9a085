import { apiClient } from '@/api/client'
import { API_SERVER_ERROR } from '@/api/codes'
import type { BaseRequest, Reply } from '@/api/endpoint'
import type { StudentClass, TeacherClass } from '@/api/records'
import { CourseClassStatus, EnrolStatus } from '@/app/constants/codes'
import { actionTypes } from '@/state/actionTypes'
import { requestFamily, type Options } from '@/state/request'

type Keeps = (status: string) => boolean
const all: Keeps = () => true
const allBut = (other: string) => (status: string) => status !== other
const only =
  (...own: string[]) =>
  (status: string) =>
    own.includes(status)

const { COURSE_STATUS_FINISH, COURSE_STATUS_CANCEL, COURSE_STATUS_SUBMIT } = CourseClassStatus
const {
  TYPE_COURSE_STUDENT_PAID_SUCCESS: PAID,
  TYPE_COURSE_STUDENT_CONFIRM: CONFIRMED,
  TYPE_COURSE_STUDENT_REJECT: REJECTED,
  TYPE_COURSE_STUDENT_GOT_KICK: REMOVED,
  TYPE_COURSE_STUDENT_CANCEL: CANCELLED,
  TYPE_COURSE_STUDENT_FINISH: FINISHED,
} = EnrolStatus

const finished = {
  teacher: [COURSE_STATUS_FINISH, actionTypes.GET_LIST_COURSE_CLASS_WITH_STATUS_COMPLETE.SUCCESS],
  student: [FINISHED, actionTypes.GET_LIST_COURSE_CLASS_WITH_STATUS_COMPLETE_STUDENT.SUCCESS],
} as const
type Update = 'finished first' | 'finished last'

/**
 * The server answers each tab with classes of all statuses, of which the tab keeps its own. Most tabs also bring the
 * role's list of finished classes up to date, before their own list or after it.
 */
const tab = <Row extends { status: string }>(
  role: keyof typeof finished,
  keeps: Keeps,
  update?: Update,
): Options<Row[]> & { shape: (rows: Row[]) => Row[] } => ({
  shape: rows => rows.filter(({ status }) => keeps(status)),
  puts(own, rows) {
    const [code, type] = finished[role]
    const complete = { type, response: rows.filter(({ status }) => status === code) }
    if (!update) return [own]
    return update === 'finished first' && rows.length ? [complete, own] : [own, complete]
  },
})
const teacherTab = (name: 'ALL' | 'CANCEL' | 'PENDING' | 'COMPLETE', keeps: Keeps, update?: Update) =>
  requestFamily(
    'reads',
    `GET_LIST_COURSE_CLASS_WITH_STATUS_${name}`,
    apiClient.getListCourseClassWithStatus,
    tab<TeacherClass>('teacher', keeps, update),
  )
const studentTab = (name: 'ALL' | 'CONFIRM' | 'PENDING' | 'CANCEL' | 'COMPLETE', keeps: Keeps, update?: Update) =>
  requestFamily(
    'reads',
    `GET_LIST_COURSE_CLASS_WITH_STATUS_${name}_STUDENT`,
    apiClient.getListCourseClassWithStatusStudent,
    tab<StudentClass>('student', keeps, update),
  )

export const getListCourseClassWithStatusAll = teacherTab('ALL', allBut(COURSE_STATUS_FINISH), 'finished first')
export const getListCourseClassWithStatusCancel = teacherTab('CANCEL', only(COURSE_STATUS_CANCEL), 'finished last')
export const getListCourseClassWithStatusPending = teacherTab('PENDING', only(COURSE_STATUS_SUBMIT), 'finished first')
export const getListCourseClassWithStatusComplete = teacherTab('COMPLETE', all)

export const getListCourseClassWithStatusAllStudent = studentTab('ALL', all, 'finished first')
export const getListCourseClassWithStatusConfirmStudent = studentTab('CONFIRM', only(CONFIRMED), 'finished first')
export const getListCourseClassWithStatusPendingStudent = studentTab('PENDING', only(PAID), 'finished first')
export const getListCourseClassWithStatusCancelStudent = studentTab('CANCEL', only(REJECTED, REMOVED, CANCELLED))
export const getListCourseClassWithStatusCompleteStudent = studentTab('COMPLETE', all)

export const getListCourseClassWith3Status = requestFamily(
  'reads',
  'GET_LIST_COURSE_CLASS_WITH_3_STATUS',
  apiClient.getListCourseClassWith3Status,
)
export const getFinishCourseClass = requestFamily(
  'reads',
  'GET_FINISH_COURSE_CLASS',
  apiClient.getListCourseClassWithStatus,
)

/** For this operation the server may put an error's code beside the status; its message is not for users. */
async function askSections(request: BaseRequest) {
  const reply: Reply<unknown[]> & { code?: number } = await apiClient.getListClassWithSection(request)
  return reply.code === API_SERVER_ERROR ? { ...reply, message: 'Error' } : reply
}
export const getListClassWithSection = requestFamily('reads', 'GET_LIST_CLASS_WITH_SECTION', askSections)
