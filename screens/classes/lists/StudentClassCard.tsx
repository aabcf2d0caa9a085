import { StyleSheet, View } from 'react-native'
import type { StudentClass } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { checkNull } from '@/app/constants/utils'
import { StatusMark, enrolmentMark } from '@/screens/shared/StatusMark'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { ClassCard, ClassPicture } from './ClassCard'

type Props = {
  row: StudentClass
  index: number
  button?: { name: string; text: string; onPress: () => void }
  onPress: () => void
}

export function StudentClassCard({ row, index, button, onPress }: Props) {
  const { course_title, code, image, status, price_per_lession, adjust_price_per_lession } = row
  const isAdjusted = !checkNull(adjust_price_per_lession)
  return (
    <ClassCard
      picture={<ClassPicture images={image} />}
      title={course_title}
      index={index}
      buttons={button && [button]}
      onPress={onPress}
    >
      <View style={styles.line}>
        <KVText numberOfLines={1} style={styles.code} {...testIdProps(`txtCode_${index}`)}>
          {code}
        </KVText>
        <KVText style={[styles.price, isAdjusted && styles.struck]} {...testIdProps(`txtPrice_${index}`)}>
          $ {price_per_lession}
        </KVText>
        {isAdjusted && <KVText style={styles.adjusted}>$ {adjust_price_per_lession}</KVText>}
      </View>
      <View style={styles.actions}>
        {button && (
          <KVTouchable style={styles.button} {...testIdProps(`${button.name}_${index}`)} onPress={button.onPress}>
            <KVText style={styles.buttonText}>{button.text}</KVText>
          </KVTouchable>
        )}
        <StatusMark mark={enrolmentMark(status)} style={styles.icon} />
      </View>
    </ClassCard>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  code: { flexGrow: 1, color: COLORS.GREY_COLOR_PROFILE },
  price: { color: COLORS.GREY_DANK },
  struck: { textDecorationLine: 'line-through', textDecorationStyle: 'solid' },
  adjusted: { color: COLORS.ORANGE },
  actions: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'flex-end', gap: 10 },
  button: { flexShrink: 1, padding: 8, borderRadius: 4, backgroundColor: COLORS.ORANGE },
  buttonText: { color: COLORS.WHITE, textAlign: 'center' },
  icon: { width: 35, height: 35 },
})
