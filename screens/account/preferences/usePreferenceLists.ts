import { useAnswer } from '@/screens/shared/page/useAnswer'
import { DISTRICT } from '@/state/actionTypes'
import { getCourseCategoryRegisterStudent, getListRegion } from '@/tasks'

const districts = { slug_type: DISTRICT } as const

/** What a student can choose from, once `isWanted`. */
export function usePreferenceLists(isWanted: boolean, { quiet = false } = {}) {
  const categories = useAnswer(getCourseCategoryRegisterStudent, isWanted ? {} : undefined, { quiet })
  const regions = useAnswer(getListRegion, isWanted ? districts : undefined, { quiet })
  return {
    categories: categories.answer,
    regions: regions.answer,
    answer: categories.answer && regions.answer,
    cause: categories.cause || regions.cause,
    loading: categories.loading || regions.loading,
    reload() {
      categories.reload()
      regions.reload()
    },
  }
}
