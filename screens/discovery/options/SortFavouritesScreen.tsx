import { useSlice } from '@/state/useSlice'
import { SortForm } from './SortForm'
import { useHandBack } from './useHandBack'

export function SortFavouritesScreen() {
  const handBack = useHandBack()
  const saved = useSlice('saveValueFavour').sort
  return <SortForm saved={saved || {}} rating="review_max_to_min" onDone={handBack.favouriteSort} />
}
