import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import type { InboxNotification } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useRole } from '@/state/roles'
import { CoursePicture } from '@/ui/CoursePicture'
import { kindOf } from './kinds'

type Props = {
  notification: Pick<InboxNotification, 'push_group' | 'image'>
  iconSize: number
  /** Of the box around an icon. */
  style?: StyleProp<ViewStyle>
}

/** The picture of the course that a notification is about, or its kind's icon. */
export function NotificationPicture({ notification, iconSize, style }: Props) {
  const { name, isStudent } = useRole()
  const kind = kindOf(notification)
  const showsCourse = kind.isAboutCourse || (isStudent && kind.mayNameCourse && notification.image?.length > 0)
  if (showsCourse) return <CoursePicture images={notification.image} style={styles.picture} />
  return (
    <View style={[styles.box, style]}>
      <Image source={kind[name]} resizeMode="contain" style={{ width: iconSize, height: iconSize }} />
    </View>
  )
}

const styles = StyleSheet.create({
  picture: { width: '100%', backgroundColor: COLORS.GREY },
  box: { alignItems: 'center', justifyContent: 'center' },
})
