import { StyleSheet, View } from 'react-native'
import type { TeacherClassDetail } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { isPrivate } from '@/app/rules/course'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { ReasonDialog } from '@/screens/shared/form/ReasonDialog'
import { StatusMark, classMark } from '@/screens/shared/StatusMark'
import { CoursePicture } from '@/ui/CoursePicture'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { ClassButton } from './ClassButton'

type Props = {
  detail: TeacherClassDetail
  /** Left out where the class can't be cancelled any more. */
  onCancel?: (reason: string) => void
  onRepost: () => void
}

/** Which class it is, and what can be done with all of it. */
export function ClassHead({ detail, onCancel, onRepost }: Props) {
  const { Course: course, CourseClass: classes } = detail
  const t = useStrings()
  const navigation = useNavigation()
  // A private course has a class, with a code, at each of its venues.
  const codes = (isPrivate(course) ? classes : classes.slice(0, 1)).map(({ code }) => code)
  return (
    <View style={styles.head}>
      <CoursePicture images={course.image} style={styles.picture} />
      <View style={styles.facts}>
        <KVTouchable
          {...testIdProps('btnCourseTitle')}
          accessibilityRole="link"
          style={styles.row}
          onPress={() => navigation.navigate(SCREENS.PreviewCourseDetailTeacher, { params: detail })}
        >
          <KVText size="large" style={styles.title}>
            {course.course_title}
          </KVText>
          <Icon name="forward" size={24} color={COLORS.BLUE} />
        </KVTouchable>
        <View style={styles.row}>
          <KVText numberOfLines={5} style={styles.codes}>
            {codes.join('\n')}
          </KVText>
          {onCancel && (
            <ReasonDialog
              purpose="cancelClass"
              onSubmit={onCancel}
              button={ask => <ClassButton text={t.cancel_class_new} testID="btnCancelClass" onPress={ask} />}
            />
          )}
        </View>
        <View style={styles.row}>
          <ClassButton text={t.course_repost} testID="btnRepost" onPress={onRepost} />
          <StatusMark mark={classMark(course)} style={styles.icon} />
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: 10, padding: 10, backgroundColor: COLORS.WHITE },
  picture: { width: '38%', alignSelf: 'flex-start', backgroundColor: COLORS.GREY },
  facts: { flex: 1, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  title: { flex: 1 },
  codes: { flex: 1, fontWeight: '600' },
  icon: { width: 35, height: 35, marginLeft: 'auto' },
})
