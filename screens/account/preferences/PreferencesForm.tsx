import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { CourseCategory, RegionDistrict } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { showAlert } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { updateFavour } from '@/tasks'
import { useSaved } from '../profile/useSaved'
import { PreferencePicker } from './PreferencePicker'
import { interestsOf, type Preferences } from './preferences'

type Props = { categories: readonly CourseCategory[]; regions: readonly RegionDistrict[]; initial: Preferences }

export function PreferencesForm({ initial, ...lists }: Props) {
  const t = useStrings()
  const [chosen, setChosen] = useState(initial)
  const [save, loading] = useRequest(updateFavour, {
    success: useSaved(),
    failure: showAlert,
  })
  const update = () => save(interestsOf(chosen))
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
