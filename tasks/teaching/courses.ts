import { apiClient } from '@/api/client'
import { requestFamily } from '@/state/request'

/** What the server works out for a course that is still being written. */
export const getInfoCoursePreview = requestFamily('reads', 'GET_INFO_COURSE_PREVIEW', apiClient.getInfoCoursePreview)
export const updateCourseDetails = requestFamily('acts', 'UPDATE_COURSE_DETAILS', apiClient.updateCourseDetails)
export const adjustPriceTeacher = requestFamily('acts', 'ADJUST_PRICE_TEACHER', apiClient.adjustPriceTeacher)
export const getLessonWhenRegister = requestFamily('reads', 'GET_LESSON_WHEN_REGISTER', apiClient.getLessonWhenRegister)

export const getTeacherHomePageImage = requestFamily(
  'reads',
  'GET_TEACHER_HOMEPAGE_IMAGE',
  apiClient.getTeacherHomePageImage,
  { isSteady: true },
)
export const getFlowIntroduceTeacherHomes = requestFamily(
  'reads',
  'GET_FLOW_INTRODUCE_TEACHER_HOME',
  apiClient.getFlowIntroduceTeacherHomes,
  { isSteady: true },
)
export const getFlowIntroduceCourse = requestFamily(
  'reads',
  'GET_FLOW_INTRODUCE_COURSE',
  apiClient.getFlowIntroduceCourse,
)
export const getFlowIntroduceMarks = requestFamily('reads', 'GET_FLOW_INTRODUCE_MARKS', apiClient.getFlowIntroduceMarks)
