import { StyleSheet } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { fitText } from './fitText'
import { KVText } from './KVText'
import { KVTouchable, type KVTouchableProps } from './KVTouchable'

type Props = Omit<KVTouchableProps, 'style' | 'children'> & {
  text?: string
  checked: boolean
  checkedColor?: string
  uncheckedColor?: string
  /** A chosen chip that is disabled keeps its colour. */
  keepsColor?: boolean
  /** Three in a row in place of four. */
  wide?: boolean
  /** What `chipTextSize` says of all the texts in its group. */
  textSize?: number
}

const widthOf = (wide?: boolean) => (WINDOW_WIDTH - 50) / (wide ? 3 : 4)
const SIDE = 3
/** Below it a text of several words is easier to read on two lines. */
const SMALLEST = 12
const LARGEST = 15

/** One size for the chips of a group, at which each that fits on one line does. A long word alone may be smaller. */
export const chipTextSize = (texts: readonly string[], wide?: boolean) =>
  texts.reduce((size, text) => {
    const fits = fitText(text, widthOf(wide) - 2 * SIDE, size)
    return fits >= SMALLEST ? fits : text.includes(' ') ? size : SMALLEST
  }, LARGEST)

export function Chip({
  text = '',
  checked,
  checkedColor,
  uncheckedColor,
  keepsColor,
  wide,
  textSize = LARGEST,
  ...rest
}: Props) {
  const grey = rest.disabled && !(checked && keepsColor)
  const backgroundColor = grey ? COLORS.GREY_DANK : checked ? checkedColor : uncheckedColor
  const width = widthOf(wide)
  const fontSize = fitText(text, width - 2 * SIDE, textSize)
  const onTwoLines = fontSize < SMALLEST && text.includes(' ')
  return (
    <KVTouchable
      accessibilityRole="checkbox"
      aria-checked={checked}
      {...rest}
      style={[styles.chip, { width, backgroundColor }]}
    >
      <KVText
        numberOfLines={onTwoLines ? 2 : 1}
        style={[
          styles.text,
          onTwoLines ? styles.onTwoLines : { fontSize },
          (checked || rest.disabled) && styles.onColor,
        ]}
      >
        {text}
      </KVText>
    </KVTouchable>
  )
}

const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 28,
    borderRadius: 10,
    paddingHorizontal: SIDE,
    margin: 2.5,
  },
  text: { fontWeight: '600', textAlign: 'center', color: COLORS.GREY_DANK },
  onTwoLines: { fontSize: 11, lineHeight: 12 },
  onColor: { color: COLORS.WHITE },
})
