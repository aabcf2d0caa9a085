import type { District, RegionDistrict } from '@/api/records'
import { isSameId } from '../constants/utils'

export type ChosenDistrict = Pick<District, 'id' | 'parent_id'>

/** These ids of saved choices stand for a whole region, as the first district of its list does. */
const WHOLE_REGIONS = ['149', '150', '151', '152']

/** While the whole region is chosen, its other districts can't be. */
export const isWholeRegionChosen = (chosen: readonly ChosenDistrict[], { child: [whole] }: RegionDistrict) =>
  chosen.some(({ id }) => id === whole?.id)

/** Choosing the whole region takes the place of its single districts. */
export function toggleDistrict(chosen: readonly ChosenDistrict[], region: RegionDistrict, { id }: ChosenDistrict) {
  if (chosen.some(district => district.id === id)) return chosen.filter(district => district.id !== id)
  const kept = id === region.child[0].id ? chosen.filter(({ parent_id }) => parent_id !== region.id) : chosen
  return [...kept, { id, parent_id: region.id }]
}

/** The choices that were saved as ids; those that no region holds are dropped. */
export const findDistricts = (regions: readonly RegionDistrict[], ids: readonly string[]): ChosenDistrict[] =>
  ids.flatMap(id =>
    regions.flatMap(({ id: parent_id, child }) =>
      child
        .filter(district => isSameId(district.id, id))
        .map(district => ({ id: WHOLE_REGIONS.includes(String(id)) ? child[0].id : district.id, parent_id })),
    ),
  )
