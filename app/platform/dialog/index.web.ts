import { COLORS } from '@/app/constants/colors'
import { once } from './once'

const CSS = `
.kv-dialog {
  box-sizing: border-box; width: min(320px, 100% - 56px); max-height: 80%; padding: 24px 24px 12px;
  flex-direction: column; overflow: hidden; border: 0; border-radius: 16px; outline: 0;
  background: ${COLORS.WHITE}; color: ${COLORS.BLACK}; box-shadow: 0 12px 32px rgb(0 0 0 / 25%);
  font: 16px/1.45 -apple-system, BlinkMacSystemFont, 'Segoe UI', Roboto, Helvetica, Arial, sans-serif; animation: kv-dialog 160ms ease-out; user-select: none;
}
.kv-dialog[open] { display: flex; }
.kv-dialog::backdrop { background: rgb(0 0 0 / 45%); animation: kv-backdrop 160ms; }
.kv-dialog h2 { margin: 0 0 10px; font-size: 19px; font-weight: 600; line-height: 1.3; }
.kv-dialog p { margin: 0 0 14px; overflow: auto; color: ${COLORS.GREY_COLOR_PROFILE}; white-space: pre-line; }
.kv-dialog h2, .kv-dialog p { overflow-wrap: anywhere; }
.kv-dialog div { display: flex; flex-wrap: wrap; justify-content: flex-end; margin-right: -12px; }
.kv-dialog button {
  min-width: 48px; min-height: 44px; padding: 0 12px; border: 0; border-radius: 8px; background: none;
  color: ${COLORS.BLUE_DARK}; font: inherit; font-weight: 600; cursor: pointer; -webkit-tap-highlight-color: transparent;
}
.kv-dialog button:active { background: ${COLORS.COLOR_LIGHT_GREEN}; }
@keyframes kv-dialog { from { opacity: 0; transform: scale(0.94); } }
@keyframes kv-backdrop { from { opacity: 0; } }`

function add(parent: HTMLElement, tag: keyof HTMLElementTagNameMap, text = '') {
  const element = document.createElement(tag)
  element.textContent = text
  return parent.appendChild(element)
}

export const showDialog = once((title, message, buttons) => {
  const dialog = document.createElement('dialog')
  dialog.className = 'kv-dialog'
  dialog.role = 'alertdialog'
  dialog.ariaLabel = title || message
  // Neither the Escape key nor a touch beside it may close it; older browsers know only the event.
  dialog.setAttribute('closedby', 'none')
  dialog.oncancel = event => event.preventDefault()

  add(dialog, 'style', CSS)
  if (title) add(dialog, 'h2', title)
  if (message) add(dialog, 'p', message)
  const row = add(dialog, 'div')
  for (const { text, onPress } of buttons) {
    add(row, 'button', text).onclick = () => {
      dialog.close()
      dialog.remove()
      onPress?.()
    }
  }
  // The page's topmost layer: over every modal, and over the dialogs shown before.
  document.body.append(dialog)
  dialog.showModal()
})
