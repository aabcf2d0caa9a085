import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { Chip, chipTextSize } from '@/ui/Chip'
import { isChosen, toggled } from './choices'

type Props<Value> = {
  options: readonly { value: Value; label: string }[]
  chosen: readonly Value[]
  onChange: (chosen: Value[]) => void
}

/** Chips to choose any number of, four in a row. */
export const ChipGrid = <Value extends string | number>({ options, chosen, onChange }: Props<Value>) => {
  const textSize = chipTextSize(options.map(({ label }) => label))
  return (
    <View style={styles.grid}>
      {options.map(({ value, label }) => (
        <Chip
          key={value}
          text={label}
          textSize={textSize}
          checked={isChosen(chosen, value)}
          checkedColor={COLORS.ORANGE}
          uncheckedColor={COLORS.GREY}
          onPress={() => onChange(toggled(chosen, value))}
        />
      ))}
    </View>
  )
}

// As wide as four chips with their margins.
const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 15 } })
