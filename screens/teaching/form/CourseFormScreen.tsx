import type { StaticScreenProps } from '@react-navigation/native'
import { useStrings } from '@/app/i18n'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useMembersOnly } from '@/screens/shared/page/useMembersOnly'
import { CourseFormPage } from './CourseFormPage'
import type { CourseFormOpening, CourseFormParams } from './params'
import { useCourseLists } from './useCourseLists'
import { useStart } from './useStart'

/** Describes a course for a listing plan, changes a listed class, or lists one anew. */
export function CourseFormScreen({ route }: StaticScreenProps<CourseFormOpening>) {
  const params = route.params?.params
  const opened = typeof params === 'object' ? params : {}
  // An open form is returned to for another class, and then begins anew.
  return <Opened key={JSON.stringify(opened)} params={opened} />
}

function Opened({ params }: { params: CourseFormParams }) {
  const t = useStrings()
  useMembersOnly('')
  const lists = useCourseLists()
  const start = useStart(params)
  const title = params.courseUpdate ? t.edit_course_details : t.createACourse
  return start ? <CourseFormPage {...start} {...{ lists, title }} /> : <ScreenFrame title={title} loading />
}
