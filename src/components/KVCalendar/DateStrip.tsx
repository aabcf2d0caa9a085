import dayjs from 'dayjs'
import { memo, useEffect, useRef, useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { useLanguage } from '@/app/i18n'
import { keyboard } from '@/app/platform/keyboard'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { useToday } from '@/ui/useClock'
import { titleOf, weekdays } from './names'

/** Seven days are in view: the middle one and so many to either side. The Tab key reaches those by the marked one. */
const BESIDE = 3
const CELL = WINDOW_WIDTH / (2 * BESIDE + 1)
/** How many days the strip reaches to either side. */
const REACH = 366

const monthOf = (day: string) => day.slice(0, 7)

type DayProps = Pick<Props, 'color' | 'onPick'> & { day: string; isMarked: boolean; isToday: boolean; isNear: boolean }

/** Drawn again only when it changes itself: a list draws all its rows for each one that comes. */
const Day = memo(function Day({ day, isMarked, isToday, isNear, color, onPick }: DayProps) {
  const lang = useLanguage()
  return (
    <KVTouchable
      {...(!isNear && keyboard.passedOver)}
      testID={`day_${day}`}
      aria-label={day}
      aria-selected={isMarked}
      style={styles.day}
      onPress={() => onPick(day)}
    >
      <KVText size="xx-small" style={styles.weekday}>
        {weekdays[lang][dayjs(day).day()]}
      </KVText>
      <View style={[styles.figure, isMarked && { backgroundColor: color }]}>
        <KVText size="normal" style={{ color: isMarked ? COLORS.WHITE : isToday ? color : '#2D4150' }}>
          {Number(day.slice(8))}
        </KVText>
      </View>
    </KVTouchable>
  )
})

type Props = {
  /** The marked day, as "YYYY-MM-DD". */
  date: string
  /** Also called for the day that is already marked. */
  onPick: (date: string) => void
  color: string
}

/** Days in a row under the name of their month. */
export function DateStrip({ date, onPick, color }: Props) {
  const lang = useLanguage()
  const strip = useRef<FlatList<string>>(null)
  const [days] = useState(() =>
    Array.from({ length: 2 * REACH + 1 }, (_, position) =>
      dayjs(date)
        .add(position - REACH, 'day')
        .format('YYYY-MM-DD'),
    ),
  )
  const [month, setMonth] = useState(monthOf(date))
  const today = useToday()

  const index = days.indexOf(date)
  const middle = useRef(index)
  useEffect(() => {
    // The list opens at the marked day by itself, and a browser would add up the two ways.
    if (index === -1 || index === middle.current) return
    middle.current = index
    strip.current?.scrollToIndex({ index, viewPosition: 0.5 })
  }, [index])

  return (
    <View style={styles.strip}>
      <KVText size="normal" style={[styles.month, { color }]}>
        {titleOf(dayjs(month).toDate(), { lang, monthFormat: 'MMMM yyyy' })}
      </KVText>
      <FlatList
        ref={strip}
        horizontal
        data={days}
        keyExtractor={day => day}
        extraData={date}
        initialScrollIndex={index - BESIDE}
        initialNumToRender={7}
        windowSize={3}
        getItemLayout={(_, position) => ({ length: CELL, offset: CELL * position, index: position })}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) =>
          setMonth(monthOf(days[Math.round(nativeEvent.contentOffset.x / CELL) + BESIDE] ?? date))
        }
        renderItem={({ item: day, index: position }) => (
          <Day
            day={day}
            isMarked={day === date}
            isToday={day === today}
            isNear={Math.abs(position - index) <= BESIDE}
            color={color}
            onPick={onPick}
          />
        )}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  strip: { paddingTop: 16, paddingBottom: 8, backgroundColor: COLORS.WHITE },
  month: { textAlign: 'center' },
  day: { width: CELL, alignItems: 'center', gap: 4, paddingVertical: 6 },
  weekday: { color: COLORS.GREY_DANK },
  figure: { width: 34, height: 34, borderRadius: 17, alignItems: 'center', justifyContent: 'center' },
})
