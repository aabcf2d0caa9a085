import { useMemo } from 'react'
import { useDispatch } from 'react-redux'
import type { CategoryTile, SearchRequest } from '@/api/records'
import { SCREENS } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'
import { ADVANCE_SEARCH, NORMAL_SEARCH } from '@/state/slices/search'
import { clearSearch } from '@/tasks'
import { KEYWORD } from '../search/searchHistory'
import type { Opening } from '../search/SearchScreen'
import { position } from '../shared/position'
import { emit } from '../shared/searchEvents'

const open = (params: Opening) =>
  NavigationService.navigate(SCREENS.SearchStudent, { params: { isFocusFreeSearch: true, ...params } })

/** The home page's ways into the search. */
export function useHomeSearch() {
  const dispatch = useDispatch()
  return useMemo(
    () => ({
      words(searchCourse: string) {
        dispatch(clearSearch())
        open({ searchCourse, searchType: KEYWORD, isTriggerSearch: !!searchCourse })
      },
      all() {
        dispatch(clearSearch())
        const request: SearchRequest = { ...position(), type: NORMAL_SEARCH }
        open({ searchTypeBeforeInit: 'AutoSearch', request })
        emit('AutoSearch', request)
      },
      category({ id }: CategoryTile) {
        const category_id = JSON.stringify([id])
        const request: SearchRequest = { ...position(), type: ADVANCE_SEARCH, category_id }
        emit('CategorySearch', request)
        open({ searchTypeBeforeInit: 'CategorySearch', searchCategoryRequest: request })
      },
    }),
    [dispatch],
  )
}
