import { StyleSheet, View } from 'react-native'
import type { PaymentMethodOption } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { serverPicture } from '@/app/constants/config'
import { useStrings } from '@/app/i18n'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { KVImage } from '@/ui/KVImage'
import { KVText } from '@/ui/KVText'
import { RadioRow } from './RadioRow'

type Props = {
  methods: PaymentMethodOption[]
  /** The chosen one's position. */
  chosen: number | undefined
  onChoose: (position: number) => void
}

/** The providers, two to a line. */
export function MethodGrid({ methods, chosen, onChoose }: Props) {
  const t = useStrings()
  return (
    <>
      <SectionHeading text={t.payment_method_create_course} />
      <View role="radiogroup" style={styles.grid}>
        {methods.map(({ name, path }, position) => (
          <RadioRow
            key={position}
            testID={`btnPayment${position}`}
            text={name}
            checked={position === chosen}
            onPress={() => onChoose(position)}
            style={styles.tile}
          >
            <KVImage source={serverPicture(path)} style={styles.logo} />
          </RadioRow>
        ))}
      </View>
      <KVText numberOfLines={3} style={styles.note}>
        {t.youWillBeRedirectedToPayPalToCompletePayment}
      </KVText>
    </>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 10 },
  tile: {
    width: '48.5%',
    padding: 10,
    borderWidth: 1,
    borderColor: COLORS.GREY_DANK,
    borderRadius: 4,
    backgroundColor: COLORS.WHITE,
  },
  logo: { flex: 1, aspectRatio: 1, maxHeight: 120 },
  note: { color: COLORS.GREY_COLOR_PROFILE },
})
