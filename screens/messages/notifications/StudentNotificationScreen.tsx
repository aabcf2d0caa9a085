import type { StaticScreenProps } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import type { InboxKey } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getPushDetail } from '@/tasks'
import { KVText } from '@/ui/KVText'
import { kindOf } from './kinds'
import { NotificationPicture } from './NotificationPicture'

/** One notification in full, opened from the list or from the phone's own. */
export function StudentNotificationScreen({ route }: StaticScreenProps<{ params: InboxKey }>) {
  const { inbox_id, push_history_id } = route.params.params
  const t = useStrings()
  const notification = useAnswer(getPushDetail, { inbox_id, push_history_id })
  const { answer } = notification
  const isAboutCourse = answer && kindOf(answer).isAboutCourse
  return (
    <ScreenFrame title={t.notification} from={notification} scroll contentStyle={styles.page}>
      {answer && (
        <>
          <View style={styles.head}>
            <View style={styles.picture}>
              <NotificationPicture notification={answer} iconSize={120} style={styles.icon} />
            </View>
            <View style={styles.facts}>
              <View style={styles.line}>
                {!!answer.push_group_name && (
                  <KVText size="small" style={styles.kind}>
                    {answer.push_group_name}
                  </KVText>
                )}
                <KVText style={styles.time}>{answer.pushed_time}</KVText>
              </View>
              <KVText size="large" numberOfLines={5}>
                {isAboutCourse ? answer.course_title : answer.title}
              </KVText>
              {!!answer.code && <KVText>{answer.code}</KVText>}
              {isAboutCourse && (
                <KVText size="small" style={styles.grey}>
                  {answer.title}
                </KVText>
              )}
            </View>
          </View>
          <SectionHeading text={t.content} />
          <KVText size="medium" numberOfLines={1000} style={styles.content}>
            {answer.long_description}
          </KVText>
        </>
      )}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { gap: 15, paddingBottom: 20 },
  head: { flexDirection: 'row' },
  picture: { width: '40%' },
  icon: { backgroundColor: COLORS.COLOR_IMAGE_TITLE_NOTIFICATION_STUDENT },
  facts: { flex: 1, gap: 6, padding: 10 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  kind: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 4,
    overflow: 'hidden',
    color: COLORS.WHITE,
    backgroundColor: COLORS.YELLOW_SEARCH,
  },
  time: { marginLeft: 'auto', color: COLORS.GREY_COLOR_PROFILE },
  grey: { color: COLORS.GREY_COLOR_PROFILE },
  content: { paddingHorizontal: 10, color: COLORS.GREY_COLOR_PROFILE },
})
