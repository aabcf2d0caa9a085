import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { CourseTypeCode, IMAGE_4_3 } from '@/app/constants/codes'
import { showAlert } from '@/state/alerts'
import { useRole } from '@/state/roles'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import {
  getAgeGroupDetail,
  getCourseCategoryCreateCourse,
  getIsSwapClass,
  getListApproveMethod,
  getListCourseType,
  getListImageType,
  getListLanguage,
  getListRegion,
  getListResumes,
} from '@/tasks'

const MOST_VENUES = 5

/** All that the course form offers to choose from; it is asked for once, and each list is drawn as it comes. */
export function useCourseLists() {
  const { type } = useRole()
  const { idTeacher } = useSlice('auth')
  const dispatch = useDispatch()
  const { listRegion: regions } = useSlice('getListRegion')
  const { courseCategoriesCreateCourse: categories } = useSlice('getCourseCategory')
  const { languages } = useSlice('getListLanguage')
  const { result: ageGroups } = useSlice('getAgeGroupDetail')
  const { approveMethods } = useSlice('getListApproveMethod')
  const { isSwapClass: swapChoices } = useSlice('getIsSwapClass')
  const { imageTypes } = useSlice('getListImageType')
  const { resumes } = useSlice('getListResumes')
  const { courseTypes } = useSlice('getListCourseType')
  const [askAgeGroups] = useRequest(getAgeGroupDetail, { failure: showAlert })

  const load = useEffectEvent(() => {
    for (const ask of [
      getListCourseType,
      getCourseCategoryCreateCourse,
      getListLanguage,
      getListApproveMethod,
      getIsSwapClass,
      getListImageType,
    ])
      dispatch(ask({}, type))
    dispatch(getListRegion({ slug_type: 'district' }, type))
    askAgeGroups()
    if (idTeacher) dispatch(getListResumes({}, type))
  })
  useEffect(() => load(), [])

  const privateCourses = courseTypes.find(({ id }) => id === CourseTypeCode.PRIVATE_COURSE)
  return {
    regions,
    districtsOf: (region: string) => regions.find(({ id }) => id === region)?.child ?? [],
    categories,
    languages,
    ageGroups: ageGroups || [],
    approveMethods,
    swapChoices,
    /** The 4:3 picture is cut from the wide one. */
    pictureTypes: imageTypes.filter(({ id }) => id !== IMAGE_4_3),
    resumes,
    mostVenues: Number(privateCourses?.course_location) || MOST_VENUES,
  }
}
export type CourseLists = ReturnType<typeof useCourseLists>
