import { COLORS } from '@/app/constants/colors'

/**
 * One ring round whatever the keyboard has reached, buttons that fade while they wait, fields that grow, and no word of a
 * title alone on its last line.
 * `:where` lets a control's own style win.
 */
const style = document.createElement('style')
style.textContent = `
:where(:focus-visible:not(input, textarea)) {
  outline: 2px solid ${COLORS.BLUE_DARK}; outline-offset: -2px; box-shadow: inset 0 0 0 4px ${COLORS.WHITE};
}
:where([tabindex='-1']:focus-visible) { outline: 0; box-shadow: none; }
:where(:focus-visible) { scroll-margin: 60px; }
button[aria-disabled] { transition-duration: 250ms !important; }
:where(textarea) { field-sizing: content; }
:where(h1) { text-wrap: balance; }`
document.head.append(style)

/** What no finger could press, the keyboard doesn't either: a sheet that is closing, and all that a cover lies over. */
function isLocked(control: HTMLElement) {
  // Sheets and questions stand beside the root, above every cover.
  const cover = control.closest('#root') && document.querySelector('#root [aria-modal=true]')
  return getComputedStyle(control).pointerEvents === 'none' || (!!cover && !cover.contains(control))
}
/** The link that Enter is held down on. A question answered by Enter gives the keyboard back to the link beneath it. */
let pressed: HTMLElement | null = null

document.addEventListener(
  'keydown',
  event => {
    const { target, key } = event
    pressed = null
    if (!(target instanceof HTMLElement) || !['Enter', ' '].includes(key) || target.matches('input, textarea')) return
    if (isLocked(target)) {
      event.preventDefault()
      event.stopPropagation()
    } else if (key === 'Enter' && target.matches('[role=link]:not(a)')) pressed = target
    else if (key === ' ' && target.matches('[role=checkbox], [role=radio]')) {
      // As in a browser's own forms; the page would scroll.
      event.preventDefault()
      target.click()
    }
  },
  true,
)
/** A browser opens links by Enter only where it knows their address. */
document.addEventListener('keyup', ({ target, key }) => {
  if (key === 'Enter' && pressed && target === pressed) pressed.click()
})
/** A sheet gives the keyboard back to what opened it, but would bar the Tab key from a button that doesn't ask for it. */
document.addEventListener('focusin', ({ target }) => {
  if (target instanceof HTMLButtonElement && !target.hasAttribute('tabindex')) target.tabIndex = 0
})
