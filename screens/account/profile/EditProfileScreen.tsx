import type { StaticScreenProps } from '@react-navigation/native'
import type { MemberProfile } from '@/api/records'
import type { RoleCode } from '@/app/constants/codes'
import { useStrings } from '@/app/i18n'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useRole } from '@/state/roles'
import { getProfiles } from '@/tasks'
import { ProfileForm } from './ProfileForm'

/**
 * Changes the profile of the side that opened it, as the server has it now: what the phone holds may be older than the
 * last change, and would be written back.
 */
export function EditProfileScreen(_: StaticScreenProps<{ params: MemberProfile & { type: RoleCode } }>) {
  const t = useStrings()
  const profile = useAnswer(getProfiles[useRole().name], {}, { once: true })
  const member = profile.answer?.MemberRole?.at(0)
  return member ? (
    <ProfileForm member={member} images={profile.answer?.MemberImage} />
  ) : (
    <ScreenFrame title={t.my_profile} from={profile} scroll />
  )
}
