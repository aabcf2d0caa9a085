import dayjs from 'dayjs'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { weeksOfMonth } from '@/app/constants/month'
import { Outdated } from '@/app/platform/Touchable'
import { useToday } from '@/ui/useClock'
import { useOwnValue } from '@/ui/useOwnValue'
import { KVCalendarDay } from './KVCalendarDay'
import { KVCalendarHeader, type KVCalendarHeaderProps } from './KVCalendarHeader'
import type { CalendarDate, Marking } from './types'

export type * from './types'

type Props = KVCalendarHeaderProps & {
  /** The day whose month is shown first, as "YYYY-MM-DD"; a new one turns to its month. */
  current?: string
  /** By days written as "YYYY-MM-DD". */
  markedDates?: Record<string, Marking>
  onDayPress?: (date: CalendarDate) => void
  onMonthChange?: (date: CalendarDate) => void
  /** Called after an arrow has turned the month, with a day of the new one. */
  callbackNavPress?: (months: [Date]) => void
  style?: StyleProp<ViewStyle>
}

const monthOf = (day: string | undefined, today: string) => {
  const date = dayjs(day || today)
  return (date.isValid() ? date : dayjs(today)).startOf('month').toDate()
}
const recordOf = (date: Date): CalendarDate => ({
  dateString: dayjs(date).format('YYYY-MM-DD'),
  day: date.getDate(),
  month: date.getMonth() + 1,
  year: date.getFullYear(),
})

/** A month of days, each drawn by its marking. */
export function KVCalendar({ current, markedDates, onDayPress, onMonthChange, callbackNavPress, ...props }: Props) {
  const { style, ...header } = props
  const [shown, setShown] = useOwnValue(current)
  const today = useToday()
  const month = monthOf(shown, today)

  const addMonth = (months: 1 | -1) => {
    const turned = new Date(month.getFullYear(), month.getMonth() + months, 1)
    const record = recordOf(turned)
    setShown(record.dateString)
    onMonthChange?.(record)
    callbackNavPress?.([turned])
  }

  return (
    // Its days lead on or are chosen: they never act on what stands around.
    <Outdated value={false}>
      <View style={[styles.calendar, style]}>
        <KVCalendarHeader {...header} month={month} addMonth={addMonth} />
        {weeksOfMonth(month, header.firstDay).map((week, at) => (
          <View key={at} style={styles.week}>
            {week.map(day => {
              const date = recordOf(day)
              const outside = day.getMonth() !== month.getMonth()
              return (
                <View key={date.dateString} style={styles.day}>
                  <KVCalendarDay
                    date={date}
                    state={outside ? 'disabled' : date.dateString === today ? 'today' : ''}
                    today={today}
                    marking={markedDates?.[date.dateString]}
                    theme={header.theme}
                    onPress={onDayPress}
                    testID={`day_${date.dateString}`}
                  />
                </View>
              )
            })}
          </View>
        ))}
      </View>
    </Outdated>
  )
}

const styles = StyleSheet.create({
  calendar: { paddingHorizontal: 5, paddingBottom: 8, backgroundColor: COLORS.WHITE },
  week: { flexDirection: 'row', marginVertical: 5 },
  day: { flex: 1, alignItems: 'center' },
})
