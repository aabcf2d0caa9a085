type Held<Values> = {
  values: Values
  /** The last press found a wrong field; from then on the fields say what is wrong with them. */
  failed: boolean
  /** What the server said against the values. */
  refusal: string
}

/**
 * What the user has typed into one form, for as long as its screen stands. It has no place in the store: passwords are
 * typed here, and each letter would pass through every slice and task.
 */
export function holdForm<Values>(initial: Values) {
  let held: Held<Values> = { values: initial, failed: false, refusal: '' }
  const followers = new Set<() => void>()
  /** The fields on screen in their order, each with what brings it into view. */
  const shown = new Map<string, (() => void) | undefined>()

  return {
    read: () => held,
    write(changed: Partial<Held<Values>>) {
      held = { ...held, ...changed }
      followers.forEach(follow => follow())
    },
    subscribe(follow: () => void) {
      followers.add(follow)
      return () => void followers.delete(follow)
    },
    show(field: string, reveal: () => void) {
      shown.set(field, reveal)
      return () => void (shown.get(field) === reveal && shown.set(field, undefined))
    },
    shown: () => [...shown].flatMap(([field, reveal]) => (reveal ? [{ field, reveal }] : [])),
  }
}
