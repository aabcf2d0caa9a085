import { Image, StyleSheet, View } from 'react-native'
import type { InboxNotificationDetail } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { IC_TIME_BLUE } from '@/app/constants/images'
import { StatusMark, classMark } from '@/screens/shared/StatusMark'
import { CoursePicture } from '@/ui/CoursePicture'
import { KVText } from '@/ui/KVText'

/** The class that a notification is about. */
export function CourseOfNotification({ notification }: { notification: InboxNotificationDetail }) {
  const { start_day, start_time, end_time } = notification
  return (
    <View style={styles.band}>
      <View style={styles.picture}>
        <CoursePicture images={notification.image} style={styles.image} />
      </View>
      <View style={styles.facts}>
        <KVText size="large" numberOfLines={10} style={styles.grey}>
          {notification.course_title}
        </KVText>
        <View style={styles.line}>
          <KVText size="medium" style={[styles.grey, styles.code]}>
            {notification.code}
          </KVText>
          <StatusMark mark={classMark(notification)} style={styles.status} />
        </View>
        {!!start_day && !!start_time && (
          <View style={styles.line}>
            <Image source={IC_TIME_BLUE} style={styles.clock} />
            <KVText style={styles.code}>
              {start_day} {start_time} - {end_time}
            </KVText>
          </View>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row', backgroundColor: COLORS.WHITE },
  picture: { width: '40%' },
  image: { width: '100%', backgroundColor: COLORS.GREY },
  facts: { flex: 1, gap: 6, padding: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  code: { flex: 1 },
  grey: { color: COLORS.GREY_COLOR_PROFILE },
  status: { width: 35, height: 35 },
  clock: { width: 25, height: 25 },
})
