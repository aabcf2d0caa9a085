import { goOnIn, isTextBox } from '../tabKey'
import type { KeyboardControl } from './types'

export const keyboard: KeyboardControl = {
  dismiss() {
    const { activeElement: box } = document
    if (box instanceof HTMLElement && isTextBox(box)) box.blur()
  },
  goOnIn: place => place instanceof Element && goOnIn(place),
  onHide(handler) {
    const listener = ({ target, relatedTarget }: FocusEvent) => {
      if (isTextBox(target) && !isTextBox(relatedTarget)) handler()
    }
    document.addEventListener('focusout', listener)
    return () => document.removeEventListener('focusout', listener)
  },
  staysOpen: { onMouseDown: (event: MouseEvent) => event.preventDefault() },
  passedOver: { focusable: false },
  covered: { inert: true },
  forBox: wanted => (wanted === 'email-address' ? 'default' : wanted),
}
