import type { Reply } from '@/api/endpoint'
import type {
  ReviewableClass,
  CourseDetail,
  LessonAtRegistration,
  PreviewFigures,
  Review,
  StarSummary,
  HeldTutorStarSummary,
} from '@/api/records'
import { actionTypes } from '../actionTypes'
import { requestSlice } from '../slice'

const emptyDetail = { courseDetail: [] as CourseDetail | [] | null }
/** A course's page depends on who reads it, so a student's sign-in, successful or not, empties it. */
const startsAnew = () => ({ ...emptyDetail, loading: false, cause: '' })
const atSignIn = {
  [actionTypes.AUTH_LOGIN_STUDENT.SUCCESS]: startsAnew,
  [actionTypes.AUTH_LOGIN_STUDENT.FAILURE]: startsAnew,
}

/** One course: its pages, its reviews, its preview and its editing. */
export const courses = {
  getCourseDetail: requestSlice(
    emptyDetail,
    { GET_COURSE_DETAIL: 'courseDetail' },
    { owner: 'both', atRequest: { GET_COURSE_DETAIL: { courseDetail: null } }, also: atSignIn },
  ),
  getEnrolCourseDetail: requestSlice(
    emptyDetail,
    { GET_ENROL_COURSE_DETAIL: 'courseDetail' },
    { owner: 'both', atRequest: { GET_ENROL_COURSE_DETAIL: { courseDetail: null } }, also: atSignIn },
  ),
  studentReviewClass: requestSlice(
    { response: '' as Reply | '' },
    { STUDENT_REVIEW_CLASS: 'response' },
    { owner: 'student', atRequest: 'emptied' },
  ),
  editReview: requestSlice({}, { EDIT_REVIEW: null }, { owner: 'student' }),
  studentFeedbackClass: requestSlice({}, { STUDENT_FEEDBACK_CLASS: null }, { owner: 'student' }),
  getListCourseCanReview: requestSlice(
    { listCourseCanReviews: [] as ReviewableClass[] },
    { GET_LIST_COURSE_CAN_REIVEW: 'listCourseCanReviews' },
    { owner: 'student' },
  ),
  getMyReviewStudent: requestSlice(
    { myReviews: [] as Review[] },
    { GET_MY_REVIEW_STUDENT: 'myReviews' },
    { owner: 'student' },
  ),
  getReviewOfCourse: requestSlice(
    { reviewOfCourses: [] as Review[] },
    { GET_REVIEW_OF_COURSE: 'reviewOfCourses' },
    { owner: 'student' },
  ),
  getStarOfCourse: requestSlice(
    { starOfCourses: [] as StarSummary | [] },
    { GET_STAR_OF_COURSE: 'starOfCourses' },
    { owner: 'student' },
  ),
  getTeacherReview: requestSlice(
    { teacherReviews: '' as HeldTutorStarSummary | '' },
    { GET_TEACHER_REVIEW: 'teacherReviews' },
    { owner: 'student', atRequest: 'emptied' },
  ),
  getCourseCommentReviews: requestSlice(
    { result: '' as Review[] | '' },
    { GET_COURSE_COMMENT_REVIEWS: 'result' },
    { owner: 'student' },
  ),
  getInfoCoursePreview: requestSlice(
    { result: '' as PreviewFigures | '' },
    { GET_INFO_COURSE_PREVIEW: 'result' },
    { owner: 'both' },
  ),
  updateCourseDetails: requestSlice(
    { result: '' as unknown },
    { UPDATE_COURSE_DETAILS: 'result' },
    { owner: 'teacher' },
  ),
  adjustPriceTeacher: requestSlice({ result: '' as unknown }, { ADJUST_PRICE_TEACHER: 'result' }, { owner: 'teacher' }),
  getLessonWhenRegister: requestSlice(
    { lesson_id: [] as LessonAtRegistration | [] | '' },
    { GET_LESSON_WHEN_REGISTER: 'lesson_id' },
    { owner: 'student', atRequest: { GET_LESSON_WHEN_REGISTER: { lesson_id: '' } } },
  ),
  createCourse: requestSlice({}, { CREATE_COURSE: null }, { owner: 'teacher' }),
}
