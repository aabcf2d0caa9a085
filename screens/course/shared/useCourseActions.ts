import { useState } from 'react'
import { useDispatch } from 'react-redux'
import type { CourseDetail } from '@/api/records'
import { KIND_CHAT, KIND_STUDY } from '@/app/constants/chat'
import { isSameId } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { isPrivate } from '@/app/rules/course'
import { SCREENS } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'
import { useNavigation } from '@/app/stack/useNavigation'
import { courseChat, type StudentChat } from '@/screens/shared/coursePage/courseChat'
import { openEnrolment, type Enrolment } from '@/screens/shared/coursePage/enrolment'
import { offersPlace, signUp } from '@/screens/shared/coursePage/signUp'
import { useHeart } from '@/screens/shared/useHeart'
import { showAlert } from '@/state/alerts'
import { saveLastScreen } from '@/state/session/lastScreen'
import { useSlice } from '@/state/useSlice'
import { useClock } from '@/ui/useClock'

/** The class that the chat is about from which the page was opened. */
function classOfChatBeneath() {
  const { routeName, params: opened } = NavigationService.getRoutes()?.at(-2) ?? {}
  const { params: room }: { params?: Partial<StudentChat> } = opened ?? {}
  return routeName === SCREENS.InstanceChatStudent ? room?.course_class_id : undefined
}

/** What a visitor had chosen before signing in: a lesson, or a private course's venue. */
export type EarlierChoice = { courseLessonId?: string; courseClassId?: string }

/** What a student can do and choose on the page of a course. Nothing of it can be pressed before the course has come. */
export function useCourseActions(course: CourseDetail | null | undefined, earlier: EarlierChoice = {}) {
  const t = useStrings()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const isOpen = useClock(now => !!course && offersPlace(course, now))
  const { student } = useSlice('auth')
  const [lessonId, setLessonId] = useState(earlier.courseLessonId ?? '')
  const [classId, setClassId] = useState(earlier.courseClassId ?? '')
  const [lacksVenue, setLacksVenue] = useState(false)
  const [isTelling, setTelling] = useState(false)

  const returnTo = {
    screen: SCREENS.CourseDetailStudent,
    params: course?.course_id,
    beside: { courseLessonId: lessonId, courseClassId: classId } satisfies EarlierChoice,
  }
  const heart = useHeart({ returnTo })

  const contact = (kind = KIND_CHAT) => {
    if (!course) return
    if (student) {
      const cameFrom = classOfChatBeneath()
      const params = courseChat(course, { student_id: student.id, kind, chosen: classId, cameFrom })
      if (kind === KIND_CHAT && isSameId(params.course_class_id, cameFrom)) return navigation.goBack()
      return navigation.replace(SCREENS.InstanceChatStudent, { params })
    }
    dispatch(saveLastScreen(returnTo))
    navigation.navigate(SCREENS.LoginStudent)
  }
  const book = (stamps?: Partial<Enrolment>) => {
    if (!course) return
    const next = signUp(course, { lessonId, classId })
    if (next.leadsTo === 'enrolment') return openEnrolment(course, { ...stamps, courseLessonId: next.lessonId })
    if (next.leadsTo === 'tutor') {
      if (student) return contact(KIND_STUDY)
      return navigation.navigate(SCREENS.RegisterCourseStudentPrivate, {
        params: { ...course, course_class_id: classId },
      })
    }
    setLacksVenue(next.missing === 'please_select_class_location')
    setTelling(true)
    showAlert(t[next.missing], () => setTelling(false))
  }

  return {
    card: {
      isFavourite: !!course?.is_faviour,
      onHeart: (checked: boolean) => course && heart.press(course.course_id, checked),
      onReviews: () => course && navigation.navigate(SCREENS.ReviewOfTeacher, { params: course }),
      onContact: () => contact(),
    },
    lesson: { chosen: lessonId, onChoose: setLessonId, isAskedFor: isTelling },
    venue: {
      given: classId,
      isMissing: lacksVenue,
      isAskedFor: isTelling,
      onChoose(chosen: string) {
        setClassId(chosen)
        setLacksVenue(false)
      },
    },
    /** For stamps, or for money. */
    book,
    /** Only where students can still join. */
    button:
      course && isOpen
        ? { text: isPrivate(course) ? t.book_now : t.course_detail_sign_up, onPress: () => book(), disabled: isTelling }
        : undefined,
  }
}
