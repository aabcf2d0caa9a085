import { StyleSheet, View } from 'react-native'
import type { PaymentMethodOption } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { serverPicture } from '@/app/constants/config'
import { KVImage } from '@/ui/KVImage'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

type Props = {
  methods: PaymentMethodOption[]
  chosen: PaymentMethodOption | undefined
  onChoose: (method: PaymentMethodOption) => void
}

/** With whom a listing plan can be paid, two to a line. */
export const ProviderGrid = ({ methods, chosen, onChoose }: Props) => (
  <View role="radiogroup" style={styles.grid}>
    {methods.map((method, position) => (
      <KVTouchable
        key={position}
        {...testIdProps(`btnPaySelect${position}`)}
        accessibilityRole="radio"
        accessibilityLabel={method.name}
        aria-checked={method === chosen}
        style={[styles.tile, method === chosen && styles.chosen]}
        onPress={() => onChoose(method)}
      >
        <KVImage source={serverPicture(method.path)} style={styles.logo} />
      </KVTouchable>
    ))}
  </View>
)

const styles = StyleSheet.create({
  // Unstretched: a phone would take a square's height from its row.
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    rowGap: 10,
  },
  tile: {
    width: '48.5%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: COLORS.GREY_DANK,
    borderRadius: 4,
  },
  chosen: { borderColor: COLORS.BLUE, backgroundColor: COLORS.GREY_CHAT },
  logo: { width: '80%', aspectRatio: 1 },
})
