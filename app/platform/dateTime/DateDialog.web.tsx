import { useState } from 'react'
import { FlatList, StyleSheet, Text, View } from 'react-native'
import { sameDay, weeksOfMonth } from '../../constants/month'
import { Icon } from '../icon'
import { Touchable } from '../Touchable'
import { PickerCard } from './PickerCard'
import type { StepProps } from './types'

const YEAR_ROW = 46
const dayOnly = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate())

export function DateDialog({ value, minimum, maximum, locale, ...card }: StepProps) {
  const first = dayOnly(minimum ?? new Date(1900, 0, 1))
  const last = dayOnly(maximum ?? new Date(2100, 11, 31))
  const within = (date: Date) => (date < first ? first : date > last ? last : date)
  const [chosen, setChosen] = useState(() => within(dayOnly(value)))
  const [month, setMonth] = useState(chosen)
  const [choosingYear, setChoosingYear] = useState(false)

  const language = locale.startsWith('zh') ? 'zh-HK' : 'en-GB'
  const write = (date: Date, parts: Intl.DateTimeFormatOptions) => new Intl.DateTimeFormat(language, parts).format(date)
  const weeks = weeksOfMonth(month)
  const years = Array.from(
    { length: last.getFullYear() - first.getFullYear() + 1 },
    (_year, at) => first.getFullYear() + at,
  )

  const chooseYear = (year: number) => {
    // 29 February has no like in most years; the month's last day takes its place.
    const length = new Date(year, chosen.getMonth() + 1, 0).getDate()
    const day = within(new Date(year, chosen.getMonth(), Math.min(chosen.getDate(), length)))
    setChosen(day)
    setMonth(day)
    setChoosingYear(false)
  }
  const arrow = (step: -1 | 1) => {
    const other = new Date(month.getFullYear(), month.getMonth() + step, 1)
    const beyond = step === 1 ? other > last : new Date(month.getFullYear(), month.getMonth(), 0) < first
    return (
      <Touchable
        aria-label={write(other, { month: 'long', year: 'numeric' })}
        testID={step === 1 ? 'btnNextMonth' : 'btnPreviousMonth'}
        disabled={beyond}
        style={[styles.arrow, beyond && styles.beyond]}
        onPress={() => setMonth(other)}
      >
        <Icon name={step === 1 ? 'forward' : 'back'} size={22} color="#5F5F5F" />
      </Touchable>
    )
  }

  const head = (
    <>
      <Touchable testID="btnYear" style={styles.year} onPress={() => setChoosingYear(!choosingYear)}>
        <Text style={styles.yearText}>{chosen.getFullYear()}</Text>
        <Icon name={choosingYear ? 'up' : 'down'} size={14} color="#fff" />
      </Touchable>
      <Text style={styles.chosen}>{write(chosen, { weekday: 'short', day: 'numeric', month: 'short' })}</Text>
    </>
  )

  return (
    <PickerCard {...card} head={head} onOk={() => card.onChoose(chosen)}>
      {choosingYear ? (
        <FlatList
          style={styles.body}
          data={years}
          keyExtractor={String}
          getItemLayout={(_years, index) => ({ length: YEAR_ROW, offset: YEAR_ROW * index, index })}
          initialScrollIndex={Math.max(0, years.indexOf(chosen.getFullYear()) - 3)}
          renderItem={({ item: year }) => {
            const isChosen = year === chosen.getFullYear()
            return (
              <Touchable style={styles.yearRow} onPress={() => chooseYear(year)}>
                <Text style={[styles.yearChoice, isChosen && { color: card.color, fontSize: 24 }]}>{year}</Text>
              </Touchable>
            )
          }}
        />
      ) : (
        <View style={styles.body}>
          <View style={styles.month}>
            {arrow(-1)}
            <Text style={styles.monthText}>{write(month, { month: 'long', year: 'numeric' })}</Text>
            {arrow(1)}
          </View>
          <View style={styles.week}>
            {weeks[0]?.map(day => (
              <Text key={day.getDay()} style={styles.weekday}>
                {write(day, { weekday: 'narrow' })}
              </Text>
            ))}
          </View>
          {weeks.map(week => (
            <View key={week[0]?.getTime()} style={styles.week}>
              {week.map(day => {
                if (day.getMonth() !== month.getMonth()) return <View key={day.getTime()} style={styles.day} />
                const isChosen = sameDay(day, chosen)
                const beyond = day < first || day > last
                return (
                  <Touchable
                    key={day.getTime()}
                    aria-label={write(day, { dateStyle: 'long' })}
                    aria-selected={isChosen}
                    disabled={beyond}
                    style={styles.day}
                    onPress={() => setChosen(day)}
                  >
                    <View style={[styles.circle, isChosen && { backgroundColor: card.color }]}>
                      <Text
                        style={[
                          styles.number,
                          sameDay(day, new Date()) && { color: card.color, fontWeight: '700' },
                          isChosen && styles.onColor,
                          beyond && styles.beyond,
                        ]}
                      >
                        {day.getDate()}
                      </Text>
                    </View>
                  </Touchable>
                )
              })}
            </View>
          ))}
        </View>
      )}
    </PickerCard>
  )
}

const styles = StyleSheet.create({
  year: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, height: 28 },
  yearText: { fontSize: 15, fontWeight: '600', color: 'rgba(255, 255, 255, 0.85)' },
  chosen: { fontSize: 28, fontWeight: '600', color: '#fff' },
  // Six weeks high in every month, so that the buttons stay where they are.
  body: { height: 336, flexGrow: 0, paddingHorizontal: 10 },
  month: { flexDirection: 'row', alignItems: 'center', height: 52 },
  monthText: { flex: 1, textAlign: 'center', fontSize: 15, fontWeight: '600', color: '#333' },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  beyond: { opacity: 0.3 },
  week: { flexDirection: 'row' },
  weekday: { flex: 1, height: 26, textAlign: 'center', fontSize: 12, color: '#8a8a8a' },
  day: { flex: 1, height: 43, alignItems: 'center', justifyContent: 'center' },
  circle: { width: 38, height: 38, borderRadius: 19, alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: 14, color: '#333' },
  onColor: { color: '#fff', fontWeight: '700' },
  yearRow: { height: YEAR_ROW, alignItems: 'center', justifyContent: 'center' },
  yearChoice: { fontSize: 17, color: '#333' },
})
