import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import type { CalendarDate, CalendarTheme, MarkedLesson, Marking } from './types'

type Props = {
  date: CalendarDate
  state: 'disabled' | 'today' | ''
  /** As "YYYY-MM-DD". */
  today: string
  marking?: Marking
  theme?: CalendarTheme
  onPress?: (date: CalendarDate) => void
  testID?: string
}

/** By the day of the lesson, and by whether it was swapped. */
function chipColors({ start_date, is_swap }: MarkedLesson, today: string) {
  const day = start_date.slice(0, 10)
  if (day < today) return { backgroundColor: COLORS.GREY_DANK, color: COLORS.WHITE }
  if (is_swap) return { backgroundColor: COLORS.ORANGE, color: COLORS.WHITE }
  if (day === today) return { backgroundColor: COLORS.GREEN, color: COLORS.BLACK }
  return { backgroundColor: COLORS.COLOR_BACKGROUND_FUTURE_CALENDAR, color: COLORS.COLOR_TEXT_FUTURE_CALENDAR }
}

/** Dark figures on yellow, white ones on every other colour of the calendars. */
function textOn(color: string) {
  const [red = 0, green = 0, blue = 0] = (color.match(/[\da-f]{2}/gi) ?? []).map(part => parseInt(part, 16))
  return red * 0.3 + green * 0.59 + blue * 0.11 > 180 ? '#2D4150' : COLORS.WHITE
}

const shorten = (title: string) => (title.length > 3 ? `${title.slice(0, 3)}...` : title)

export function KVCalendarDay({ date, state, today, marking = {}, theme = {}, onPress, testID }: Props) {
  const { item: lessons = [], dots = [], selected } = marking
  const selectedColor = marking.selectedColor ?? theme.selectedDayBackgroundColor ?? COLORS.BLUE
  const disabled = marking.disabled ?? state === 'disabled'
  const isToday = !disabled && state === 'today'
  const color = disabled
    ? (theme.textDisabledColor ?? '#C9CDD2')
    : isToday
      ? (theme.todayTextColor ?? theme.arrowColor ?? COLORS.BLUE)
      : (theme.dayTextColor ?? '#2D4150')

  return (
    <KVTouchable
      testID={testID}
      // Where no day can be pressed, only those that are marked have something to say.
      aria-hidden={!onPress && !selected && !lessons.length}
      accessibilityRole={onPress ? 'button' : 'text'}
      aria-label={[date.dateString, ...lessons.map(({ course_title }) => course_title)].join(', ')}
      aria-selected={selected}
      disabled={!onPress}
      hitSlop={{ left: 9, right: 9 }}
      style={[styles.day, { height: 32 + 20 * lessons.length }]}
      onPress={() => onPress?.(date)}
    >
      <View
        style={[
          styles.circle,
          isToday && { backgroundColor: theme.todayBackgroundColor },
          selected && { backgroundColor: selectedColor },
        ]}
      >
        <KVText
          style={[
            { color, fontSize: theme.textDayFontSize ?? 15, fontFamily: theme.textDayFontFamily },
            { fontWeight: isToday || selected ? '700' : theme.textDayFontWeight },
            !!marking.textColor && { color: marking.textColor },
            selected && { color: theme.selectedDayTextColor ?? textOn(selectedColor) },
          ]}
        >
          {date.day}
        </KVText>
        <View style={styles.dots}>
          {dots.map(({ key, color: dot, selectedDotColor }, at) => {
            const backgroundColor = (selected && selectedDotColor) || dot
            return dot && <View key={key ?? at} style={[styles.dot, { backgroundColor }]} />
          })}
        </View>
      </View>
      {lessons.length > 0 && (
        <View>
          {lessons.map((lesson, at) => {
            const { backgroundColor, color: textColor } = chipColors(lesson, today)
            return (
              <View key={at} style={[styles.chip, { backgroundColor }]}>
                <KVText numberOfLines={1} style={[styles.title, { color: textColor }]}>
                  {shorten(lesson.course_title)}
                </KVText>
              </View>
            )
          })}
        </View>
      )}
    </KVTouchable>
  )
}

const styles = StyleSheet.create({
  day: { width: 32, alignItems: 'center' },
  circle: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  dots: { position: 'absolute', bottom: 2, flexDirection: 'row' },
  dot: { width: 4, height: 4, marginTop: 1, marginHorizontal: 1, borderRadius: 2 },
  chip: {
    // Narrow phones have less room between two days.
    width: Math.min(50, WINDOW_WIDTH / 7 - 4),
    height: 18,
    marginTop: 2,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { fontSize: 11, lineHeight: 14 },
})
