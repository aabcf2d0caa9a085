import type { StaticScreenProps } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { BroadcastCourse } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { FormRows } from '@/screens/shared/form/FormRows'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { showAlert } from '@/state/alerts'
import { missing, useForm } from '@/state/form'
import { useRequest } from '@/state/useRequest'
import { getBoardcastNotificationCreate } from '@/tasks'
import { KVButton } from '@/ui/KVButton'
import { testIdProps } from '@/ui/testIdProps'
import { TargetCourses } from './TargetCourses'

const untouched = { notify_title: '', notify_content: '' }

/** A tutor writes to the students of some courses. */
export function NewNoticeScreen({ route }: StaticScreenProps<{ params: { item: BroadcastCourse[] } }>) {
  const { item: courses = [] } = route.params.params
  const t = useStrings()
  const navigation = useNavigation()
  const [chosen, setChosen] = useState<string[]>([])

  const [send, loading] = useRequest(getBoardcastNotificationCreate, {
    success: () => navigation.replace(SCREENS.BoardcastNotificationCreateSuccess),
    failure: showAlert,
  })
  const form = useForm(untouched, {
    rules: values =>
      missing(values, { notify_title: t.please_input_notify_title, notify_content: t.please_input_notify_content }),
    onSubmit: ({ notify_title: title, notify_content: description }) => send({ course_id: chosen, title, description }),
  })
  return (
    <ScreenFrame
      title={t.boardcast_notification}
      loading={loading}
      scroll
      contentStyle={styles.page}
      // Its place is there before the button: no course moves or is covered when one is ticked.
      footer={
        <View style={styles.footer}>
          {chosen.length > 0 && (
            <KVButton
              {...testIdProps('btnNext')}
              text={t.next}
              height={45}
              customColorButton={COLORS.BLUE}
              onPress={form.submit}
            />
          )}
        </View>
      }
    >
      <FormRows
        form={form}
        rows={[
          { name: 'notify_title', label: t.notify_title, lines: 1, testID: 'txtTitle' },
          { name: 'notify_content', label: t.notify_content, lines: 4, testID: 'txtContent' },
        ]}
      />
      {courses.length > 0 && <TargetCourses courses={courses} chosen={chosen} onChange={setChosen} />}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { gap: 20, padding: 20 },
  footer: { height: 65, paddingVertical: 10, paddingHorizontal: 20 },
})
