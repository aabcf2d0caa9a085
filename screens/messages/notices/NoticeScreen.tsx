import type { StaticScreenProps } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import type { BroadcastKey, BroadcastNotice } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getBoardcastNotificationDetail } from '@/tasks'
import { KVText } from '@/ui/KVText'

/** One notice that a tutor has sent, and to which courses. */
export function NoticeScreen({ route }: StaticScreenProps<{ params: { item: BroadcastNotice } }>) {
  const { Push, course } = route.params.params.item
  const course_id: BroadcastKey['course_id'] = course?.id ?? []
  const t = useStrings()
  const notice = useAnswer(getBoardcastNotificationDetail, { push_id: Push?.id ?? '', course_id })
  const { answer } = notice
  const text = answer?.push?.PushLanguage?.at(0)
  const targets = (answer?.courses || []).flatMap(({ CourseLanguage: names }) => names?.at(0)?.course_title ?? [])
  const sections = [
    { title: t.notify_date, lines: [text && answer?.push.Push?.created] },
    { title: t.notify_title, lines: [text?.title] },
    { title: t.notify_content, lines: [text?.long_description] },
    { title: t.notify_target, lines: targets },
  ]
  return (
    <ScreenFrame title={t.boardcast_notification} from={notice} scroll reload={notice.reload}>
      {sections.map(
        ({ title, lines }) =>
          lines.some(Boolean) && (
            <View key={title}>
              <KVText size="medium" style={styles.title}>
                {title}
              </KVText>
              <View style={styles.lines}>
                {lines.map((line, place) => (
                  <KVText key={place} numberOfLines={1000}>
                    {line}
                  </KVText>
                ))}
              </View>
            </View>
          ),
      )}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  title: { padding: 10, backgroundColor: COLORS.GREY },
  lines: { gap: 6, padding: 10 },
})
