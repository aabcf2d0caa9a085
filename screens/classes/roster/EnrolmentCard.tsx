import { StyleSheet, View } from 'react-native'
import type { EnrolledStudent, StudentEnrolment } from '@/api/records'
import { ALL_LESSONS, CourseClassStatus, EnrolStatus } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { serverPicture } from '@/app/constants/config'
import { format, isSameId, words } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { StatusMark, classMark } from '@/screens/shared/StatusMark'
import { KVImage } from '@/ui/KVImage'
import { KVText } from '@/ui/KVText'
import { useClock } from '@/ui/useClock'
import { CancelButton } from './CancelButton'
import { canMove } from './canMove'
import type { StudentOfClass } from './StudentEnrolmentScreen'

const FINISHED = EnrolStatus.TYPE_COURSE_STUDENT_FINISH

type Props = {
  student: StudentOfClass
  enrolment: StudentEnrolment
  /** Everybody who has a place in the class, once for each, as far as that is known. */
  students?: EnrolledStudent[]
}

/** The course that a student is enrolled in. Till it is over the teacher can take the place away. */
export function EnrolmentCard({ student, enrolment: { Course: course, CourseClass: classes }, students }: Props) {
  const t = useStrings()
  const now = useClock()
  const {
    student_id,
    student_course_payment_transaction_id: placeId,
    student_course_payment_transaction_id_status: state,
    status,
    course_type_id,
  } = student
  const first = classes?.[0]
  const places = students?.filter(
    row =>
      isSameId(row.student_id, student_id) &&
      (row.student_course_payment_transaction_id === placeId ||
        row.student_course_payment_transaction_id_status !== FINISHED),
  )
  const lessons = course_type_id === ALL_LESSONS ? [] : (classes ?? []).flatMap(row => row.class_lession ?? [])
  // What is over doesn't go.
  const ahead = lessons.filter(lesson => canMove(lesson, state, now)).map(({ display_all }) => display_all)
  // Nobody can tell which lessons belong to which of several places.
  const going = places && (places.length > 1 ? [format(t.one_of_sign_ups, places.length)] : ahead)
  const about = [words(student.first_name, student.last_name), ...(going ?? [])]
  return (
    <View style={styles.card}>
      <KVImage source={course?.image && serverPicture(course.image)} resizeMode="cover" style={styles.picture} />
      <View style={styles.facts}>
        <KVText size="large">{course?.course_title}</KVText>
        <KVText size="medium">{first?.code}</KVText>
        <View style={styles.actions}>
          {first && first.status !== CourseClassStatus.COURSE_STATUS_FINISH && (
            <CancelButton about={about} placeId={placeId} />
          )}
          <StatusMark mark={classMark({ status })} style={styles.icon} />
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', minHeight: 130, backgroundColor: COLORS.WHITE },
  picture: { width: '40%', backgroundColor: COLORS.GREY },
  facts: { flex: 1, gap: 6, padding: 10 },
  actions: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  icon: { width: 35, height: 35, marginLeft: 'auto' },
})
