import type { Reply } from '@/api/endpoint'
import type {
  Banner,
  CourseWithClasses,
  CourseWithState,
  FavouriteCourse,
  HeldHomePage,
  HomeSection,
  PopularKeywords,
  SearchResult,
  Tutor,
} from '@/api/records'
import { actionTypes } from '../actionTypes'
import { requestSlice } from '../slice'

const noTutors: HeldHomePage['teachers'] = { resume: [], review_average_rating: [] }

/** Home page, searches and favourites. */
export const discovery = {
  getListBanner: requestSlice(
    { banners: [] as Banner[] },
    { GET_LIST_BANNER: 'banners' },
    { owner: 'phone', persisted: true },
  ),
  getHomePage: requestSlice(
    {
      categories: [] as HeldHomePage['category'],
      sections: [] as HomeSection[],
      teachers: noTutors,
      /** Tells a page that is empty from one that is still to come. */
      answered: false,
    },
    {
      GET_HOME_PAGE: (page: Partial<HeldHomePage> | undefined) => ({
        categories: page?.category ?? [],
        sections: page?.sections ?? [],
        teachers: { ...noTutors, ...page?.teachers },
        answered: true,
      }),
    },
    {
      owner: 'student',
      persisted: true,
    },
  ),
  getPopularKeywordSearches: requestSlice(
    { keyWords: null as PopularKeywords[] | null },
    { GET_POPULAR_KEYWORD_SEARCHES: 'keyWords' },
    { owner: 'phone', persisted: true },
  ),
  studentSearch: requestSlice(
    { result: [] as SearchResult[] },
    { STUDENT_SEARCH: 'result' },
    {
      owner: 'student',
      clearedBy: actionTypes.STUDENT_SEARCH.CLEAR,
    },
  ),
  getCourseCategoryDetail: requestSlice(
    { categoryDetails: '' as SearchResult[] | '' },
    { GET_COURSE_CATEGORY_DETAIL: 'categoryDetails' },
    { owner: 'student', atRequest: { GET_COURSE_CATEGORY_DETAIL: { categoryDetails: [] } } },
  ),
  getCourseWithSection: requestSlice(
    { courseSections: [] as CourseWithClasses[] | Tutor[] },
    { GET_COURSE_WITH_SECTION: 'courseSections' },
    { owner: 'student', atRequest: 'emptied' },
  ),
  getMoreCourseTeacher: requestSlice(
    { moreCourses: [] as CourseWithState[] },
    { GET_MORE_COURSE_TEACHER: 'moreCourses' },
    { owner: 'student', atRequest: 'emptied' },
  ),
  getFavourCourse: requestSlice(
    { favours: [] as FavouriteCourse[] },
    { GET_FAVOUR_COURSE: 'favours' },
    { owner: 'student', persisted: true },
  ),
  setFavourCourse: requestSlice({}, { SET_FAVOUR_COURSE: null }, { owner: 'student' }),
  updateViewCourseCategory: requestSlice({}, { UPDATE_VIEW_COURSE_CATEGORY: null }, { owner: 'student' }),
  updateViewCourseClass: requestSlice({}, { UPDATE_VIEW_COURSE_CLASS: null }, { owner: 'student' }),
  updateShareClass: requestSlice({ result: '' as Reply | '' }, { UPDATE_SHARE_CLASS: 'result' }, { owner: 'both' }),
}
