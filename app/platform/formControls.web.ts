import { COLORS } from '@/app/constants/colors'

/**
 * One ring round whatever the keyboard has reached, fields that grow, and no word of a title alone on its last line.
 * `:where` lets a control's own style win.
 */
const style = document.createElement('style')
style.textContent = `
:where(:focus-visible:not(input, textarea)) {
  outline: 2px solid ${COLORS.BLUE_DARK}; outline-offset: -2px; box-shadow: inset 0 0 0 4px ${COLORS.WHITE};
}
:where([tabindex='-1']:focus-visible) { outline: 0; box-shadow: none; }
:where(textarea) { field-sizing: content; }
:where(h1) { text-wrap: balance; }`
document.head.append(style)

/** The space bar ticks what the keyboard has reached, as it does in a browser's own forms. */
document.addEventListener('keydown', event => {
  const { target, key } = event
  if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches('[role=checkbox], [role=radio]')) return
  event.preventDefault() // the page would scroll
  target.click()
})

/**
 * Enter opens links, too: a browser knows those with an address alone. Both ends of the press count, since a question that
 * is answered by Enter gives the keyboard back to the link beneath.
 */
let pressed: EventTarget | null = null
document.addEventListener('keydown', ({ key, target }) => (pressed = key === 'Enter' ? target : null))
document.addEventListener('keyup', ({ key, target }) => {
  if (key !== 'Enter' || target !== pressed || !(target instanceof HTMLElement)) return
  if (target.matches('[role=link]:not(a)')) target.click()
})
