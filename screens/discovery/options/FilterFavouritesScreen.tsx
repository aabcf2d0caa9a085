import { useBaseRequest } from '@/state/baseRequest'
import { useRole } from '@/state/roles'
import { useSlice } from '@/state/useSlice'
import { FilterForm } from './FilterForm'
import { useHandBack } from './useHandBack'

/** Narrows the favourites. Times and the upper price are chosen anew each time. */
export function FilterFavouritesScreen() {
  const role = useRole()
  const base = useBaseRequest()
  const handBack = useHandBack()
  const saved = useSlice('saveValueFavour').filter
  return (
    <FilterForm
      offersPrivate
      saved={{ ...saved, timer: '', price_to: '' }}
      onDone={filter => {
        const { language, device_token } = base(role.type)
        const number_of_vacancy = filter.group_class ? filter.number_of_vacancy : ''
        handBack.favouriteFilter({ ...filter, number_of_vacancy, language, device_token })
      }}
    />
  )
}
