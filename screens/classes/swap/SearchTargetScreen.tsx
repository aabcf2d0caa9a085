import type { StaticScreenProps } from '@react-navigation/native'
import { useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import type { LessonSearchRow } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { keyboard } from '@/app/platform/keyboard'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { FormRows } from '@/screens/shared/form/FormRows'
import type { LessonToSwap } from '@/screens/shared/lessonSwap'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useWaiting } from '@/screens/shared/page/useWaiting'
import { useForm } from '@/state/form'
import { useQuestion } from '@/state/useQuestion'
import { useSlice } from '@/state/useSlice'
import { getListRegion, lessonSearch, withDistricts } from '@/tasks'
import { KVButton } from '@/ui/KVButton'
import { KVEmptyView } from '@/ui/KVEmptyView'
import { testIdProps } from '@/ui/testIdProps'
import { SEARCH } from './colours'
import { FoundCourses } from './FoundCourses'
import { MovedLesson } from './MovedLesson'

const untouched = { course_title_keywords: '', region_id: '', week: '', timer: '' }
/** The chosen hours travel as a list of one, also when there are none. */
const hours = [
  { label: '9am - 1pm', start_time: '9:00', end_time: '13:00' },
  { label: '1pm - 7pm', start_time: '13:00', end_time: '19:00' },
  { label: '7pm-11pm', start_time: '19:00', end_time: '23:00' },
].map(({ label, ...times }) => ({ label, value: JSON.stringify([times]) }))
const anyHours = JSON.stringify([''])

/** A teacher looks for another course to move a student's lesson to, and goes back to the offer with it. */
export function SearchTargetScreen({ route }: StaticScreenProps<{ params: LessonToSwap }>) {
  const { params: lesson } = route.params
  const { course_id, course_class_id, class_lession_id } = lesson
  const t = useStrings()
  const navigation = useNavigation()
  const { listRegion: held } = useSlice('getListRegion')
  const { answer: regions } = useAnswer(getListRegion, withDistricts, { held, quiet: true })
  const [found, setFound] = useState<{ courses: LessonSearchRow[]; chosen: string }>()

  const search = useQuestion(lessonSearch)
  const [wait, loading] = useWaiting()
  const form = useForm(untouched, {
    async onSubmit({ timer, ...words }) {
      keyboard.dismiss()
      const moved = { course_id, course_class_id, class_lession_id }
      const wanted = { ...words, district_id: '', timer: timer || anyHours, page: 1, swap_lesson: '1' } as const
      const courses = await wait(search({ ...moved, ...wanted }))
      if (courses) setFound({ courses, chosen: '' })
    },
  })
  const days = [t.date_mon, t.date_tue, t.date_wed, t.date_thu, t.date_fri, t.date_sat, t.date_sun]

  // The search has taken the offer's place.
  const goBack = () => navigation.replace(SCREENS.ClassSwapTeacherV2, { params: lesson })

  return (
    <ScreenFrame
      title={t.swap}
      back={goBack}
      scroll
      flush
      contentStyle={styles.page}
      // Its place comes with the courses: none moves or is covered when it is chosen.
      footer={
        !loading &&
        !!found?.courses.length && (
          <View style={styles.footer}>
            {!!found.chosen && (
              <KVButton
                {...testIdProps('btnConfirm')}
                customColorButton={SEARCH}
                text={t.button_confirm}
                onPress={() =>
                  navigation.navigate(SCREENS.ClassSwapTeacherV2, {
                    params: { ...lesson, swap_course_id: found.chosen },
                  })
                }
              />
            )}
          </View>
        )
      }
    >
      <MovedLesson lesson={lesson} />
      <SectionHeading text={t.search_swap_lesson} />
      <View style={styles.form}>
        <FormRows
          form={form}
          rows={[
            {
              name: 'course_title_keywords',
              label: t.course_title,
              placeholder: t.input_course_name,
              testID: 'Course Title',
            },
            { name: 'region_id', label: t.region, kind: 'choice', choices: regions || [] },
            {
              name: 'week',
              label: t.course_date,
              kind: 'choice',
              choices: days.map((label, day) => ({ label, value: String(day + 1) })),
            },
            { name: 'timer', label: t.time, kind: 'choice', choices: hours },
          ]}
        />
        <KVButton
          {...testIdProps('btnSearch')}
          customColorButton={SEARCH}
          text={t.search_advance}
          onPress={form.submit}
        />
      </View>
      <SectionHeading text={t.search_result} />
      {loading ? (
        <ActivityIndicator size="large" color={COLORS.GREY_DANK} />
      ) : found ? (
        <FoundCourses {...found} onChoose={chosen => setFound({ ...found, chosen })} />
      ) : (
        <KVEmptyView />
      )}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { gap: 15, paddingBottom: 15 },
  form: { gap: 15, paddingHorizontal: 10 },
  footer: { height: 70, padding: 10 },
})
