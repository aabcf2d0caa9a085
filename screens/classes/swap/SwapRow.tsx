import { StyleSheet, View } from 'react-native'
import type { LessonSwap } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { Portrait } from '@/screens/shared/Portrait'
import { useRole } from '@/state/roles'
import { CoursePicture } from '@/ui/CoursePicture'
import { KVText } from '@/ui/KVText'
import { FromTo } from './FromTo'

/** A lesson that was given up for another; teachers also see by whom. */
export function SwapRow({ swap, color }: { swap: LessonSwap; color: string }) {
  const { isStudent } = useRole()
  return (
    <View style={styles.swap}>
      <View style={styles.course}>
        <CoursePicture images={swap.course_image} style={styles.picture} />
        <View style={styles.texts}>
          <KVText size={isStudent ? 'large' : 'small'} numberOfLines={3}>
            {swap.course_title}
          </KVText>
          <KVText size={isStudent ? 'medium' : 'small'}>{swap.code}</KVText>
        </View>
        {!isStudent && (
          <View style={styles.student}>
            <Portrait path={swap.student_image} size={50} />
            <KVText style={styles.name}>{swap.student}</KVText>
          </View>
        )}
      </View>
      <FromTo
        from={{ day: swap.start_day_from, times: swap.start_time }}
        to={{ day: swap.start_day_to, times: swap.end_time }}
        color={color}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  swap: { marginBottom: 10, backgroundColor: COLORS.WHITE },
  course: { flexDirection: 'row', alignItems: 'center' },
  picture: { height: 70, backgroundColor: COLORS.GREY },
  texts: { flex: 1, gap: 4, padding: 8 },
  student: { alignItems: 'center', gap: 4, width: '25%', padding: 5 },
  name: { textAlign: 'center' },
})
