import type { StaticScreenProps } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import type { FreeClass, Numeric } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { isOfAnyLesson, isPrivate } from '@/app/rules/course'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { AboutSection } from '@/screens/shared/coursePage/AboutSection'
import { CourseCard } from '@/screens/shared/coursePage/CourseCard'
import { CourseFrame } from '@/screens/shared/coursePage/CourseFrame'
import { DetailSection } from '@/screens/shared/coursePage/DetailSection'
import { LessonTimes } from '@/screens/shared/coursePage/LessonTimes'
import { LocationSection } from '@/screens/shared/coursePage/LocationSection'
import { TutorSection } from '@/screens/shared/coursePage/TutorSection'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getCourseDetail } from '@/tasks'
import { useCourseActions, type EarlierChoice } from '../shared/useCourseActions'
import { LessonChoice } from './LessonChoice'

type Opening = EarlierChoice & {
  /** The course's id. */
  params: string
  /** From the stamps page: a class that stamps can buy, and how many the student has. */
  stamp?: Pick<FreeClass, 'course_id' | 'course_class_id' | 'redeem_stamp'> & { numberStamp?: Numeric }
}

/** An open page is returned to with another course's id, and then begins anew. */
export const CourseScreen = ({ route }: StaticScreenProps<Opening>) => (
  <CoursePage key={route.params.params} opened={route.params} />
)

const wholeNumber = (figure?: Numeric) => parseInt(String(figure), 10)

function CoursePage({ opened }: { opened: Opening }) {
  const { params: course_id, stamp } = opened
  const t = useStrings()
  const navigation = useNavigation()
  const page = useAnswer(getCourseDetail, { course_id })
  const { answer, cause, reload } = page
  const isCancelled = !!answer?.is_cancel
  const course = isCancelled ? undefined : answer
  const { card, lesson, venue, book, button } = useCourseActions(course, opened)

  // Whoever follows a link to a page that is still empty wants another try.
  const retry = useEffectEvent(() => void (cause && reload()))
  useEffect(() => retry(), [opened])
  useEffect(() => {
    if (isCancelled) navigation.replace(SCREENS.LostScreen, { params: { isStudent: true } })
  }, [isCancelled, navigation])

  if (!course) return <CourseFrame from={page} />

  const hasTimes = !isPrivate(course) || course.CourseClass[0]?.is_register
  // The stamps may have been for a course that was open here before.
  const canRedeem =
    course.is_redeem &&
    stamp?.course_id === course_id &&
    wholeNumber(stamp.numberStamp) > wholeNumber(stamp.redeem_stamp)
  const redeem = () => book({ stamp_class_id: stamp?.course_class_id, redeem_stamp: stamp?.redeem_stamp })

  return (
    <CourseFrame
      course={course}
      from={page}
      card={<CourseCard course={course} {...card} />}
      sections={[
        {
          tab: t.about,
          content: (
            <>
              <AboutSection course={course} />
              {isOfAnyLesson(course) ? (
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
