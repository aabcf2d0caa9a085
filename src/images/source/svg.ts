import { readFileSync } from 'node:fs'

/** A drawing in layout units. It is rendered at `density` pixels to the unit, 3 unless told otherwise. */
export type Picture = { width: number; height: number; body: string; density?: number }

/** Drawings by file name; a name without an extension is a PNG. */
export type Pictures = Record<string, Picture>

export type Weight = 'fill' | 'bold' | 'regular'

const GLYPH_BOX = 256

/** An icon outline in a square of `size` units round the point (x, y). */
export function glyph(name: string, color: string, x: number, y: number, size: number, weight: Weight = 'fill') {
  const file = weight === 'regular' ? name : `${name}-${weight}`
  const source = readFileSync(require.resolve(`@phosphor-icons/core/assets/${weight}/${file}.svg`), 'utf8')
  const outline = source.slice(source.indexOf('>') + 1, source.lastIndexOf('</svg>'))
  return group(`translate(${x - size / 2} ${y - size / 2}) scale(${size / GLYPH_BOX})`, outline, `fill="${color}"`)
}

/** A reward stamp: a seal with a star in it. */
export function stamp(color: string, starColor: string, x: number, y: number, size: number) {
  return glyph('seal', color, x, y, size) + glyph('star', starColor, x, y, size * 0.46)
}

export function group(transform: string, body: string, attributes = '') {
  return `<g transform="${transform}" ${attributes}>${body}</g>`
}

type Direction = 'down' | 'right' | 'slant'

const ends: Record<Direction, string> = { down: 'x2="0" y2="1"', right: 'x2="1"', slant: 'x2="1" y2="1"' }

/** Colours spread evenly over the shape that is filled with `url(#id)`. */
export function gradient(id: string, direction: Direction, ...colors: string[]) {
  const stops = colors.map((color, index) => `<stop offset="${index / (colors.length - 1)}" stop-color="${color}"/>`)
  return `<linearGradient id="${id}" ${ends[direction]}>${stops.join('')}</linearGradient>`
}
