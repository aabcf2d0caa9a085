import { apiClient } from '@/api/client'
import { requestFamily, wholeReply } from '@/state/request'

/** Counts an opened link to a course; its `course_class_id` is the id in that link. */
export const updateShareClass = requestFamily('queued', 'UPDATE_SHARE_CLASS', apiClient.updateShareClass, {
  shape: wholeReply,
})
export const updateCourseCategory = requestFamily(
  'queued',
  'UPDATE_VIEW_COURSE_CATEGORY',
  apiClient.updateViewCourseCategory,
)
export const updateCourseClass = requestFamily('queued', 'UPDATE_VIEW_COURSE_CLASS', apiClient.updateViewCourseClass)
