import type { StaticScreenProps } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { ActivityIndicator, StyleSheet, type FlatList } from 'react-native'
import type { SessionMember } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { useIsShown } from '@/app/stack/useIsShown'
import { useNavigation } from '@/app/stack/useNavigation'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { isUnsent } from '@/state/chatNews'
import { useRole } from '@/state/roles'
import { useSlice } from '@/state/useSlice'
import { KVText } from '@/ui/KVText'
import { Composer } from './Composer'
import type { RoomMessage } from './conversation'
import { CourseBand } from './CourseBand'
import { MessageRow } from './MessageRow'
import { ProposalBubble } from './ProposalBubble'
import { SchedulePrivateLesson } from './SchedulePrivateLesson'
import { useRoom, type Chat } from './useRoom'

/** Only members write to each other. Each room, and each member's, begins anew. */
export function RoomScreen({ route }: StaticScreenProps<{ params: Chat }>) {
  const { params } = route.params
  const role = useRole()
  const member = useSlice('auth')[role.name]
  const navigation = useNavigation()
  const isShown = useIsShown()
  useEffect(() => {
    if (!member && isShown) navigation.replace(role.signIn)
  }, [member, isShown, navigation, role])
  if (!member) return null
  const { course_class_id, teacher_id, student_id } = params
  return <Room key={[member.id, course_class_id, teacher_id, student_id].join()} params={params} member={member} />
}

function Room({ params, member }: { params: Chat; member: SessionMember }) {
  const t = useStrings()
  const { isStudent } = useRole()
  const list = useRef<FlatList<RoomMessage>>(null)
  const room = useRoom(params, member)
  const toNewest = () => list.current?.scrollToOffset({ offset: 0, animated: false })
  return (
    <ScreenFrame title={room.title} loading={room.isAsking} style={styles.room}>
      <CourseBand course={room.course} isPrivate={isStudent && room.isPrivate} onDetail={room.openCourse} />
      {/* Only then is it known which hours are booked. */}
      {!isStudent && room.isPrivate && room.loaded && (
        <SchedulePrivateLesson
          isWaiting={room.isWaiting}
          booked={room.course.list_register_date_time}
          onPropose={room.propose}
        />
      )}
      <RefreshingList
        ref={list}
        inverted
        testID="listMessages"
        data={room.messages}
        row={message => (
          <MessageRow
            message={message}
            partner={room.title}
            onRetry={isUnsent(message) ? () => room.sendAgain(message) : undefined}
          >
            {message.is_json === '1' ? <ProposalBubble proposal={message} room={room} /> : undefined}
          </MessageRow>
        )}
        keyExtractor={(_, place) => String(room.messages.length - place)}
        ListEmptyComponent={null}
        ListFooterComponent={
          room.loaded ? null : <ActivityIndicator size="large" animating={room.loading} color={COLORS.GREY_DANK} />
        }
        ListFooterComponentStyle={!room.loaded && styles.loading}
        maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: 10 }}
        reload={room.reload}
        style={styles.list}
        contentContainerStyle={styles.messages}
      />
      {isStudent && room.isPrivate && (
        <KVText numberOfLines={3} style={styles.note}>
          {t.description_register_private_course}
        </KVText>
      )}
      <Composer
        room={room.name}
        onText={text => {
          room.say(text)
          toNewest()
        }}
        onPicture={picture => {
          room.show(picture)
          toNewest()
        }}
      />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  room: { backgroundColor: COLORS.GREY },
  list: { backgroundColor: COLORS.GREY },
  messages: { paddingVertical: 5 },
  loading: { flexGrow: 1, justifyContent: 'center', paddingVertical: 20 },
  note: { padding: 10, textAlign: 'center', color: COLORS.GREY_COLOR_PROFILE },
})
