import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import type { Slot } from '@/app/rules/slot'
import { showAlert } from '@/state/alerts'
import { KVButton } from '@/ui/KVButton'
import { testIdProps } from '@/ui/testIdProps'
import { proposalFault } from './proposalFault'
import { ScheduleSheet } from './ScheduleSheet'
import type { Room } from './useRoom'

/** The tutor offers a time for a private lesson; the next one when that has been settled. */
export function SchedulePrivateLesson({ room }: { room: Room }) {
  const t = useStrings()
  const [isChoosing, setChoosing] = useState(false)
  const propose = (slot: Slot) => {
    if (slot.day && room.isWaiting) return
    const fault = proposalFault(slot, room.course.list_register_date_time)
    if (fault) return showAlert(t[fault])
    setChoosing(false)
    room.propose(slot)
  }
  return (
    <View style={styles.band}>
      <KVButton
        {...testIdProps('btnSchedule')}
        text={t.schedule_a_class}
        disabled={room.isWaiting}
        customColorButton={room.isWaiting ? COLORS.GREY_DANK : COLORS.GREEN}
        onPress={() => setChoosing(true)}
      />
      <ScheduleSheet visible={isChoosing} onClose={() => setChoosing(false)} onSchedule={propose} />
    </View>
  )
}

const styles = StyleSheet.create({ band: { padding: 10, paddingTop: 0, backgroundColor: COLORS.WHITE } })
