import type { StaticScreenProps } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { isSameId } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { emptySlot, type Slot } from '@/app/rules/slot'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { DayAndTimes } from '@/screens/shared/form/DayAndTimes'
import { lessonKey, type LessonToSwap } from '@/screens/shared/lessonSwap'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { Waiting } from '@/screens/shared/page/Waiting'
import { getStudentEnrolClassLessionDetail } from '@/tasks'
import { KVButton } from '@/ui/KVButton'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { Alternative } from './Alternative'
import { LessonPickers } from './LessonPickers'
import { MovedLesson } from './MovedLesson'
import { slotOf, useTargets } from './targets'
import { useOffer } from './useOffer'

/** A teacher offers a student another lesson, or any day and time, in place of a lesson. */
export function OfferSwapScreen({ route }: StaticScreenProps<{ params: LessonToSwap }>) {
  const { params: lesson } = route.params
  const t = useStrings()
  const navigation = useNavigation()
  const offer = useOffer(lesson)
  const { answer, cause } = useAnswer(getStudentEnrolClassLessionDetail, lessonKey(lesson))
  const courses = answer?.courses || []

  const [slot, setSlot] = useState(emptySlot)
  const [isFree, setFree] = useState(false)
  const [courseId, setCourseId] = useState(lesson.swap_course_id ?? '')
  const [lessonId, setLessonId] = useState<string>()
  const targets = useTargets(
    courses.find(({ course_id }) => isSameId(course_id, courseId)),
    lesson,
  )
  // A course that the search has found begins with its first lesson.
  const target =
    lessonId === undefined && lesson.swap_course_id ? targets[0] : targets.find(({ id }) => isSameId(id, lessonId))

  const hasCourses = courses.length > 0
  const byTime = isFree || !hasCourses
  const chooseCourse = (id: string) => {
    setCourseId(id)
    setLessonId('')
  }
  const change = (free: boolean) => {
    setFree(free)
    setSlot(emptySlot)
    chooseCourse('')
  }
  const changeSlot = (chosen: Slot) => {
    // What is chosen before the courses have come stays the choice.
    setFree(true)
    setSlot(chosen)
  }
  const next = () => (byTime ? offer(slot) : offer(target ? slotOf(target) : emptySlot, target))

  return (
    <ScreenFrame
      title={t.swap}
      scroll
      flush
      footer={
        <View style={styles.footer}>
          <KVButton {...testIdProps('btnNext')} text={t.next} onPress={next} />
        </View>
      }
    >
      <MovedLesson lesson={lesson} />
      <View style={styles.heading}>
        <SectionHeading text={t.swap_lesson_time} />
        {hasCourses && (
          <KVTouchable
            {...testIdProps('btnSearch')}
            hitSlop={10}
            style={styles.search}
            onPress={() => navigation.replace(SCREENS.SearchSwapLesson, { params: lesson })}
          >
            <KVText style={styles.link}>{t.search_swap_lesson}</KVText>
          </KVTouchable>
        )}
      </View>
      {answer || cause ? (
        <>
          {hasCourses && (
            <>
              <Alternative name={t.lesson} isChosen={!byTime} onChoose={() => change(false)} testID="btnByLesson">
                <LessonPickers
                  course={{ data: courses, chosen: courseId, onChoose: chooseCourse }}
                  lesson={{
                    data: targets,
                    chosen: target?.id ?? '',
                    onChoose: setLessonId,
                    placeholder: courseId && !targets.length ? t.no_leeson_time : undefined,
                  }}
                />
              </Alternative>
              <View style={styles.or}>
                <View style={styles.line} />
                <KVText>{t.or}</KVText>
                <View style={styles.line} />
              </View>
            </>
          )}
          <Alternative name={t.time} isChosen={byTime} onChoose={() => change(true)} testID="btnByTime">
            <DayAndTimes value={slot} onChange={changeSlot} color={COLORS.YELLOW} />
          </Alternative>
        </>
      ) : (
        <Waiting />
      )}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  heading: { paddingTop: 15 },
  search: { position: 'absolute', right: 10, bottom: 12 },
  link: { textDecorationLine: 'underline', color: COLORS.BLUE_DARK },
  or: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10 },
  line: { flex: 1, height: 1, backgroundColor: COLORS.GREY_DANK },
  footer: { padding: 10 },
})
