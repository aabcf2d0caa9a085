import type {
  AgeGroup,
  CategoryInterest,
  CategoryOption,
  CourseCategory,
  CourseChoiceOption,
  CourseLanguageOption,
  CourseTypeOption,
  HeldCourseTypePrice,
  ImageSlot,
  IntroductionEntry,
  IntroductionSlide,
  ReasonOption,
  RegionOption,
  SwapChoiceOption,
  TeacherHomePicture,
} from '@/api/records'
import { actionTypes } from '../actionTypes'
import { requestSlice } from '../slice'

/** Lists that pickers and forms are built from. */
export const reference = {
  getCourseCategory: requestSlice(
    {
      courseCategoriesHome: [] as CourseCategory[][],
      courseCategoriesCreateCourse: [] as CategoryOption[],
      courseCategoriesRegisterCourse: [] as CategoryInterest[],
    },
    {
      GET_COURSE_CATEGORY_HOME: 'courseCategoriesHome',
      GET_COURSE_CATEGORY_CREATE_COURSE: 'courseCategoriesCreateCourse',
      GET_COURSE_CATEGORY_REGISTER_STUDENT: 'courseCategoriesRegisterCourse',
    },
    { owner: 'phone', persisted: true },
  ),
  getListRegion: requestSlice(
    { listRegion: [] as RegionOption[] },
    { GET_LIST_REGION: 'listRegion' },
    { owner: 'phone', persisted: true },
  ),
  getListLanguage: requestSlice(
    { languages: [] as CourseLanguageOption[] },
    { GET_LIST_LANGUAGE: 'languages' },
    { owner: 'phone' },
  ),
  getListCourseType: requestSlice(
    { courseTypes: [] as CourseTypeOption[] },
    { GET_LIST_COURSE_TYPE: 'courseTypes' },
    { owner: 'phone' },
  ),
  getListApproveMethod: requestSlice(
    { approveMethods: [] as CourseChoiceOption[] },
    { GET_LIST_APPROVE_METHOD: 'approveMethods' },
    { owner: 'phone' },
  ),
  getListIsRedeem: requestSlice(
    { isRedeems: [] as CourseChoiceOption[] },
    { GET_LIST_IS_REDEEM: 'isRedeems' },
    { owner: 'phone' },
  ),
  getIsSwapClass: requestSlice(
    { isSwapClass: [] as SwapChoiceOption[] },
    { GET_IS_SWAP_CLASS: 'isSwapClass' },
    { owner: 'phone' },
  ),
  getListImageType: requestSlice(
    { imageTypes: [] as ImageSlot[] },
    { GET_LIST_IMAGE_TYPE: 'imageTypes' },
    { owner: 'phone' },
  ),
  getAgeGroupDetail: requestSlice(
    { result: '' as AgeGroup[] | '' },
    { GET_AGE_GROUP_DETAIL: 'result' },
    { owner: 'phone' },
  ),
  getCourseMaxPrice: requestSlice(
    { maxPrice: 0 },
    { GET_COURSE_MAX_PRICE: 'maxPrice' },
    { owner: 'phone', atRequest: 'emptied' },
  ),
  getCourseReasons: requestSlice(
    { reasons: [] as ReasonOption[] },
    { GET_COURSE_REASONS: 'reasons' },
    { owner: 'phone', atRequest: 'emptied' },
  ),
  getCourseRejectRegistrationReasons: requestSlice(
    { reasons: [] as ReasonOption[] },
    { GET_COURSE_REJECT_REGISTRATION_REASONS: 'reasons' },
    { owner: 'phone' },
  ),
  getCourseTypeAndPriceById: requestSlice(
    { priceByIds: [] as HeldCourseTypePrice | [] },
    { GET_COURSE_TYPE_AND_PRICE_BY_ID: 'priceByIds' },
    {
      owner: 'phone',
      atRequest: 'emptied',
      clearedBy: actionTypes.GET_COURSE_TYPE_AND_PRICE_BY_ID.CLEAR,
    },
  ),
  getFlowIntroduceCourse: requestSlice(
    { flowIntroduceCourse: [] as IntroductionEntry[] },
    { GET_FLOW_INTRODUCE_COURSE: 'flowIntroduceCourse' },
    { owner: 'phone' },
  ),
  getFlowIntroduceMarks: requestSlice(
    { flowIntroduceMarks: [] as IntroductionEntry[] },
    { GET_FLOW_INTRODUCE_MARKS: 'flowIntroduceMarks' },
    { owner: 'phone' },
  ),
  getFlowIntroduceTeacherHomes: requestSlice(
    { flowIntroduceTeacherHome: [] as IntroductionSlide[] },
    { GET_FLOW_INTRODUCE_TEACHER_HOME: 'flowIntroduceTeacherHome' },
    { owner: 'phone', persisted: true },
  ),
  getTeacherHomePageImage: requestSlice(
    { imageTeacherHomePage: [] as TeacherHomePicture[] },
    { GET_TEACHER_HOMEPAGE_IMAGE: 'imageTeacherHomePage' },
    { owner: 'phone', persisted: true },
  ),
}
