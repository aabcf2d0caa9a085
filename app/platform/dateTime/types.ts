export type DateTimeMode = 'date' | 'time' | 'datetime'

type Look = {
  value: Date
  minimum?: Date
  maximum?: Date
  is24Hour?: boolean
  /** Honoured by the wheel of iOS and by the browser's dialog. */
  minuteInterval?: number
  /** Such as "en_GB". */
  locale: string
  color: string
  texts: { ok: string; cancel: string; done: string }
}

export type DateTimeDialogProps = Look & {
  visible: boolean
  mode: DateTimeMode
  timeZoneOffsetInMinutes?: number
  /** Called for every value on the way: each movement of the wheel of iOS, the day before its time is chosen. */
  onChange: (date: Date) => void
  /** `done` closes the wheel of iOS, whose values have all been reported. */
  onClose: (how: 'chosen' | 'dismissed' | 'done') => void
}

/** A dialog that asks once, for a day or for a time. */
export type StepProps = Look & {
  mode: 'date' | 'time'
  onChoose: (date: Date) => void
  onDismiss: () => void
}
