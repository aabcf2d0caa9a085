import { apiClient } from '@/api/client'
import type { EnrolledStudent } from '@/api/records'
import { EnrolStatus } from '@/app/constants/codes'
import { actionTypes } from '@/state/actionTypes'
import { requestFamily, wholeReply } from '@/state/request'

const left: string[] = [EnrolStatus.TYPE_COURSE_STUDENT_GOT_KICK, EnrolStatus.TYPE_COURSE_STUDENT_CANCEL]
const takesPart = (student: EnrolledStudent) => !left.includes(student.student_course_payment_transaction_id_status)

export const getTeacherClassDetail = requestFamily(
  'reads',
  'GET_TEACHER_CLASS_DETAIL',
  apiClient.getTeacherClassDetail,
  {
    shape(detail) {
      if (!detail?.Course || !detail.CourseClass?.length) throw new Error('The class is incomplete')
      const CourseClass = detail.CourseClass.map(row => ({ ...row, class_lession: row.class_lession || [] }))
      return { ...detail, CourseClass, student: (detail.student || []).filter(takesPart) }
    },
  },
)

export const getStudentEnrolClassLessionDetail = requestFamily(
  'reads',
  'GET_STUDENT_ENROL_CLASS_LESSON_DETAIL',
  apiClient.getStudentEnrolClassLessionDetail,
)
export const clearGetStudentEnrolClassLessionDetail = () => ({
  type: actionTypes.GET_STUDENT_ENROL_CLASS_LESSON_DETAIL.CLEAR,
})

/** One student's enrolment in one of the teacher's courses. */
export const getStudentEnrolClass = requestFamily('reads', 'GET_STUDENT_ENROL_CLASS', apiClient.getStudentEnrolClass)

export const checkInLesson = requestFamily('queued', 'CHECK_IN_STATUS', apiClient.checkInStatus, { shape: wholeReply })
export const getDaysCourseClassStatus = requestFamily(
  'reads',
  'GET_TEACHER_CLASS_TODAY_LIST_STATUS',
  apiClient.getDaysListCourseClassStatus,
)
