import { Image, StyleSheet, View } from 'react-native'
import type { OngoingClass, TeacherClass } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { serverPicture } from '@/app/constants/config'
import { IC_SEE_VIEW } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { StatusMark, classMark } from '@/screens/shared/StatusMark'
import { CoursePicture } from '@/ui/CoursePicture'
import { KVImage } from '@/ui/KVImage'
import { KVText } from '@/ui/KVText'

/** A class's picture with its status, and how often its page was seen. */
export function TeacherClassPicture({ row }: { row: TeacherClass | OngoingClass }) {
  const t = useStrings()
  const isOngoing = 'path' in row
  return (
    <>
      <View>
        {isOngoing ? (
          <KVImage source={row.path && serverPicture(row.path)} resizeMode="cover" style={styles.cropped} />
        ) : (
          <CoursePicture images={row.image} style={styles.whole} />
        )}
        <StatusMark mark={classMark(isOngoing ? { status: row.status } : row)} style={styles.status} />
      </View>
      <View style={styles.views}>
        <Image source={IC_SEE_VIEW} resizeMode="contain" style={styles.eye} />
        <KVText accessibilityLabel={`${t.views}: ${row.total_view}`} style={styles.count}>
          {row.total_view}
        </KVText>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  whole: { width: '100%', backgroundColor: COLORS.GREY },
  cropped: { width: '100%', height: 110 },
  status: {
    position: 'absolute',
    right: 5,
    bottom: 5,
    width: 30,
    height: 30,
    borderRadius: 15,
    backgroundColor: COLORS.WHITE,
  },
  views: { flexDirection: 'row', alignItems: 'center', gap: 5, padding: 5 },
  eye: { width: 20, height: 20 },
  count: { color: COLORS.GREY_DANK },
})
