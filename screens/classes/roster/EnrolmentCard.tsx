import { StyleSheet, View } from 'react-native'
import type { StudentEnrolment } from '@/api/records'
import { CourseClassStatus } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { serverPicture } from '@/app/constants/config'
import { StatusMark, classMark } from '@/screens/shared/StatusMark'
import { KVImage } from '@/ui/KVImage'
import { KVText } from '@/ui/KVText'
import { CancelButton } from './CancelButton'

type Props = {
  student: { student_course_payment_transaction_id: string; status?: string }
  enrolment: StudentEnrolment
}

/** The course that a student is enrolled in. Till it is over the teacher can take the place away. */
export function EnrolmentCard({ student, enrolment: { Course: course, CourseClass: classes } }: Props) {
  const { student_course_payment_transaction_id, status } = student
  const first = classes?.[0]
  return (
    <View style={styles.card}>
      <KVImage source={course.image && serverPicture(course.image)} resizeMode="cover" style={styles.picture} />
      <View style={styles.facts}>
        <KVText size="large">{course.course_title}</KVText>
        <KVText size="medium">{first?.code}</KVText>
        <View style={styles.actions}>
          {first && first.status !== CourseClassStatus.COURSE_STATUS_FINISH && (
            <CancelButton placeId={student_course_payment_transaction_id} />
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
