import { ActivityIndicator, Image, StyleSheet, View } from 'react-native'
import type { RosterStudent } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { IC_ARROW_RIGHT_GARY, IC_SWAP_HISTORY_PROFILE_TEACHER } from '@/app/constants/images'
import { normalize } from '@/app/constants/layout'
import { words } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import type { RosterLesson } from '@/screens/shared/lessonSwap'
import { Portrait } from '@/screens/shared/Portrait'
import { KVText } from '@/ui/KVText'
import { SwipeableRow } from '@/ui/SwipeableRow'
import { useStudentActions } from './useStudentActions'

type Props = {
  lesson: RosterLesson
  student: RosterStudent
  onCheckedIn: () => void
}

/** One student of a lesson. Those who have come from another bear a mark; for those who have moved away it says where to. */
export function StudentRow({ lesson, student, onCheckedIn }: Props) {
  const t = useStrings()
  const { actions, isCheckingIn } = useStudentActions(lesson, student, onCheckedIn)
  const { first_name, last_name, avatar, is_swap, swap_to, swap_course_title, swap_time } = student
  return (
    <SwipeableRow size={70} actions={actions}>
      <View style={styles.card}>
        <Portrait path={avatar} size={70} />
        <View style={styles.texts}>
          <KVText numberOfLines={1} style={styles.name}>
            {words(first_name, last_name)}
          </KVText>
          {!!swap_to && !!swap_course_title && (
            <KVText numberOfLines={1} style={styles.moved}>
              {swap_course_title}
            </KVText>
          )}
          {!!swap_to && (
            <KVText numberOfLines={1} style={styles.moved}>
              {t.swapped_to + (swap_time ?? '')}
            </KVText>
          )}
        </View>
        {isCheckingIn ? (
          <ActivityIndicator size="small" color={COLORS.GREY_DANK} />
        ) : (
          <Image source={IC_ARROW_RIGHT_GARY} style={styles.arrow} />
        )}
        {is_swap && lesson.is_swap_class && !swap_to && (
          <Image source={IC_SWAP_HISTORY_PROFILE_TEACHER} style={styles.mark} />
        )}
      </View>
    </SwipeableRow>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginLeft: 10,
    paddingRight: 10,
    borderTopLeftRadius: 35,
    borderBottomLeftRadius: 35,
    backgroundColor: COLORS.WHITE,
  },
  texts: { flex: 1, alignItems: 'center', gap: 2 },
  name: { fontSize: 18, fontWeight: 'bold' },
  moved: { fontSize: normalize(1.5), textDecorationLine: 'underline', color: COLORS.BLUE_DARK },
  arrow: { width: 10, height: 10 },
  mark: { position: 'absolute', top: 5, right: 5, width: 20, height: 20 },
})
