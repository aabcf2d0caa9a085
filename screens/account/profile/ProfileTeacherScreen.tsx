import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import * as images from '@/app/constants/images'
import { roundHalf } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { useBadges } from '@/screens/shared/page/useBadges'
import { KVText } from '@/ui/KVText'
import { StarRating } from '@/ui/StarRating'
import { IncomePanel } from './IncomePanel'
import { openSupportChat, useReferralShare, useSignOut, useSwitchSide } from './profileActions'
import type { ProfileMenuRowProps } from './ProfileMenuRow'
import { ProfileTab } from './ProfileTab'
import { useProfile } from './useProfile'

export function ProfileTeacherScreen() {
  const t = useStrings()
  const navigation = useNavigation()
  const { unreadNotification } = useBadges()
  const share = useReferralShare()
  const switchSide = useSwitchSide()
  const [signOut, signingOut] = useSignOut()

  const rows: ProfileMenuRowProps[] = [
    {
      text: t.add_new_class,
      icon: images.IC_ACTION_TEACHER_ACTIVE,
      testID: 'btnCreateACourse',
      onPress: () => navigation.navigate(SCREENS.CreateCourse),
    },
    {
      text: t.calender,
      icon: images.IC_CALENDAR_PROFILE_TEACHER,
      testID: 'btnCourseCalendar',
      onPress: () => navigation.navigate(SCREENS.CourseCalendarTeacher),
      endsGroup: true,
    },
    {
      text: t.notification_teacher,
      icon: images.IC_NOTIFY_PROFILE_TEACHER,
      testID: 'btnNotification',
      onPress: () => navigation.navigate(SCREENS.NotifyTeacher),
      unread: unreadNotification,
    },
    {
      text: t.my_course,
      icon: images.IC_COURSE_PROFILE_TEACHER,
      testID: 'btnMyCourses',
      onPress: () => navigation.push(SCREENS.CourseTeacher),
    },
    {
      text: t.classSwapHistory,
      icon: images.IC_SWAP_HISTORY_PROFILE_TEACHER,
      testID: 'btnClassSwapHistory',
      onPress: () => navigation.navigate(SCREENS.ClassSwapHistoryTeacher),
      endsGroup: true,
    },
    {
      text: t.boardcast_notification,
      icon: images.IC_LOUD_SPEAKER,
      testID: 'btnBoardcast',
      onPress: () => navigation.navigate(SCREENS.BoardcastNotificationTeacher),
    },
    {
      text: t.manageMyCV,
      icon: images.IC_CV_SETTING_PROFILE_TEACHER,
      testID: 'btnManageMyCV',
      onPress: () => navigation.navigate(SCREENS.ManageCv),
      endsGroup: true,
    },
    {
      text: t.contactKelvora,
      icon: images.IC_MAIL_PROFILE_TEACHER,
      testID: 'btnContactKelvora',
      onPress: openSupportChat,
    },
    { text: t.shareKelvora, icon: images.IC_SHARE_PROFILE_TEACHER, testID: 'btnShareKelvora', onPress: share },
    {
      text: t.switch_to_student,
      icon: images.IC_SWAP_TEACHER,
      testID: 'btnSwitch',
      onPress: switchSide,
      leaves: true,
    },
    { text: t.logout, icon: 'sign-out', testID: 'btnLogout', onPress: signOut, leaves: true, endsGroup: true },
  ]
  return <ProfileTab header={<TeacherName />} panel={<IncomePanel />} rows={rows} signingOut={signingOut} />
}

/** A company goes by its own name, which stands in its contact person's `last_name`. */
function TeacherName() {
  const t = useStrings()
  const { profile, member } = useProfile()
  const isCompany = member?.teacher_type === '1'
  const name = isCompany ? member.last_name : member?.full_name
  const stars = profile.teacher_review?.teacher_review_total_stars
  return (
    <>
      <KVText size="medium" numberOfLines={isCompany ? 10 : 2} style={styles.white}>
        {name && `${name} `}
        {member && <KVText size="large">({t.tutor})</KVText>}
      </KVText>
      {!!stars && (
        <View style={styles.rating}>
          <StarRating star={roundHalf(stars)} size={20} />
          <KVText size="small" style={styles.white}>
            / {stars}
          </KVText>
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  white: { color: COLORS.WHITE },
  rating: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
})
