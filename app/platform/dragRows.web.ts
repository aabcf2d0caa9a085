import { SLOP, swallowClick } from './refresh/trackPull'

/** Lets the mouse drag rows that scroll sideways, as a finger does. */

/** How far a row runs on after it is let go, in milliseconds at its last speed. */
const RUN = 250

type Drag = { row: HTMLElement; x: number; y: number; start: number; speed: number; time: number; moving: boolean }
let drag: Drag | null = null

function rowUnder(target: EventTarget | null) {
  for (let element = target; element instanceof HTMLElement; element = element.parentElement) {
    if (element.matches('input, textarea')) return null
    if (element.scrollWidth > element.clientWidth && /auto|scroll/.test(getComputedStyle(element).overflowX))
      return element
  }
  return null
}

const isPaged = (row: HTMLElement) =>
  row.style.scrollSnapType === 'none' || getComputedStyle(row).scrollSnapType !== 'none'

function letGo({ row, start, speed }: Drag) {
  swallowClick()
  const run = row.scrollLeft + speed * RUN
  if (!isPaged(row)) return row.scroll({ left: run, behavior: 'smooth' })
  const page = Math.min(row.clientWidth, row.scrollWidth - row.clientWidth)
  const pages = Math.max(-1, Math.min(1, Math.round((run - start) / page)))
  row.addEventListener('scrollend', () => drag || (row.style.scrollSnapType = ''), { once: true })
  row.scroll({ left: start + pages * page, behavior: 'smooth' })
}

window.addEventListener('mousedown', ({ button, target, clientX: x, clientY: y, timeStamp: time }) => {
  const row = button === 0 && rowUnder(target)
  drag = row ? { row, x, y, start: row.scrollLeft, speed: 0, time, moving: false } : null
})
window.addEventListener('mousemove', ({ clientX, clientY, timeStamp }) => {
  if (!drag) return
  const { row, x, y, time } = drag
  if (!drag.moving) {
    const [sideways, down] = [Math.abs(clientX - x), Math.abs(clientY - y)]
    if (Math.max(sideways, down) < SLOP) return
    if (down > sideways) return void (drag = null)
    // Otherwise the browser would pull the row back to its page at each step.
    if (isPaged(row)) row.style.scrollSnapType = 'none'
  }
  row.scrollLeft += x - clientX
  const speed = (x - clientX) / Math.max(timeStamp - time, 1)
  drag = { ...drag, x: clientX, time: timeStamp, speed, moving: true }
})
window.addEventListener('mouseup', () => {
  if (drag?.moving) letGo(drag)
  drag = null
})
// The mouse would select texts or carry a picture away instead.
for (const type of ['selectstart', 'dragstart']) window.addEventListener(type, event => drag && event.preventDefault())
