import type { StaticScreenProps } from '@react-navigation/native'
import type { RoleCode } from '@/app/constants/codes'
import { useStrings } from '@/app/i18n'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getInterest } from '@/tasks'
import { preferencesOf } from './preferences'
import { PreferencesForm } from './PreferencesForm'
import { usePreferenceLists } from './usePreferenceLists'

/** Changes what a student likes. Nothing can be saved before all of it has come, so that nothing is lost. */
export function EditPreferencesScreen(_: StaticScreenProps<{ params: { type: RoleCode } }>) {
  const t = useStrings()
  const stored = useAnswer(getInterest, {}, { once: true })
  const interests = stored.answer?.Member
  const { categories, regions, ...lists } = usePreferenceLists(!!interests)
  if (interests && categories && regions)
    return <PreferencesForm categories={categories} regions={regions} initial={preferencesOf(interests, regions)} />
  return <ScreenFrame title={t.my_preferences} from={interests ? lists : stored} scroll />
}
