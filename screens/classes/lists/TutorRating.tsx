import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getTeacherCancelNumberLate } from '@/tasks'
import { KVText } from '@/ui/KVText'

/** Reminds a tutor what a cancelled class costs. */
export function TutorRating() {
  const t = useStrings()
  const { answer, isOld, cause } = useAnswer(getTeacherCancelNumberLate, {}, { quiet: true })
  // A class may have been cancelled since.
  const rating = isOld && cause ? undefined : answer
  const stars = rating ? rating.teacher_review?.teacher_review_total_stars || '0' : '–'
  return (
    <View style={styles.box}>
      <KVText size="medium" style={styles.text}>
        {t.late_cancel_record}
        {stars}
      </KVText>
      <KVText numberOfLines={5} style={styles.text}>
        {t.create_class_function_will_be_suspended}
      </KVText>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { gap: 4, padding: 10, backgroundColor: COLORS.GREY_COLOR_PROFILE },
  text: { color: COLORS.WHITE },
})
