import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { Sheet } from '@/app/platform/Sheet'
import { emptySlot, slotFault } from '@/app/rules/slot'
import { DayAndTimes } from '@/screens/shared/form/DayAndTimes'
import { ReasonDialog } from '@/screens/shared/form/ReasonDialog'
import { KVButton } from '@/ui/KVButton'
import { KVHeader } from '@/ui/KVHeader'
import { KVScrollView } from '@/ui/KVScrollView'
import { KVText } from '@/ui/KVText'
import type { Section } from './section'

function Sheets({ isStudent }: { isStudent: boolean }) {
  const t = useStrings()
  const [open, setOpen] = useState<'panel' | 'whole'>()
  const [gone, setGone] = useState(0)
  const close = () => setOpen(undefined)
  return (
    <>
      <View style={styles.row}>
        <KVButton text="Panel" isStudent={isStudent} onPress={() => setOpen('panel')} />
        <KVButton text="Whole" isStudent={isStudent} onPress={() => setOpen('whole')} />
        <KVText>{gone} gone</KVText>
      </View>
      <Sheet visible={open === 'panel'} onClose={close} onHidden={() => setGone(gone + 1)} title={t.select_a_photo}>
        <KVText style={styles.text}>{t.remarks}</KVText>
      </Sheet>
      <Sheet
        whole
        visible={open === 'whole'}
        onClose={close}
        onHidden={() => setGone(gone + 1)}
        header={
          <KVHeader isStudent={isStudent} isShowBackIcon customBack={close} showTitle headerTitle={t.courseCalender} />
        }
      >
        <KVScrollView>
          <Times />
        </KVScrollView>
      </Sheet>
    </>
  )
}

function Reasons({ isStudent }: { isStudent: boolean }) {
  const [note, setNote] = useState('')
  return (
    <>
      <View style={styles.row}>
        <ReasonDialog
          purpose="callOff"
          about={['2027-01-18', '17:00 - 19:00']}
          onSubmit={setNote}
          button={ask => <KVButton text="Reason" isStudent={isStudent} onPress={ask} />}
        />
        <ReasonDialog
          purpose="classNote"
          initial={note}
          onSubmit={setNote}
          button={ask => <KVButton text="Note" isStudent={isStudent} onPress={ask} />}
        />
      </View>
      <KVText>{note}</KVText>
    </>
  )
}

function Times() {
  const t = useStrings()
  const [slot, setSlot] = useState(emptySlot)
  const fault = slotFault(slot, { toTheMinute: true })
  return (
    <>
      <DayAndTimes value={slot} onChange={setSlot} color={COLORS.YELLOW} />
      <KVText style={styles.text}>{fault ? t[fault] : JSON.stringify(slot)}</KVText>
    </>
  )
}

export const sheets: Section[] = [
  { title: 'Sheets', Demo: Sheets },
  { title: 'Reasons', Demo: Reasons },
  { title: 'Day and times', Demo: Times, wide: true },
]

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { padding: 40 },
})
