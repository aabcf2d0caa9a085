import dayjs from 'dayjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CalendarLesson } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useLanguage, useStrings } from '@/app/i18n'
import { timeNow } from '@/app/rules/moments'
import { SCREENS } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { KVCalendar } from '@/src/components/KVCalendar'
import { useRole } from '@/state/roles'
import { useOutcomes } from '@/state/useOutcomes'
import { getCourseCalendarStudent, getCourseCalendarTeacher, monthOn } from '@/tasks'
import { KVEmptyView } from '@/ui/KVEmptyView'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { useToday } from '@/ui/useClock'
import { Legend } from './Legend'
import { LessonRow } from './LessonRow'
import { useGoogleCopy } from './useGoogleCopy'

const { navigate } = NavigationService
const sides = {
  student: {
    title: 'course_calendar',
    read: getCourseCalendarStudent,
    openDay: (day: string) => navigate(SCREENS.CourseCalendarStudentDetail, { params: day }),
    openCourse: ({ course_id }: CalendarLesson) => navigate(SCREENS.CourseDetailStudent, { params: course_id }),
  },
  teacher: {
    title: 'calender',
    read: getCourseCalendarTeacher,
    openDay: (day: string) => navigate(SCREENS.CourseCalendarTeacherDetail, { params: day }),
    openCourse: (lesson: CalendarLesson) =>
      navigate(SCREENS.CourseDetailTeacher, { params: { ...lesson, status: lesson.course_status } }),
  },
} as const
const thisMonth = () => timeNow().slice(0, 7)

/** When the lessons were last heard of. An answer that says the same as before draws nothing else. */
function UpdatedAt({ answered }: { answered: string }) {
  const t = useStrings()
  const [time, setTime] = useState(timeNow)
  useOutcomes(({ type }) => type === answered && setTime(timeNow()))
  return (
    <KVText style={styles.updated}>
      {t.updated_at}: {time}
    </KVText>
  )
}

/** A member's lessons, month by month. */
export function MonthScreen() {
  const t = useStrings()
  const lang = useLanguage()
  const { name, accent, button } = useRole()
  const side = sides[name]
  const today = useToday()
  const [shown, setShown] = useState(thisMonth)
  const [year, month] = shown.split('-')
  const page = useAnswer(side.read, { year, month })
  const { answer, cause, reload } = page
  const lessons = answer && monthOn(today, answer)
  // The days grow with the first lessons: what stands below comes with them, so that it doesn't slip from a finger.
  const [isHeard, setHeard] = useState(false)
  if (!isHeard && (lessons || cause)) setHeard(true)
  const { copy, copying } = useGoogleCopy()

  const refresh = () => (shown === thisMonth() ? reload() : setShown(thisMonth()))
  return (
    // The calendar stands also where its lessons couldn't be had.
    <ScreenFrame title={t[side.title]} from={{ ...page, answer: null }} loading={copying} scroll reload={refresh}>
      <KVCalendar
        current={`${shown}-01`}
        markedDates={lessons?.calendarObj}
        lang={lang}
        firstDay={1}
        hideDayNames
        theme={{ arrowColor: accent, monthTextColor: accent }}
        onDayPress={({ dateString }) => side.openDay(dateString)}
        callbackNavPress={([day]) => setShown(dayjs(day).format('YYYY-MM'))}
      />
      {isHeard && (
        <>
          <Legend />
          <View style={styles.copy}>
            {lessons && <UpdatedAt answered={side.read.types.SUCCESS} />}
            {/* Without the lessons there is nothing to copy yet: they are asked for again. */}
            <KVTouchable
              testID="btnAddToCalendar"
              style={[styles.button, { backgroundColor: button }]}
              onPress={lessons ? () => void copy(lessons) : reload}
            >
              <KVText size="medium" style={styles.buttonText}>
                {t.add_to_calendar}
              </KVText>
            </KVTouchable>
          </View>
          <View style={styles.rows}>
            {!lessons && !!cause && <KVEmptyView message={cause} bgc={COLORS.GREY} />}
            {lessons?.render.map((lesson, index) => (
              <LessonRow key={index} lesson={lesson} onPress={() => side.openCourse(lesson)} />
            ))}
          </View>
        </>
      )}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  copy: { alignItems: 'flex-end', gap: 8, padding: 10 },
  updated: { color: COLORS.GREY_DANK },
  button: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 4 },
  buttonText: { color: COLORS.WHITE },
  rows: { flexGrow: 1, gap: 2, paddingVertical: 10, backgroundColor: COLORS.GREY },
})
