/** How much of its height a bold character takes in width; a Chinese one fills its square. */
const widths: [RegExp, number][] = [
  [/[\u2e80-\uffff]/, 1],
  [/[mwMW]/, 0.9],
  [/[fijlrtI .,:'-]/, 0.33],
  [/[A-Z&]/, 0.7],
]
const share = (character: string) => widths.find(([kind]) => kind.test(character))?.[1] ?? 0.6
const lengthOf = (text: string) => [...text].reduce((sum, character) => sum + share(character), 0)

/** The font size, up to `largest`, at which a bold text takes one line of that width. */
export const fitText = (text: string, width: number, largest: number) =>
  Math.min(largest, Math.floor(width / lengthOf(text)))
