import { dragCorner, moveArea, wholePixels, zoomArea } from './cropArea'

const picture = { width: 1600, height: 1200 }
const area = { x: 350, y: 150, width: 1200, height: 675 }

it.each([
  ['moved far out', moveArea(area, 5000, -5000, picture)],
  ['zoomed far out', zoomArea(area, 50, picture)],
  ['zoomed far in', zoomArea(area, 0.001, picture)],
  ['with its lower right corner dragged out', dragCorner(area, [1, 1], 5000, 20, picture, 16 / 9)],
  ['with its upper left corner dragged through the other', dragCorner(area, [-1, -1], 5000, 5000, picture, 16 / 9)],
])('an area %s keeps its ratio and stays inside the picture', (_case, moved) => {
  const cut = wholePixels(moved, picture, 16 / 9)
  expect(Math.abs(cut.height - (cut.width * 9) / 16)).toBeLessThanOrEqual(0.5)
  expect(Math.min(cut.x, cut.y)).toBeGreaterThanOrEqual(0)
  expect(cut.x + cut.width).toBeLessThanOrEqual(picture.width)
  expect(cut.y + cut.height).toBeLessThanOrEqual(picture.height)
  expect(cut.height).toBeGreaterThan(100)
})
