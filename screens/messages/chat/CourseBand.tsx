import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import type { Picture } from '@/app/constants/pictures'
import { useStrings } from '@/app/i18n'
import { DistrictName } from '@/screens/shared/DistrictName'
import { CoursePicture } from '@/ui/CoursePicture'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

type Props = {
  course: { image?: Picture[]; course_title?: string; code?: string; district_name?: string; district?: string }
  isPrivate?: boolean
  onDetail?: () => void
}

/** The class that a room is about. */
export function CourseBand({ course, isPrivate, onDetail }: Props) {
  const t = useStrings()
  const district = course.district_name || course.district
  return (
    <View style={styles.band}>
      <CoursePicture images={course.image} style={styles.picture} />
      <View style={styles.texts}>
        {isPrivate && (
          <KVText size="medium" style={styles.private}>
            {t.privateClass}
          </KVText>
        )}
        <KVText size="medium">{course.course_title}</KVText>
        <KVText size="small">{course.code}</KVText>
        {!!district && <DistrictName>{district}</DistrictName>}
      </View>
      {/* It has its place before the way there is known, or the title would be laid out anew. */}
      <KVTouchable
        {...testIdProps('btnDetail')}
        aria-hidden={!onDetail}
        disabled={!onDetail}
        style={[styles.detail, !onDetail && styles.unknown]}
        onPress={onDetail}
      >
        <KVText>{t.detail}</KVText>
        <Icon name="forward" size={20} color={COLORS.GREY_DANK} />
      </KVTouchable>
    </View>
  )
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10, backgroundColor: COLORS.WHITE },
  // Of one shape before the picture has come, too.
  picture: { width: '30%', aspectRatio: 4 / 3, borderRadius: 4, backgroundColor: COLORS.GREY },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  private: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    color: COLORS.WHITE,
    backgroundColor: COLORS.YELLOW_SEARCH,
  },
  detail: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  unknown: { opacity: 0 },
})
