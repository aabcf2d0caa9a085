import { useOwnAnswer } from '@/screens/shared/useOwnAnswer'
import { DISTRICT } from '@/state/actionTypes'
import { getCourseCategoryRegisterStudent, getListRegion } from '@/tasks/accounts'

const districts = { slug_type: DISTRICT } as const

/** What a student can choose from, once `isWanted`. */
export function usePreferenceLists(isWanted: boolean, failure?: (cause: string) => void) {
  const categories = useOwnAnswer(getCourseCategoryRegisterStudent, isWanted ? {} : undefined, { failure })
  const regions = useOwnAnswer(getListRegion, isWanted ? districts : undefined, { failure })
  return {
    categories: categories.answer,
    regions: regions.answer,
    loading: categories.loading || regions.loading,
    reload() {
      categories.reload()
      regions.reload()
    },
  }
}
