import { apiClient } from '@/api/client'
import { API_SUCCESS_AND_SHOW_MESSSAGE } from '@/api/codes'
import type { Reply } from '@/api/endpoint'
import type { TaughtLesson } from '@/api/records'
import { requestFamily, wholeReply } from '@/state/request'

export const studentReviewClass = requestFamily('acts', 'STUDENT_REVIEW_CLASS', apiClient.studentReviewClass, {
  shape: wholeReply,
})
export const editReview = requestFamily('acts', 'EDIT_REVIEW', apiClient.editReview, { shape: wholeReply })
export const getListCourseCanReview = requestFamily(
  'reads',
  'GET_LIST_COURSE_CAN_REIVEW',
  apiClient.getListCourseCanReview,
)
export const getMyReviewStudent = requestFamily('reads', 'GET_MY_REVIEW_STUDENT', apiClient.getMyReviewStudent)
/** The student's own reviews of one class. */
export const getCourseCommentReviews = requestFamily(
  'reads',
  'GET_COURSE_COMMENT_REVIEWS',
  apiClient.getCourseCommentReviews,
)
export const getReviewOfCourse = requestFamily('reads', 'GET_REVIEW_OF_COURSE', apiClient.getReviewOfCourse)
export const getStarOfCourse = requestFamily('reads', 'GET_STAR_OF_COURSE', apiClient.getStarOfCourse)

const lessonChip = (lesson: TaughtLesson) => ({
  ...lesson,
  value: `${lesson.id},${lesson.course_class_id}`,
  label: `${lesson.start_time} ${lesson.end_time}`,
  isClick: false,
})
/** What the server may leave out about a tutor whom nobody has rated. */
const unrated = { draw_star: 0, total_reviewer: 0, draw_precent_rater: [], detail: [] }
export const getTeacherReview = requestFamily('reads', 'GET_TEACHER_REVIEW', apiClient.getTeacherReview, {
  shape: tutor => ({
    ...unrated,
    ...tutor,
    CourseClass: tutor?.CourseClass && { class_lession: tutor.CourseClass.class_lession?.map(lessonChip) },
  }),
})

/** Reports a course. The server may answer with a message in place of taking the report. */
export const studentFeedbackClass = requestFamily('acts', 'STUDENT_FEEDBACK_CLASS', apiClient.studentFeedbackClass, {
  isAside: true,
  accepts: [API_SUCCESS_AND_SHOW_MESSSAGE],
  shape: (_params: unknown, _sent: unknown, reply: Reply) =>
    reply.status === API_SUCCESS_AND_SHOW_MESSSAGE ? (reply.message ?? '') : reply,
})
