import type { StaticScreenProps } from '@react-navigation/native'
import { useEffect } from 'react'
import type { FreeClass, Numeric } from '@/api/records'
import { CourseTypeCode } from '@/app/constants/codes'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { AboutSection } from '@/screens/shared/course/AboutSection'
import { CourseCard } from '@/screens/shared/course/CourseCard'
import { CourseFrame } from '@/screens/shared/course/CourseFrame'
import { DetailSection } from '@/screens/shared/course/DetailSection'
import { openEnrolment } from '@/screens/shared/course/enrolment'
import { LessonTimes } from '@/screens/shared/course/LessonTimes'
import { LocationSection } from '@/screens/shared/course/LocationSection'
import { TutorSection } from '@/screens/shared/course/TutorSection'
import { useOwnAnswer } from '@/screens/shared/useOwnAnswer'
import { useRole } from '@/state/roles'
import { getCourseDetail } from '@/tasks/classes'
import { isPrivate } from '@/ui/courseRules'
import { useCourseActions } from '../shared/useCourseActions'
import { LessonChoice } from './LessonChoice'

type Opening = {
  /** The course's id. */
  params: string
  /** From the stamps page: a class that stamps can buy, and how many the student has. */
  stamp?: Pick<FreeClass, 'course_id' | 'course_class_id' | 'redeem_stamp'> & { numberStamp?: Numeric }
  /** The lesson that a visitor had chosen before signing in. */
  courseLessonId?: string
}

/** An open page is returned to with another course's id, and then begins anew. */
export const CourseScreen = ({ route }: StaticScreenProps<Opening>) => (
  <CoursePage key={route.params.params} {...route.params} />
)

const wholeNumber = (figure?: Numeric) => parseInt(String(figure), 10)

function CoursePage({ params: course_id, stamp, courseLessonId }: Opening) {
  const t = useStrings()
  const navigation = useNavigation()
  const { type } = useRole()
  const { answer, loading, reload } = useOwnAnswer(getCourseDetail, { course_id, type })
  const isCancelled = !!answer?.is_cancel
  const course = isCancelled ? undefined : answer
  const { card, lesson, venue, button } = useCourseActions(course, courseLessonId)

  useEffect(() => {
    if (isCancelled) navigation.replace(SCREENS.LostScreen, { params: { isStudent: true } })
  }, [isCancelled, navigation])

  if (!course) return <CourseFrame loading={loading} reload={reload} />

  const isOfAnyLesson =
    course.course_type_id === CourseTypeCode.REGULAR_COURSE_ENROL_SINGLE_OF_ANY_LESSON_MULTIPLE_TIMES_LOTS
  const hasTimes = !isPrivate(course) || course.CourseClass[0]?.is_register
  // The stamps may have been for a course that was open here before.
  const canRedeem =
    course.is_redeem &&
    stamp?.course_id === course_id &&
    wholeNumber(stamp.numberStamp) > wholeNumber(stamp.redeem_stamp)
  const redeem = () =>
    openEnrolment(course, { stamp_class_id: stamp?.course_class_id, redeem_stamp: stamp?.redeem_stamp })

  return (
    <CourseFrame
      course={course}
      loading={loading}
      reload={reload}
      card={<CourseCard course={course} {...card} />}
      sections={[
        {
          tab: t.about,
          content: (
            <>
              <AboutSection course={course} />
              {isOfAnyLesson ? (
                <LessonChoice course={course} {...lesson} />
              ) : (
                hasTimes && <LessonTimes course={course} />
              )}
            </>
          ),
        },
        { tab: t.location, content: <LocationSection course={course} {...venue} /> },
        { tab: t.course_detail_detail, content: <DetailSection course={course} /> },
        {
          tab: t.tutor,
          content: !course.is_redeem && <TutorSection course={course} onMessage={card.onContact} />,
        },
      ]}
      button={canRedeem ? { text: t.redeem, onPress: redeem } : button}
    />
  )
}
