import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useLanguage, useStrings } from '@/app/i18n'
import { adjustedPriceLine, isAdjusted, priceLine } from '@/app/rules/course'
import { KVText } from '@/ui/KVText'
import { pricedLessons, type ShownCourse } from './shownCourse'

type Props = {
  course: ShownCourse
  /** How a course reduced to nothing names its price. */
  atZero?: 'lessons' | 'amount'
  style?: StyleProp<ViewStyle>
}

/** What a course costs, and for how many lessons; a reduced price stands under the struck one. */
export function CoursePrices({ course, atZero = 'lessons', style }: Props) {
  const language = { t: useStrings(), lang: useLanguage() }
  const lessons = pricedLessons(course)
  const adjusted = adjustedPriceLine(course, lessons, language, atZero)
  return (
    <View style={[styles.prices, style]}>
      <KVText size="medium" style={[styles.price, isAdjusted(course) && styles.struck]}>
        {priceLine(course, lessons, language)}
      </KVText>
      {adjusted && (
        <KVText size="medium" style={styles.adjusted}>
          {adjusted}
        </KVText>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  prices: { flexShrink: 1, alignItems: 'flex-end' },
  price: { color: COLORS.GREY_COLOR_PROFILE },
  struck: { textDecorationLine: 'line-through', textDecorationStyle: 'solid' },
  adjusted: { color: COLORS.ORANGE },
})
