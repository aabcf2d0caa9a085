import type { StaticScreenProps } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { CourseClassStatus } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { IC_LOUD_SPEAKER_WHITE } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getTeacherClassDetail } from '@/tasks'
import { Icon } from '@/ui/Icon'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { ClassButton } from './ClassButton'
import { ClassHead } from './ClassHead'
import { ClassLessons } from './ClassLessons'
import { ClassNote } from './ClassNote'
import { ClassStudents } from './ClassStudents'
import type { OpenedClass } from './openedClass'
import { useClassActions } from './useClassActions'

/** A tutor's page for one class. */
export function ClassScreen({ route }: StaticScreenProps<{ params: OpenedClass }>) {
  const { params: opened } = route.params
  const { course_id, course_class_id, course_type_id = '' } = opened
  const t = useStrings()
  const navigation = useNavigation()
  const page = useAnswer(getTeacherClassDetail, { course_id, course_class_id, course_type_id })
  const { answer: detail } = page
  const { cancel, saveNote, relist, loading } = useClassActions(opened, page.need)
  const recorded = detail?.Course.status
  // It may have been called off since it was listed. Of several venues the course doesn't tell which one was.
  const isOff = recorded === CourseClassStatus.COURSE_STATUS_CANCEL && detail?.CourseClass.length === 1
  // Whoever opens the page knows how the class stands, or else its course tells.
  const status = isOff ? recorded : (opened.status ?? recorded)
  const mayCancel = status === CourseClassStatus.COURSE_STATUS_NON_START

  const edit = (
    <KVTouchable
      {...testIdProps('btnEdit')}
      accessibilityLabel={t.edit_course_details}
      hitSlop={12}
      onPress={() => void relist(true)}
    >
      <Icon name="edit" size={20} color={COLORS.BLUE} />
    </KVTouchable>
  )
  return (
    <ScreenFrame
      title={detail?.Course.course_title || opened.course_title || ''}
      right={edit}
      from={page}
      loading={loading}
      city={!!detail}
      scroll
      reload={page.reload}
    >
      {detail && (
        <>
          <ClassHead detail={detail} onCancel={mayCancel ? cancel : undefined} onRepost={() => void relist(false)} />
          <View style={styles.note}>
            <ClassNote note={detail.Course.teacher_note} onChange={saveNote} />
            {detail.CourseClass[0].can_adjust_price && (
              <ClassButton
                text={t.promote_now}
                picture={IC_LOUD_SPEAKER_WHITE}
                testID="btnPromote"
                onPress={() => navigation.navigate(SCREENS.AdjustPriceTeacher, { params: detail })}
              />
            )}
          </View>
          <View style={styles.sections}>
            <SectionHeading text={t.start_lesson_day_new} />
            <ClassLessons detail={detail} />
            <SectionHeading text={t.students} />
            <ClassStudents opened={{ ...opened, status }} detail={detail} />
          </View>
        </>
      )}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 10, backgroundColor: COLORS.WHITE },
  sections: { gap: 10, paddingVertical: 15 },
})
