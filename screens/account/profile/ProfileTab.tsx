import { useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { MemberRole } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { ABOVE_HOME_ICON } from '@/app/constants/layout'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { useTabPress } from '@/app/navigation/useTabPress'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useBadges } from '@/screens/shared/page/useBadges'
import { useMembersOnly } from '@/screens/shared/page/useMembersOnly'
import { useRefreshControl } from '@/screens/shared/page/useRefreshControl'
import { useRole } from '@/state/roles'
import { showAlert } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { getProfileStudent, getProfileTeacher } from '@/tasks'
import { KVScrollView } from '@/ui/KVScrollView'
import { FillInReminder } from './FillInReminder'
import { ProfileHeader } from './ProfileHeader'
import { ProfileMenuRow, type ProfileMenuRowProps } from './ProfileMenuRow'
import { returnToProfile } from './profileActions'
import { useProfile } from './useProfile'

const sides = {
  student: {
    getProfile: getProfileStudent,
    signingOut: 'logoutStudentLoading',
    pullReloadsBadges: false,
    remindsOnOtherSide: false,
  },
  teacher: {
    getProfile: getProfileTeacher,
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
  const [reminderClosed, setReminderClosed] = useState(false)

  const isCurrentSide = currentSession === role.side
  const [askProfile] = useRequest(side.getProfile, {
    success: () => setReminderClosed(false),
    failure: cause => isCurrentSide && showAlert(cause),
  })
  const badges = useBadges()
  const load = (withBadges = true) => {
    if (!isMember) return
    askProfile()
    if (withBadges) badges.load()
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
  content: { paddingBottom: ABOVE_HOME_ICON },
})
