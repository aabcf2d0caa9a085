import { TabBarLayoutContext } from '@react-navigation/bottom-tabs'
import { use } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { COLORS } from '@/app/constants/colors'
import { ABOVE_HOME_ICON } from '@/app/constants/layout'
import { useStrings } from '@/app/i18n'
import { useNavigation } from '@/app/stack/useNavigation'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useFreshBadges } from '@/screens/shared/page/useBadges'
import { useInFront } from '@/screens/shared/page/useInFront'
import { useMembersOnly } from '@/screens/shared/page/useMembersOnly'
import { useRole } from '@/state/roles'
import { useOutcomes } from '@/state/useOutcomes'
import { messagesOf, sendChat } from '@/tasks'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'
import { RoomRow } from './RoomRow'

/** A member's chats, the one with the newest message first. */
export function InboxScreen() {
  const isMember = useMembersOnly({ screen: useRole().inbox })
  return isMember ? <Rooms /> : <ScreenFrame title={false} />
}

function Rooms() {
  const t = useStrings()
  const role = useRole()
  const side = messagesOf[role.name]
  const navigation = useNavigation()
  const standsInTabBar = !!use(TabBarLayoutContext)
  // Pushed messages change the list in the store.
  const held = useSelector(side.rooms)
  const { detail: rooms, total } = held
  const chats = useAnswer(side.loadRooms, {}, { held: rooms.length ? held : undefined })
  useFreshBadges()
  const isInFront = useInFront()
  // A message may still have been on its way when its room was left.
  useOutcomes(({ type }) => type === sendChat.types.SUCCESS && isInFront() && chats.refresh())

  return (
    <ScreenFrame
      title={
        <View style={styles.title}>
          <KVText role="heading" size="x-large" style={{ color: role.accent }}>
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
    >
      <RefreshingList
        testID="listRooms"
        from={chats}
        data={chats.answer && rooms}
        row={room => <RoomRow room={room} />}
        keyExtractor={({ room_chat_id }) => room_chat_id}
        ground={COLORS.GREY}
        contentContainerStyle={[role.isStudent && styles.apart, standsInTabBar && styles.aboveHomeIcon]}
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
  apart: { gap: 10 },
  aboveHomeIcon: { paddingBottom: ABOVE_HOME_ICON },
})
