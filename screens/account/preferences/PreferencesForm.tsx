import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { CourseCategory, RegionDistrict } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { useNavigation } from '@/app/navigation/useNavigation'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useTellThen } from '@/screens/shared/page/useTellThen'
import { showAlert } from '@/state/alerts'
import { useRole } from '@/state/roles'
import { useRequest } from '@/state/useRequest'
import { updateFavour } from '@/tasks'
import { PreferencePicker } from './PreferencePicker'
import { interestsOf, type Preferences } from './preferences'

type Props = { categories: readonly CourseCategory[]; regions: readonly RegionDistrict[]; initial: Preferences }

export function PreferencesForm({ initial, ...lists }: Props) {
  const t = useStrings()
  const tellThen = useTellThen()
  const { profile } = useRole()
  const navigation = useNavigation()
  const [chosen, setChosen] = useState(initial)
  const [save, loading] = useRequest(updateFavour, {
    success: ({ message = '' }) => tellThen(message, () => navigation.navigate(profile)),
    failure: showAlert,
  })
  const update = () => save({ ...interestsOf(chosen) })
  return (
    <ScreenFrame
      title={t.my_preferences}
      action={{ text: t.update, onPress: update, testID: 'btnUpdate' }}
      loading={loading}
      scroll
      contentStyle={styles.page}
    >
      <PreferencePicker {...lists} chosen={chosen} onChange={setChosen} />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({ page: { gap: 10, paddingVertical: 15 } })
