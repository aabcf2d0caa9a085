import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { useEffect, useEffectEvent } from 'react'
import { device } from '../device'
import { WheelSheet } from '../WheelSheet'
import { inSteps } from './inSteps'
import type { DateTimeDialogProps, StepProps } from './types'

export type * from './types'

/** Opened once: the component of the package would open it anew at every drawing. */
function SystemDialog({ mode, value, minimum, maximum, is24Hour, onChoose, onDismiss }: StepProps) {
  const choose = useEffectEvent(onChoose)
  const dismiss = useEffectEvent(onDismiss)
  const options = useEffectEvent(() => ({ value, minimumDate: minimum, maximumDate: maximum, is24Hour }))
  useEffect(() => {
    DateTimePickerAndroid.open({
      mode,
      ...options(),
      onValueChange: (_event, date) => choose(date),
      onDismiss: () => dismiss(),
    })
    return () => void DateTimePickerAndroid.dismiss(mode)
  }, [mode])
  return null
}

const intervals = [1, 2, 3, 4, 5, 6, 10, 12, 15, 20, 30] as const

const Wheel = ({ visible, mode, value, minimum, maximum, locale, texts, ...rest }: DateTimeDialogProps) => (
  <WheelSheet visible={visible} onClose={() => rest.onClose('done')} doneText={texts.done}>
    <DateTimePicker
      display="spinner"
      themeVariant="light"
      mode={mode}
      value={value}
      minimumDate={minimum}
      maximumDate={maximum}
      minuteInterval={intervals.find(interval => interval === rest.minuteInterval)}
      timeZoneOffsetInMinutes={rest.timeZoneOffsetInMinutes}
      locale={locale}
      onValueChange={(_event, date) => rest.onChange(date)}
    />
  </WheelSheet>
)

export const DateTimeDialog = device.isIos ? Wheel : inSteps(SystemDialog)
