import { apiClient } from '@/api/client'
import { requestFamily, wholeReply } from '@/state/request'

/** The teacher's answer to a sign-up request. */
export const acceptDeclineStudent = requestFamily('acts', 'ACCEPT_DECLINE_STUDENT', apiClient.acceptDeclineStudent, {
  shape: wholeReply,
})
export const finishClass = requestFamily('acts', 'FINISH_CLASS', apiClient.finishClass)
export const updateTeacherNote = requestFamily('acts', 'UPDATE_TEACHER_NOTE', apiClient.updateTeacherNote, {
  shape: wholeReply,
})
/** Frees the lesson that a private course held for a payment that came to nothing. */
export const removeClassLesson = requestFamily('queued', 'REMOVE_CLASS_LESSON', apiClient.removeClassLesson)
