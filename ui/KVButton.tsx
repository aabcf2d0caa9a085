import { useState, type ReactNode } from 'react'
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { normalize } from '@/app/constants/layout'
import { KVText } from './KVText'
import { KVTouchable, type KVTouchableProps } from './KVTouchable'

type Props = Omit<KVTouchableProps, 'children'> & {
  text?: string
  isStudent?: boolean
  customColorButton?: string
  boldText?: boolean
  styleText?: StyleProp<TextStyle>
  /** Drawn in place of the label. */
  child?: ReactNode
  height?: number
}

export function KVButton({ text, isStudent, customColorButton, boldText, styleText, child, ...props }: Props) {
  const { height = 50, ...rest } = props
  const [wrapped, setWrapped] = useState<string>()
  const backgroundColor = customColorButton || (isStudent ? COLORS.ORANGE : COLORS.GREEN)
  return (
    <KVTouchable style={[styles.button, { backgroundColor, height }]} {...rest}>
      {child || (
        <KVText
          size="xx-large"
          // A label that takes two lines is drawn smaller, so that the button holds it.
          onLayout={({ nativeEvent }) => nativeEvent.layout.height > normalize(5) && setWrapped(text)}
          style={[wrapped === text && styles.small, styleText || styles.label, boldText && styles.bold]}
        >
          {text}
        </KVText>
      )}
    </KVTouchable>
  )
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', borderRadius: 4, padding: 10 },
  label: { color: COLORS.WHITE, textAlign: 'center' },
  small: { fontSize: normalize(2) },
  bold: { fontWeight: 'bold' },
})
