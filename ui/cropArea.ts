import type { Area, Size } from '@/app/platform/picture'

/** Which corner is dragged: -1 is left or top, 1 right or bottom. */
export type Corner = readonly [x: -1 | 1, y: -1 | 1]
/** Where a picture is drawn: `scale` screen points for one of its pixels, its top-left corner at `x`, `y`. */
export type Placing = { scale: number; x: number; y: number }

const clamp = (value: number, least: number, most: number) => Math.max(least, Math.min(most, value))
const leastSide = (picture: Size) => Math.min(picture.width, picture.height) / 8

export const moveArea = (area: Area, x: number, y: number, picture: Size): Area => ({
  ...area,
  x: clamp(area.x + x, 0, picture.width - area.width),
  y: clamp(area.y + y, 0, picture.height - area.height),
})

/** Grows or shrinks the area about its middle. */
export function zoomArea(area: Area, factor: number, picture: Size): Area {
  const most = Math.min(picture.width / area.width, picture.height / area.height)
  const least = Math.min(1, leastSide(picture) / Math.min(area.width, area.height))
  const by = clamp(factor, least, most)
  const zoomed = { ...area, width: area.width * by, height: area.height * by }
  return moveArea(zoomed, (area.width - zoomed.width) / 2, (area.height - zoomed.height) / 2, picture)
}

/** Moves one corner while the opposite one stays; a ratio (width by height) is kept. */
export function dragCorner(
  area: Area,
  [right, down]: Corner,
  x: number,
  y: number,
  picture: Size,
  ratio: number | null,
) {
  const room = {
    width: right === 1 ? picture.width - area.x : area.x + area.width,
    height: down === 1 ? picture.height - area.y : area.y + area.height,
  }
  const least = leastSide(picture)
  let width = clamp(area.width + right * x, least, room.width)
  let height = clamp(area.height + down * y, least, room.height)
  if (ratio) {
    width = clamp((width + height * ratio) / 2, least * Math.max(1, ratio), Math.min(room.width, room.height * ratio))
    height = width / ratio
  }
  return {
    width,
    height,
    x: right === 1 ? area.x : area.x + area.width - width,
    y: down === 1 ? area.y : area.y + area.height - height,
  }
}

/** Draws the area as large as the stage allows, in its middle. */
export function viewOf(area: Area, stage: Size): Placing {
  const scale = Math.min(stage.width / area.width, stage.height / area.height)
  return {
    scale,
    x: (stage.width - area.width * scale) / 2 - area.x * scale,
    y: (stage.height - area.height * scale) / 2 - area.y * scale,
  }
}

export const between = (from: Placing, to: Placing, part: number): Placing => ({
  scale: from.scale + (to.scale - from.scale) * part,
  x: from.x + (to.x - from.x) * part,
  y: from.y + (to.y - from.y) * part,
})

/** The same area in whole pixels, as near to its ratio as they allow. */
export function wholePixels(area: Area, picture: Size, ratio: number | null): Area {
  const width = clamp(Math.round(area.width), 1, picture.width)
  const height = clamp(Math.round(ratio ? width / ratio : area.height), 1, picture.height)
  return {
    width,
    height,
    x: Math.min(Math.round(area.x), picture.width - width),
    y: Math.min(Math.round(area.y), picture.height - height),
  }
}
