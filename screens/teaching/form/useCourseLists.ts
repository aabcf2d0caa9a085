import { IMAGE_4_3, PRIVATE_COURSE } from '@/app/constants/codes'
import { isSameId } from '@/app/constants/utils'
import { useAnswer } from '@/screens/shared/page/useAnswer'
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
  withDistricts,
} from '@/tasks'

const MOST_VENUES = 5
const none: never[] = []
const quiet = true

/** All that the course form offers to choose from, each list drawn as it comes. */
export function useCourseLists() {
  const { idTeacher } = useSlice('auth')
  const { courseTypes } = useSlice('getListCourseType')
  const { listRegion } = useSlice('getListRegion')
  const { courseCategoriesCreateCourse } = useSlice('getCourseCategory')
  const asked = {
    types: useAnswer(getListCourseType, {}, { quiet, held: courseTypes }),
    regions: useAnswer(getListRegion, withDistricts, { quiet, held: listRegion }),
    categories: useAnswer(getCourseCategoryCreateCourse, {}, { quiet, held: courseCategoriesCreateCourse }),
    languages: useAnswer(getListLanguage, {}, { quiet, held: useSlice('getListLanguage').languages }),
    ageGroups: useAnswer(getAgeGroupDetail, {}, { held: useSlice('getAgeGroupDetail').result }),
    approveMethods: useAnswer(
      getListApproveMethod,
      {},
      { quiet, held: useSlice('getListApproveMethod').approveMethods },
    ),
    swapChoices: useAnswer(getIsSwapClass, {}, { quiet, held: useSlice('getIsSwapClass').isSwapClass }),
    pictures: useAnswer(getListImageType, {}, { quiet, held: useSlice('getListImageType').imageTypes }),
    resumes: useAnswer(getListResumes, idTeacher && {}, { quiet, held: useSlice('getListResumes').resumes }),
  }
  const { types, regions, categories, languages, ageGroups, approveMethods, swapChoices, pictures, resumes } = asked
  const missing = Object.values(asked).filter(({ answer }) => !answer)
  const privateCourses = types.answer?.find(({ id }) => id === PRIVATE_COURSE)
  return {
    regions: regions.answer ?? none,
    districtsOf: (region: string) => regions.answer?.find(({ id }) => isSameId(id, region))?.child ?? none,
    categories: categories.answer ?? none,
    languages: languages.answer ?? none,
    ageGroups: ageGroups.answer ?? none,
    approveMethods: approveMethods.answer ?? none,
    swapChoices: swapChoices.answer ?? none,
    /** The 4:3 picture is cut from the wide one. */
    pictureTypes: (pictures.answer ?? none).filter(({ id }) => id !== IMAGE_4_3),
    resumes: resumes.answer ?? none,
    mostVenues: Number(privateCourses?.course_location) || MOST_VENUES,
    loading: pictures.loading,
    areComplete: !missing.length,
    /** For a press that needs what couldn't be had. */
    askAgain: () => missing.forEach(({ need }) => void need()),
    needResumes: resumes.need,
  }
}
export type CourseLists = ReturnType<typeof useCourseLists>
