import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ChatClass } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import type { Slot } from '@/app/rules/slot'
import { showAlert } from '@/state/alerts'
import { KVButton } from '@/ui/KVButton'
import { testIdProps } from '@/ui/testIdProps'
import { proposalFault } from './proposalFault'
import { ScheduleSheet } from './ScheduleSheet'

type Props = {
  /** For the answer to an earlier offer. */
  isWaiting: boolean
  booked?: ChatClass['list_register_date_time']
  onPropose: (slot: Slot) => void
}

/** The tutor offers a time for a private lesson; the next one when that has been settled. */
export function SchedulePrivateLesson({ isWaiting, booked, onPropose }: Props) {
  const t = useStrings()
  const [isChoosing, setChoosing] = useState(false)
  const propose = (slot: Slot) => {
    if (slot.day && isWaiting) return
    const fault = proposalFault(slot, booked)
    if (fault) return showAlert(t[fault])
    setChoosing(false)
    onPropose(slot)
  }
  return (
    <View style={styles.band}>
      <KVButton
        {...testIdProps('btnSchedule')}
        text={t.schedule_a_class}
        disabled={isWaiting}
        customColorButton={isWaiting ? COLORS.GREY_DANK : COLORS.GREEN}
        onPress={() => setChoosing(true)}
      />
      <ScheduleSheet visible={isChoosing} onClose={() => setChoosing(false)} onSchedule={propose} />
    </View>
  )
}

const styles = StyleSheet.create({ band: { padding: 10, paddingTop: 0, backgroundColor: COLORS.WHITE } })
