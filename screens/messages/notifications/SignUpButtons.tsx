import { StyleSheet, View } from 'react-native'
import type { InboxNotificationDetail, SignUpAnswer } from '@/api/records'
import { ACCEPT_STUDENT_NOTIFICATION, DECLINE_STUDENT_NOTIFICATION } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { alertError } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { acceptDeclineStudent } from '@/tasks'
import { KVButton } from '@/ui/KVButton'
import { KVLoading } from '@/ui/KVLoading'
import { testIdProps } from '@/ui/testIdProps'

/** The teacher takes a student into a class at once, or says on the next page why not. */
export function SignUpButtons({ request }: { request: InboxNotificationDetail }) {
  const t = useStrings()
  const navigation = useNavigation()
  // In place of the answered request, whatever has been opened over it meanwhile.
  const [accept, isAccepting] = useRequest(acceptDeclineStudent, {
    success: () => navigation.replace(SCREENS.AcceptStudentSuccess),
    failure: alertError,
  })

  const answer = (action: SignUpAnswer['action']): SignUpAnswer => ({
    action,
    student_course_payment_transaction_id: request.student_course_payment_transaction_id ?? '',
    inbox_id: request.inbox_id,
    course_id: request.course_id ?? '',
    course_class_id: request.course_class_id ?? '',
    class_lession_id: request.class_lession_id ?? '',
    student_id: request.student_id ?? '',
  })
  const decline = () =>
    navigation.navigate(SCREENS.DeclineSignUpRequestTeacher, {
      params: { ...answer(DECLINE_STUDENT_NOTIFICATION), student_name: request.student_name },
    })
  return (
    <View style={styles.row}>
      <KVLoading loading={isAccepting} />
      <View style={styles.button}>
        <KVButton
          {...testIdProps('btnAccept')}
          text={t.accept}
          customColorButton={COLORS.GREEN}
          styleText={styles.text}
          onPress={() => accept(answer(ACCEPT_STUDENT_NOTIFICATION))}
        />
      </View>
      <View style={styles.button}>
        <KVButton
          {...testIdProps('btnDecline')}
          text={t.cancel_new_key}
          customColorButton={COLORS.GREY_DANK}
          styleText={styles.text}
          onPress={decline}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', paddingBottom: 20 },
  button: { width: 120 },
  text: { fontWeight: '800', color: COLORS.WHITE },
})
