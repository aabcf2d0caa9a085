import type { StaticScreenProps } from '@react-navigation/native'
import { useState } from 'react'
import type { FoundCourse } from '@/api/records'
import { SCREENS } from '@/app/stack/routeNames'
import { useFirstShown } from '@/app/stack/useIsShown'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useHeart } from '@/screens/shared/useHeart'
import { getCourseCategoryDetail } from '@/tasks'
import { CourseRows, ofRow } from '../shared/CourseRows'
import { findPhone, type Position } from '../shared/position'

const cardProps = (course: FoundCourse) => ({
  ...ofRow(course),
  star: course.CourseClassReview?.draw_star ?? 0,
  total_reviewer: undefined,
})

/** A category's courses, asked for as soon as it is known where the phone is, or that nobody can tell. */
export function CourseCategoryScreen({ route }: StaticScreenProps<{ params: { id: string; name: string } }>) {
  const { id, name } = route.params.params
  const [position, setPosition] = useState<Position>()
  useFirstShown(() => void findPhone().then(setPosition))
  const courses = useAnswer(getCourseCategoryDetail, position && { course_category_id: id, ...position })
  const heart = useHeart({
    returnTo: { screen: SCREENS.CourseCategoryDetail, params: route.params.params },
  })
  return (
    <ScreenFrame title={name} loading={heart.loading}>
      <CourseRows from={courses} data={courses.answer} cardProps={cardProps} onHeart={heart.press} />
    </ScreenFrame>
  )
}
