import { Image, StyleSheet, View } from 'react-native'
import type { BroadcastNotice } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { IC_GREEN_ARROW_RIGHT } from '@/app/constants/images'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

export function NoticeCard({ notice, onPress }: { notice: BroadcastNotice; onPress: () => void }) {
  const [text] = notice.PushLanguage
  return (
    <KVTouchable accessibilityRole="link" {...testIdProps('notice')} style={styles.card} onPress={onPress}>
      <View style={styles.texts}>
        <View style={styles.head}>
          <KVText numberOfLines={1} style={styles.title}>
            {text.title}
          </KVText>
          <KVText numberOfLines={1} style={styles.date}>
            {notice.Push?.created}
          </KVText>
        </View>
        <KVText numberOfLines={1}>{text.short_description || text.long_description}</KVText>
      </View>
      <Image source={IC_GREEN_ARROW_RIGHT} resizeMode="contain" style={styles.arrow} />
    </KVTouchable>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderWidth: 1,
    borderColor: COLORS.GREY_DANK,
    borderRadius: 5,
  },
  texts: { flex: 1, gap: 6 },
  head: { flexDirection: 'row', gap: 10 },
  title: { flex: 1, fontWeight: '600' },
  date: { color: COLORS.GREY_DANK },
  arrow: { width: 15, height: 15 },
})
