import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { PaymentMethodOption } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { serverPicture } from '@/app/constants/config'
import type { FieldMeta } from '@/ui/field'
import { FieldError } from '@/ui/FieldError'
import { KVImage } from '@/ui/KVImage'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

type Props = {
  method: PaymentMethodOption
  isChosen: boolean
  error: FieldMeta
  onPress: () => void
  /** The account, which only the chosen method shows. */
  children: ReactNode
}

/** One way by which a tutor can be paid. */
export const MethodRow = ({ method, isChosen, error, onPress, children }: Props) => (
  <View style={styles.method}>
    <KVTouchable
      accessibilityRole="radio"
      accessibilityLabel={method.label}
      aria-checked={isChosen}
      {...testIdProps(`btnMethod${method.id}`)}
      style={styles.line}
      onPress={onPress}
    >
      <View style={[styles.dot, isChosen && styles.chosen]} />
      {method.path ? (
        <KVImage source={serverPicture(method.path)} style={styles.picture} />
      ) : (
        <KVText style={styles.label}>{method.label}</KVText>
      )}
    </KVTouchable>
    <FieldError meta={error} />
    {isChosen && children}
  </View>
)

const styles = StyleSheet.create({
  method: { gap: 10, marginBottom: 10, paddingHorizontal: 10, paddingBottom: 10, backgroundColor: COLORS.WHITE },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, height: 60 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: COLORS.GREY_DANK },
  chosen: { backgroundColor: COLORS.BLUE },
  picture: { width: 60, height: 60 },
  label: { color: COLORS.GREY_DANK },
})
