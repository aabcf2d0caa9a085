import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_EYE_CREATE_COURSE } from '@/app/constants/images'
import { normalize } from '@/app/constants/layout'
import { useStrings } from '@/app/i18n'
import { KVButton } from '@/ui/KVButton'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

export function FormButtons({ onPublish, onPreview }: { onPublish: () => void; onPreview: () => void }) {
  const t = useStrings()
  return (
    <View style={styles.row}>
      <View style={styles.publish}>
        <KVButton {...testIdProps('btnNext')} text={t.publish_class} styleText={styles.label} onPress={onPublish} />
      </View>
      <KVTouchable {...testIdProps('btnPreview')} onPress={onPreview} style={styles.preview}>
        <Image source={IC_EYE_CREATE_COURSE} resizeMode="contain" style={styles.eye} />
        <KVText style={styles.text}>{t.preview}</KVText>
      </KVTouchable>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingVertical: 10 },
  publish: { flex: 1 },
  label: { fontSize: normalize(2.5), color: COLORS.WHITE, textAlign: 'center' },
  preview: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 90,
    borderRadius: 4,
    backgroundColor: COLORS.COLOR_YELLOW_BUTTON_REVIEW_CREATE_COURSE,
  },
  eye: { width: 25, height: 20 },
  text: { color: COLORS.WHITE },
})
