import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { IMAGE_16_9 } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import type { Picture } from '@/app/constants/pictures'
import { useLanguage, useStrings } from '@/app/i18n'
import {
  adjustedPriceLine,
  isAdjusted,
  isPrivate,
  lessonCount,
  placesLine,
  priceLine,
  statusBox,
} from '@/app/rules/course'
import type { PricedCourse } from '@/app/rules/course'
import { CoursePicture } from './CoursePicture'
import { HeartToggle } from './HeartToggle'
import { Icon } from './Icon'
import { KVText } from './KVText'
import { KVTouchable } from './KVTouchable'
import { shareCourse } from './share'
import { StarRating } from './StarRating'
import { testIdProps } from './testIdProps'

export type ListedCourse = PricedCourse & {
  course_id: string
  course_title?: string
  image?: readonly Picture[] | ''
  district_name?: string
  is_faviour?: boolean
  is_course_catalog?: boolean
}

type Props = {
  data: ListedCourse
  index: number
  courseClick: (courseId: string) => void
  favoriteClick: (checked: boolean) => void
  /** Status and lessons of the course's first class. */
  status?: string
  status_name?: string
  num_of_lession?: string | number
  /** In half steps. */
  star?: number
  total_reviewer?: string | number
  /** One of the home page's large cards: it counts lessons in its own way and names no reduced price. */
  featured?: boolean
}

export const CourseListCard = memo(function CourseListCard({ data, index, courseClick, featured, ...rest }: Props) {
  const t = useStrings()
  const lang = useLanguage()
  const language = { t, lang }
  const lessons = lessonCount(data, rest.num_of_lession, featured)
  const adjusted = featured ? null : adjustedPriceLine(data, lessons, language)
  const box = statusBox(data, rest, t, featured)
  const open = () => courseClick(data.course_id)
  const title = data.course_title ?? ''

  return (
    <View style={[styles.card, !featured && styles.line]}>
      <KVTouchable
        accessibilityRole="link"
        accessibilityLabel={title}
        {...testIdProps(`btnKelvoraCourse${index}`)}
        onPress={open}
      >
        <CoursePicture images={data.image} type={IMAGE_16_9} style={styles.picture} />
      </KVTouchable>
      <View style={styles.content}>
        <View style={styles.row}>
          <View style={[styles.left, styles.place]}>
            <Icon name="place" size={20} color={COLORS.ORANGE} />
            <KVText numberOfLines={1} style={styles.district}>
              {data.district_name}
            </KVText>
          </View>
          <View style={[styles.right, styles.actions]}>
            <HeartToggle
              accessibilityLabel={t.favouriteCourse}
              checked={!!data.is_faviour}
              onPress={rest.favoriteClick}
            />
            <KVTouchable
              hitSlop={8}
              accessibilityLabel={t.share}
              {...testIdProps(`btnShare${index}`)}
              onPress={() => shareCourse(data)}
            >
              <Icon name="share" size={25} color={COLORS.GREY_COLOR_PROFILE} />
            </KVTouchable>
          </View>
        </View>
        <View style={styles.row}>
          <View style={styles.left}>
            <KVTouchable accessibilityRole="link" {...testIdProps(`btnTitle${index}`)} onPress={open}>
              <KVText size={featured ? 'large' : 'x-large'} numberOfLines={featured ? 1 : 2} style={styles.title}>
                {title}
              </KVText>
            </KVTouchable>
            <View style={styles.prices}>
              <View>
                <KVText style={[styles.price, !featured && isAdjusted(data) && styles.struck]}>
                  {priceLine(data, lessons, language)}
                </KVText>
                {adjusted && <KVText style={styles.adjusted}>{adjusted}</KVText>}
              </View>
              {isPrivate(data) && (
                <View style={styles.badge}>
                  <KVText style={styles.onColor}>{t.privateTutor}</KVText>
                </View>
              )}
            </View>
          </View>
          {box && (
            <KVTouchable
              accessibilityRole="link"
              onPress={open}
              style={[styles.right, styles.status, { backgroundColor: box.color }]}
            >
              <KVText size="medium" style={styles.onColor}>
                {box.text}
              </KVText>
            </KVTouchable>
          )}
        </View>
        {!data.is_course_catalog && (
          <View style={[styles.row, styles.counts]}>
            <View style={styles.rating}>
              <StarRating star={rest.star ?? 0} />
              <KVText numberOfLines={1} style={styles.grey}>
                {rest.total_reviewer} {t.reviews}
              </KVText>
            </View>
            {!isPrivate(data) && <KVText style={styles.grey}>{placesLine(data, language)}</KVText>}
          </View>
        )}
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  card: { width: WINDOW_WIDTH, backgroundColor: COLORS.WHITE },
  line: { borderBottomWidth: 10, borderColor: COLORS.GREY },
  picture: { width: '100%', backgroundColor: COLORS.GREY },
  content: { padding: 10, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  left: { flex: 65 },
  right: { flex: 35 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  district: { flexShrink: 1, color: COLORS.GREY_DANK },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: 15 },
  title: { color: COLORS.GREY_COLOR_PROFILE },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, marginTop: 4 },
  price: { color: COLORS.GREY_COLOR_PROFILE },
  struck: { textDecorationLine: 'line-through', textDecorationStyle: 'solid' },
  adjusted: { color: COLORS.ORANGE },
  badge: { paddingHorizontal: 8, paddingVertical: 3, borderRadius: 4, backgroundColor: COLORS.ORANGE },
  onColor: { color: COLORS.WHITE, textAlign: 'center' },
  status: { alignItems: 'center', justifyContent: 'center', padding: 8, borderRadius: 4 },
  // On a small phone the places take a line of their own.
  counts: { flexWrap: 'wrap' },
  rating: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 8 },
  grey: { flexShrink: 1, color: COLORS.GREY_DANK },
})
