import { StyleSheet, View } from 'react-native'
import type { LessonFields } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { FormField } from '@/screens/shared/form/FormField'
import type { Form } from '@/state/form'
import { KVDatePicker } from '@/ui/KVDatePicker'
import { KVText } from '@/ui/KVText'

export type Times = Partial<Pick<LessonFields, 'start_time' | 'end_time'>>
type Props = { form: Form<LessonFields>; position: number; readOnly: boolean; onChange?: (times: Times) => void }

/** From when to when a lesson lasts. */
export function LessonHours({ form, position, readOnly, onChange }: Props) {
  const t = useStrings()
  const time = (name: 'start_time' | 'end_time', label: string, testID: string) => (
    <View style={styles.time}>
      <KVText style={styles.label}>{label}</KVText>
      <FormField form={form} name={name}>
        {({ input, ...field }) => (
          <KVDatePicker
            {...field}
            input={{
              value: input.value,
              onChange(value) {
                input.onChange(value)
                onChange?.({ [name]: value })
              },
            }}
            mode="time"
            isInputTime
            minuteInterval={5}
            locale="en_GB"
            placeholder={label}
            disabled={readOnly}
            testID={`${testID}_${position}`}
            accessibilityLabel={`${t.time}: ${label}`}
          />
        )}
      </FormField>
    </View>
  )
  return (
    <View style={styles.times}>
      {time('start_time', t.from, 'sltFromTime')}
      {time('end_time', t.to, 'sltToTime')}
    </View>
  )
}

const styles = StyleSheet.create({
  times: { flexDirection: 'row', gap: 10 },
  time: { flex: 1, gap: 4 },
  label: { fontWeight: 'bold', color: COLORS.BLUE_DARK },
})
