import { memo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SectionCourse } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { CardRow } from '@/ui/CardRow'
import { PageDots } from '@/ui/PageDots'
import { FeaturedCourseCard } from './FeaturedCourseCard'

type Props = {
  courses: readonly SectionCourse[]
  onHeart: (courseId: string, checked: boolean) => void
}

/** The featured courses, one to a page. The dots keep their place when the home page loads anew. */
export const FeaturedRow = memo(function FeaturedRow({ courses, onHeart }: Props) {
  const [page, setPage] = useState(0)
  if (!courses.length) return null
  return (
    <View style={styles.block}>
      <CardRow
        items={courses}
        width={WINDOW_WIDTH}
        onPage={setPage}
        card={(course, place) => <FeaturedCourseCard course={course} index={place} onHeart={onHeart} />}
      />
      <PageDots count={courses.length} page={Math.min(page, courses.length - 1)} />
    </View>
  )
})

const styles = StyleSheet.create({ block: { marginBottom: 8, paddingBottom: 10, backgroundColor: COLORS.WHITE } })
