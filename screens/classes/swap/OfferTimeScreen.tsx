import type { StaticScreenProps } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_SWAP_CLASS_WHITE } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { emptySlot } from '@/app/rules/slot'
import { DayAndTimes } from '@/screens/shared/form/DayAndTimes'
import type { LessonToSwap } from '@/screens/shared/lessonSwap'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { KVButton } from '@/ui/KVButton'
import { testIdProps } from '@/ui/testIdProps'
import { FromTo } from './FromTo'
import { useOffer } from './useOffer'

/** A teacher offers any day and time in place of a lesson. */
export function OfferTimeScreen({ route }: StaticScreenProps<{ params: LessonToSwap }>) {
  const { params: lesson } = route.params
  const t = useStrings()
  const offer = useOffer(lesson)
  const [slot, setSlot] = useState(emptySlot)
  const { day, from, to } = slot
  return (
    <ScreenFrame title={t.courseCalender} scroll flush>
      <FromTo
        from={{ day: lesson.display_date, times: lesson.display_time }}
        to={day ? { day, times: from && `${from} - ${to}` } : undefined}
        color={COLORS.GREEN}
        picture={IC_SWAP_CLASS_WHITE}
      />
      <DayAndTimes value={slot} onChange={setSlot} color={COLORS.YELLOW} />
      <View style={styles.footer}>
        <KVButton {...testIdProps('btnNext')} text={t.next} onPress={() => offer(slot)} />
      </View>
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({ footer: { padding: 10 } })
