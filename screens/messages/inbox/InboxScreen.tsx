import { TabBarLayoutContext } from '@react-navigation/bottom-tabs'
import { use } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { ABOVE_HOME_ICON } from '@/app/constants/layout'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { RefreshingList } from '@/screens/shared/RefreshingList'
import { ScreenFrame } from '@/screens/shared/ScreenFrame'
import { useMembersOnly } from '@/screens/shared/useMembersOnly'
import { useRole } from '@/state/roles'
import { useOutcomes } from '@/state/useOutcomes'
import { useSlice } from '@/state/useSlice'
import { getListChatStudent, getListChatTeacher, sendChat } from '@/tasks/classes'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'
import { useFreshList } from '../shared/useFreshList'
import { RoomRow } from './RoomRow'

const sides = {
  student: { load: getListChatStudent, rooms: 'listChatsStudent', returnTo: { screen: SCREENS.InboxStudent } },
  teacher: { load: getListChatTeacher, rooms: 'listChatsTeacher', returnTo: { screen: SCREENS.InboxTeacher } },
} as const

/** A member's chats, the one with the newest message first. */
export function InboxScreen() {
  const isMember = useMembersOnly(sides[useRole().name].returnTo)
  return isMember ? <Rooms /> : <ScreenFrame />
}

function Rooms() {
  const t = useStrings()
  const role = useRole()
  const side = sides[role.name]
  const navigation = useNavigation()
  const standsInTabBar = !!use(TabBarLayoutContext)
  // Pushed messages change the list in the store.
  const { detail: rooms, total } = useSlice('getListChat')[side.rooms]
  const { loading, reload, follow } = useFreshList(side.load)
  // A message may still have been on its way when its room was left.
  useOutcomes(({ type }) => type === sendChat.types.SUCCESS && follow())

  return (
    <ScreenFrame
      title={
        <View style={styles.title}>
          <KVText size="x-large" style={{ color: role.accent }}>
            {t.inbox}
          </KVText>
          {!!total && (
            <KVText {...testIdProps('txtTotal')} style={[styles.total, { backgroundColor: role.accent }]}>
              {total}
            </KVText>
          )}
        </View>
      }
      back={standsInTabBar ? () => navigation.navigate(role.home) : true}
      loading={loading && !rooms.length}
    >
      <RefreshingList
        testID="listRooms"
        data={rooms}
        row={room => <RoomRow room={room} />}
        keyExtractor={({ room_chat_id }) => room_chat_id}
        reload={reload}
        style={rooms.length > 0 && styles.list}
        contentContainerStyle={[styles.rooms, standsInTabBar && styles.aboveHomeIcon]}
      />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  total: {
    minWidth: 25,
    height: 25,
    paddingHorizontal: 6,
    borderRadius: 13,
    overflow: 'hidden',
    lineHeight: 25,
    textAlign: 'center',
    fontWeight: 'bold',
    color: COLORS.WHITE,
  },
  list: { backgroundColor: COLORS.GREY },
  rooms: { gap: 10 },
  aboveHomeIcon: { paddingBottom: ABOVE_HOME_ICON },
})
