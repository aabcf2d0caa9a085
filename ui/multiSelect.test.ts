import { chosenValues, summary, toggled } from './multiSelect'
import type { PickerItem } from './SelectPicker'

const items: PickerItem[] = ['A', 'B', 'C', 'D', 'E'].map((label, at) => ({ label, value: at + 1 }))

it('names three choices, or two where they are too wide, and counts the others', () => {
  expect(summary(items, [1, 2, 3, 4, 5], false)).toEqual({ names: 'A, B, C', further: 2 })
  expect(summary(items, [1, 2, 3, 4, 5], true)).toEqual({ names: 'A, B', further: 3 })
  expect(summary(items, [3, 1], false)).toEqual({ names: 'C, A', further: 0 })
})

it('keeps the last ticked entry', () => {
  expect(toggled([2], 1)).toEqual([2, 1])
  expect(toggled([2, 1], 2)).toEqual([1])
  expect(toggled([1], 1)).toEqual([1])
})

it.each([
  ['the order of the list for what the screen gives', [], [4, 2], [2, 4]],
  ['the order of choosing once the screen hands the same back', [4, 2], [2, 4], [4, 2]],
  ['another record that the screen has loaded', [4, 2], [1, 3], [1, 3]],
  ['the entries whose numbers come as texts', [], ['4', '2'], [2, 4]],
  ['the own choice while the screen gives nothing', [4], [], [4]],
])('shows %s', (_case, own, given, shown) => {
  expect(chosenValues(items, own, given)).toEqual(shown)
})
