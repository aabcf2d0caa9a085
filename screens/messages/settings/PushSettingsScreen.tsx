import { useState } from 'react'
import { StyleSheet, Switch, View } from 'react-native'
import type { MemberRoleNotification } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useTellThen } from '@/screens/shared/page/useTellThen'
import { showAlert } from '@/state/alerts'
import { useRole } from '@/state/roles'
import { resetTask } from '@/state/session/goOn'
import { useRequest } from '@/state/useRequest'
import { getNotificationSetting, updateNotificationSetting } from '@/tasks'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'

/** In the order in which the server takes them. Students aren't paid. */
const categories = [
  { name: 'push_course_information', text: 'notification_of_courses' },
  { name: 'push_payment', text: 'notification_of_payment', forTeachers: true },
  { name: 'push_marketing_promotions', text: 'marketing_and_promotions' },
  { name: 'push_system_maintenance_kelvora_notice', text: 'system_maintenance_and_kelvora_notice' },
] as const

/** Which push messages a member wants to get. */
export function PushSettingsScreen() {
  const t = useStrings()
  const { type, isStudent, accent, profile } = useRole()
  const { answer: saved, loading, reload } = useAnswer(getNotificationSetting, {}, { once: true })
  const [changed, setChanged] = useState<MemberRoleNotification>({})

  const offered = categories.filter(category => !(isStudent && 'forTeachers' in category))
  const isLoaded = saved !== undefined
  // Whoever has never chosen gets them all.
  const settings: MemberRoleNotification = { ...(saved || {}), ...changed }
  const isOn = (name: keyof MemberRoleNotification) => isLoaded && settings[name] !== '0'

  const tellThen = useTellThen()
  const [save, saving] = useRequest(updateNotificationSetting, {
    success: ({ message = '' }) => tellThen(message, () => resetTask(profile, type)),
    failure: showAlert,
  })
  const update = () => {
    if (!isLoaded) return reload()
    const chosen = categories.map(category => [
      category.name,
      offered.includes(category) && isOn(category.name) ? '1' : '0',
    ])
    save({ notification: JSON.stringify([Object.fromEntries(chosen)]) })
  }

  return (
    <ScreenFrame
      title={t.notificationSettings}
      action={{ text: t.update, onPress: update, testID: 'btnUpdate' }}
      loading={loading || saving}
      style={styles.page}
    >
      {offered.map(({ name, text }) => (
        <View key={name} style={styles.row}>
          <KVText size="x-medium" style={styles.text}>
            {t[text]}
          </KVText>
          <Switch
            {...testIdProps(name)}
            {...knob}
            aria-label={t[text]}
            disabled={!isLoaded}
            value={isOn(name)}
            trackColor={{ true: accent, false: COLORS.GREY_DANK }}
            onValueChange={on => setChanged({ ...changed, [name]: on ? '1' : '0' })}
          />
        </View>
      ))}
    </ScreenFrame>
  )
}

/** In a browser the knob has a colour of its own while it is on. */
const knob = { thumbColor: COLORS.WHITE, activeThumbColor: COLORS.WHITE }

const styles = StyleSheet.create({
  page: { gap: 2, backgroundColor: COLORS.GREY },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 60,
    paddingVertical: 10,
    paddingHorizontal: 20,
    backgroundColor: COLORS.WHITE,
  },
  text: { flex: 1, color: COLORS.GREY_COLOR_PROFILE },
})
