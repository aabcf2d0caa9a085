import { StyleSheet } from 'react-native'
import { ZHO } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import * as images from '@/app/constants/images'
import { words } from '@/app/constants/utils'
import { useLanguage, useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { useBadges } from '@/screens/shared/page/useBadges'
import { KVText } from '@/ui/KVText'
import { creditText } from './amounts'
import { openSupportChat, useReferralShare, useSignOut, useSwitchSide } from './profileActions'
import type { ProfileMenuRowProps } from './ProfileMenuRow'
import { ProfileTab } from './ProfileTab'
import { useProfile } from './useProfile'

export function ProfileStudentScreen() {
  const t = useStrings()
  const language = useLanguage()
  const navigation = useNavigation()
  const { unreadNotification } = useBadges()
  const { profile, member } = useProfile()
  const name = words(member?.first_name, member?.last_name)
  const { total_stamp: stamps, number_of_registered_course: classes } = profile.Member ?? {}
  const share = useReferralShare()
  const switchSide = useSwitchSide()
  const [signOut, signingOut] = useSignOut()

  const rows: ProfileMenuRowProps[] = [
    {
      text: t.course_calendar,
      icon: images.IC_CALENDAR_PROFILE_STUDENT,
      testID: 'btnCourseCalendar',
      onPress: () => navigation.navigate(SCREENS.CourseCalendarStudent),
    },
    {
      text: t.notification,
      icon: images.IC_NOTIFY_PROFILE_STUDENT,
      testID: 'btnNotification',
      onPress: () => navigation.navigate(SCREENS.NotifyStudent),
      unread: unreadNotification,
      endsGroup: true,
    },
    {
      text: t.check_my_class,
      icon: images.IC_COURSE_PROFILE_STUDENT,
      testID: 'btnMyCourse',
      onPress: () => navigation.push(SCREENS.CourseStudent),
      value: classes || undefined,
    },
    {
      text: t.mySTAMP,
      icon: images.IC_MY_STAMP_PROFILE_STUDENT,
      testID: 'btnMyStamp',
      onPress: () => navigation.navigate(SCREENS.MySTAMPStudent),
      value: stamps && language === ZHO ? `${stamps} 個` : stamps || undefined,
    },
    {
      text: t.review_new_key,
      icon: images.IC_REVIEW_PROFILE_STUDENT,
      testID: 'btnReview',
      onPress: () => navigation.navigate(SCREENS.ReviewStudent),
      endsGroup: true,
    },
    {
      text: t.classSwapRecord,
      icon: images.IC_SWAP_HISTORY_PROFILE_STUDENT,
      testID: 'btnClassSwapHistory',
      onPress: () => navigation.navigate(SCREENS.ClassSwapHistoryStudent),
    },
    {
      text: t.transactionHistory,
      icon: images.IC_TRANSACTION_HISTORY_PROFILE_STUDENT,
      testID: 'btnTransactionHistory',
      onPress: () => navigation.navigate(SCREENS.TransactionHistoryStudent),
    },
    {
      text: t.account_balance,
      note: t.credits_description,
      icon: images.IC_DOLLA_ORANGE,
      testID: 'btnAccountBalance',
      value: member && creditText(member.wallet),
      endsGroup: true,
    },
    { text: t.shareKelvora, icon: images.IC_SHARE_PROFILE_STUDENT, testID: 'btnShareKelvora', onPress: share },
    {
      text: t.contactKelvora,
      icon: images.IC_EMAIL_PROFILE_STUDENT,
      testID: 'btnContactKelvora',
      onPress: openSupportChat,
    },
    {
      text: t.switch_to_tutor,
      icon: images.IC_SWAP_STUDENT,
      testID: 'btnSwitch',
      onPress: switchSide,
      endsGroup: true,
    },
    { text: t.logout, icon: 'sign-out', testID: 'btnLogout', onPress: signOut },
  ]
  return (
    <ProfileTab
      header={
        <KVText size="large" style={styles.name}>
          {name && `${name} `}
          {member && <KVText size="small">({t.student})</KVText>}
        </KVText>
      }
      rows={rows}
      signingOut={signingOut}
    />
  )
}

const styles = StyleSheet.create({ name: { color: COLORS.WHITE } })
