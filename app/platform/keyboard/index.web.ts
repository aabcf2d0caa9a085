import type { KeyboardControl } from './types'

const isTextBox = (target: EventTarget | null) =>
  target instanceof HTMLElement && target.matches('input:not([type=checkbox]), textarea')

export const keyboard: KeyboardControl = {
  dismiss() {
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur()
  },
  onHide(handler) {
    const listener = ({ target, relatedTarget }: FocusEvent) => {
      if (isTextBox(target) && !isTextBox(relatedTarget)) handler()
    }
    document.addEventListener('focusout', listener)
    return () => document.removeEventListener('focusout', listener)
  },
  staysOpen: { onMouseDown: (event: MouseEvent) => event.preventDefault() },
  forBox: wanted => (wanted === 'email-address' ? 'default' : wanted),
}
