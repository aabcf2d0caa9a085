import { COLORS } from '@/app/constants/colors'

/** One ring round whatever the keyboard has reached; `:where` lets a control's own style win. */
const style = document.createElement('style')
style.textContent = `
:where(:focus-visible) {
  outline: 2px solid ${COLORS.BLUE_DARK}; outline-offset: -2px; box-shadow: inset 0 0 0 4px ${COLORS.WHITE};
}
:where([tabindex='-1']:focus-visible) { outline: 0; box-shadow: none; }`
document.head.append(style)
