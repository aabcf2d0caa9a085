import { Image, StyleSheet, View } from 'react-native'
import type { StudentClass, TeacherClass } from '@/api/records'
import { CourseClassStatus, EnrolStatus } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { IC_CHECK_GREEN } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { isAdjusted } from '@/app/rules/course'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer, type From } from '@/screens/shared/page/useAnswer'
import { useSlice } from '@/state/useSlice'
import { getListCourseClassWithStatusComplete, getListCourseClassWithStatusCompleteStudent } from '@/tasks'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'
import { ClassCard, ClassPicture } from './ClassCard'

type Props<Row> = { from: From<Row[]>; onOpen: (row: Row) => void }

/** The classes that are over. Those that the phone holds are shown until the server has answered. */
function FinishedClasses<Row extends StudentClass | TeacherClass>({ from, onOpen }: Props<Row>) {
  const t = useStrings()
  return (
    <ScreenFrame title={t.view_completed_teacher}>
      <RefreshingList
        testID="lstCourse"
        from={from}
        ground={COLORS.GREY}
        row={(row, index) => (
          <ClassCard
            picture={<ClassPicture images={row.image} />}
            title={row.course_title}
            index={index}
            onPress={() => onOpen(row)}
          >
            <KVText style={styles.code}>{row.code}</KVText>
            <View style={styles.end}>
              <KVText size="medium" style={styles.price} {...testIdProps(`txtPrice_${index}`)}>
                $ {isAdjusted(row) ? row.adjust_price : row.price}
              </KVText>
              <Image source={IC_CHECK_GREEN} style={styles.icon} />
            </View>
          </ClassCard>
        )}
      />
    </ScreenFrame>
  )
}

export function FinishedClassesTeacher() {
  const navigation = useNavigation()
  const { courseClassesComplete: held } = useSlice('getListCourseClassWithStatus')
  const asked = { status: CourseClassStatus.COURSE_STATUS_FINISH }
  return (
    <FinishedClasses
      from={useAnswer(getListCourseClassWithStatusComplete, asked, { held })}
      onOpen={row => navigation.navigate(SCREENS.CourseDetailTeacher, { params: row })}
    />
  )
}

export function FinishedClassesStudent() {
  const navigation = useNavigation()
  const { courseClassesComplete: held } = useSlice('getListCourseClassWithStatusStudent')
  const asked = { status: EnrolStatus.TYPE_COURSE_STUDENT_FINISH }
  return (
    <FinishedClasses
      from={useAnswer(getListCourseClassWithStatusCompleteStudent, asked, { held })}
      onOpen={({ course_id }) => navigation.navigate(SCREENS.CourseDetailStudent, { params: course_id })}
    />
  )
}

const styles = StyleSheet.create({
  code: { color: COLORS.GREY_COLOR_PROFILE },
  end: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'flex-end', gap: 10 },
  price: { paddingBottom: 4, color: COLORS.GREY_DANK },
  icon: { width: 30, height: 30 },
})
