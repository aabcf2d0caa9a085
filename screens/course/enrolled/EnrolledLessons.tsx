import { StyleSheet, View } from 'react-native'
import type { CourseDetail } from '@/api/records'
import { ALL_LESSONS, ONE_LESSON } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import * as images from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { lessonsOf, ownLessons, type EnrolledLesson } from '@/screens/shared/place/ownLessons'
import { useReveal } from '@/ui/KVScrollView'
import { SwipeableRow, type RowAction } from '@/ui/SwipeableRow'
import { LessonBox } from '../shared/LessonBox'
import { lessonActions } from './lessonActions'

type Props = {
  course: CourseDetail
  /** The place can still be given back, and lessons be moved. */
  isOpen: boolean
  chosen: string
  onChoose: (lessonId: string) => void
  /** Somebody signs up for one more without choosing it: the lessons come into view. */
  isAskedFor: boolean
}

const marksOf = ({ swap_to, is_checkin }: EnrolledLesson) => [
  ...(swap_to ? [images.IC_SWAP_HISTORY_PROFILE_TEACHER] : []),
  ...(is_checkin ? [images.IC_CHECKED_BLUE_CREATE_COURSE] : []),
]

/** A student's lessons. Those that were swapped or attended are marked; swiping one shows what can be done with it. */
export function EnrolledLessons({ course, isOpen, isAskedFor, ...choice }: Props) {
  const t = useStrings()
  const [place] = useReveal(isAskedFor)
  const { course_type_id: type, course_id, course_title } = course
  const isWhole = type === ALL_LESSONS
  // Of a whole course nothing is left to choose: a lesson that was given up for another one has gone.
  const own = isWhole ? ownLessons(course) : []

  const openSwap = (lesson: EnrolledLesson) =>
    NavigationService.navigate(SCREENS.ClassSwapStudent, {
      params: {
        ...lesson,
        course_id,
        course_title,
        course_img_path: course.image?.[0]?.path ?? '',
        course_class_code: course.CourseClass[0]?.code ?? '',
      },
    })
  const openDetail = (lesson: EnrolledLesson) =>
    NavigationService.navigate(SCREENS.SwappedLessonDetailStudent, { params: { ...lesson, courseDetail: course } })

  const actionsOf = (lesson: EnrolledLesson) => {
    const { canSwap, swap } = lessonActions(lesson, course)
    const actions: RowAction[] = []
    if (canSwap)
      actions.push({
        text: t.swap,
        picture: images.IC_SWAP_CLASS_WHITE,
        color: COLORS.RED_DARK,
        testID: 'btnSwapLesson',
        onPress: () => openSwap(lesson),
      })
    if (swap)
      actions.push({
        text: `${t.swap_lesson_swapped}\n${t.swap_lesson_detail}`,
        color: COLORS.GREEN,
        testID: 'btnSwappedDetail',
        onPress: () => openDetail(swap),
      })
    return actions
  }

  return (
    <View ref={place} style={styles.section}>
      <SectionHeading text={isWhole || type === ONE_LESSON ? t.lesson_time : t.choose_lesson_time} />
      {(own.length ? own : lessonsOf(course)).map((lesson, position) => (
        <SwipeableRow key={position} actions={isOpen ? actionsOf(lesson) : []}>
          <LessonBox course={course} lesson={lesson} marks={marksOf(lesson)} {...choice} />
        </SwipeableRow>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ section: { paddingTop: 15, gap: 5 } })
