import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useLanguage, useStrings } from '@/app/i18n'
import type { Slot } from '@/app/rules/slot'
import { KVCalendar } from '@/src/components/KVCalendar'
import { KVDatePicker } from '@/ui/KVDatePicker'
import { KVText } from '@/ui/KVText'

type Props = {
  value: Slot
  onChange: (slot: Slot) => void
  /** Of the chosen day. */
  color: string
}

/** A month to choose the day in, and under it when the lesson begins and ends. */
export function DayAndTimes({ value, onChange, color }: Props) {
  const t = useStrings()
  const time = (end: 'from' | 'to') => (
    <View style={styles.time}>
      <KVDatePicker
        mode="time"
        title={t[end]}
        minuteInterval={5}
        locale="en_GB"
        showBorder
        addPaddingLeft
        placeholder={t[end]}
        date={value[end]}
        onDateChange={text => onChange({ ...value, [end]: text })}
        testID={`time_${end}`}
      />
    </View>
  )
  return (
    <View>
      <KVCalendar
        lang={useLanguage()}
        firstDay={1}
        markedDates={{ [value.day]: { selected: true, selectedColor: color } }}
        onDayPress={({ dateString }) => onChange({ ...value, day: dateString })}
      />
      <View style={styles.times}>
        <KVText style={styles.title}>{t.time}</KVText>
        <View style={styles.row}>
          {time('from')}
          {time('to')}
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  times: { gap: 10, padding: 20, backgroundColor: COLORS.GREY },
  title: { fontSize: 17, fontWeight: 'bold', color: COLORS.BLUE },
  row: { flexDirection: 'row', gap: 30 },
  time: { flex: 1, backgroundColor: COLORS.WHITE, borderRadius: 4 },
})
