import type { StaticScreenProps } from '@react-navigation/native'
import { isSameId } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { isPrivate } from '@/app/rules/course'
import { lessonLabel } from '@/app/rules/lessonLabel'
import { SCREENS } from '@/app/stack/routeNames'
import type { Enrolment } from '@/screens/shared/coursePage/enrolment'
import { EnrolmentFrame } from '@/screens/shared/coursePage/EnrolmentFrame'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { EnrolmentSignIn } from '@/screens/shared/signIn/EnrolmentSignIn'
import { loginRegisterCourse } from '@/state/session/signIn'
import { useSlice } from '@/state/useSlice'
import { KVInputField } from '@/ui/KVInputField'
import { testIdProps } from '@/ui/testIdProps'
import { Checkout } from './Checkout'
import { orderedPlace } from './enrolmentOrder'
import { useNewestCourse } from './useNewestCourse'

const personal = [
  ['email', 'email', 'txtEmail'],
  ['first_name', 'firstName', 'txtFirstName'],
  ['last_name', 'lastName', 'txtLastName'],
  ['phone', 'mobile', 'txtPhone'],
] as const

/** Where a student takes a place in a course. A visitor signs in here first. */
export function EnrolmentScreen({ route }: StaticScreenProps<Enrolment>) {
  const { params: opened, ...beside } = route.params
  const t = useStrings()
  const { student } = useSlice('auth')
  const place = orderedPlace(opened, beside.courseLessonId)
  const { course, need } = useNewestCourse(opened)
  const chosen = course.CourseClass?.[0]?.ClassLession?.find(row =>
    isSameId(row.class_lession_id, place.class_lession_id),
  )
  const lesson = isPrivate(opened) ? opened : chosen
  const label = lesson && lessonLabel(lesson)
  return (
    <EnrolmentFrame
      course={course}
      code={opened.CourseClass ? undefined : opened.code}
      lesson={chosen?.registered ? `${label} (${t.signed_up})` : label}
      stamps={beside.redeem_stamp}
    >
      <SectionHeading text={t.personalInformation} />
      {student ? (
        <>
          {personal.map(([field, title, testID]) => (
            <KVInputField
              key={field}
              {...testIdProps(testID)}
              isStudent
              disable
              title={t[title]}
              value={student[field] ?? ''}
            />
          ))}
          {/* Another student, and another place, begin anew. */}
          <Checkout
            key={JSON.stringify([student.id, place])}
            course={course}
            needCourse={need}
            stampClassId={beside.stamp_class_id}
            place={place}
          />
        </>
      ) : (
        <EnrolmentSignIn
          operation={loginRegisterCourse}
          returnTo={{ screen: SCREENS.RegisterCourseStudent, params: opened, beside }}
        />
      )}
    </EnrolmentFrame>
  )
}
