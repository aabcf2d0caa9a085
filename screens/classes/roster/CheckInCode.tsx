import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import QRCode from 'react-native-qrcode-svg'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { Sheet } from '@/app/platform/Sheet'
import { lessonKey, type RosterLesson } from '@/screens/shared/lessonSwap'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

const INK = '#EC6212'

/** Students check themselves in by scanning this. A press draws it large; `onClose` tells that they may have done so. */
export function CheckInCode({ lesson, onClose }: { lesson: RosterLesson; onClose: () => void }) {
  const t = useStrings()
  const [isOpen, setOpen] = useState(false)
  const code = JSON.stringify(lessonKey(lesson))
  const close = () => {
    setOpen(false)
    onClose()
  }
  return (
    <>
      {/* It shows no more than the lesson's own code, and waits for no news of the students. */}
      <KVTouchable {...testIdProps('btnCode')} aria-expanded={isOpen} style={styles.box} onPress={() => setOpen(true)}>
        {/* Beside the large one it would confuse scanners. */}
        <View style={styles.small}>{!isOpen && <QRCode value={code} size={50} color={INK} />}</View>
        <KVText numberOfLines={1} style={styles.label}>
          {t.lesson_check_in}
        </KVText>
      </KVTouchable>
      <Sheet card visible={isOpen} onClose={close}>
        <View style={styles.card}>
          <KVText size="medium" style={styles.ink}>
            {lesson.course_title}
          </KVText>
          <KVText size="medium" style={styles.ink}>
            {`${lesson.display_date}  ${lesson.display_time}`}
          </KVText>
          <QRCode value={code} size={230} color={INK} />
          <KVText size="medium-large" style={styles.hint}>
            {t.show_qrcode_to_students}
          </KVText>
        </View>
      </Sheet>
    </>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 4, padding: 6, borderRadius: 4, backgroundColor: COLORS.WHITE },
  small: { width: 50, height: 50 },
  label: { fontSize: 12, color: INK },
  card: { alignItems: 'center', gap: 12, padding: 20 },
  ink: { textAlign: 'center', color: INK },
  hint: { textAlign: 'center', color: COLORS.GREY_COLOR_PROFILE },
})
