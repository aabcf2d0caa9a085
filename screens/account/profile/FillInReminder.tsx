import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'

type Props = { onPress: () => void; onClose: () => void }

/** Asks a member whose name is still the server's placeholder to fill it in. */
export function FillInReminder({ onPress, onClose }: Props) {
  const t = useStrings()
  return (
    <View style={styles.bar}>
      <KVTouchable style={styles.reminder} onPress={onPress}>
        <KVText size="small" numberOfLines={3} style={styles.text}>
          {t.pls_fill_info}
        </KVText>
      </KVTouchable>
      <KVTouchable testID="btnCloseReminder" accessibilityLabel={t.cancel} hitSlop={12} onPress={onClose}>
        <Icon name="circle-close" size={20} color={COLORS.GREY_COLOR_PROFILE} />
      </KVTouchable>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 20,
    backgroundColor: '#FFF6D6',
  },
  reminder: { flex: 1 },
  text: { color: COLORS.GREY_COLOR_PROFILE },
})
