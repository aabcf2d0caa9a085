import { useState, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import type { MemberRole } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { ABOVE_HOME_ICON } from '@/app/constants/layout'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { useTabPress } from '@/app/stack/useTabPress'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useFreshBadges } from '@/screens/shared/page/useBadges'
import { useMembersOnly } from '@/screens/shared/page/useMembersOnly'
import { useRefreshControl } from '@/screens/shared/page/useRefreshControl'
import { useRole } from '@/state/roles'
import { getProfiles } from '@/tasks'
import { KVScrollView } from '@/ui/KVScrollView'
import { FillInReminder } from './FillInReminder'
import { returnToProfile } from './profileActions'
import { ProfileHeader } from './ProfileHeader'
import { ProfileMenuRow, type ProfileMenuRowProps } from './ProfileMenuRow'
import { useProfile } from './useProfile'

const hasPlaceholderName = (member?: MemberRole) =>
  !!member?.first_name?.includes('FirstName') && !!member.last_name?.includes('LastName')

type Props = {
  /** The member's name, and what else stands beside the picture. */
  header: ReactNode
  /** Between the header and the menu. */
  panel?: ReactNode
  rows: ProfileMenuRowProps[]
  signingOut: boolean
}

/** Both sides' profile tab: who is signed in, and a menu of all that belongs to the member. */
export function ProfileTab(props: Props) {
  const isMember = useMembersOnly(returnToProfile[useRole().name])
  return isMember ? <Profile {...props} /> : <ScreenFrame title={false} />
}

function Profile({ header, panel, rows, signingOut }: Props) {
  const role = useRole()
  const { profile, member } = useProfile()
  const navigation = useNavigation()
  const [reminderClosed, setReminderClosed] = useState(false)
  const { loading, reload } = useAnswer(getProfiles[role.name], {})
  useFreshBadges()
  const remind = () => setReminderClosed(false)
  useTabPress(selected => !selected && remind())
  const refreshControl = useRefreshControl(() => {
    remind()
    reload()
  })

  const edit = () => navigation.navigate(SCREENS.EditProfile, { params: { type: role.type, ...profile } })
  const reminds = hasPlaceholderName(member) && !reminderClosed
  return (
    <ScreenFrame title={false} loading={(loading && !member) || signingOut} style={{ backgroundColor: role.accent }}>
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
