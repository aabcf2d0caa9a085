import type { StaticScreenProps } from '@react-navigation/native'
import { useStrings } from '@/app/i18n'
import { DetailSection } from '@/screens/shared/coursePage/DetailSection'
import type { ShownCourse } from '@/screens/shared/coursePage/shownCourse'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'

/** What the tutor has written about a course, on a page of its own. */
export function CourseTextsScreen({ route }: StaticScreenProps<{ params: ShownCourse }>) {
  const t = useStrings()
  return (
    <ScreenFrame title={t.detail} scroll>
      <DetailSection course={route.params.params} />
    </ScreenFrame>
  )
}
