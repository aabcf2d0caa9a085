import type { MemberProfile } from '@/api/records'
import { useRole } from '@/state/roles'
import { useSlice } from '@/state/useSlice'

const nothingYet: MemberProfile = {}

/** The profile of the screen's role as it was last loaded, and in it the member's record. */
export function useProfile() {
  const { profileStudent, profileTeacher } = useSlice('getProfile')
  const profile = { student: profileStudent, teacher: profileTeacher }[useRole().name] || nothingYet
  return { profile, member: profile.MemberRole?.at(0), isKnown: profile !== nothingYet }
}
