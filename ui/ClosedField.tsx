import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_ARROW_DOWN_BLACK } from '@/app/constants/images'
import { KVText } from './KVText'
import { PLACEHOLDER_COLOR } from './KVTextInput'

export type ClosedFieldProps = { showBorder?: boolean; addPaddingLeft?: boolean }
type Props = ClosedFieldProps & {
  text?: string
  /** The text only stands in for a value. */
  isEmpty: boolean
  disabled?: boolean
}

/** What a list or a dialog has brought, with the arrow that opens it again. */
export const ClosedField = ({ text, isEmpty, disabled, showBorder, addPaddingLeft }: Props) => (
  <View
    style={[styles.field, showBorder && styles.border, addPaddingLeft && styles.indent, disabled && styles.disabled]}
  >
    <KVText style={[styles.text, isEmpty && styles.empty]}>{text}</KVText>
    <DownArrow />
  </View>
)

export const DownArrow = () => <Image source={IC_ARROW_DOWN_BLACK} style={styles.arrow} />

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', height: 40, borderRadius: 4 },
  border: { borderWidth: 1, borderColor: COLORS.GREY_DANK },
  disabled: { backgroundColor: COLORS.GREY_CHAT },
  indent: { paddingLeft: 10 },
  text: { flex: 1, color: COLORS.BLACK },
  empty: { color: PLACEHOLDER_COLOR },
  arrow: { width: 11, height: 6, marginHorizontal: 12 },
})
