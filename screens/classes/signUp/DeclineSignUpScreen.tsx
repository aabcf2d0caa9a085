import type { StaticScreenProps } from '@react-navigation/native'
import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import type { SignUpAnswer } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { IC_QUESTION } from '@/app/constants/images'
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@/app/constants/layout'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { alertError } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { acceptDeclineStudent, getCourseRejectRegistrationReasons } from '@/tasks'
import { KVButton } from '@/ui/KVButton'
import { KVFormPicker } from '@/ui/KVFormPicker'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'
import { useBackToClasses } from '../useBackToClasses'

/** The teacher says why a student can't join a class. */
export function DeclineSignUpScreen({ route }: StaticScreenProps<{ params: SignUpAnswer }>) {
  const { params: answer } = route.params
  const t = useStrings()
  const goBack = useBackToClasses(SCREENS.DeclineSignUpRequestTeacher, SCREENS.NotifyDetailTeacher)
  const reasons = useAnswer(getCourseRejectRegistrationReasons, {})
  const [reason, setReason] = useState<string | -1>('')
  const [isMissing, setMissing] = useState(false)

  const [decline, declining] = useRequest(acceptDeclineStudent, {
    success: goBack,
    failure: alertError,
  })
  const submit = () => {
    setMissing(!reason)
    if (reason) decline({ ...answer, course_reason_id: reason })
    else void reasons.need()
  }
  return (
    <ScreenFrame title={answer.student_name} loading={reasons.loading || declining} scroll contentStyle={styles.page}>
      <Image source={IC_QUESTION} resizeMode="contain" style={styles.picture} />
      <KVText size="large" numberOfLines={4} style={styles.text}>
        {t.descriptionDeclineRequest}
      </KVText>
      <View style={styles.form}>
        <KVFormPicker
          showBorder
          testID="sltReason"
          accessibilityLabel={t.please_choose_reason}
          placeholder={t.select}
          data={reasons.answer}
          initValue={reason}
          onValueChange={chosen => {
            setReason(chosen)
            setMissing(false)
          }}
          customShowError={isMissing}
          error={t.please_choose_reason}
        />
        <KVButton {...testIdProps('btnSubmit')} text={t.submit} onPress={submit} />
      </View>
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 20, padding: 10 },
  picture: { width: WINDOW_WIDTH / 2, height: WINDOW_HEIGHT / 3 },
  text: { textAlign: 'center', color: COLORS.BLUE },
  form: { alignSelf: 'stretch', gap: 20 },
})
