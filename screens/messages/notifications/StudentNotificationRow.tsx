import { StyleSheet, View } from 'react-native'
import type { InboxNotification } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { kindOf } from './kinds'
import { NotificationPicture } from './NotificationPicture'

export type NotificationRowProps = { notification: InboxNotification; onPress: () => void }

/** Yellow until it has been read. */
export function StudentNotificationRow({ notification, onPress }: NotificationRowProps) {
  const { unread, title, course_title } = notification
  return (
    <View>
      <KVTouchable
        {...testIdProps(unread ? 'notification_unread' : 'notification')}
        style={[styles.band, !!unread && styles.unread]}
        onPress={onPress}
      >
        <View style={styles.picture}>
          <NotificationPicture notification={notification} iconSize={70} style={styles.icon} />
        </View>
        <View style={styles.texts}>
          <View style={styles.head}>
            <KVText size="medium" numberOfLines={3} style={[styles.text, styles.kind]}>
              {notification.push_group_name}
            </KVText>
            <KVText size="small" style={[styles.text, styles.time]}>
              {notification.pushed_time}
            </KVText>
          </View>
          {kindOf(notification).mayNameCourse && !!course_title && (
            <KVText size="small" numberOfLines={4} style={styles.text}>
              {course_title}
            </KVText>
          )}
          {!!title && (
            <KVText size="small" numberOfLines={4} style={styles.text}>
              {title}
            </KVText>
          )}
        </View>
      </KVTouchable>
      <KVText numberOfLines={3} style={styles.summary}>
        {notification.short_description}
      </KVText>
    </View>
  )
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row', backgroundColor: COLORS.COLOR_BACKGROUND_NOTIFICATION_STUDENT },
  unread: { backgroundColor: COLORS.YELLOW },
  picture: { width: 90, minHeight: 90 },
  icon: { height: 90, backgroundColor: COLORS.COLOR_IMAGE_TITLE_NOTIFICATION_STUDENT },
  texts: { flex: 1, gap: 4, padding: 10 },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  kind: { flexShrink: 1 },
  time: { flexShrink: 0 },
  text: { color: COLORS.WHITE },
  summary: { padding: 10, backgroundColor: COLORS.WHITE },
})
