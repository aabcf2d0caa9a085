import type { PickerItem, PickerValue } from './SelectPicker'

/** Ids come as numbers or as texts; the list's own form counts. */
const ofList = <Value extends PickerValue>(items: readonly PickerItem<Value>[], value: Value) =>
  items.find(item => String(item.value) === String(value))?.value ?? value

/**
 * What a field with several choices holds: the user's own choice in the order it was made, until the screen
 * hands in a different one; that one stands in the order of the list.
 */
export function chosenValues<Value extends PickerValue>(
  items: readonly PickerItem<Value>[],
  own: readonly Value[],
  handedIn: readonly Value[],
): readonly Value[] {
  const given = handedIn.map(value => ofList(items, value))
  const same = own.length === given.length && own.every(value => given.includes(value))
  if (same || given.length === 0) return own
  const position = (value: Value) => items.findIndex(item => item.value === value)
  return given.sort((one, other) => position(one) - position(other))
}

/** The closed field names the first three choices, or two where three are too wide, and counts the others. */
export function summary(items: readonly PickerItem[], chosen: readonly PickerValue[], twoNames: boolean) {
  const shown = twoNames ? 2 : 3
  const names = chosen.flatMap(value => items.find(item => item.value === value)?.label ?? [])
  return { names: names.slice(0, shown).join(', '), further: Math.max(0, chosen.length - shown) }
}

/** Ticks or unticks one entry. The last ticked one stays. */
export function toggled<Value>(chosen: readonly Value[], value: Value) {
  const others = chosen.filter(other => other !== value)
  if (others.length === chosen.length) return [...chosen, value]
  return others.length ? others : [...chosen]
}
