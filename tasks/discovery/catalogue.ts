import { apiClient } from '@/api/client'
import { ENG } from '@/app/constants/codes'
import { actionTypes } from '@/state/actionTypes'
import { requestFamily } from '@/state/request'
import { inThrees } from '../shared/rows'

export const getListBanner = requestFamily('reads', 'GET_LIST_BANNER', apiClient.getListBanner)
export const getHomePage = requestFamily('reads', 'GET_HOME_PAGE', apiClient.getHomePage, {
  shape: page =>
    page && {
      ...page,
      sections: (page.sections || []).map(section => ({ ...section, params: section.params || [] })),
      category: inThrees(page.category || []),
    },
})

export const studentSearch = requestFamily('reads', 'STUDENT_SEARCH', apiClient.studentSearch)
export const clearSearch = () => ({ type: actionTypes.STUDENT_SEARCH.CLEAR })
export const getCourseMaxPrice = requestFamily('reads', 'GET_COURSE_MAX_PRICE', apiClient.getCourseMaxPrice)

const DISTRICTS = 1
/** The districts start with the search around the user, also where none is popular. */
export const getPopularKeywordSearches = requestFamily(
  'reads',
  'GET_POPULAR_KEYWORD_SEARCHES',
  apiClient.getPopularKeywordSearches,
  {
    isSteady: true,
    shape: (rows, { request: { language } }) => {
      const nearby = language === ENG ? 'Nearby' : '附近'
      const districts = rows.find(({ type }) => type === DISTRICTS) ?? { type: DISTRICTS, content: '' }
      const others = rows.filter(row => row !== districts && row.content)
      return [{ ...districts, content: [nearby, districts.content].join(', ') }, ...others]
    },
  },
)

/** A tutor's courses, a home section's courses or tutors, and a category's courses. */
export const getMoreCourseTeacher = requestFamily('reads', 'GET_MORE_COURSE_TEACHER', apiClient.getMoreCourseTeacher)
export const getCourseWithSection = requestFamily('reads', 'GET_COURSE_WITH_SECTION', apiClient.getCourseWithSection)
export const getCourseCategoryDetail = requestFamily(
  'reads',
  'GET_COURSE_CATEGORY_DETAIL',
  apiClient.getCourseCategoryDetail,
)
