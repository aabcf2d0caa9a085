import { StyleSheet, View } from 'react-native'
import type { Review } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { checkNull, roundHalf } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { KVText } from '@/ui/KVText'
import { StarRating } from '@/ui/StarRating'
import { testIdProps } from '@/ui/testIdProps'

type Props = {
  review: Review
  /** Its place in the list. */
  index: number
  /** Who wrote it, or what about. */
  heading?: string
  /** What is known besides. */
  note?: string
}

/** What a student thinks of a class. */
export function ReviewRow({ review: { star, content, time }, index, heading, note }: Props) {
  const t = useStrings()
  const remark = !checkNull(note) && <KVText style={!heading && styles.alone}>{note}</KVText>
  return (
    <View style={styles.row}>
      <View style={styles.head}>
        {heading ? (
          <KVText {...testIdProps(`txtName${index}`)} size="medium" style={styles.heading}>
            {heading}
          </KVText>
        ) : (
          remark
        )}
        <StarRating star={roundHalf(star || 0)} size={20} />
      </View>
      {!!heading && remark}
      {!checkNull(content) && (
        <KVText {...testIdProps(`txtComment${index}`)} numberOfLines={3} style={styles.grey}>
          {`${t.comment}: ${content}`}
        </KVText>
      )}
      <KVText {...testIdProps(`txtMoment${index}`)} style={[styles.grey, styles.time]}>
        {time}
      </KVText>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { gap: 6, marginBottom: 8, padding: 10, backgroundColor: COLORS.WHITE },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  heading: { flex: 1, color: COLORS.GREY_COLOR_PROFILE },
  alone: { flex: 1 },
  grey: { color: COLORS.GREY_DANK },
  time: { textAlign: 'right' },
})
