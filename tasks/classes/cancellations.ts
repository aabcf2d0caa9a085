import { apiClient } from '@/api/client'
import { API_SUCCESS_AND_SHOW_MESSSAGE } from '@/api/codes'
import { requestFamily, wholeReply } from '@/state/request'

const shape = wholeReply
export const kickStudentFromClass = requestFamily('acts', 'KICK_STUDENT_FROM_CLASS', apiClient.kickStudentFromClass, {
  shape,
})
export const cancelClass = requestFamily('acts', 'CANCEL_CLASS', apiClient.cancelClass, { shape })
export const teacherCancelLesson = requestFamily('acts', 'TEACHER_CANCEL_LESSON', apiClient.teacherCancelLesson, {
  shape,
})
export const teacherCancelStudent = requestFamily('acts', 'TEACHER_CANCEL_STUDENT', apiClient.teacherCancelStudent, {
  shape,
})
export const teacherCancelClass = requestFamily('acts', 'TEACHER_CANCEL_CLASS', apiClient.teacherCancelClass, { shape })

export const studentCancelClass = requestFamily('acts', 'STUDENT_CANCEL_CLASS', apiClient.studentCancelClass, {
  shape,
  accepts: [API_SUCCESS_AND_SHOW_MESSSAGE],
})

export const getTeacherCancelNumberLate = requestFamily(
  'reads',
  'GET_TEACHER_CANCEL_NUMBER_LATE',
  apiClient.getTeacherCancelNumberLate,
)
export const getStudentCancelList = requestFamily('reads', 'GET_STUDENT_CANCEL_LIST', apiClient.getStudentCancelList)
