import { StyleSheet, View } from 'react-native'
import type { Numeric } from '@/api/records'
import { ENG } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { roundHalf } from '@/app/constants/utils'
import { useLanguage, useStrings } from '@/app/i18n'
import { isPrivate, placesLine } from '@/app/rules/course'
import { DistrictName } from '@/screens/shared/DistrictName'
import { StampCount } from '@/screens/shared/StampCount'
import { KVText } from '@/ui/KVText'
import { StarRating } from '@/ui/StarRating'
import { testIdProps } from '@/ui/testIdProps'
import { CoursePrices } from './CoursePrices'
import { firstClass, pricedLessons, type ShownCourse } from './shownCourse'

type Props = {
  course: ShownCourse
  /** Of the class that the student takes; the first one's, if left out. */
  district?: string
  code?: string
  /** Its day and times, where a single one is taken. */
  lesson?: string
  /** What a course for stamps costs. */
  stamps?: Numeric
}

/** What a student is about to take, where and when, and what it costs. */
export function CourseSummaryCard({ course, district, code, lesson, stamps }: Props) {
  const t = useStrings()
  const lang = useLanguage()
  const lessons = pricedLessons(course)
  return (
    <View style={styles.card}>
      <View style={styles.place}>
        <DistrictName size="medium" style={styles.grey}>
          {district ?? course.district_name}
        </DistrictName>
        <KVText size="medium" style={styles.grey}>
          {code ?? firstClass(course)?.code}
        </KVText>
      </View>
      <KVText {...testIdProps('txtCourseClassTitle')} size="large" numberOfLines={3}>
        {course.course_title}
      </KVText>
      {!!lesson && (
        <KVText {...testIdProps('txtLesson')} size="medium">
          {lesson}
        </KVText>
      )}
      <View style={styles.row}>
        {course.is_redeem ? (
          <KVText size="medium">{`${lessons}${lang === ENG ? ' ' : ''}${t.lesson_home_page}`}</KVText>
        ) : (
          <CoursePrices course={course} atZero="amount" style={styles.prices} />
        )}
        {!isPrivate(course) && (
          <KVText size="medium" style={styles.grey}>
            {placesLine(course, { t, lang })}
          </KVText>
        )}
      </View>
      {/* A chat knows neither of these. */}
      {course.CourseClass && (
        <View style={styles.row}>
          <StampCount stamps={(course.is_redeem ? stamps : course.gift_stamp) || 0} size="medium" style={styles.grey} />
          <StarRating star={roundHalf(course.teacher_review?.teacher_review_total_stars || 0)} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 10, backgroundColor: COLORS.WHITE },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  grey: { flexShrink: 1, color: COLORS.GREY_DANK },
  prices: { alignItems: 'flex-start' },
})
