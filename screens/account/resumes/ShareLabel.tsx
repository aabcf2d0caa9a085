import { StyleSheet } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

export function ShareLabel({ testID, onPress }: { testID: string; onPress: () => void }) {
  const t = useStrings()
  return (
    <KVTouchable {...testIdProps(testID)} hitSlop={10} onPress={onPress} style={styles.label}>
      <Icon name="share" size={16} color={COLORS.BLUE} />
      <KVText numberOfLines={1} style={styles.text}>
        {t.share}
      </KVText>
    </KVTouchable>
  )
}

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { color: COLORS.BLUE },
})
