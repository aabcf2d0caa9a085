import type { StaticScreenProps } from '@react-navigation/native'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { CourseCard } from '@/screens/shared/coursePage/CourseCard'
import { CourseFrame } from '@/screens/shared/coursePage/CourseFrame'
import { DetailSection } from '@/screens/shared/coursePage/DetailSection'
import { LocationSection } from '@/screens/shared/coursePage/LocationSection'
import { TutorSection } from '@/screens/shared/coursePage/TutorSection'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useWaiting } from '@/screens/shared/page/useWaiting'
import { lessonToLeave } from '@/screens/shared/place/ownLessons'
import { useLeaveClass } from '@/screens/shared/place/useLeaveClass'
import { getCourseCommentReviews, getEnrolCourseDetail } from '@/tasks'
import { ACTION_EDIT_REVIEW, ACTION_REVIEW } from '../shared/review'
import { useCourseActions } from '../shared/useCourseActions'
import { EnrolledLessons } from './EnrolledLessons'

type Opening = {
  /** Of several places in one class, `lessonId` names the one that was opened. */
  params: { id: string; classId: string; lessonId?: string }
  /** Whether the place can be given back, until the server says. */
  is_cancelClass?: boolean
}

/** An open page is returned to with another class, and then begins anew. */
export const EnrolledCourseScreen = ({ route }: StaticScreenProps<Opening>) => (
  <EnrolledPage key={route.params.params.classId} {...route.params} />
)

function EnrolledPage({ params: { id, classId, lessonId }, is_cancelClass = false }: Opening) {
  const t = useStrings()
  const navigation = useNavigation()
  const key = { course_id: id, course_class_id: classId }
  const page = useAnswer(getEnrolCourseDetail, key)
  const { answer: course } = page
  const reviews = useAnswer(getCourseCommentReviews, key, { quiet: true })
  const [wait, isWaiting] = useWaiting()
  const { card, lesson, venue, button } = useCourseActions(course)
  const [leave, isLeaving] = useLeaveClass()

  if (!course) return <CourseFrame from={page} />

  const [first] = course.CourseClass
  const isOpen = first?.show_button_cancel_class ?? is_cancelClass
  const cancel = () => leave({ ...key, class_lession_id: lessonToLeave(course, lesson.chosen, lessonId) })
  const openReview = async () => {
    const written = await wait(reviews.need())
    if (!written) return
    const [review] = written
    const { code, course_class_id } = first
    const { course_title, image } = course
    const reviewed = { code, course_title, image }
    navigation.navigate(SCREENS.ReviewAClassStudent, {
      params: review
        ? { ...reviewed, ...review, course_id: id, type: ACTION_EDIT_REVIEW }
        : { ...reviewed, course_id: id, course_class_id, type: ACTION_REVIEW },
    })
  }

  const tutor = !course.is_redeem && <TutorSection course={course} onMessage={card.onContact} />
  const hasTutorTab = !!course.teacher_id
  const sections = [
    { tab: t.about, content: <EnrolledLessons course={course} isOpen={isOpen} {...lesson} /> },
    { tab: t.location, content: <LocationSection course={course} {...venue} /> },
    {
      tab: t.course_detail_detail,
      content: (
        <>
          <DetailSection course={{ ...course, course_lang: '' }} />
          {!hasTutorTab && tutor}
        </>
      ),
    },
    ...(hasTutorTab ? [{ tab: t.tutor, content: tutor }] : []),
  ]

  return (
    <CourseFrame
      course={course}
      from={page}
      loading={isLeaving || isWaiting}
      card={
        <CourseCard
          course={course}
          {...card}
          onCancel={isOpen ? cancel : undefined}
          onComment={first?.is_finish ? () => void openReview() : undefined}
        />
      }
      sections={sections}
      tabWidth={WINDOW_WIDTH / sections.length}
      button={isOpen ? button : undefined}
    />
  )
}
