import type { StaticScreenProps } from '@react-navigation/native'
import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { COLORS } from '@/app/constants/colors'
import { IC_REPORT } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { isPrivate } from '@/app/rules/course'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { firstClass, type ShownCourse } from '@/screens/shared/coursePage/shownCourse'
import { FormBox } from '@/screens/shared/form/FormBox'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { alertError, showAlert } from '@/state/alerts'
import { useRole } from '@/state/roles'
import { saveLastScreen } from '@/state/session/lastScreen'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { getCourseReasons, studentFeedbackClass } from '@/tasks'
import { KVButton } from '@/ui/KVButton'
import { KVSelectField } from '@/ui/KVSelectField'
import { KVText } from '@/ui/KVText'
import { SelectPicker } from '@/ui/SelectPicker'
import { testIdProps } from '@/ui/testIdProps'
import { SubjectBox } from '../shared/SubjectBox'

/** A student tells the marketplace what is wrong with a course. */
export function ReportScreen({ route }: StaticScreenProps<{ params: ShownCourse }>) {
  const { params: course } = route.params
  const t = useStrings()
  const { signIn } = useRole()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { student } = useSlice('auth')
  const reasons = useAnswer(getCourseReasons, {})
  const [classId, setClassId] = useState('')
  const [reason, setReason] = useState<string | -1>('')
  const [content, setContent] = useState('')

  const [send, isSending] = useRequest(studentFeedbackClass, {
    success(report) {
      // The server may have something to say in place of taking the report.
      if (typeof report === 'string') return alertError(report)
      navigation.replace(SCREENS.ReportACourseStudentSuccess)
    },
    failure: showAlert,
  })
  const hasChoice = isPrivate(course)
  const report = async () => {
    if (hasChoice && !classId) return showAlert(t.please_choose_class)
    // Nobody can choose from a list that couldn't be had.
    if (!reason) return void ((await reasons.need()) && showAlert(t.please_choose_reason))
    if (!content) return showAlert(t.please_input_content)
    if (!student) {
      dispatch(saveLastScreen({ screen: SCREENS.ReportACourseStudent, params: course }))
      return navigation.navigate(signIn)
    }
    const course_class_id = hasChoice ? classId : (firstClass(course)?.course_class_id ?? null)
    send({ course_class_id, course_reason_id: reason, content })
  }

  return (
    <ScreenFrame title={t.reportACourse} loading={reasons.loading || isSending} scroll>
      <SubjectBox
        color={COLORS.RED_DARK}
        before={<Image source={IC_REPORT} resizeMode="contain" style={styles.picture} />}
        name={course.course_title}
        code={firstClass(course)?.code}
      />
      <View style={styles.form}>
        {hasChoice && (
          <KVSelectField
            isStudent
            testID="sltClass"
            title={t.class}
            placeholder={t.select}
            data={(course.CourseClass ?? []).map(({ value = '', label = '' }) => ({ value, label }))}
            onValueChange={setClassId}
          />
        )}
        <SelectPicker
          isStudent
          showBorder
          addPaddingLeft
          testID="reportType"
          accessibilityLabel={t.whatWrongWithThisCourse}
          placeholder={t.whatWrongWithThisCourse}
          data={reasons.answer}
          onValueChange={setReason}
        />
        <FormBox
          {...testIdProps('reportDesc')}
          title=""
          lines={6}
          placeholder={t.report_course_description}
          value={content}
          onChangeText={setContent}
          meta={{}}
        />
        <KVButton
          {...testIdProps('btnSubmitReport')}
          customColorButton={COLORS.RED_DARK}
          onPress={() => void report()}
          child={
            <View style={styles.button}>
              <Image source={IC_REPORT} resizeMode="contain" style={styles.icon} />
              <KVText size="large" style={styles.white}>
                {t.report_a_course_button}
              </KVText>
            </View>
          }
        />
      </View>
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  picture: { width: 50, height: 50 },
  form: { gap: 15, padding: 10 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: 30, height: 30 },
  white: { color: COLORS.WHITE },
})
