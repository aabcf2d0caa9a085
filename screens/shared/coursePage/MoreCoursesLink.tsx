import { StyleSheet } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import type { NamedRole } from '@/app/rules/tutorName'
import { SCREENS } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

type Props = { tutor: NamedRole & { teacher_id?: string }; disabled?: boolean }

/** Leads to all courses of one tutor. */
export function MoreCoursesLink({ tutor, disabled }: Props) {
  const { teacher_id = '', teacher_type, first_name, last_name } = tutor
  const t = useStrings()
  const open = () =>
    NavigationService.navigate(SCREENS.MoreCourseOfTeacher, {
      params: { teacher_id, teacher_type, first_name, last_name },
    })
  return (
    <KVTouchable
      accessibilityRole="link"
      {...testIdProps('btnMoreCourses')}
      disabled={disabled}
      onPress={open}
      style={styles.link}
    >
      <KVText size="medium" style={styles.text}>
        {t.moreCoursesOfTutor}
      </KVText>
    </KVTouchable>
  )
}

const styles = StyleSheet.create({
  link: { alignItems: 'center', padding: 15 },
  text: { color: COLORS.YELLOW_SEARCH },
})
