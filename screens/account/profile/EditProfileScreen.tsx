import type { StaticScreenProps } from '@react-navigation/native'
import type { MemberProfile } from '@/api/records'
import type { RoleCode } from '@/app/constants/codes'
import { useStrings } from '@/app/i18n'
import { ScreenFrame } from '@/screens/shared/ScreenFrame'
import { useOwnAnswer } from '@/screens/shared/useOwnAnswer'
import { useRole } from '@/state/roles'
import { getProfiles } from '@/tasks/accounts'
import { ProfileForm } from './ProfileForm'
import { useProfile } from './useProfile'

/** Changes the profile of the side that opened it; one that hasn't come yet is waited for, so that nothing is lost. */
export function EditProfileScreen(_: StaticScreenProps<{ params: MemberProfile & { type: RoleCode } }>) {
  const t = useStrings()
  const { name, type } = useRole()
  const { profile, member } = useProfile()
  const { loading, reload } = useOwnAnswer(getProfiles[name], member ? undefined : { type })
  return member ? (
    <ProfileForm member={member} images={profile.MemberImage} />
  ) : (
    <ScreenFrame title={t.my_profile} loading={loading} scroll reload={reload} />
  )
}
