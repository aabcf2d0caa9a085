import dayjs from 'dayjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { normalize, WINDOW_WIDTH } from '@/app/constants/layout'
import { weeksOfMonth } from '@/app/constants/month'
import { useLanguage, useStrings } from '@/app/i18n'
import { isOfAnyLesson, isPrivate } from '@/app/rules/course'
import { KVCalendar } from '@/src/components/KVCalendar'
import { fitText } from '@/ui/fitText'
import { KVText } from '@/ui/KVText'
import { CourseFacts } from './CourseFacts'
import { FirstLessonBadge } from './FirstLessonBadge'
import { firstClass, type ShownCourse } from './shownCourse'

const YES = '1'
const CALENDAR_WIDTH = WINDOW_WIDTH * 0.9
/** Between the calendar's arrows. */
const TITLE_WIDTH = CALENDAR_WIDTH - 98
const months = Array.from({ length: 12 }, (_, month) => dayjs(new Date(2000, month)).format('MMMM').toUpperCase())
const days = ['S', 'M', 'T', 'W', 'T', 'F', 'S']

const sundays = (month?: string) =>
  Object.fromEntries(
    weeksOfMonth(dayjs(month).toDate()).map(([sunday]) => [
      dayjs(sunday).format('YYYY-MM-DD'),
      { disabled: false, textColor: COLORS.ORANGE_CALENDAR },
    ]),
  )

/** When a course takes place, and how it is run. A private one has no lessons yet. */
export function AboutSection({ course }: { course: ShownCourse }) {
  const t = useStrings()
  const lang = useLanguage()
  const { calendarObj: lessons = {} } = course
  const [begins = ''] = Object.keys(lessons)
  const [month, setMonth] = useState(begins || undefined)
  const { ClassLession = [], total_lession_time } = firstClass(course) ?? {}
  const takesOneMonth = new Set(Object.keys(lessons).map(day => day.slice(0, 7))).size < 2

  if (isPrivate(course))
    return (
      <CourseFacts
        facts={[
          { title: t.noOfLessonDetailCourse, value: 1 },
          { title: t.language, value: course.course_lang },
        ]}
      />
    )
  return (
    <View style={styles.section}>
      {!!begins && <FirstLessonBadge day={begins} />}
      <KVText size="medium" style={styles.date}>
        {t.date}
      </KVText>
      <KVCalendar
        lang={lang}
        monthFormat="MMMM yyyy"
        monthNames={months}
        dayNames={days}
        current={begins}
        markedDates={{ ...sundays(month), ...lessons }}
        hideArrows={takesOneMonth}
        onMonthChange={({ dateString }) => setMonth(dateString)}
        theme={theme}
        style={styles.calendar}
      />
      <CourseFacts
        facts={[
          { title: t.number_of_lesson_course_detail, value: isOfAnyLesson(course) ? 1 : ClassLession.length },
          { title: t.total_time_course_detail, value: total_lession_time },
          { title: t.swap_lesson, value: String(course.is_swap_class) === YES ? t.can : t.cannot },
          {
            title: t.registration_approval,
            value: course.approve_method === YES ? t.immediate : t.to_be_approved,
          },
        ]}
      />
    </View>
  )
}

const theme = {
  arrowColor: COLORS.ORANGE_CALENDAR,
  textSectionTitleColor: '#80789d',
  textDayHeaderFontSize: normalize(2),
  textDayHeaderFontWeight: '900',
  monthTextColor: COLORS.ORANGE_CALENDAR,
  textMonthFontSize: fitText('SEPTEMBER 2000', TITLE_WIDTH, normalize(3.5)),
  textMonthFontWeight: '700',
} as const
const styles = StyleSheet.create({
  section: { alignItems: 'center', paddingTop: 15 },
  date: { marginTop: 10, color: COLORS.GREY_COLOR_PROFILE },
  calendar: { width: CALENDAR_WIDTH },
})
