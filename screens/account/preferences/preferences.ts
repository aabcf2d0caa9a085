import type { Interests, RegionDistrict } from '@/api/records'
import { findDistricts, type ChosenDistrict } from '@/app/rules/districts'

/** What kinds of course a student likes, and where. */
export type Preferences = { categories: string[]; districts: ChosenDistrict[] }
export const noPreferences: Preferences = { categories: [], districts: [] }

/** As the server keeps them. */
export const interestsOf = ({ categories, districts }: Preferences): Interests => ({
  category_interest: JSON.stringify(categories),
  district_interest: JSON.stringify([...new Set(districts.map(({ id }) => id))]),
})

/** A text that holds no list counts as no choice. */
function readIds(text: string | undefined): string[] {
  try {
    const ids: unknown = JSON.parse(text || '[]')
    return Array.isArray(ids) ? ids : []
  } catch {
    return []
  }
}
export function preferencesOf(stored: Partial<Interests>, regions: readonly RegionDistrict[]): Preferences {
  const districts = readIds(stored.district_interest)
  return {
    categories: readIds(stored.category_interest),
    // Where no region is known, none is shown, and none is lost.
    districts: regions.length ? findDistricts(regions, districts) : districts.map(id => ({ id, parent_id: '' })),
  }
}
