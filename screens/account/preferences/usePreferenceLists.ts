import { together } from '@/screens/shared/page/together'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getCourseCategoryRegisterStudent, getListRegion, withDistricts } from '@/tasks'

/** What a student can choose from, once `isWanted`. */
export function usePreferenceLists(isWanted: boolean, { quiet = false } = {}) {
  const categories = useAnswer(getCourseCategoryRegisterStudent, isWanted ? {} : undefined, { quiet })
  const regions = useAnswer(getListRegion, isWanted ? withDistricts : undefined, { quiet })
  return {
    categories: categories.answer,
    regions: regions.answer,
    answer: categories.answer && regions.answer,
    ...together(categories, regions),
  }
}
