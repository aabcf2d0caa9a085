import { StyleSheet, Text } from 'react-native'
import { useSelector } from 'react-redux'
import { COLORS } from '@/app/constants/colors'
import { useRole } from '@/state/roles'
import type { RootState } from '@/state/slices'

/** The unread count at a tab icon's upper right, while somebody of that role is signed in. */
export function TabIconBadge({ count }: { count: 'unreadChat' | 'unreadNotification' }) {
  const role = useRole()
  const signedIn = useSelector(({ auth }: RootState) => auth[role.name] !== '')
  const unread = useSelector(({ getBadgeNumber }: RootState) => getBadgeNumber[role[count]])
  if (!signedIn || !(unread > 0)) return null
  return (
    <Text style={styles.badge} testID={`badge-${role[count]}`}>
      {unread}
    </Text>
  )
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 8,
    left: '50%',
    marginLeft: 5,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    overflow: 'hidden',
    backgroundColor: '#E5322D',
    color: COLORS.WHITE,
    fontSize: 11,
    fontWeight: '600',
    lineHeight: 18,
    textAlign: 'center',
  },
})
