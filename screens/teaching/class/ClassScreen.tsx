import type { StaticScreenProps } from '@react-navigation/native'
import { ImageBackground, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { CourseClassStatus, CourseTypeCode } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { BG_LOGIN_TEACHER, IC_LOUD_SPEAKER_WHITE } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { SectionHeading } from '@/screens/shared/course/SectionHeading'
import { ScreenFrame } from '@/screens/shared/ScreenFrame'
import { useInFront } from '@/screens/shared/useInFront'
import { useOwnAnswer } from '@/screens/shared/useOwnAnswer'
import { showAlert } from '@/state/alerts'
import { useBaseRequest } from '@/state/baseRequest'
import { useRole } from '@/state/roles'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { getTeacherClassDetail, teacherCancelClass, updateStatusPush, updateTeacherNote } from '@/tasks/classes'
import { Icon } from '@/ui/Icon'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { useFreePlan } from '../useFreePlan'
import { ClassButton } from './ClassButton'
import { ClassHead } from './ClassHead'
import { ClassLessons } from './ClassLessons'
import { ClassNote } from './ClassNote'
import { ClassStudents } from './ClassStudents'
import { ownLessons, type OpenedClass } from './openedClass'

const { COURSE_STATUS_NON_START: NOT_STARTED, COURSE_STATUS_CANCEL: CANCELLED } = CourseClassStatus
const { REGULAR_COURSE_MULTIPLE_LESSON_ENROL_ALL_LESSON: ALL_LESSONS, PRIVATE_COURSE } = CourseTypeCode

/** A tutor's page for one class. */
export function ClassScreen({ route }: StaticScreenProps<{ params: OpenedClass }>) {
  const { params: opened } = route.params
  const { course_id, course_class_id } = opened
  const t = useStrings()
  const { type } = useRole()
  const base = useBaseRequest()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const question = { course_id, course_class_id, course_type_id: opened.course_type_id ?? '' }
  const { answer: detail, loading, reload, refresh } = useOwnAnswer(getTeacherClassDetail, question)
  useInFront(refresh)
  const { listForFree, loading: listing } = useFreePlan()
  const { loading: noting } = useSlice('updateTeacherNote')
  const { loading: cancelling } = useSlice('teacherCancelClass')

  const cancel = useRequest(teacherCancelClass, {
    success({ message = '' }) {
      navigation.setParams({ params: { ...opened, status: CANCELLED } })
      showAlert(message, () => {
        if (opened.fromPushNotification && opened.inbox_id) dispatch(updateStatusPush(opened.inbox_id))
        navigation.goBack()
      })
    },
    failure: showAlert,
  })
  const saveNote = useRequest(updateTeacherNote, {
    success({ message = '' }) {
      reload()
      showAlert(message)
    },
    failure: showAlert,
  })
  /** Lists the class anew, or changes it: either way it gets a plan of its own. */
  const relist = (courseUpdate: boolean) => {
    const course_type_id = opened.course_type_id || detail?.Course.course_type_id
    const lessons = detail ? ownLessons(detail).length : 0
    if (!course_type_id) return showAlert(t.please_choose_type_of_course)
    if (!lessons && course_type_id !== PRIVATE_COURSE)
      return showAlert(
        course_type_id === ALL_LESSONS ? t.please_choose_number_of_lesson : t.please_choose_number_of_timeslots,
      )
    listForFree({ course_type_id, course_id, course_class_id, repost: true, courseUpdate }, lessons)
  }

  return (
    <ScreenFrame
      title={opened.course_title}
      right={
        <KVTouchable
          {...testIdProps('btnEdit')}
          accessibilityLabel={t.edit_course_details}
          hitSlop={12}
          onPress={() => relist(true)}
        >
          <Icon name="edit" size={20} color={COLORS.BLUE} />
        </KVTouchable>
      }
      loading={loading || listing || noting || cancelling}
      scroll
      reload={reload}
    >
      {detail?.Course && (
        <>
          <ClassHead
            detail={detail}
            onCancel={
              opened.status === NOT_STARTED
                ? remarks => cancel({ ...base(type), course_class_id, remarks }, type)
                : undefined
            }
            onRepost={() => relist(false)}
          />
          <View style={styles.note}>
            <ClassNote
              note={detail.Course.teacher_note}
              onChange={teacher_note => saveNote({ ...base(type), course_id, course_class_id, teacher_note }, type)}
            />
            {detail.CourseClass[0]?.can_adjust_price && (
              <ClassButton
                text={t.promote_now}
                picture={IC_LOUD_SPEAKER_WHITE}
                testID="btnPromote"
                onPress={() => navigation.navigate(SCREENS.AdjustPriceTeacher, { params: detail })}
              />
            )}
          </View>
          <ImageBackground source={BG_LOGIN_TEACHER} resizeMode="stretch" style={styles.sections}>
            <SectionHeading text={t.start_lesson_day_new} />
            <ClassLessons detail={detail} />
            <SectionHeading text={t.students} />
            <ClassStudents opened={opened} detail={detail} />
          </ImageBackground>
        </>
      )}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 10, backgroundColor: COLORS.WHITE },
  sections: { flexGrow: 1, gap: 10, paddingVertical: 15 },
})
