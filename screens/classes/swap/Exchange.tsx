import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CandidateLesson } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { lessonDay, lessonLabel, lessonTimes } from '@/app/rules/lessonLabel'
import { isOver } from '@/app/rules/moments'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { ChoiceBox } from '@/screens/shared/form/ChoiceBox'
import { showAlert } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { swapLesson } from '@/tasks'
import { KVButton } from '@/ui/KVButton'
import { KVEmptyView } from '@/ui/KVEmptyView'
import { KVLoading } from '@/ui/KVLoading'
import { KVScrollView } from '@/ui/KVScrollView'
import { testIdProps } from '@/ui/testIdProps'
import { useClock } from '@/ui/useClock'

type Props = {
  /** The lesson to be given up; its course's ids are left out where those of the new lesson count. */
  given?: {
    course_id?: string
    course_class_id?: string
    class_lession_id: string
    course_title: string
    course_img_path: string
    course_class_code: string
    start_date?: string
    start_time: string
    end_time: string
  }
  /** The lessons that can be had for it. */
  candidates: readonly CandidateLesson[]
  /** What stands above them. */
  children: ReactNode
}

/** The choice of a new lesson, and the swap itself. */
export function Exchange({ given, candidates, children }: Props) {
  const t = useStrings()
  const navigation = useNavigation()
  // Another lesson to give up begins with an empty choice.
  const [choice, setChoice] = useState({ given: '', taken: '' })
  const givenId = given?.class_lession_id ?? ''
  if (choice.given !== givenId) setChoice({ given: givenId, taken: '' })
  const now = useClock()
  const offered = candidates.filter(lesson => lessonTimes(lesson) && !isOver(lesson, now))
  const target = given && offered.find(({ id }) => id === choice.taken)

  const [swap, isSwapping] = useRequest(swapLesson, {
    success({ ClassLession }) {
      if (!given) return
      const { course_title, course_img_path, course_class_code } = given
      const from = {
        from_lesson_date: lessonDay(given.start_date ?? given.start_time),
        from_lesson_time: lessonTimes(given),
      }
      const params = { course_title, course_img_path, course_class_code, ...from, ClassLession }
      // Nobody goes back to give up the same lesson again.
      navigation.replace(SCREENS.SwapLessonSuccessStudent, { params })
    },
    failure: showAlert,
  })
  const next = () => {
    if (!given || !target) return
    swap({
      course_id: given.course_id ?? target.course_id ?? '',
      course_class_id: given.course_class_id ?? target.course_class_id ?? '',
      class_lession_id: given.class_lession_id,
      to_class_lession_id: target.id,
    })
  }

  return (
    <>
      <KVScrollView contentContainerStyle={styles.page}>
        {children}
        <SectionHeading text={t.swap_lesson_time} />
        {given && !offered.length && <KVEmptyView message={t.no_leeson_time} />}
        {given && (
          <View style={styles.lessons}>
            {offered.map(lesson => (
              <ChoiceBox
                key={lesson.id}
                checked={lesson === target}
                text={lessonLabel(lesson)}
                onPress={() => setChoice({ given: givenId, taken: lesson.id })}
              />
            ))}
          </View>
        )}
      </KVScrollView>
      {/* Its place comes with the lessons: the second touch of a double one on the lowest mustn't press it. */}
      {given && offered.length > 0 && (
        <View style={styles.footer}>
          {target && <KVButton {...testIdProps('btnNext')} isStudent text={t.next} onPress={next} />}
        </View>
      )}
      <KVLoading loading={isSwapping} />
    </>
  )
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 15, paddingBottom: 15 },
  lessons: { gap: 5, paddingHorizontal: 5 },
  footer: { height: 70, padding: 10 },
})
