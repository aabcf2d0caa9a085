/** A few words to draw with. Sizes are in the units of a picture 900 high. */
type Attributes = Record<string, string | number | undefined>

export const tag = (name: string, attributes: Attributes, content = '') => {
  const list = Object.entries(attributes).filter(([, value]) => value !== undefined)
  return `<${name}${list.map(([key, value]) => ` ${key}="${value}"`).join('')}>${content}</${name}>`
}
export const group = (transform: string, ...content: string[]) => tag('g', { transform }, content.join(''))
export const faded = (opacity: number, ...content: string[]) => tag('g', { opacity }, content.join(''))

export const box = (x: number, y: number, width: number, height: number, fill: string, rx = 0) =>
  tag('rect', { x, y, width, height, fill, rx })
export const dot = (cx: number, cy: number, r: number, fill: string) => tag('circle', { cx, cy, r, fill })
export const oval = (cx: number, cy: number, rx: number, ry: number, fill: string) =>
  tag('ellipse', { cx, cy, rx, ry, fill })
export const shape = (d: string, fill: string) => tag('path', { d, fill })
export const stroke = (d: string, colour: string, width: number) =>
  tag('path', {
    d,
    fill: 'none',
    stroke: colour,
    'stroke-width': width,
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
  })
export const ring = (cx: number, cy: number, r: number, colour: string, width: number) =>
  tag('circle', { cx, cy, r, fill: 'none', stroke: colour, 'stroke-width': width })

const fonts = {
  plain: "system-ui, 'Noto Sans CJK TC', 'Noto Sans TC', 'PingFang TC', sans-serif",
  book: "Georgia, 'Noto Serif CJK TC', 'Noto Serif TC', 'Songti TC', serif",
}
export const words = (
  x: number,
  y: number,
  size: number,
  fill: string,
  content: string,
  {
    font = 'plain',
    anchor = 'start',
    weight = 600,
  }: { font?: keyof typeof fonts; anchor?: string; weight?: number } = {},
) =>
  tag(
    'text',
    { x, y, 'font-size': size, fill, 'font-family': fonts[font], 'text-anchor': anchor, 'font-weight': weight },
    content,
  )

/** Draws once for each place in a row. */
export const times = (count: number, draw: (position: number) => string) =>
  Array.from({ length: count }, (_, position) => draw(position)).join('')

/** A fill that runs from one colour to the next, downwards unless an angle is given. */
export const blend = (id: string, colours: string[], angle = 90) =>
  tag(
    'linearGradient',
    { id, gradientTransform: `rotate(${angle} .5 .5)` },
    colours.map((colour, at) => tag('stop', { offset: at / (colours.length - 1), 'stop-color': colour })).join(''),
  )
export const glow = (id: string, colour: string) =>
  tag(
    'radialGradient',
    { id },
    tag('stop', { offset: 0, 'stop-color': colour }) +
      tag('stop', { offset: 1, 'stop-color': colour, 'stop-opacity': 0 }),
  )

export const picture = (viewBox: string, ...content: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}" preserveAspectRatio="xMidYMid slice">${content.join('')}</svg>`
