import { useRef, useState } from 'react'
import { Image, StyleSheet, type ImageSourcePropType } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import {
  IC_CLOSE_SWITCH,
  IC_SCAN_SWITCH,
  IC_SEARCH_SWITCH,
  IC_STUDENT_CALENDAR,
  IC_STUDENT_ENROLLED_CLASSES,
  IC_STUDENT_NOTIFY,
  IC_STUDENT_STAMPS,
  IC_SWAP_LESSON,
} from '@/app/constants/images'
import { useStrings, type TextKey } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { NavigationService } from '@/app/navigation/service'
import { useTabPress } from '@/app/navigation/useTabPress'
import { Sheet } from '@/app/platform/Sheet'
import { useSlice } from '@/state/useSlice'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

const { navigate } = NavigationService

type Entry = { icon: ImageSourcePropType; text: TextKey; testID?: string; open: () => void; forVisitors?: true }
const entries: Entry[] = [
  {
    icon: IC_SWAP_LESSON,
    text: 'swap',
    testID: 'btSwapLesson',
    open: () => navigate(SCREENS.ClassSwapStudent, { params: { isSearchAllCourse: true } }),
  },
  {
    icon: IC_SEARCH_SWITCH,
    text: 'search_class',
    testID: 'btStudentSearch',
    open: () => navigate(SCREENS.SearchStudent, { params: { isFocusFreeSearch: true } }),
    forVisitors: true,
  },
  {
    icon: IC_STUDENT_CALENDAR,
    text: 'course_calendar',
    open: () => navigate(SCREENS.CourseCalendarStudent),
  },
  { icon: IC_STUDENT_NOTIFY, text: 'notification', testID: 'btNotify', open: () => navigate(SCREENS.NotifyStudent) },
  { icon: IC_SCAN_SWITCH, text: 'check_in', testID: 'btScan', open: () => navigate(SCREENS.CheckInStudent) },
  {
    icon: IC_STUDENT_ENROLLED_CLASSES,
    text: 'my_course_student',
    testID: 'btEnrollClass',
    open: () => navigate(SCREENS.CourseStudent),
  },
  { icon: IC_STUDENT_STAMPS, text: 'mySTAMP', testID: 'btMyStamps', open: () => navigate(SCREENS.MySTAMPStudent) },
]

/** Shortcuts over the home page, for a press on its tab while it is open. The chosen one opens when the menu has gone, not under it. */
export function QuickMenu() {
  const t = useStrings()
  const { student } = useSlice('auth')
  const [visible, setVisible] = useState(false)
  useTabPress(selected => selected && setVisible(true), { alsoLong: true })
  const chosen = useRef<() => void>(undefined)
  const choose = (open?: () => void) => {
    chosen.current = open
    setVisible(false)
  }
  return (
    <Sheet bounces visible={visible} onClose={() => {}} onHidden={() => chosen.current?.()} style={styles.panel}>
      {entries.map(
        ({ icon, text, testID, open, forVisitors }) =>
          (student || forVisitors) && (
            <KVTouchable
              key={text}
              {...(testID && testIdProps(testID))}
              style={styles.row}
              onPress={() => choose(open)}
            >
              <Image source={icon} style={styles.icon} />
              <KVText size="medium" style={styles.text}>
                {t[text]}
              </KVText>
            </KVTouchable>
          ),
      )}
      <KVTouchable
        accessibilityLabel={t.cancel}
        {...testIdProps('btCloseStudentHome')}
        style={styles.close}
        onPress={() => choose()}
      >
        <Image source={IC_CLOSE_SWITCH} style={styles.cross} />
      </KVTouchable>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  panel: { maxHeight: '100%', backgroundColor: 'transparent' },
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 15, width: 230, paddingVertical: 5 },
  icon: { width: 60, height: 60 },
  text: { flex: 1, color: COLORS.WHITE },
  close: { alignSelf: 'center' },
  cross: { width: 95, height: 95 },
})
