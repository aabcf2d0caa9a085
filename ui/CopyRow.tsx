import { StyleSheet, type StyleProp, type TextStyle } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { Icon } from './Icon'
import { KVText } from './KVText'
import { KVTouchable } from './KVTouchable'
import { copy } from './share'

/** A text, such as an address, that a press copies. */
export const CopyRow = ({ text, style }: { text?: string; style?: StyleProp<TextStyle> }) =>
  text ? (
    <KVTouchable hitSlop={10} style={styles.row} onPress={() => copy(text)}>
      <KVText numberOfLines={10} style={[styles.text, style]}>
        {text}
      </KVText>
      <Icon name="copy" size={16} color={COLORS.GREY_DANK} />
    </KVTouchable>
  ) : null

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { flexShrink: 1 },
})
