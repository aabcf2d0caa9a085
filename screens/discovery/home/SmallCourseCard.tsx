import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Course } from '@/api/records'
import { IMAGE_16_9 } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { serverPicture } from '@/app/constants/config'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { findAspectRatio } from '@/app/constants/pictures'
import { isAdjusted } from '@/app/rules/course'
import { Icon } from '@/ui/Icon'
import { KVImage } from '@/ui/KVImage'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { openCourse } from '../shared/openCourse'

/** Two cards fill the window's width. */
export const ROW_MARGIN = 5
export const SMALL_CARD_WIDTH = WINDOW_WIDTH / 2 - ROW_MARGIN

type Props = { course: Course; testID: string }

export const SmallCourseCard = memo(function SmallCourseCard({ course, testID }: Props) {
  const path = findAspectRatio(course.image, IMAGE_16_9)
  const reduced = isAdjusted(course)
  return (
    <KVTouchable {...testIdProps(testID)} style={styles.card} onPress={() => openCourse(course.course_id)}>
      <View style={[styles.picture, !path && styles.none]}>
        {!!path && <KVImage source={serverPicture(path)} style={styles.fill} />}
      </View>
      <View style={styles.texts}>
        <View style={styles.row}>
          <Icon name="place" size={20} color={COLORS.ORANGE} />
          <KVText numberOfLines={1} style={styles.grey}>
            {course.district_name}
          </KVText>
        </View>
        <KVText size="medium" numberOfLines={1} style={styles.title}>
          {course.course_title}
        </KVText>
        <View style={styles.row}>
          <KVText size="normal" style={[styles.grey, reduced && styles.struck]}>
            ${course.price}
          </KVText>
          {reduced && (
            <KVText size="medium" style={styles.reduced}>
              ${course.adjust_price}
            </KVText>
          )}
        </View>
      </View>
    </KVTouchable>
  )
})

const styles = StyleSheet.create({
  card: { width: SMALL_CARD_WIDTH, padding: 5 },
  picture: { height: 109 },
  none: { backgroundColor: COLORS.GREY },
  fill: { width: '100%', height: '100%' },
  texts: { gap: 4, paddingVertical: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  grey: { flexShrink: 1, color: COLORS.GREY_DANK },
  title: { color: COLORS.GREY_COLOR_PROFILE },
  struck: { textDecorationLine: 'line-through' },
  reduced: { color: COLORS.ORANGE },
})
