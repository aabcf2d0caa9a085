import type { StaticScreenProps } from '@react-navigation/native'
import { SCREENS } from '@/app/stack/routeNames'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useHeart } from '@/screens/shared/useHeart'
import { getCourseWithSection } from '@/tasks'
import { CourseRows, ofFirstClass } from '../shared/CourseRows'

type Params = { name: string; course_section_id: string; course_section_label?: string }

/** All courses of a section of the home page. */
export function ViewMoreCourseScreen({ route }: StaticScreenProps<{ params: Params }>) {
  const { name, course_section_id, course_section_label = '' } = route.params.params
  const courses = useAnswer(getCourseWithSection, { course_section_id, course_section_label })
  const heart = useHeart({
    returnTo: { screen: SCREENS.ViewMoreCourseHome, params: route.params.params },
  })
  return (
    <ScreenFrame title={name} loading={heart.loading}>
      <CourseRows
        from={courses}
        data={courses.answer?.filter(row => 'course_id' in row)}
        cardProps={ofFirstClass}
        onHeart={heart.press}
      />
    </ScreenFrame>
  )
}
