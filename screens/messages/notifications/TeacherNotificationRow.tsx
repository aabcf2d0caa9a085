import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_CALENDAR_PROFILE_TEACHER } from '@/app/constants/images'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { kindOf } from './kinds'
import { NotificationPicture } from './NotificationPicture'
import type { NotificationRowProps } from './StudentNotificationRow'

/** Green until it has been read. */
export function TeacherNotificationRow({ notification, onPress }: NotificationRowProps) {
  const { unread, title, short_description } = notification
  return (
    <View style={styles.row}>
      <KVTouchable
        {...testIdProps(unread ? 'notification_unread' : 'notification')}
        style={[styles.band, !!unread && styles.unread]}
        onPress={onPress}
      >
        <View style={styles.picture}>
          <NotificationPicture notification={notification} iconSize={90} style={styles.icon} />
        </View>
        <View style={styles.texts}>
          <View style={styles.head}>
            <KVText size="medium" numberOfLines={3} style={[styles.text, styles.kind]}>
              {notification.push_group_name}
            </KVText>
            <KVText size="medium" style={styles.text}>
              {notification.time}
            </KVText>
          </View>
          <KVText size="medium" style={styles.text}>
            {kindOf(notification).isAboutCourse ? title : short_description}
          </KVText>
        </View>
      </KVTouchable>
      <View style={styles.day}>
        <Image source={IC_CALENDAR_PROFILE_TEACHER} style={styles.calendar} />
        <KVText size="medium" style={styles.date}>
          {notification.date}
        </KVText>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: 10, borderColor: COLORS.LIGHT_BLUE },
  band: { flexDirection: 'row', alignItems: 'center', backgroundColor: COLORS.GREY_DANK },
  unread: { backgroundColor: COLORS.LIGHT_BLUE },
  picture: { width: '30%' },
  icon: { paddingVertical: 5 },
  texts: { flex: 1, gap: 6, padding: 10 },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  kind: { flexShrink: 1 },
  text: { color: COLORS.WHITE },
  day: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10, backgroundColor: COLORS.WHITE },
  calendar: { width: 30, height: 30 },
  date: { color: COLORS.GREY_DANK },
})
