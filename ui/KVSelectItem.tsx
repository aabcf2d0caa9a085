import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native'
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
  /** Stand at the box's right end, clear of the texts, which stay in the middle. */
  marks?: ImageSourcePropType[]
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
  const { marks = [], borderCheckColor, borderUnCheckColor, borderWidth = 0, borderRadius = 0, ...rest } = look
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
          marks.length > 0 && { paddingHorizontal: 15 + 25 * marks.length },
        ]}
      >
        <KVText style={styles.text}>{itemName}</KVText>
        {!!showMinPerClass && (
          <KVText style={[styles.text, { color: showMinPerClassColor || COLORS.GREY_DANK }]}>{showMinPerClass}</KVText>
        )}
        <View style={styles.marks}>
          {marks.map((mark, position) => (
            <Image key={position} source={mark} style={styles.mark} />
          ))}
        </View>
      </KVTouchable>
    </View>
  )
}

const styles = StyleSheet.create({
  container: { width: '100%' },
  box: {
    // On a small phone the note takes a line of its own.
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    columnGap: 5,
    minHeight: 40,
    marginBottom: 2.5,
    padding: 8,
    backgroundColor: COLORS.WHITE,
  },
  marginTop: { marginTop: 5 },
  text: { flexShrink: 1, fontSize: 12 },
  marks: { position: 'absolute', top: 0, bottom: 0, right: 10, flexDirection: 'row', alignItems: 'center', gap: 5 },
  mark: { width: 20, height: 20 },
})
