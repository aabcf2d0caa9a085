import { StyleSheet } from 'react-native'
import type { EnrolledStudent, TeacherClassDetail } from '@/api/records'
import { KIND_CHAT } from '@/app/constants/chat'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { useTeacherChat } from '@/screens/shared/coursePage/useTeacherChat'
import { useSlice } from '@/state/useSlice'
import { KVEmptyView } from '@/ui/KVEmptyView'
import { EnrolledStudentRow } from './EnrolledStudentRow'
import type { OpenedClass } from './openedClass'

type Props = { opened: OpenedClass; detail: TeacherClassDetail }

/** Who has a place in the class. */
export function ClassStudents({ opened, detail: { Course: course, CourseClass: classes, student: students } }: Props) {
  const { course_type_id, course_title, image } = course
  const navigation = useNavigation()
  const { idTeacher } = useSlice('auth')
  const openRoom = useTeacherChat()

  const openLessons = (student: EnrolledStudent) =>
    navigation.navigate(SCREENS.AllLessonOfStudentRegister, { params: { ...opened, course_type_id, ...student } })
  const openChat = (student: EnrolledStudent) => {
    const { code, district, class_lession } = classes.find(({ id }) => id === student.course_class_id) ?? classes[0]
    openRoom({
      ...opened,
      course_title,
      image,
      code,
      district,
      ...student,
      teacher_id: idTeacher,
      kind: KIND_CHAT,
      class_lession_id: class_lession[0]?.id ?? '',
    })
  }
  if (!students.length) return <KVEmptyView style={styles.empty} />
  return students.map(student => (
    <EnrolledStudentRow
      key={student.student_course_payment_transaction_id}
      student={student}
      onOpen={() => openLessons(student)}
      onContact={() => openChat(student)}
    />
  ))
}

const styles = StyleSheet.create({ empty: { flex: 0, paddingVertical: 80 } })
