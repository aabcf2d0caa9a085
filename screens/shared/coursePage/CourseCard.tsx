import { Image, StyleSheet, View } from 'react-native'
import { ENG } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { IC_SHARE } from '@/app/constants/images'
import { checkNull, roundHalf } from '@/app/constants/utils'
import { useLanguage, useStrings } from '@/app/i18n'
import { hasPlaces, isPrivate, placesLine } from '@/app/rules/course'
import { DistrictName } from '@/screens/shared/DistrictName'
import { StampCount } from '@/screens/shared/StampCount'
import { HeartToggle } from '@/ui/HeartToggle'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { shareCourse } from '@/ui/share'
import { StarRating } from '@/ui/StarRating'
import { testIdProps } from '@/ui/testIdProps'
import { CourseActions, type CourseActionsProps } from './CourseActions'
import { CoursePrices } from './CoursePrices'
import { firstClass, type ShownCourse } from './shownCourse'

type Props = CourseActionsProps & {
  course: ShownCourse
  isFavourite: boolean
  onHeart: (checked: boolean) => void
  /** The stars and the number of reviews lead there. */
  onReviews: () => void
}

/** What a course is, costs and offers, under its pictures. One from the catalogue has no tutor to rate or to write to. */
export function CourseCard({ course, isFavourite, onHeart, onReviews, ...actions }: Props) {
  const { disabled } = actions
  const t = useStrings()
  const lang = useLanguage()
  const { course_id = '', course_title = '', teacher_review } = course
  const code = firstClass(course)?.code
  const hasTutor = !checkNull(course.teacher_id)
  const isRated = hasTutor && !course.is_course_catalog
  const reviews = teacher_review?.teacher_review_total_comments || 0
  // What it costs, or what it brings.
  const stamps = course.is_redeem ? course.redeem_stamp : course.gift_stamp

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <KVText numberOfLines={100} size="x-large" style={styles.title}>
          {course_title}
        </KVText>
        {hasTutor && !checkNull(course.is_faviour) && (
          <HeartToggle
            // Not disabled, which would put it on grey: in a preview a press does nothing anyway.
            {...testIdProps('btnFavourite')}
            accessibilityLabel={t.favouriteCourse}
            checked={isFavourite}
            onPress={onHeart}
          />
        )}
        <KVTouchable
          accessibilityLabel={t.share}
          {...testIdProps('btnShare')}
          hitSlop={8}
          disabled={disabled}
          onPress={() => shareCourse({ course_id, course_title })}
        >
          <Image source={IC_SHARE} resizeMode="contain" style={styles.icon} />
        </KVTouchable>
      </View>
      <View style={styles.row}>
        <DistrictName {...testIdProps('txtDistrict')} style={styles.grey}>
          {course.district_name}
        </DistrictName>
        <CoursePrices course={course} />
      </View>
      {!!code && (
        <KVText {...testIdProps('txtClassCode')} style={styles.grey}>
          {code}
        </KVText>
      )}
      {isRated && (
        <>
          <View style={styles.row}>
            <KVTouchable
              accessibilityRole="link"
              {...testIdProps('btnReview')}
              hitSlop={8}
              disabled={disabled}
              onPress={onReviews}
            >
              <StarRating star={roundHalf(teacher_review?.teacher_review_total_stars || 0)} />
            </KVTouchable>
            {!isPrivate(course) && (
              <View style={styles.places}>
                <KVText size="medium" style={styles.grey}>
                  {placesLine(course, { t, lang })}
                </KVText>
                {!hasPlaces(course) && !course.isReView && <KVText style={styles.full}>{t.full}</KVText>}
              </View>
            )}
          </View>
          <KVTouchable
            accessibilityRole="link"
            {...testIdProps('btnNumReview')}
            hitSlop={8}
            disabled={disabled}
            onPress={onReviews}
          >
            <KVText {...testIdProps('txtNumReview')} style={styles.grey}>
              {reviews} {lang === ENG ? 'Review(s)' : t.reviews}
            </KVText>
          </KVTouchable>
          <View style={styles.row}>
            <StampCount times="X" stamps={stamps || 0} style={styles.grey} />
            <CourseActions {...actions} />
          </View>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { padding: 10, gap: 10, backgroundColor: COLORS.WHITE },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  title: { flex: 1, color: COLORS.GREY_COLOR_PROFILE },
  icon: { width: 25, height: 25 },
  grey: { flexShrink: 1, color: COLORS.GREY_DANK },
  places: { flexShrink: 1, alignItems: 'flex-end' },
  full: { color: COLORS.ORANGE },
})
