import type { ShowDialog } from './types'

const standing = new Set<string>()

/**
 * A second touch doesn't put the same question over the first, and what a page asks for at once fails for one reason,
 * which is told once.
 */
export const once =
  (show: ShowDialog): ShowDialog =>
  (title, message, buttons) => {
    const dialog = JSON.stringify([title, message])
    if (standing.has(dialog)) return
    standing.add(dialog)
    const closing = buttons.map(({ text, onPress }) => ({
      text,
      onPress() {
        standing.delete(dialog)
        onPress?.()
      },
    }))
    show(title, message, closing)
  }
