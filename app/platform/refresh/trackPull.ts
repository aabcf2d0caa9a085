type Point = { clientX: number; clientY: number }
type Handlers = {
  mayPull: () => boolean
  onPull: (distance: number) => void
  onRelease: (distance: number) => void
}

/** Smaller moves are still a press. */
export const SLOP = 6
const FURTHEST = 96

function standsAtTop(list: HTMLElement, target: EventTarget | null) {
  for (let element = target; element instanceof Element; element = element.parentElement) {
    if (element.scrollTop > 0) return false
    if (element === list) return true
  }
  return false
}

/** After a drag by mouse: the click that follows must not press what lies under it. */
export function swallowClick() {
  const click = new AbortController()
  window.addEventListener('click', event => event.stopPropagation(), { capture: true, signal: click.signal })
  setTimeout(() => click.abort())
}

/** A list that grows upwards is drawn upside down, and pulled the other way. */
export const isUpsideDown = (list: HTMLElement) => new DOMMatrix(getComputedStyle(list).transform).d < 0

/** Follows a finger or the mouse that drags a list down from its top. Returns what ends this. */
export function trackPull(list: HTMLElement, { mayPull, onPull, onRelease }: Handlers) {
  const listeners = new AbortController()
  const { signal } = listeners
  let start: Point | null = null
  let distance = 0

  const begin = (target: EventTarget | null, { clientX, clientY }: Point) => {
    start = mayPull() && standsAtTop(list, target) ? { clientX, clientY } : null
    distance = 0
  }
  const move = (event: Event, point: Point) => {
    if (!start) return
    const down = (point.clientY - start.clientY) * (isUpsideDown(list) ? -1 : 1)
    const sideways = Math.abs(point.clientX - start.clientX)
    if (!distance && Math.max(Math.abs(down), sideways) < SLOP) return
    if (!distance && down <= sideways) {
      start = null
      return
    }
    event.preventDefault()
    // What lies under the finger learns that it isn't pressed.
    if (!distance) list.dispatchEvent(new Event('scroll'))
    distance = Math.min(Math.max(down / 2, 1), FURTHEST)
    onPull(distance)
  }
  const end = (length: number) => {
    start = null
    if (!distance) return false
    onRelease(length)
    distance = 0
    return true
  }

  list.addEventListener('touchstart', event => begin(event.target, event.touches[0]), { signal, passive: true })
  list.addEventListener('touchmove', event => move(event, event.touches[0]), { signal, passive: false })
  list.addEventListener('touchend', () => end(distance), { signal })
  list.addEventListener('touchcancel', () => end(0), { signal })

  list.addEventListener(
    'mousedown',
    event => {
      const isTextBox = event.target instanceof Element && event.target.matches('input, textarea')
      if (event.button === 0 && !isTextBox) begin(event.target, event)
    },
    { signal },
  )
  // The mouse would select texts or carry a picture away instead.
  for (const type of ['selectstart', 'dragstart']) {
    list.addEventListener(type, event => start && event.preventDefault(), { signal })
  }
  window.addEventListener('mousemove', event => move(event, event), { signal })
  window.addEventListener(
    'mouseup',
    () => {
      if (end(distance)) swallowClick()
    },
    { signal },
  )
  return () => listeners.abort()
}
