import type { StaticScreenProps } from '@react-navigation/native'
import type { MemberProfile } from '@/api/records'
import type { RoleCode } from '@/app/constants/codes'
import { useStrings } from '@/app/i18n'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useRole } from '@/state/roles'
import { useSlice } from '@/state/useSlice'
import { getProfiles } from '@/tasks'
import { ProfileForm } from './ProfileForm'

/**
 * Changes the profile of the side that opened it, as the server has it now: what the phone holds may be older than the
 * last change, and would be written back.
 */
export function EditProfileScreen(_: StaticScreenProps<{ params: MemberProfile & { type: RoleCode } }>) {
  const t = useStrings()
  const { name } = useRole()
  const signedIn = useSlice('auth')[name]
  const profile = useAnswer(getProfiles[name], {}, { once: true })
  const { answer } = profile
  return answer ? (
    // What the profile lacks is as it was at the sign-in.
    <ProfileForm member={{ ...signedIn, ...answer.MemberRole?.at(0) }} images={answer.MemberImage} />
  ) : (
    <ScreenFrame title={t.my_profile} from={profile} scroll />
  )
}
