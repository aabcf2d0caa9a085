/**
 * Pages, sheets and questions; of those that can be seen the last one is in front. Sheets stand beside the root. What is modal
 * within it is a spinner, and no layer.
 */
const LAYERS = '[data-testid^=screen-], [aria-modal=true]:not(#root *), dialog[open]'
const inFront = () => [...document.querySelectorAll(LAYERS)].findLast(layer => layer.checkVisibility())

export const isTextBox = (target: EventTarget | null) =>
  target instanceof HTMLElement && target.matches('input:not([type=checkbox]), textarea')

/** What had the focus last while a layer was in front, and where it stands or stood. */
const places = new WeakMap<Element, { control: HTMLElement; place: Range }>()
let lastLayer: Element | undefined

document.addEventListener('focusin', ({ target: control }) => {
  lastLayer = inFront()
  if (!lastLayer || !(control instanceof HTMLElement)) return
  const place = document.createRange()
  place.selectNode(control)
  places.set(lastLayer, { control, place })
})

/** The next Tab leads to the first control after the beginning of a place. */
function goOnAt(place: Range) {
  const mark = document.createElement('span')
  mark.tabIndex = -1
  place.insertNode(mark)
  mark.focus({ preventScroll: true })
  mark.remove()
}
export function goOnIn(element: Element) {
  const place = document.createRange()
  place.setStart(element, 0)
  goOnAt(place)
}

/**
 * The next Tab goes on from where the user was. Within a page a browser sees to that by itself, but it would begin a page
 * anew that somebody comes back to from another page or a question.
 */
function comeBack() {
  const layer = inFront()
  if (!layer || layer === lastLayer || document.activeElement !== document.body) return
  const last = places.get(layer)
  if (!last) return goOnIn(layer)
  // A text box would call up the on-screen keyboard.
  if (!isTextBox(last.control)) last.control.focus({ preventScroll: true })
  // It may have gone, or wait for news.
  if (document.activeElement === document.body) goOnAt(last.place)
}
document.addEventListener('focusout', ({ relatedTarget: next }) => next || queueMicrotask(comeBack))
document.addEventListener('keydown', ({ key }) => key === 'Tab' && comeBack(), true)
