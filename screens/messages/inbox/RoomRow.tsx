import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ChatRoom } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { useNavigation } from '@/app/stack/useNavigation'
import { useRole } from '@/state/roles'
import { CoursePicture } from '@/ui/CoursePicture'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

const looks = {
  student: {
    color: COLORS.YELLOW_SEARCH,
    title: 'medium',
    lines: 2,
    unread: 'medium-large',
    message: 'normal',
    fit: 'cover',
  },
  teacher: { color: COLORS.BLUE, title: 'medium-large', lines: 3, unread: 'medium', message: 'medium', fit: 'contain' },
} as const

/** A class's chat: what it is about, the last message, and how many are unread. */
export const RoomRow = memo(function RoomRow({ room }: { room: ChatRoom }) {
  const { name, isStudent, chat } = useRole()
  const { color, lines, fit, ...size } = looks[name]
  const navigation = useNavigation()
  const t = useStrings()
  return (
    <KVTouchable
      accessibilityRole="link"
      {...testIdProps('room')}
      style={[styles.row, !isStudent && styles.apart]}
      onPress={() => navigation.navigate(chat, { params: room })}
    >
      <CoursePicture images={room.image} resizeMode={fit} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.head}>
          <View style={[styles.title, isStudent && styles.chip]}>
            <KVText size={size.title} numberOfLines={lines} style={isStudent ? styles.onColor : styles.grey}>
              {room.course_title}
            </KVText>
          </View>
          <View style={styles.unread}>
            <KVText accessibilityLabel={`${t.unread}: ${room.unread}`} size={size.unread} style={{ color }}>
              {room.unread}
            </KVText>
            <Icon name="forward" size={20} color={color} />
          </View>
        </View>
        <KVText size={size.message} style={styles.message}>
          {room.last_content}
        </KVText>
      </View>
    </KVTouchable>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: COLORS.WHITE },
  // Where nothing stands between the rows, their pictures keep their shape and don't touch.
  apart: { alignItems: 'flex-start', paddingVertical: 5 },
  picture: { width: '40%', backgroundColor: COLORS.GREY },
  texts: { flex: 1, gap: 8, padding: 10 },
  head: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1 },
  chip: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 4, backgroundColor: COLORS.YELLOW_SEARCH },
  grey: { color: COLORS.GREY_COLOR_PROFILE },
  onColor: { color: COLORS.WHITE },
  unread: { flexDirection: 'row', alignItems: 'center' },
  message: { color: COLORS.GREY_DANK },
})
