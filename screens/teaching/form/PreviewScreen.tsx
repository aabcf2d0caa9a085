import { useRoute, type StaticScreenProps } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { useStrings } from '@/app/i18n'
import { isOfAnyLesson, isPrivate } from '@/app/rules/course'
import { NavigationService } from '@/app/stack/service'
import { AboutSection } from '@/screens/shared/coursePage/AboutSection'
import { CourseCard } from '@/screens/shared/coursePage/CourseCard'
import { CourseFrame } from '@/screens/shared/coursePage/CourseFrame'
import { DetailSection } from '@/screens/shared/coursePage/DetailSection'
import { LessonTimes } from '@/screens/shared/coursePage/LessonTimes'
import { LocationSection } from '@/screens/shared/coursePage/LocationSection'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import type { ShownCourse } from '@/screens/shared/coursePage/shownCourse'
import { lessonsToCome, offersPlace } from '@/screens/shared/coursePage/signUp'
import { TutorSection } from '@/screens/shared/coursePage/TutorSection'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getCourseDetail, getResumeForShare } from '@/tasks'
import { SelectPicker } from '@/ui/SelectPicker'
import { useClock } from '@/ui/useClock'
import { withListed } from './coursePreview'

/** `form` is the key of the form beneath, which publishes what it holds. */
type Opening = { params: ShownCourse; resume_id: string; form: string; publishing?: boolean }

const nothing = () => {}

/** A course as students will see it, to be looked over before it is published. */
export function PreviewScreen({ route }: StaticScreenProps<Opening>) {
  const { params: typed, resume_id, form, publishing } = route.params
  const { key: by } = useRoute()
  const t = useStrings()
  const { answer: resume, loading } = useAnswer(getResumeForShare, { resume_id }, { quiet: true })
  const { course_id } = typed
  const { answer: listed } = useAnswer(getCourseDetail, course_id && { course_id }, { quiet: true })
  const course = listed ? withListed(typed, listed) : typed
  const isOpen = useClock(now => offersPlace(course, now))
  const publish = () => NavigationService.tell(form, { asked: { by } })
  return (
    <CourseFrame
      course={course}
      loading={loading || publishing}
      action={{ text: t.publish, onPress: publish, testID: 'btnPublish' }}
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
        {
          tab: t.about,
          content: (
            <>
              <AboutSection course={course} />
              {isOfAnyLesson(course) ? (
                <LessonsOffered course={course} />
              ) : (
                !isPrivate(course) && <LessonTimes course={course} />
              )}
            </>
          ),
        },
        { tab: t.location, content: <LocationSection course={course} /> },
        { tab: t.course_detail_detail, content: <DetailSection course={course} /> },
        {
          tab: t.tutor,
          content: resume && <TutorSection course={{ ...course, MemberResume: resume }} onMessage={nothing} disabled />,
        },
      ]}
      button={
        isOpen
          ? { text: isPrivate(course) ? t.book_now : t.course_detail_sign_up, onPress: nothing, disabled: true }
          : undefined
      }
    />
  )
}

/** Where students will choose their lesson. */
function LessonsOffered({ course }: { course: ShownCourse }) {
  const t = useStrings()
  const now = useClock()
  return (
    <View style={styles.lessons}>
      <SectionHeading text={t.choose_lesson_time} />
      <View style={styles.picker}>
        <SelectPicker
          isStudent
          showBorder
          addPaddingLeft
          testID="sltLessonTime"
          placeholder={t.select}
          data={lessonsToCome(course, now).map(({ value = '', label = '' }) => ({ value, label }))}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  lessons: { gap: 10, paddingTop: 15 },
  picker: { paddingHorizontal: 10 },
})
