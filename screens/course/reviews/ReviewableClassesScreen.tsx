import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getListCourseCanReview } from '@/tasks'
import { CoursePicture } from '@/ui/CoursePicture'
import { KVButton } from '@/ui/KVButton'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { ACTION_REVIEW } from '../shared/review'

/** The classes that wait for the student's review. */
export function ReviewableClassesScreen() {
  const t = useStrings()
  const navigation = useNavigation()
  const classes = useAnswer(getListCourseCanReview, {})

  return (
    <ScreenFrame
      title={t.review_new_key}
      footer={
        <View style={styles.footer}>
          <KVButton
            isStudent
            text={t.view_all_my_review}
            onPress={() => navigation.navigate(SCREENS.AllReviewStudent)}
          />
        </View>
      }
    >
      <RefreshingList
        testID="lstMyReview"
        from={classes}
        // A class that stamps have paid for isn't rated.
        data={classes.answer?.filter(({ is_redeem }) => !is_redeem)}
        style={styles.list}
        row={taken => (
          <KVTouchable
            style={styles.row}
            onPress={() =>
              navigation.navigate(SCREENS.ReviewAClassStudent, { params: { ...taken, type: ACTION_REVIEW } })
            }
          >
            <CoursePicture images={taken.image} style={styles.picture} />
            <View style={styles.texts}>
              <KVText size="medium">{taken.course_title}</KVText>
              <View style={styles.button}>
                <KVText style={styles.white}>{t.submit_rating}</KVText>
              </View>
            </View>
          </KVTouchable>
        )}
      />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  list: { backgroundColor: COLORS.GREY },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 8, backgroundColor: COLORS.WHITE },
  picture: { width: '40%' },
  texts: { flex: 1, gap: 10, padding: 10 },
  button: {
    alignSelf: 'flex-start',
    paddingVertical: 8,
    paddingHorizontal: 15,
    borderRadius: 4,
    backgroundColor: COLORS.ORANGE,
  },
  white: { color: COLORS.WHITE },
  footer: { padding: 10, backgroundColor: COLORS.WHITE },
})
