import type { StaticScreenProps } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import type { CourseDetail } from '@/api/records'
import { KIND_STUDY } from '@/app/constants/chat'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useIsShown } from '@/app/stack/useIsShown'
import { useNavigation } from '@/app/stack/useNavigation'
import { courseChat } from '@/screens/shared/coursePage/courseChat'
import { EnrolmentFrame } from '@/screens/shared/coursePage/EnrolmentFrame'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { EnrolmentSignIn } from '@/screens/shared/signIn/EnrolmentSignIn'
import { loginRegisterCoursePrivate } from '@/state/session/signIn'
import { useSlice } from '@/state/useSlice'

/** A private lesson is agreed on with its tutor, so whoever signs in or registers here goes on to the chat. */
export function PrivateLessonSignInScreen({
  route,
}: StaticScreenProps<{ params: CourseDetail & { course_class_id: string } }>) {
  const { params: course } = route.params
  const t = useStrings()
  const navigation = useNavigation()
  const isShown = useIsShown()
  const { idStudent } = useSlice('auth')
  const { course_class_id } = course
  const chosen = course.CourseClass?.find(row => row.course_class_id === course_class_id)

  const openChat = useEffectEvent((student_id: string) => {
    const params = courseChat(course, { student_id, kind: KIND_STUDY, chosen: course_class_id })
    navigation.replace(SCREENS.InstanceChatStudent, { params })
  })
  useEffect(() => {
    if (idStudent && isShown) openChat(idStudent)
  }, [idStudent, isShown])

  return (
    <EnrolmentFrame course={course} district={chosen?.district_name} code={chosen?.code}>
      <SectionHeading text={t.personalInformation} />
      <EnrolmentSignIn
        operation={loginRegisterCoursePrivate}
        returnTo={{ screen: SCREENS.RegisterCourseStudentPrivate, params: course }}
      />
    </EnrolmentFrame>
  )
}
