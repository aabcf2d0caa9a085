import { Image, StyleSheet, View } from 'react-native'
import type { InboxNotificationDetail } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { normalize } from '@/app/constants/layout'
import { Portrait } from '@/screens/shared/Portrait'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { kindOf } from './kinds'

type Props = {
  notification: InboxNotificationDetail
  moment: string
  /** Without it a touch does nothing. */
  onPress?: () => void
}

/** What the teacher is told, and by whom. */
export function MessageCard({ notification, moment, onPress }: Props) {
  const { title, student_name, student_avatar, short_description, long_description } = notification
  const { isAboutCourse, teacher: icon } = kindOf(notification)
  return (
    <KVTouchable
      accessibilityRole="link"
      {...testIdProps('btnMessage')}
      disabled={!onPress}
      style={styles.room}
      onPress={onPress}
    >
      <View style={styles.card}>
        <View style={styles.strip} />
        <KVText size="medium" style={[styles.text, styles.moment]}>
          {moment}
        </KVText>
        <KVText numberOfLines={100} style={[styles.text, styles.heading]}>
          {(isAboutCourse && student_name) || title}
        </KVText>
        <KVText size="medium" numberOfLines={100} style={styles.body}>
          {isAboutCourse && notification.is_accept_message ? short_description : long_description}
        </KVText>
      </View>
      <View style={styles.picture}>
        {isAboutCourse ? (
          <Portrait path={student_avatar} size={PICTURE} />
        ) : (
          <Image source={icon} resizeMode="contain" style={styles.icon} />
        )}
      </View>
    </KVTouchable>
  )
}

const PICTURE = 70
const styles = StyleSheet.create({
  room: { padding: 20, paddingTop: 45 },
  card: {
    gap: 8,
    padding: 15,
    paddingLeft: 30,
    borderRadius: 4,
    borderTopLeftRadius: 40,
    overflow: 'hidden',
    backgroundColor: COLORS.WHITE,
  },
  strip: {
    position: 'absolute',
    left: 0,
    top: 60,
    bottom: 0,
    width: 8,
    backgroundColor: COLORS.COLOR_BORDER_NOTIFICATION_DETAIL_TEACHER,
  },
  text: { color: COLORS.GREY_COLOR_PROFILE },
  moment: { marginLeft: PICTURE / 2, textAlign: 'right' },
  heading: { fontSize: normalize(3.5) },
  body: { color: COLORS.GREY_DANK },
  picture: {
    position: 'absolute',
    top: 15,
    left: 10,
    borderRadius: PICTURE / 2,
    overflow: 'hidden',
    backgroundColor: COLORS.GREY,
  },
  icon: { width: PICTURE, height: PICTURE },
})
