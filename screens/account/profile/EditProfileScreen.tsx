import type { StaticScreenProps } from '@react-navigation/native'
import type { MemberProfile } from '@/api/records'
import type { RoleCode } from '@/app/constants/codes'
import { useStrings } from '@/app/i18n'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useRole } from '@/state/roles'
import { getProfiles } from '@/tasks'
import { ProfileForm } from './ProfileForm'
import { useProfile } from './useProfile'

/** Changes the profile of the side that opened it; one that hasn't come yet is waited for, so that nothing is lost. */
export function EditProfileScreen(_: StaticScreenProps<{ params: MemberProfile & { type: RoleCode } }>) {
  const t = useStrings()
  const { name } = useRole()
  const { profile, member } = useProfile()
  const { loading, reload } = useAnswer(getProfiles[name], member ? undefined : {})
  return member ? (
    <ProfileForm member={member} images={profile.MemberImage} />
  ) : (
    <ScreenFrame title={t.my_profile} loading={loading} scroll reload={reload} />
  )
}
