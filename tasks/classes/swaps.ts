import { apiClient } from '@/api/client'
import { requestFamily } from '@/state/request'

export const lessonSearch = requestFamily('reads', 'LESSON_SEARCH', apiClient.lessonSearch)
export const swapLesson = requestFamily('acts', 'SWAP_LESSON', apiClient.swapLesson)
export const getSwapLessonDetail = requestFamily('reads', 'GET_SWAP_LESSON_INFO', apiClient.getSwapLessonDetail)
export const getSwapClassHistoryStudent = requestFamily(
  'reads',
  'GET_SWAP_CLASS_HISTORY_STUDENT',
  apiClient.getSwapClassHistory,
)
export const getSwapClassHistoryTeacher = requestFamily(
  'reads',
  'GET_SWAP_CLASS_HISTORY_TEACHER',
  apiClient.getSwapClassHistory,
)
