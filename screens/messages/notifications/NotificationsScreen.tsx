import { useSelector } from 'react-redux'
import { ENG } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { useLanguage, useStrings } from '@/app/i18n'
import { device } from '@/app/platform/device'
import { showDialog } from '@/app/platform/dialog'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useFreshBadges } from '@/screens/shared/page/useBadges'
import { useWhileInFront } from '@/screens/shared/page/useWhileInFront'
import { showAlert } from '@/state/alerts'
import { useRole } from '@/state/roles'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { messagesOf, readAllNotification } from '@/tasks'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { NotificationRow } from './NotificationRow'

/** What the marketplace has told the member. */
export function NotificationsScreen() {
  const t = useStrings()
  const lang = useLanguage()
  const { name, memberId, accent, isStudent } = useRole()
  const side = messagesOf[name]
  // What has been read is marked in the store.
  const notifications = useSelector(side.notifications)
  const member = useSlice('auth')[memberId]
  const told = useAnswer(side.loadNotifications, member && {}, { held: notifications })
  useFreshBadges()

  const whileInFront = useWhileInFront()
  const [sendReadAll, isMarking] = useRequest(readAllNotification, { failure: showAlert })
  const readAll = () =>
    showDialog(t.confirm_mark_all_as_read, '', [
      { text: t.cancel },
      { text: t.ok, onPress: whileInFront(() => sendReadAll({ device_type: device.typeCode })) },
    ])
  const hasUnread = notifications.some(({ unread }) => unread === 1)

  return (
    <ScreenFrame
      title={t.notification}
      header={{ flexCenter: 0.5, flexRight: 0.4 }}
      right={
        <KVTouchable {...testIdProps('btnReadAll')} disabled={!hasUnread} hitSlop={10} onPress={readAll}>
          <KVText size={lang === ENG ? 'small' : 'medium'} style={{ color: hasUnread ? accent : COLORS.GREY_DANK }}>
            {t.mark_all_as_read}
          </KVText>
        </KVTouchable>
      }
      loading={isMarking}
      city={!isStudent}
    >
      <RefreshingList
        testID="listNotifications"
        from={told}
        data={told.answer && notifications}
        row={notification => <NotificationRow notification={notification} />}
        ground="transparent"
      />
    </ScreenFrame>
  )
}
