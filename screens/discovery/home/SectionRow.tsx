import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { HomeSection } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import {
  LAST_SEATS_LEFT_SECTION,
  PRIVATE_COURSE_SECTION,
  REGULAR_COURSE_SECTION,
  SIGN_UP_NOW_SECTION,
  SPECIAL_COURSE_SECTION,
} from '@/app/constants/images'
import { SCREENS } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'
import { CardRow } from '@/ui/CardRow'
import { SectionHeader } from './SectionHeader'
import { ROW_MARGIN, SMALL_CARD_WIDTH, SmallCourseCard } from './SmallCourseCard'

const icons = [
  REGULAR_COURSE_SECTION,
  LAST_SEATS_LEFT_SECTION,
  SIGN_UP_NOW_SECTION,
  PRIVATE_COURSE_SECTION,
  SPECIAL_COURSE_SECTION,
]

type Props = { section: HomeSection; position: number }

/** A section of the home page in small cards. */
export const SectionRow = memo(function SectionRow({ section, position }: Props) {
  const { name, params: courses } = section
  const openAll = () => {
    const { course_section_id, course_section_label = '' } = { ...section, ...courses[0] }
    NavigationService.navigate(SCREENS.ViewMoreCourseHome, {
      params: { name, course_section_id, course_section_label },
    })
  }
  const card = position % 2 ? 'btnRegularCourse' : 'btnPrivateCourse'
  return (
    <View style={styles.block}>
      <SectionHeader icon={icons[position % icons.length]} title={name} onMore={openAll} />
      <CardRow
        items={courses}
        width={SMALL_CARD_WIDTH}
        edge={ROW_MARGIN}
        card={(course, place) => <SmallCourseCard course={course} testID={card + place} />}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  block: { marginBottom: 8, backgroundColor: COLORS.WHITE },
})
