import dayjs from 'dayjs'
import { StyleSheet } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { KVSafeAreaView } from '@/ui/KVSafeAreaView'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'

const formats = ['HH', 'mm', 'YYYY-MM-DD', 'YYYY', 'MM', 'DD']

/** A developer's screen: its button prints the parts of the current time. No screen opens it. */
export function ScreenTest() {
  return (
    <KVSafeAreaView style={styles.page}>
      <KVTouchable style={styles.button} onPress={() => formats.forEach(format => console.log(dayjs().format(format)))}>
        <KVText style={styles.label}>Run task</KVText>
      </KVTouchable>
    </KVSafeAreaView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  button: {
    width: 120,
    height: 50,
    margin: 10,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.ORANGE,
  },
  label: { color: COLORS.WHITE },
})
