import type { RegionDistrict } from '@/api/records'
import { interestsOf, preferencesOf } from './preferences'

const district = (id: string, parent_id: string) => ({ id, parent_id, name: id })
const regions = [
  { id: '9', name: 'Island', child: [district('149', '9'), district('10', '9'), district('11', '9')] },
  { id: '8', name: 'Kowloon', child: [district('150', '8'), district('20', '8')] },
]

test.each<[string, string | undefined, string, string, string, RegionDistrict[]?]>([
  ['both lists in their order', '["7","1"]', '["20","10"]', '["7","1"]', '["20","10"]'],
  ['a whole region, and numbers for districts', '[7]', '[150,10]', '[7]', '["150","10"]'],
  ['a district once, and none that no region holds', '[]', '["10","10","99"]', '[]', '["10"]'],
  ['all districts while no region is known', '[]', '["10","99"]', '[]', '["10","99"]', []],
  ['nothing for what is no list', 'music', '{"id":1}', '[]', '[]'],
  ['nothing for nothing', undefined, '', '[]', '[]'],
])('a member who saves without a change keeps %s', (_, category, district, categories, districts, known = regions) => {
  const stored = { category_interest: category, district_interest: district }
  expect(interestsOf(preferencesOf(stored, known))).toEqual({
    category_interest: categories,
    district_interest: districts,
  })
})
