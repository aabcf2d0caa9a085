import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { glyph, type Pictures, type Weight } from './svg'

const SIZE = 36
const table = readFileSync(join(__dirname, '../../../app/constants/icons.ts'), 'utf8')
const weightOf = (file: string): Weight =>
  (['fill', 'bold'] as const).find(end => file.endsWith(`-${end}`)) ?? 'regular'

/** The outlines that the app's table of icons names, in black: the app gives them their colours. */
export const outlinePictures: Pictures = Object.fromEntries(
  [...table.matchAll(/icons\/([a-z-]+)\.png/g)].map(([, file]) => {
    const weight = weightOf(file)
    const outline = file.replace(`-${weight}`, '')
    return [
      `icons/${file}`,
      { width: SIZE, height: SIZE, body: glyph(outline, 'black', SIZE / 2, SIZE / 2, SIZE, weight) },
    ]
  }),
)
