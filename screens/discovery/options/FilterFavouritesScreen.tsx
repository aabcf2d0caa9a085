import { useSlice } from '@/state/useSlice'
import { FilterForm } from './FilterForm'
import { useHandBack } from './useHandBack'

/** Narrows the favourites. Times and the upper price are chosen anew each time. */
export function FilterFavouritesScreen() {
  const handBack = useHandBack()
  const saved = useSlice('saveValueFavour').filter
  return <FilterForm offersPrivate saved={{ ...saved, timer: '', price_to: '' }} onDone={handBack.favouriteFilter} />
}
