import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import QRCode from 'react-native-qrcode-svg'
import { useStrings } from '@/app/i18n'
import { QrScanner } from '@/app/platform/qrScanner'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { KVButton } from '@/ui/KVButton'
import { KVEmptyView } from '@/ui/KVEmptyView'
import { KVText } from '@/ui/KVText'
import type { FrameProps } from '../frames'

const lesson = JSON.stringify({ course_class_id: '1001', class_lession_id: '100104', lession_swap_id: '' })

export function QrCodes({ close }: FrameProps) {
  const t = useStrings()
  const [active, setActive] = useState(true)
  const [codes, setCodes] = useState<string[]>([])
  return (
    <ScreenFrame title="QR codes" back={close}>
      <QrScanner
        active={active}
        onCode={code => setCodes([...codes, code])}
        refused={<KVEmptyView message={t.camera_refused} />}
      />
      <KVButton text={active ? 'Camera off' : 'Camera on'} onPress={() => setActive(!active)} />
      <View style={styles.row}>
        <View testID="code" style={styles.paper}>
          <QRCode value={lesson} size={150} color="#EC6212" />
        </View>
        <View testID="codes" style={styles.texts}>
          {codes.map((code, at) => (
            <KVText key={at} numberOfLines={4}>
              {code}
            </KVText>
          ))}
        </View>
      </View>
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  paper: { padding: 15 },
  texts: { flex: 1, paddingVertical: 15 },
})
