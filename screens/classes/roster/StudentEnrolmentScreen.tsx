import type { StaticScreenProps } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import type { CourseType, EnrolledStudent, StudentEnrolment } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { words } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { DistrictName } from '@/screens/shared/DistrictName'
import type { LessonToSwap } from '@/screens/shared/lessonSwap'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getStudentEnrolClass, getTeacherClassDetail } from '@/tasks'
import { useClock } from '@/ui/useClock'
import { canMove } from './canMove'
import { EnrolmentCard } from './EnrolmentCard'
import { LessonRow } from './LessonRow'

/** An enrolled student with the class, whose `status` is the class's. */
export type StudentOfClass = EnrolledStudent & { course_id: string; course_type_id: CourseType; status?: string }
type Lesson = NonNullable<StudentEnrolment['CourseClass']>[number]['class_lession'][number]

/** A student's lessons in one of the teacher's courses, by venue. Those to come can be moved. */
export function StudentEnrolmentScreen({ route }: StaticScreenProps<{ params: StudentOfClass }>) {
  const { params } = route.params
  const { student_id, course_id, course_class_id, course_type_id, first_name, last_name } = params
  const t = useStrings()
  const navigation = useNavigation()
  const now = useClock()
  const ofStudent = { student_id, course_id, course_class_id }
  const enrolment = useAnswer(getStudentEnrolClass, ofStudent)
  const { answer } = enrolment
  const course = answer?.Course
  const ofClass = useAnswer(getTeacherClassDetail, { course_id, course_class_id, course_type_id }, { quiet: true })

  const openSwap = (lesson: Lesson) => {
    const shown = { course_title: course?.course_title ?? '', display_date: lesson.display_all, display_time: '' }
    const lessonToSwap: LessonToSwap = { ...params, ...shown, class_lession_id: lesson.id, ...lesson }
    navigation.navigate(SCREENS.ClassSwapTeacherV2, { params: lessonToSwap })
  }
  const swapOf = (lesson: Lesson) =>
    course?.is_swap_class && canMove(lesson, params.student_course_payment_transaction_id_status, now)
      ? () => openSwap(lesson)
      : undefined

  return (
    <ScreenFrame title={words(first_name, last_name)} from={enrolment} scroll flush style={styles.page}>
      {answer && (
        <>
          <EnrolmentCard
            student={params}
            enrolment={answer}
            students={ofClass.isOld ? undefined : ofClass.answer?.student}
          />
          <View style={styles.lessons}>
            <SectionHeading text={t.start_lesson_day} />
            {(answer.CourseClass || []).map(
              ({ district, class_lession: lessons }, position) =>
                !!lessons?.length && (
                  <View key={position} style={styles.venue}>
                    <DistrictName size="small" pinSize={30} style={styles.district}>
                      {district}
                    </DistrictName>
                    {lessons.map(lesson => (
                      <LessonRow key={lesson.id} text={lesson.display_all} onSwap={swapOf(lesson)} />
                    ))}
                  </View>
                ),
            )}
          </View>
        </>
      )}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.COLOR_ALL_LESSON_STUDENT_REGISTER },
  lessons: { gap: 10, paddingVertical: 15 },
  venue: { gap: 10, paddingHorizontal: 10 },
  district: { color: COLORS.GREY_COLOR_PROFILE },
})
