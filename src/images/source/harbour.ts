/*
 * Draws a city across the water as SVG, scaled to the width asked for. Inside the scene the shore
 * is y = 0, so towers and hills rise into negative y and the water goes down into positive y.
 * Layers are painted from far to near: sky, sun, hills, far towers, near towers with their lights,
 * water, ripples and the boat. Towers are rows of data that become paths, and the caller's palette
 * supplies the colours.
 */
import { gradient, group } from './svg'

type Roof = 'flat' | 'slant' | 'crown' | 'spire' | 'mast' | 'round'
type Tower = [x: number, width: number, height: number, roof: Roof]

export type HarbourColors = {
  /**
   * Gradient stops from the top down; any number can be given, as they are spread into the call.
   * The water's work the same way.
   */
  sky: string[]
  sun: string
  hills: [far: string, near: string]
  towers: [far: string, near: string]
  windows: string
  water: string[]
  ripple: string
  sail: string
  hull: string
}

const SCENE_WIDTH = 390

const farTowers: Tower[] = [
  [0, 22, 62, 'flat'],
  [24, 18, 84, 'flat'],
  [62, 22, 70, 'slant'],
  [88, 16, 96, 'flat'],
  [112, 24, 66, 'flat'],
  [140, 16, 88, 'round'],
  [186, 20, 92, 'flat'],
  [208, 18, 72, 'slant'],
  [262, 20, 86, 'flat'],
  [286, 16, 104, 'flat'],
  [322, 20, 78, 'round'],
  [344, 16, 94, 'flat'],
  [366, 24, 68, 'flat'],
]

/**
 * The first starts at -4 and the last ends at 396, so the row runs past both edges of the scene.
 * Just these towers get lights; the far ones stay plain.
 */
const nearTowers: Tower[] = [
  [-4, 26, 40, 'flat'],
  [34, 27, 138, 'round'],
  [64, 24, 48, 'flat'],
  [92, 18, 64, 'slant'],
  [113, 26, 44, 'flat'],
  [152, 28, 112, 'mast'],
  [183, 22, 56, 'flat'],
  [208, 26, 42, 'flat'],
  [232, 29, 130, 'crown'],
  [264, 22, 58, 'slant'],
  [300, 25, 92, 'spire'],
  [328, 26, 46, 'flat'],
  [357, 20, 66, 'flat'],
  [376, 20, 38, 'flat'],
]

/** The roof's outline, from the top of the left wall to the top of the right one. */
const roofs: Record<Roof, (width: number) => string> = {
  // Each outline must end exactly `width` to the right and at the height it began, or the right
  // wall in tower would lean or miss the roof.
  flat: width => `h${width}`,
  slant: width => `l${width} -12v12`,
  round: width => `c0 -9 4 -13 9 -13h${width - 18}c5 0 9 4 9 13`,
  spire: width => `l${width / 2 - 1} -17v-24h2v24l${width / 2 - 1} 17`,
  // The steps across add up to the width: 0.35 + 0.15 + 0.5 of it, with 1.5 + 1.5 for the masts
  // taken back by the -3. The steps up and down cancel out as well.
  mast: width => `l${width * 0.35} -16v-24h1.5v23.4l${width * 0.15} -6v-22h1.5v22l${width / 2 - 3} 22.6`,
  crown: width => {
    // The three battlements and the sloping sides take 21, and the rest is split into two gaps. A
    // width of 29 gives gaps of 4.
    const gap = `h${(width - 21) / 2}`
    return `l3 -8v-7h5v6${gap}v-6h5v6${gap}v-6h5v7l3 8`
  },
}

function tower([x, width, height, roof]: Tower) {
  // Goes up the left wall, over the roof, and down with an absolute V0, which lands on the shore
  // whatever the roof was.
  return `<path d="M${x} 0v${-height}${roofs[roof](width)}V0Z"/>`
}

/** Lit rows of windows; the tower with masts has diagonal braces instead. */
function lights([x, width, height, roof]: Tower) {
  if (roof === 'mast') {
    // Four storeys, each crossed by two diagonals. At a height of 112 a storey is 28, and each row
    // starts 28 above the last.
    const storey = height / 4
    const braces = [0, 1, 2, 3].map(
      row => `M${x} ${-row * storey}l${width} ${-storey}m0 ${storey}l${-width} ${-storey}`,
    )
    return `<path d="${braces.join('')}" stroke-width="1"/>`
  }
  // Columns stand 5 apart and are centred by the inset. A width of 26 gives 4 columns and an inset
  // of 5.5, so they stand at 5.5, 10.5, 15.5 and 20.5.
  const columns = Math.floor((width - 4) / 5)
  const inset = (width - (columns - 1) * 5) / 2
  const lines = Array.from({ length: columns }, (_, column) => `M${x + inset + column * 5} -6V${8 - height}`)
  // Each column is a single line, and the dashes cut it into windows 2.6 high, one every 7.
  return `<path d="${lines.join('')}" stroke-width="1.8" stroke-dasharray="2.6 4.4"/>`
}

/** A junk under sail, 74 wide, its waterline at (x, y). */
function junk(x: number, y: number, scale: number, sail: string, hull: string) {
  const battens = 'M-25 -14L-7 -17M-25 -21L-6 -25M-22 -28L-5 -32M-1 -15L20 -17M-1 -24L22 -26M0 -33L21 -35M2 -42L18 -44'
  return group(
    `translate(${x} ${y}) scale(${scale})`,
    `<g fill="${sail}"><path d="M-27 -8C-29 -22 -22 -34 -9 -42C-5 -32 -4 -20 -6 -10Z"/><path d="M-2 -8C-4 -26 0 -44 11 -56C22 -42 25 -24 21 -10Z"/><path d="M25 -9C25 -20 28 -28 33 -33C38 -25 39 -17 37 -10Z"/></g>
    <path d="${battens}" stroke="${hull}" stroke-opacity=".55"/>
    <path fill="${hull}" d="M-37 -8L-27 -5H27L39 -11L34 1C33 3 31 4 29 4H-26C-29 4 -31 3 -32 1Z"/>`,
  )
}

/** The city across the water, with the shore line at `shore`, both in units of a scene 390 wide. */
export function harbour(width: number, height: number, shore: number, colors: HarbourColors) {
  const scale = width / SCENE_WIDTH
  // The picture's height in scene units, because the water is drawn inside the scaled group. A
  // picture 780 by 480 has scale 2 and its bottom at 240.
  const bottom = height / scale
  const [farHill, nearHill] = colors.hills
  const [farTower, nearTower] = colors.towers
  // Start, depth under the shore, and length. A shore at 724 in a height of 844 leaves 120 of
  // water, so even the deepest ripple, at 108, shows.
  const ripples = [
    [40, 26, 46],
    [150, 16, 30],
    [250, 34, 56],
    [330, 20, 34],
    [96, 48, 40],
    [200, 62, 60],
    [300, 76, 36],
    [24, 84, 52],
    [130, 98, 44],
    [340, 108, 40],
  ].map(([x, depth, length]) => `M${x} ${depth}h${length}`)
  // The sky is filled in the picture's own units, outside the group. In the group, scale stands
  // before translate so that `shore` is scaled along with the scene.
  return `<defs>${gradient('sky', 'down', ...colors.sky)}${gradient('water', 'down', ...colors.water)}</defs>
    <rect width="${width}" height="${height}" fill="url(#sky)"/>
    ${group(
      `scale(${scale}) translate(0 ${shore})`,
      `<circle cx="262" cy="-150" r="62" fill="${colors.sun}"/>
      <path fill="${farHill}" d="M-5 0V-92C40 -128 66 -112 104 -140C136 -163 164 -150 196 -170C232 -190 262 -142 300 -136C340 -130 360 -104 395 -96V0Z"/>
      <path fill="${nearHill}" d="M-5 0V-70C30 -84 52 -66 92 -92C128 -114 150 -88 190 -100C236 -114 262 -84 306 -92C346 -98 366 -70 395 -64V0Z"/>
      <g fill="${farTower}">${farTowers.map(tower).join('')}</g>
      <g fill="${nearTower}">${nearTowers.map(tower).join('')}</g>
      <g stroke="${colors.windows}" fill="none">${nearTowers.map(lights).join('')}</g>
      <rect x="-5" width="400" height="${bottom - shore + 5}" fill="url(#water)"/>
      <path d="${ripples.join('')}" stroke="${colors.ripple}" stroke-width="2.4" stroke-linecap="round"/>
      ${junk(96, 34, 0.9, colors.sail, colors.hull)}`,
    )}`
}
