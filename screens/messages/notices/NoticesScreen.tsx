import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { HEADER_SHADOW } from '@/app/constants/layout'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { RefreshingList } from '@/screens/shared/RefreshingList'
import { ScreenFrame } from '@/screens/shared/ScreenFrame'
import { useOwnAnswer } from '@/screens/shared/useOwnAnswer'
import { useRole } from '@/state/roles'
import { getBoardcastNotification } from '@/tasks/classes'
import { KVButton } from '@/ui/KVButton'
import { testIdProps } from '@/ui/testIdProps'
import { NoticeCard } from './NoticeCard'

/** What a tutor has told the students of some courses. */
export function NoticesScreen() {
  const t = useStrings()
  const { type } = useRole()
  const navigation = useNavigation()
  const { answer, loading, reload } = useOwnAnswer(getBoardcastNotification, { type })
  const courses = answer?.courses ?? []
  return (
    <ScreenFrame title={t.boardcast_notification} loading={loading}>
      <RefreshingList
        testID="listNotices"
        data={answer?.pushes?.filter(({ PushLanguage: texts }) => texts?.length)}
        row={item => (
          <NoticeCard
            notice={item}
            onPress={() => navigation.navigate(SCREENS.BoardcastNotificationDetailTeacher, { params: { item } })}
          />
        )}
        reload={reload}
        contentContainerStyle={styles.cards}
      />
      {courses.length > 0 && (
        <View style={styles.footer}>
          <KVButton
            {...testIdProps('btnCreate')}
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
  cards: { gap: 5, padding: 10, paddingTop: 10 + HEADER_SHADOW },
  footer: { padding: 10 },
})
