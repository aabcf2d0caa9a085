import { useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { MemberRole } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { useTabPress } from '@/app/navigation/useTabPress'
import { ScreenFrame } from '@/screens/shared/ScreenFrame'
import { useMembersOnly } from '@/screens/shared/useMembersOnly'
import { useRefreshControl } from '@/screens/shared/useRefreshControl'
import { useBaseRequest } from '@/state/baseRequest'
import { useRole } from '@/state/roles'
import { showAlert } from '@/state/session/helpers'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { getProfileStudent, getProfileTeacher } from '@/tasks/accounts'
import { getBadgeNumberStudent, getBadgeNumberTeacher } from '@/tasks/classes'
import { KVScrollView } from '@/ui/KVScrollView'
import { FillInReminder } from './FillInReminder'
import { ProfileHeader } from './ProfileHeader'
import { ProfileMenuRow, type ProfileMenuRowProps } from './ProfileMenuRow'
import { returnToProfile } from './profileActions'
import { useProfile } from './useProfile'

const sides = {
  student: {
    getProfile: getProfileStudent,
    getBadgeNumber: getBadgeNumberStudent,
    signingOut: 'logoutStudentLoading',
    pullReloadsBadges: false,
    remindsOnOtherSide: false,
  },
  teacher: {
    getProfile: getProfileTeacher,
    getBadgeNumber: getBadgeNumberTeacher,
    signingOut: 'logoutTeacherLoading',
    pullReloadsBadges: true,
    remindsOnOtherSide: true,
  },
} as const

const hasPlaceholderName = (member?: MemberRole) =>
  !!member?.first_name?.includes('FirstName') && !!member.last_name?.includes('LastName')

type Props = {
  /** The member's name, and what else stands beside the picture. */
  header: ReactNode
  /** Between the header and the menu. */
  panel?: ReactNode
  rows: ProfileMenuRowProps[]
}

/** Both sides' profile tab: who is signed in, and a menu of all that belongs to the member. */
export function ProfileTab({ header, panel, rows }: Props) {
  const role = useRole()
  const side = sides[role.name]
  const { [side.signingOut]: signingOut, currentSession } = useSlice('auth')
  const { loading } = useSlice('getProfile')
  const { profile, member } = useProfile()
  const navigation = useNavigation()
  const isMember = useMembersOnly(returnToProfile[role.name])
  const base = useBaseRequest()
  const [reminderClosed, setReminderClosed] = useState(false)

  const isCurrentSide = currentSession === role.side
  const askProfile = useRequest(side.getProfile, {
    success: () => setReminderClosed(false),
    failure: cause => isCurrentSide && showAlert(cause),
  })
  const askBadges = useRequest(side.getBadgeNumber)
  const load = (withBadges = true) => {
    if (!isMember) return
    const request = { ...base(role.type), type: role.type }
    askProfile(request, role.type)
    if (withBadges) askBadges(request, role.type)
  }
  const start = useEffectEvent(load)
  // After a lost session somebody else may sign in while the tab lies beneath.
  useEffect(() => start(), [isMember])
  useTabPress(selected => !selected && load(), { alsoLong: true })
  const refreshControl = useRefreshControl(() => load(side.pullReloadsBadges))

  if (!isMember) return <ScreenFrame />

  const edit = () => navigation.navigate(SCREENS.EditProfile, { params: { type: role.type, ...profile } })
  const reminds = hasPlaceholderName(member) && !reminderClosed && (isCurrentSide || side.remindsOnOtherSide)
  return (
    <ScreenFrame loading={loading || signingOut} style={{ backgroundColor: role.accent }}>
      {reminds && <FillInReminder onPress={edit} onClose={() => setReminderClosed(true)} />}
      <KVScrollView refreshControl={refreshControl} style={styles.page} contentContainerStyle={styles.content}>
        <ProfileHeader onEdit={edit}>{header}</ProfileHeader>
        {panel}
        {rows.map(row => (
          <ProfileMenuRow key={row.testID} {...row} />
        ))}
      </KVScrollView>
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.GREY },
  // Lifts the last row clear of the home icon, which rises above the tab bar.
  content: { paddingBottom: 50 },
})
