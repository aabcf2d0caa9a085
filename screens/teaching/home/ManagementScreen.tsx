import { Image, ImageBackground, StyleSheet, type ImageSourcePropType } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import {
  IC_BG_COURSE_MANAGE,
  IC_CALENDAR_CREATE_COURSE,
  IC_CIRCLE_WITH_WHITE,
  IC_MAIL_LOGIN,
} from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useRole } from '@/state/roles'
import { resetTask } from '@/state/session/goOn'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'

type Entry = { title: string; number?: string; icon?: ImageSourcePropType; open?: () => void }

/** Ways to what a tutor does with courses. */
export function ManagementScreen() {
  const t = useStrings()
  const { type } = useRole()
  const navigation = useNavigation()
  const entries: Entry[] = [
    { number: '05', title: t.createACourse, open: () => resetTask(SCREENS.WhatIsKelvoraTeacher, type) },
    { number: '03', title: t.homepageAdvertisement },
    { icon: IC_MAIL_LOGIN, title: t.inbox, open: () => resetTask(SCREENS.InboxTeacher, type) },
    {
      icon: IC_CALENDAR_CREATE_COURSE,
      title: t.courseCalender,
      open: () => navigation.navigate(SCREENS.CourseCalendarTeacher),
    },
  ]
  return (
    <ScreenFrame title={t.courseManagement} style={styles.page}>
      {entries.map(({ title, number, icon, open }) => (
        <KVTouchable key={title} accessibilityRole="link" disabled={!open} style={styles.row} onPress={open}>
          <ImageBackground source={icon ? IC_BG_COURSE_MANAGE : IC_CIRCLE_WITH_WHITE} style={styles.circle}>
            {icon ? (
              <Image source={icon} resizeMode="contain" style={styles.icon} />
            ) : (
              <KVText size="large" style={styles.blue}>
                {number}
              </KVText>
            )}
          </ImageBackground>
          <KVText size="medium" style={styles.blue}>
            {title}
          </KVText>
        </KVTouchable>
      ))}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { gap: 10, paddingTop: 10, backgroundColor: COLORS.GREY },
  row: { flexDirection: 'row', alignItems: 'center', gap: 15, padding: 10, backgroundColor: COLORS.WHITE },
  circle: { width: 80, height: 80, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 40, height: 40 },
  blue: { color: COLORS.BLUE },
})
