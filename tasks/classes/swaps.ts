import { apiClient } from '@/api/client'
import { actionTypes } from '@/state/actionTypes'
import { requestFamily } from '@/state/request'

export const lessonSearch = requestFamily('LESSON_SEARCH', apiClient.lessonSearch)
export const swapLesson = requestFamily('SWAP_LESSON', apiClient.swapLesson)
export const getSwapLessonDetail = requestFamily('GET_SWAP_LESSON_INFO', apiClient.getSwapLessonDetail)
export const getSwapClassHistoryStudent = requestFamily('GET_SWAP_CLASS_HISTORY_STUDENT', apiClient.getSwapClassHistory)
export const getSwapClassHistoryTeacher = requestFamily('GET_SWAP_CLASS_HISTORY_TEACHER', apiClient.getSwapClassHistory)

export const clearLessonSearch = () => ({ type: actionTypes.LESSON_SEARCH.CLEAR })
export const clearSwapLesson = () => ({ type: actionTypes.SWAP_LESSON.CLEAR })

export const swapTasks = [
  lessonSearch.task,
  swapLesson.task,
  getSwapLessonDetail.task,
  getSwapClassHistoryStudent.task,
  getSwapClassHistoryTeacher.task,
]
