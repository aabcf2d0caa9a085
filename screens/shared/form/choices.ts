const contentOf = (choice: unknown) => (typeof choice === 'object' ? JSON.stringify(choice) : String(choice))
const isSame = (one: unknown, other: unknown) => contentOf(one) === contentOf(other)

/** Choices are compared by content, since restored ones come out of saved texts: an id may be a number there. */
export const isChosen = <Choice>(chosen: readonly Choice[], choice: Choice) => chosen.some(held => isSame(held, choice))

/** With the choice taken back, or else added at the end. */
export const toggled = <Choice>(chosen: readonly Choice[], choice: Choice) =>
  isChosen(chosen, choice) ? chosen.filter(held => !isSame(held, choice)) : [...chosen, choice]

/** Several choices travel as one JSON text, none as an empty one. */
export const choicesText = (chosen: readonly unknown[]) => (chosen.length ? JSON.stringify(chosen) : '')
export const readChoices = <Choice>(text: string | undefined): Choice[] => (text ? JSON.parse(text) : [])
