import type { StaticScreenProps } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import type { InboxKey } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { isSameId, words } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useSlice } from '@/state/useSlice'
import { getPushDetail } from '@/tasks'
import { CourseOfNotification } from './CourseOfNotification'
import { kindOf } from './kinds'
import { MessageCard } from './MessageCard'
import { SignUpButtons } from './SignUpButtons'

/** The list gives the notification's own time, a push message that of its opening. */
type Params = InboxKey & { date?: string; time?: string }

/** One notification in full. A student's wish to join a class is answered here. */
export function TeacherNotificationScreen({ route }: StaticScreenProps<{ params: Params }>) {
  const { inbox_id, push_history_id, date, time } = route.params.params
  const t = useStrings()
  const { idTeacher } = useSlice('auth')
  const navigation = useNavigation()
  const notification = useAnswer(getPushDetail, { inbox_id, push_history_id })
  const { answer } = notification

  const isAboutCourse = !!answer && !!kindOf(answer).isAboutCourse
  const openCourse = () => {
    const { course_id = '', course_class_id = '' } = answer ?? {}
    const params = { course_title: '', ...answer, course_id, course_class_id, fromPushNotification: true }
    navigation.navigate(SCREENS.CourseDetailTeacher, { params })
  }
  return (
    <ScreenFrame title={t.notification} from={notification} scroll city={!!answer} style={styles.page}>
      {answer && (
        <>
          {isAboutCourse && <CourseOfNotification notification={answer} />}
          <MessageCard
            notification={answer}
            moment={words(date, time)}
            onPress={isAboutCourse && isSameId(answer.teacher_id, idTeacher) ? openCourse : undefined}
          />
          {isAboutCourse && answer.is_accept_message && <SignUpButtons request={answer} />}
        </>
      )}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({ page: { backgroundColor: COLORS.GREY } })
