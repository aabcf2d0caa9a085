import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { Chip } from './Chip'
import { KVText } from './KVText'
import { KVTouchable, type KVTouchableProps } from './KVTouchable'

type Props = Omit<KVTouchableProps, 'onPress' | 'style' | 'children'> & {
  checked?: boolean
  /** Gets the wished new state; the caller keeps it. */
  onPress: (checked: boolean) => void
  itemName?: string
  CheckColor?: string
  UncheckColor?: string
  is_ExpandCollapse?: boolean
  /** A bordered white box with an optional note in place of the chip. */
  isItemBox?: boolean
  isStudent?: boolean
  addMarginTop?: boolean
  borderCheckColor?: string
  borderUnCheckColor?: string
  borderWidth?: number
  borderRadius?: number
  showMinPerClass?: string
  showMinPerClassColor?: string
}

export function KVSelectItem({
  checked = false,
  onPress,
  itemName,
  isItemBox,
  CheckColor,
  UncheckColor,
  ...props
}: Props) {
  const { is_ExpandCollapse, isStudent, addMarginTop, showMinPerClass, showMinPerClassColor, ...look } = props
  const { borderCheckColor, borderUnCheckColor, borderWidth = 0, borderRadius = 0, ...rest } = look
  const press = () => onPress(!checked)
  if (!isItemBox)
    return (
      <Chip
        {...rest}
        text={itemName}
        checked={checked}
        checkedColor={CheckColor}
        uncheckedColor={UncheckColor}
        wide={is_ExpandCollapse}
        onPress={press}
      />
    )
  const borderColor = checked ? borderCheckColor : borderUnCheckColor
  return (
    <View style={styles.container}>
      <KVTouchable
        accessibilityRole="checkbox"
        aria-checked={checked}
        {...rest}
        onPress={press}
        style={[
          styles.box,
          { borderColor, borderWidth, borderRadius, marginHorizontal: isStudent ? 5 : 20 },
          addMarginTop && styles.marginTop,
        ]}
      >
        <KVText style={styles.text}>{itemName}</KVText>
        {!!showMinPerClass && (
          <KVText style={[styles.text, styles.note, { color: showMinPerClassColor || COLORS.GREY_DANK }]}>
            {showMinPerClass}
          </KVText>
        )}
      </KVTouchable>
    </View>
  )
}

const styles = StyleSheet.create({
  container: { width: '100%' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 40,
    marginBottom: 2.5,
    padding: 8,
    backgroundColor: COLORS.WHITE,
  },
  marginTop: { marginTop: 5 },
  text: { flexShrink: 1, fontSize: 12 },
  note: { marginLeft: 5 },
})
