import { useDispatch } from 'react-redux'
import type { FavouriteFilter, FavouriteSort, SearchRequest } from '@/api/records'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { favourSearchType, saveValueFavour, saveValueSearch } from '@/state/slices/local'
import { position } from '../shared/position'
import { emit } from '../shared/searchEvents'

/** How an option screen ends: its choice is saved, told to the list that it belongs to, and that list comes back. */
export function useHandBack() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  return {
    search(event: 'AdvanceSearch' | 'FilterSearch' | 'SortSearch', chosen: SearchRequest) {
      const request = { ...chosen, ...position() }
      dispatch(saveValueSearch(request))
      emit(event, request)
      navigation.navigate(SCREENS.SearchStudent)
    },
    favouriteFilter(filter: FavouriteFilter) {
      dispatch(saveValueFavour(filter, favourSearchType.SAVE_FILTER))
      emit('FilterFavourite', filter)
      navigation.navigate(SCREENS.CourseFavoriteStudent)
    },
    favouriteSort(sort: FavouriteSort) {
      dispatch(saveValueFavour(sort, favourSearchType.SAVE_SORT))
      emit('SortFavourite', sort)
      navigation.navigate(SCREENS.CourseFavoriteStudent)
    },
  }
}
