import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_TIME_HITE } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { Sheet } from '@/app/platform/Sheet'
import { emptySlot, type Slot } from '@/app/rules/slot'
import { DayAndTimes } from '@/screens/shared/form/DayAndTimes'
import { KVButton } from '@/ui/KVButton'
import { KVHeader } from '@/ui/KVHeader'
import { KVScrollView } from '@/ui/KVScrollView'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'

type Props = { visible: boolean; onClose: () => void; onSchedule: (slot: Slot) => void }

/** Where a tutor chooses the time of a private lesson. A refused choice stays; closed, the sheet forgets it. */
export function ScheduleSheet({ visible, onClose, onSchedule }: Props) {
  const t = useStrings()
  const [slot, setSlot] = useState(emptySlot)
  const header = <KVHeader isShowBackIcon customBack={onClose} showTitle headerTitle={t.courseCalender} isShowShadow />
  return (
    <Sheet whole visible={visible} onClose={onClose} onHidden={() => visible || setSlot(emptySlot)} header={header}>
      <KVScrollView>
        <View style={styles.choice}>
          <KVText {...testIdProps('txtDay')} style={styles.day}>
            {slot.day}
          </KVText>
          <View style={styles.times}>
            <Image source={IC_TIME_HITE} style={styles.clock} />
            <KVText style={styles.time}>
              {slot.from} - {slot.to}
            </KVText>
          </View>
        </View>
        <DayAndTimes value={slot} onChange={setSlot} color={COLORS.GREEN} />
        <View style={styles.footer}>
          <KVButton {...testIdProps('btnPropose')} text={t.schedule_a_class} onPress={() => onSchedule(slot)} />
        </View>
      </KVScrollView>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  choice: { height: 100, alignItems: 'center', justifyContent: 'center', gap: 10, backgroundColor: COLORS.GREEN },
  day: { fontSize: 20, fontWeight: 'bold', color: COLORS.WHITE },
  times: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  clock: { width: 20, height: 20 },
  time: { fontSize: 17, fontWeight: 'bold', color: COLORS.WHITE },
  footer: { width: '80%', alignSelf: 'center', paddingVertical: 20 },
})
