import { memo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import type { InboxNotification } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { IC_CALENDAR_PROFILE_TEACHER } from '@/app/constants/images'
import { useNavigation } from '@/app/stack/useNavigation'
import { useRole } from '@/state/roles'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { kindOf } from './kinds'
import { NotificationPicture } from './NotificationPicture'

type Props = { notification: InboxNotification }

const looks = {
  student: {
    unread: COLORS.YELLOW,
    read: COLORS.COLOR_BACKGROUND_NOTIFICATION_STUDENT,
    size: 'small',
    time: 'pushed_time',
    lines: (row: InboxNotification) => [kindOf(row).mayNameCourse && row.course_title, row.title],
    Foot: Summary,
  },
  teacher: {
    unread: COLORS.LIGHT_BLUE,
    read: COLORS.GREY_DANK,
    size: 'medium',
    time: 'time',
    lines: (row: InboxNotification) => [kindOf(row).isAboutCourse ? row.title : row.short_description],
    Foot: Day,
  },
} as const

/** A notification in the list; its coloured part opens it in full. */
export const NotificationRow = memo(function NotificationRow({ notification }: Props) {
  const { name, isStudent, notification: page } = useRole()
  const { size, time, lines, Foot, ...colours } = looks[name]
  const navigation = useNavigation()
  const isUnread = notification.unread === 1
  return (
    <View>
      <KVTouchable
        accessibilityRole="link"
        {...testIdProps(isUnread ? 'notification_unread' : 'notification')}
        style={[styles.band, { backgroundColor: isUnread ? colours.unread : colours.read }]}
        onPress={() => navigation.navigate(page, { params: notification })}
      >
        <View style={isStudent ? styles.smallPicture : styles.picture}>
          <NotificationPicture
            notification={notification}
            iconSize={isStudent ? 70 : 90}
            style={isStudent ? styles.smallIcon : styles.icon}
          />
        </View>
        <View style={styles.texts}>
          <View style={styles.head}>
            <KVText size="medium" numberOfLines={3} style={[styles.text, styles.kind]}>
              {notification.push_group_name}
            </KVText>
            <KVText size={size} style={styles.text}>
              {notification[time]}
            </KVText>
          </View>
          {lines(notification).map(
            (line, place) =>
              !!line && (
                <KVText key={place} size={size} numberOfLines={4} style={styles.text}>
                  {line}
                </KVText>
              ),
          )}
        </View>
      </KVTouchable>
      <Foot notification={notification} />
    </View>
  )
})

function Summary({ notification }: Props) {
  return (
    <View style={styles.summary}>
      <KVText numberOfLines={3}>{notification.short_description}</KVText>
    </View>
  )
}

function Day({ notification }: Props) {
  return (
    <View style={styles.day}>
      <Image source={IC_CALENDAR_PROFILE_TEACHER} style={styles.calendar} />
      <KVText size="medium" style={styles.date}>
        {notification.date}
      </KVText>
    </View>
  )
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row' },
  smallPicture: { width: 90, minHeight: 90 },
  smallIcon: { flex: 1, backgroundColor: COLORS.COLOR_IMAGE_TITLE_NOTIFICATION_STUDENT },
  picture: { width: '30%', justifyContent: 'center' },
  icon: { paddingVertical: 5 },
  texts: { flex: 1, gap: 4, padding: 10 },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  kind: { flexShrink: 1 },
  text: {
    flexShrink: 0,
    color: COLORS.WHITE,
    // White on the light colours of unread rows needs a hold.
    textShadowColor: 'rgba(0, 0, 0, 0.45)',
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: 3,
  },
  summary: { padding: 10, backgroundColor: COLORS.WHITE },
  day: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderBottomWidth: 10,
    borderColor: COLORS.LIGHT_BLUE,
    backgroundColor: COLORS.WHITE,
  },
  calendar: { width: 30, height: 30 },
  date: { color: COLORS.GREY_DANK },
})
