import type { TextStyle } from 'react-native'

/** A lesson as the calendars' records hold it. */
export type MarkedLesson = { start_date: string; course_title: string; is_swap: number }

/** How a month view draws one day. */
export type Marking = {
  /** Decides in place of the view whether the day is greyed. */
  disabled?: boolean
  selected?: boolean
  selectedColor?: string
  /** Of the day's number. */
  textColor?: string
  dots?: { key?: string; color?: string; selectedDotColor?: string }[]
  /** That day's lessons, each drawn as a chip. */
  item?: readonly MarkedLesson[]
}

/** `dateString` is "YYYY-MM-DD", `month` counts from 1. */
export type CalendarDate = { dateString: string; day: number; month: number; year: number }

export type CalendarTheme = {
  arrowColor?: string
  indicatorColor?: string
  monthTextColor?: string
  textMonthFontSize?: number
  textMonthFontWeight?: TextStyle['fontWeight']
  textSectionTitleColor?: string
  textDayHeaderFontSize?: number
  textDayHeaderFontWeight?: TextStyle['fontWeight']
  dayTextColor?: string
  textDayFontSize?: number
  textDayFontFamily?: string
  textDayFontWeight?: TextStyle['fontWeight']
  textDisabledColor?: string
  todayBackgroundColor?: string
  todayTextColor?: string
  selectedDayBackgroundColor?: string
  selectedDayTextColor?: string
}
