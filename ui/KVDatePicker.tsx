import dayjs from 'dayjs'
import customParseFormat from 'dayjs/plugin/customParseFormat'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ENG } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { useLanguage, useStrings } from '@/app/i18n'
import { DateTimeDialog, type DateTimeMode } from '@/app/platform/dateTime'
import { keyboard } from '@/app/platform/keyboard'
import { timeNow } from '@/app/rules/moments'
import { ClosedField, DownArrow, type ClosedFieldProps } from './ClosedField'
import { spokenField, type FieldInput, type FieldMeta } from './field'
import { FieldError } from './FieldError'
import { KVTouchable } from './KVTouchable'
import { TypedTime } from './TypedTime'
import { useOwnValue } from './useOwnValue'

dayjs.extend(customParseFormat)

/** A text in the field's format or a date. */
type Value = string | Date | null

export type KVDatePickerProps = ClosedFieldProps & {
  /** What a screen reader calls the field. */
  title?: string
  mode: DateTimeMode
  date?: Value
  minDate?: Value
  maxDate?: Value
  /** Of the shown and reported text. */
  formatDate?: string
  placeholder?: string
  minuteInterval?: number
  locale?: string
  timeZoneOffsetInMinutes?: number
  is24Hour?: boolean
  disabled?: boolean
  /** Hour and minute are typed into two boxes. */
  isInputTime?: boolean
  isStudent?: boolean
  onDateChange?: (text: string) => void
  /** Called when the wheel of iOS is closed. */
  onDonePress?: () => void
  onOpenModal?: () => void
  onCloseModal?: () => void
  input?: FieldInput
  meta?: FieldMeta
  testID?: string
  accessibilityLabel?: string
}

const present = () => dayjs(timeNow()).toDate()
const formats = { date: 'YYYY-MM-DD', datetime: 'YYYY-MM-DD HH:mm', time: 'HH:mm' }

export function KVDatePicker({ mode, formatDate: format = formats[mode], ...props }: KVDatePickerProps) {
  const { minuteInterval, timeZoneOffsetInMinutes, disabled, input } = props
  const t = useStrings()
  const language = useLanguage()
  const [open, setOpen] = useState(false)
  const [now, setNow] = useState(present)

  const read = (value: Value | undefined) => {
    const date = typeof value === 'string' ? dayjs(value, format).toDate() : value
    return date && !isNaN(date.getTime()) ? date : undefined
  }
  const write = (date: Date | undefined) => (date ? dayjs(date).format(format) : '')

  const [shown, setShown] = useOwnValue(write(read(props.date ?? input?.value)))
  const [minimum, maximum] = [read(props.minDate), read(props.maxDate)]
  // A screen may show its stored value as the placeholder.
  const standing = read(shown) ?? read(props.placeholder)
  const nearestToNow = maximum && maximum < now ? maximum : minimum && minimum > now ? minimum : now

  const report = (text: string) => {
    setShown(text)
    input?.onChange(text)
    props.onDateChange?.(text)
  }
  const show = () => {
    keyboard.dismiss()
    setNow(present)
    setOpen(true)
    props.onOpenModal?.()
  }

  const text = shown || props.placeholder
  const accessibilityLabel = props.accessibilityLabel ?? spokenField(props.title, text)
  const touchable = { testID: props.testID, accessibilityLabel, disabled, onPress: show }
  return (
    <View>
      {props.isInputTime ? (
        <View style={[styles.typed, disabled && styles.disabled]}>
          <TypedTime
            time={shown}
            disabled={disabled}
            accessibilityLabel={props.accessibilityLabel}
            onType={text => input?.onChange(text)}
            onSettle={report}
          />
          <KVTouchable {...touchable} style={styles.open}>
            <DownArrow />
          </KVTouchable>
        </View>
      ) : (
        <KVTouchable {...touchable}>
          <ClosedField
            text={text}
            isEmpty={!standing}
            disabled={disabled}
            showBorder={props.showBorder}
            addPaddingLeft={props.addPaddingLeft}
          />
        </KVTouchable>
      )}
      <DateTimeDialog
        visible={open}
        mode={mode}
        value={standing ?? nearestToNow}
        minimum={minimum}
        maximum={maximum}
        is24Hour={props.is24Hour ?? !/[ha]/.test(format)}
        minuteInterval={minuteInterval}
        timeZoneOffsetInMinutes={timeZoneOffsetInMinutes}
        locale={props.locale ?? (language === ENG ? 'en_GB' : 'zh_HK')}
        color={props.isStudent ? COLORS.ORANGE : COLORS.BLUE}
        texts={t}
        onChange={date => report(write(date))}
        onClose={how => {
          setOpen(false)
          if (how === 'done') props.onDonePress?.()
          if (how === 'dismissed') props.onCloseModal?.()
        }}
      />
      {props.meta && <FieldError meta={props.meta} />}
    </View>
  )
}

const styles = StyleSheet.create({
  disabled: { backgroundColor: COLORS.GREY_CHAT },
  typed: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    borderWidth: 1,
    borderColor: COLORS.GREY_DANK,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: COLORS.WHITE,
  },
  open: { flex: 0.3, minWidth: 30, height: 40, alignItems: 'flex-end', justifyContent: 'center' },
})
