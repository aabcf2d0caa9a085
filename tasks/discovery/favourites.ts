import { apiClient } from '@/api/client'
import type { Course, CourseWithClasses, HomeSection, Tutor } from '@/api/records'
import { actionTypes } from '@/state/actionTypes'
import { requestFamily, wholeReply } from '@/state/request'
import type { StoreAction } from '@/state/slice'
import type { RootState } from '@/state/slices'
import { patchStored } from '../shared/patchStored'
import { patchHeld } from '../shared/rows'
import { getCourseWithSection, getMoreCourseTeacher } from './catalogue'

export const getFavourCourse = requestFamily('reads', 'GET_FAVOUR_COURSE', apiClient.getFavourCourse)
/**
 * Flips the course's mark on the server; the hearts below show it at once in the lists that the phone holds. Every press
 * counts, so none is dropped while another is on its way.
 */
export const setFavourCourse = requestFamily('queued', 'SET_FAVOUR_COURSE', apiClient.setFavourCourse, {
  shape: wholeReply,
})

type Heart = { id: string; checked: boolean }

/** The list with one course's heart changed; nothing when the course isn't in it. */
const patchFavourite = <Row extends Course>(rows: readonly Row[] | undefined, { id, checked }: Heart) =>
  patchHeld(
    rows,
    ({ course_id }) => course_id === id,
    row => ({ ...row, is_faviour: checked }),
  )

const FEATURED = '1'
/** On the home page only the featured courses carry a heart. */
function patchFeatured(sections: HomeSection[], heart: Heart) {
  const featured = sections.find(section => section.course_section_id === FEATURED)
  const params = featured && patchFavourite(featured.params, heart)
  return params && sections.map(section => (section === featured ? { ...section, params } : section))
}
/** A list without the course is stored again as it is, which ends its spinner. */
const patchList = <Row extends Course>(rows: Row[] | undefined, heart: Heart) =>
  rows?.length ? (patchFavourite(rows, heart) ?? [...rows]) : undefined

function heartIn<Held>(
  type: string,
  held: (state: RootState) => Held,
  patch: (held: Held, heart: Heart) => Held | undefined,
  store: (patched: Held) => StoreAction,
) {
  const press = (id: string, checked: boolean) => ({ type, payload: { id, checked } })
  const task = patchStored(type, held, (list, { payload }: ReturnType<typeof press>) => patch(list, payload), store)
  return Object.assign(press, { task })
}
const isCourse = (row: CourseWithClasses | Tutor): row is CourseWithClasses => 'course_id' in row

export const updateFavorite = heartIn(
  actionTypes.GET_HOME_PAGE.UPDATE_FAVORITE_REQUEST,
  ({ getHomePage }) => getHomePage.sections,
  patchFeatured,
  response => ({ type: actionTypes.GET_HOME_PAGE.UPDATE_FAVORITE_SUCCESS, response }),
)
export const updateCourseFavour = heartIn(
  actionTypes.GET_FAVOUR_COURSE.UPDATE_FAVORITE_REQUEST,
  state => state.getFavourCourse.favours,
  patchList,
  getFavourCourse.success,
)
export const updateFavourMoreCourseTeacher = heartIn(
  actionTypes.GET_MORE_COURSE_TEACHER.UPDATE_FAVORITE_REQUEST,
  state => state.getMoreCourseTeacher.moreCourses,
  patchList,
  getMoreCourseTeacher.success,
)
export const updateFavourCourseHome = heartIn(
  actionTypes.GET_COURSE_WITH_SECTION.UPDATE_FAVORITE_REQUEST,
  state => state.getCourseWithSection.courseSections?.filter(isCourse),
  patchList,
  getCourseWithSection.success,
)
