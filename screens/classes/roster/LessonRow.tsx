import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_SWAP_CLASS_WHITE } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

/** A lesson, with a mark where a press moves it. */
export function LessonRow({ text, onSwap }: { text: string; onSwap?: () => void }) {
  const t = useStrings()
  return (
    <KVTouchable {...testIdProps('btnLesson')} disabled={!onSwap} style={styles.row} onPress={onSwap}>
      <KVText size="small" style={styles.text}>
        {text}
      </KVText>
      {onSwap && (
        <View style={styles.swap}>
          <Image source={IC_SWAP_CLASS_WHITE} style={styles.icon} />
          <KVText numberOfLines={1} style={styles.label}>
            {t.swap}
          </KVText>
        </View>
      )}
    </KVTouchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: COLORS.WHITE,
  },
  text: { flex: 1, paddingHorizontal: 10, color: COLORS.GREY_DANK },
  swap: { alignItems: 'center', justifyContent: 'center', width: 50, height: 50, backgroundColor: COLORS.COLOR_SWAP },
  icon: { width: 25, height: 25 },
  label: { fontSize: 11, color: COLORS.WHITE },
})
