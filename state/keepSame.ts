export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype

export function isSame(one: unknown, other: unknown): boolean {
  if (one === other) return true
  if (Array.isArray(one) && Array.isArray(other))
    return one.length === other.length && one.every((item, place) => isSame(item, other[place]))
  if (!isRecord(one) || !isRecord(other)) return false
  const fields = Object.keys(one)
  return (
    fields.length === Object.keys(other).length &&
    fields.every(field => field in other && isSame(one[field], other[field]))
  )
}

/**
 * `next`, with all that is in `held` already taken from there. What a reply repeats is then the very record that the
 * phone holds, and nothing is drawn or saved again for it.
 */
export function keepSame<Value>(held: Value, next: Value): Value
export function keepSame(held: unknown, next: unknown): unknown {
  if (isSame(held, next)) return held
  if (Array.isArray(held) && Array.isArray(next)) return next.map((item, place) => keepSame(held[place], item))
  if (!isRecord(held) || !isRecord(next)) return next
  return Object.fromEntries(Object.entries(next).map(([field, value]) => [field, keepSame(held[field], value)]))
}
