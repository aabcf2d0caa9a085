import type { StaticScreenProps } from '@react-navigation/native'
import { useStrings } from '@/app/i18n'
import { AboutSection } from '@/screens/shared/course/AboutSection'
import { CourseCard } from '@/screens/shared/course/CourseCard'
import { CourseFrame } from '@/screens/shared/course/CourseFrame'
import { DetailSection } from '@/screens/shared/course/DetailSection'
import { LocationSection } from '@/screens/shared/course/LocationSection'
import type { ShownCourse } from '@/screens/shared/course/shownCourse'
import { TutorSection } from '@/screens/shared/course/TutorSection'
import { useOwnAnswer } from '@/screens/shared/useOwnAnswer'
import { getResumeForShare } from '@/tasks/money'
import { isPrivate } from '@/ui/courseRules'
import type { CourseToPublish } from './courseRequest'
import type { Listing } from './listing'
import { usePublishing } from './usePublishing'

type Opening = { params: ShownCourse; request: CourseToPublish; listing: Listing }

const nothing = () => {}
const asItIs = (address: string) => address

/** A course as students will see it, to be looked over before it is published. */
export function PreviewScreen({ route }: StaticScreenProps<Opening>) {
  const { params: course, request, listing } = route.params
  const t = useStrings()
  const { publish, publishing } = usePublishing(listing)
  const { answer: resume, loading } = useOwnAnswer(
    getResumeForShare,
    { resume_id: request.member_resume_id },
    { failure: nothing },
  )
  return (
    <CourseFrame
      course={course}
      pictureAddress={asItIs}
      loading={loading || publishing}
      action={{ text: t.publish, onPress: () => publish(request, t.confirm_create_course), testID: 'btnPublish' }}
      card={
        <CourseCard
          course={course}
          isFavourite={false}
          onHeart={nothing}
          onReviews={nothing}
          onContact={nothing}
          disabled
        />
      }
      sections={[
        { tab: t.about, content: <AboutSection course={course} /> },
        { tab: t.location, content: <LocationSection course={course} /> },
        { tab: t.course_detail_detail, content: <DetailSection course={course} /> },
        {
          tab: t.tutor,
          content: resume && <TutorSection course={{ ...course, MemberResume: resume }} onMessage={nothing} disabled />,
        },
      ]}
      button={{ text: isPrivate(course) ? t.book_now : t.course_detail_sign_up, onPress: nothing, disabled: true }}
    />
  )
}
