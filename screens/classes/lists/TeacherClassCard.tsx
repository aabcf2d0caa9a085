import { Image, StyleSheet, View } from 'react-native'
import type { OngoingClass, TeacherClass } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { IC_LOUD_SPEAKER, IC_LOUD_SPEAKER_WHITE, IC_SHARE } from '@/app/constants/images'
import { checkNull } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { isPrivate } from '@/app/rules/course'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { shareCourse } from '@/ui/share'
import { testIdProps } from '@/ui/testIdProps'
import { ClassCard } from './ClassCard'
import { TeacherClassPicture } from './TeacherClassPicture'

type Props = {
  row: TeacherClass | OngoingClass
  index: number
  /** A class that is still offered can be shared, and its price lowered. */
  isOffered?: boolean
  onPress: () => void
}

export function TeacherClassCard({ row, index, isOffered = false, onPress }: Props) {
  const t = useStrings()
  const { number_student_registration: registered, adjust_price } = row
  const share = { text: t.share, onPress: () => shareCourse(row) }
  const isPromoted = isOffered && row.can_adjust_price
  const cells = [
    { label: t.expiry_day, value: row.end_day },
    {
      label: t.registed,
      value: isPrivate(row) ? registered : [registered, row.vacancy].map(figure => figure ?? '–').join('/'),
    },
  ]
  return (
    <ClassCard
      picture={<TeacherClassPicture row={row} />}
      title={row.course_title}
      index={index}
      buttons={isOffered ? [share] : []}
      onPress={onPress}
      style={isPromoted && styles.promoted}
      corner={
        isPromoted && (
          <View style={styles.badge}>
            <Image source={IC_LOUD_SPEAKER_WHITE} resizeMode="contain" style={styles.speaker} />
          </View>
        )
      }
    >
      <View style={styles.line}>
        <KVText numberOfLines={1} style={styles.code}>
          {row.code}
        </KVText>
        <KVText size="medium" style={styles.price} {...testIdProps(`txtPrice_${index}`)}>
          $ {row.price}
        </KVText>
      </View>
      <View style={styles.cells}>
        {cells.map(({ label, value }, at) => (
          <View key={at} style={[styles.cell, at > 0 && styles.divided]}>
            <KVText numberOfLines={1} style={styles.grey}>
              {label}
            </KVText>
            <KVText numberOfLines={1}>{value}</KVText>
          </View>
        ))}
      </View>
      {isOffered && (
        <View style={styles.foot}>
          {!isPromoted && !checkNull(adjust_price) && (
            <View style={styles.tag}>
              <Image source={IC_LOUD_SPEAKER} resizeMode="contain" style={styles.speaker} />
              <KVText style={styles.price}>$ {adjust_price}</KVText>
            </View>
          )}
          <KVTouchable
            hitSlop={8}
            accessibilityLabel={share.text}
            {...testIdProps(`btnShare${index}`)}
            onPress={share.onPress}
          >
            <Image source={IC_SHARE} resizeMode="contain" style={styles.share} />
          </KVTouchable>
        </View>
      )}
    </ClassCard>
  )
}

const styles = StyleSheet.create({
  promoted: {
    borderWidth: 3,
    borderColor: COLORS.BLUE,
    backgroundColor: COLORS.COLOR_LIGHT_GREEN,
    boxShadow: `0px 0px 8px ${COLORS.GREEN}`,
  },
  grey: { color: COLORS.GREY_DANK },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  code: {
    flexShrink: 1,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: COLORS.BLUE,
    color: COLORS.WHITE,
  },
  price: { color: COLORS.BLUE, fontWeight: 'bold' },
  cells: { flexDirection: 'row', gap: 8 },
  cell: { flex: 1, alignItems: 'center', gap: 2 },
  divided: { borderLeftWidth: 1, borderColor: COLORS.GREY_DANK },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 10 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: COLORS.BLUE,
  },
  speaker: { width: 18, height: 18 },
  share: { width: 25, height: 25 },
  badge: { padding: 5, borderBottomLeftRadius: 8, backgroundColor: COLORS.BLUE },
})
