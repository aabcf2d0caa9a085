import type { StaticScreenProps } from '@react-navigation/native'
import { useStrings } from '@/app/i18n'
import { tutorName, type NamedRole } from '@/app/rules/tutorName'
import { SCREENS } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useHeart } from '@/screens/shared/useHeart'
import { getMoreCourseTeacher } from '@/tasks'
import { CourseRows, ofRow } from '../shared/CourseRows'

/** The way here leads over other courses, which stay open below. */
const openAnother = (id: string) => NavigationService.push(SCREENS.CourseDetailStudent, { params: id })

/** All courses of one tutor. */
export function MoreCourseScreen({ route }: StaticScreenProps<{ params: NamedRole & { teacher_id: string } }>) {
  const tutor = route.params.params
  const t = useStrings()
  const courses = useAnswer(getMoreCourseTeacher, { teacher_id: tutor.teacher_id })
  const heart = useHeart({
    returnTo: { screen: SCREENS.MoreCourseOfTeacher, params: tutor },
  })
  return (
    <ScreenFrame title={`${tutorName(tutor)} ${t.courses}`} loading={heart.loading}>
      <CourseRows
        from={courses}
        data={courses.answer}
        cardProps={ofRow}
        onHeart={heart.press}
        courseClick={openAnother}
      />
    </ScreenFrame>
  )
}
