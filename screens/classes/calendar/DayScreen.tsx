import type { StaticScreenProps } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { DateStrip } from '@/src/components/KVCalendar/DateStrip'
import { useRole } from '@/state/roles'
import { getCourseCalendarDetailStudent, getCourseCalendarDetailTeacher } from '@/tasks'
import { KVEmptyView } from '@/ui/KVEmptyView'
import { useOwnValue } from '@/ui/useOwnValue'
import { LessonTimeline } from './LessonTimeline'

const reads = { student: getCourseCalendarDetailStudent, teacher: getCourseCalendarDetailTeacher }

/** The lessons of one day, under a strip that leads to other days. It opens with a day as "YYYY-MM-DD". */
export function DayScreen({ route }: StaticScreenProps<{ params: string }>) {
  const t = useStrings()
  const { name, accent } = useRole()
  const [date, setDate] = useOwnValue(route.params.params)
  const [year, month, day] = date.split('-')
  const { answer: groups, cause, loading, isOld, reload } = useAnswer(reads[name], { year, month, day })

  return (
    // Nothing here acts on the lessons, so old ones needn't be covered.
    <ScreenFrame title={t.courseCalender} loading={loading && !isOld}>
      <DateStrip date={date} color={accent} onPick={picked => (picked === date ? reload() : setDate(picked))} />
      <View style={styles.band} />
      {groups && groups.length > 0 ? (
        <LessonTimeline groups={groups} />
      ) : (
        (groups !== undefined || cause) && <KVEmptyView message={cause} />
      )}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({ band: { height: 10, backgroundColor: COLORS.GREY } })
