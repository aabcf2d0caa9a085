import { memo, useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import type { SectionCourse } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { WINDOW_WIDTH } from '@/app/constants/layout'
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
      <FlatList
        horizontal
        pagingEnabled
        data={courses}
        keyExtractor={(_, position) => String(position)}
        getItemLayout={(_, index) => ({ index, length: WINDOW_WIDTH, offset: WINDOW_WIDTH * index })}
        initialNumToRender={1}
        windowSize={3}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / WINDOW_WIDTH))}
        renderItem={({ item, index }) => <FeaturedCourseCard course={item} index={index} onHeart={onHeart} />}
      />
      <PageDots count={courses.length} page={Math.min(page, courses.length - 1)} />
    </View>
  )
})

const styles = StyleSheet.create({ block: { marginBottom: 8, paddingBottom: 10, backgroundColor: COLORS.WHITE } })
