import { StyleSheet } from 'react-native'
import type { StudentClass } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { RefreshingList } from '@/screens/shared/RefreshingList'
import { showAlert, showAlertWithCancel } from '@/state/alerts'
import { useBaseRequest } from '@/state/baseRequest'
import { useRole } from '@/state/roles'
import { useRequest } from '@/state/useRequest'
import { finishClass, studentCancelClass } from '@/tasks/classes'
import { actionOf, canLeave } from './enrolment'
import { StudentClassCard } from './StudentClassCard'

type Props = {
  rows: readonly StudentClass[] | undefined
  reload: () => void
  /** Among all classes, those taken with stamps have no button. */
  isOverview?: boolean
  /** Before the tutor's answer a class opens the page on which it is offered. */
  isPending?: boolean
}

export function StudentClassList({ rows, reload, isOverview, isPending }: Props) {
  const t = useStrings()
  const { type } = useRole()
  const base = useBaseRequest()
  const navigation = useNavigation()

  const open = (row: StudentClass) => {
    const { course_id: id, course_class_id: classId } = row
    if (isPending) navigation.navigate(SCREENS.CourseDetailStudent, { params: id })
    else
      navigation.navigate(SCREENS.CourseSwapDetailStudent, { params: { id, classId }, is_cancelClass: canLeave(row) })
  }

  const finish = useRequest(finishClass, { failure: showAlert })
  const cancel = useRequest(studentCancelClass, { failure: showAlert })
  const actions = {
    finish: { name: 'btnFinish', text: t.finish_class, question: t.confirm_finish_class, send: finish },
    cancel: { name: 'btnCancel', text: t.cancel_class_new, question: t.confirmed_to_cancel_class, send: cancel },
  }
  const buttonOf = (row: StudentClass) => {
    const action = isOverview && row.is_redeem ? undefined : actionOf(row)
    if (!action) return
    const { question, send, ...button } = actions[action]
    const { course_class_id } = row
    return {
      ...button,
      onPress: () => showAlertWithCancel(question, () => send({ ...base(type), course_class_id }, type)),
    }
  }

  return (
    <RefreshingList
      testID="courseList"
      data={rows}
      reload={reload}
      style={!!rows?.length && styles.list}
      row={(row, index) => (
        <StudentClassCard row={row} index={index} button={buttonOf(row)} onPress={() => open(row)} />
      )}
    />
  )
}

const styles = StyleSheet.create({ list: { backgroundColor: COLORS.GREY } })
