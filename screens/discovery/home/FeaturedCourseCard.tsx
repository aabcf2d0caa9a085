import { memo } from 'react'
import { ImageBackground, StyleSheet, View } from 'react-native'
import type { SectionCourse } from '@/api/records'
import { ENG } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { LABEL_BLUE } from '@/app/constants/images'
import { useLanguage } from '@/app/i18n'
import { CourseListCard } from '@/ui/CourseListCard'
import { KVText } from '@/ui/KVText'
import { ofFirstClass } from '../shared/CourseRows'
import { openCourse } from '../shared/openCourse'

type Props = {
  course: SectionCourse
  index: number
  onHeart: (courseId: string, checked: boolean) => void
}

/** A course that fills the window's width, with its section's name on a ribbon. */
export const FeaturedCourseCard = memo(function FeaturedCourseCard({ course, index, onHeart }: Props) {
  const width = useLanguage() === ENG ? 135 : 100
  return (
    <View>
      <CourseListCard
        featured
        {...ofFirstClass(course)}
        data={course}
        index={index}
        courseClick={openCourse}
        favoriteClick={checked => onHeart(course.course_id, checked)}
      />
      {!!course.course_section_name && (
        <ImageBackground source={LABEL_BLUE} style={[styles.ribbon, { width, height: (width * 108) / 405 }]}>
          <KVText size="medium" numberOfLines={1} style={styles.name}>
            {course.course_section_name}
          </KVText>
        </ImageBackground>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  ribbon: { position: 'absolute', top: 0, left: 0, justifyContent: 'center', paddingHorizontal: 8 },
  name: { color: COLORS.WHITE },
})
