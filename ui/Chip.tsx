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
}

export function Chip({ text = '', checked, checkedColor, uncheckedColor, keepsColor, wide, ...rest }: Props) {
  const grey = rest.disabled && !(checked && keepsColor)
  const backgroundColor = grey ? COLORS.GREY_DANK : checked ? checkedColor : uncheckedColor
  const width = (WINDOW_WIDTH - 50) / (wide ? 3 : 4)
  const fontSize = fitText(text, width - 10, 15)
  const onTwoLines = fontSize < 12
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
    paddingHorizontal: 5,
    margin: 2.5,
  },
  text: { fontWeight: '600', textAlign: 'center', color: COLORS.GREY_DANK },
  onTwoLines: { fontSize: 11, lineHeight: 12 },
  onColor: { color: COLORS.WHITE },
})
