import { findDistricts, isWholeRegionChosen, toggleDistrict, type ChosenDistrict } from './districts'

const region = (id: string, ...districts: string[]) => ({
  id,
  name: `Region ${id}`,
  child: districts.map(district => ({ id: district, name: `District ${district}`, parent_id: id })),
})
const island = region('1', '149', '101', '102')
const kowloon = region('2', '150', '201', '202')

const press = (chosen: readonly ChosenDistrict[], ...ids: string[]) =>
  ids.reduce(
    (held, id) => toggleDistrict(held, id.startsWith('2') || id === '150' ? kowloon : island, { id, parent_id: '' }),
    chosen,
  )
const ids = (chosen: readonly ChosenDistrict[]) => chosen.map(({ id }) => id)

test('a whole region takes the place of its own districts only, until it is taken back', () => {
  const single = press([], '102', '201', '101')
  expect(ids(single)).toEqual(['102', '201', '101'])

  const whole = press(single, '149')
  expect(ids(whole)).toEqual(['201', '149'])
  expect([island, kowloon].map(one => isWholeRegionChosen(whole, one))).toEqual([true, false])

  expect(ids(press(whole, '149', '101'))).toEqual(['201', '101'])
})

test('saved ids come back as choices of the region that holds them', () => {
  expect(findDistricts([island, kowloon], ['150', '102', '999'])).toEqual([
    { id: '150', parent_id: '2' },
    { id: '102', parent_id: '1' },
  ])
})
