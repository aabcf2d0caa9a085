import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

type Props = {
  checked: boolean
  text: string
  onPress: () => void
  disabled?: boolean
  testID?: string
  style?: StyleProp<ViewStyle>
  /** Drawn in place of the text, which is then only read out. */
  children?: ReactNode
}

/** One of several choices that rule each other out. */
export const RadioRow = ({ checked, text, onPress, disabled, testID, style, children }: Props) => (
  <KVTouchable
    accessibilityLabel={text}
    {...testIdProps(testID)}
    accessibilityRole="radio"
    aria-checked={checked}
    disabled={disabled}
    hitSlop={8}
    onPress={onPress}
    style={[styles.row, style]}
  >
    <View style={[styles.dot, checked && styles.checked]} />
    {children ?? <KVText style={styles.text}>{text}</KVText>}
  </KVTouchable>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  dot: { width: 15, height: 15, borderRadius: 8, backgroundColor: COLORS.GREY_DANK },
  checked: { backgroundColor: COLORS.ORANGE },
  text: { flexShrink: 1, color: COLORS.GREY_COLOR_PROFILE },
})
