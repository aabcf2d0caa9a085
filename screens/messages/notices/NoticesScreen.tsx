import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getBoardcastNotification } from '@/tasks'
import { KVButton } from '@/ui/KVButton'
import { testIdProps } from '@/ui/testIdProps'
import { NoticeCard } from './NoticeCard'

/** What a tutor has told the students of some courses. */
export function NoticesScreen() {
  const t = useStrings()
  const navigation = useNavigation()
  const notices = useAnswer(getBoardcastNotification, {})
  const { pushes, courses = [] } = notices.answer ?? {}
  return (
    <ScreenFrame title={t.boardcast_notification}>
      <RefreshingList
        testID="listNotices"
        from={notices}
        data={pushes?.filter(({ PushLanguage: texts }) => texts?.length)}
        row={item => (
          <NoticeCard
            notice={item}
            onPress={() => navigation.navigate(SCREENS.BoardcastNotificationDetailTeacher, { params: { item } })}
          />
        )}
        contentContainerStyle={styles.cards}
      />
      {courses.length > 0 && (
        <View style={styles.footer}>
          <KVButton
            {...testIdProps('btnCreate')}
            boldText
            text={t.notify_create}
            customColorButton={COLORS.BLUE}
            onPress={() =>
              navigation.navigate(SCREENS.BoardcastNotificationCreateTeacher, { params: { item: courses } })
            }
          />
        </View>
      )}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  cards: { gap: 5, padding: 10 },
  footer: { padding: 10 },
})
