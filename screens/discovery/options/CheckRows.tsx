import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_CHECK_ORANGE, IC_UNCHECK_ORANGE } from '@/app/constants/images'
import { isChosen, toggled } from '@/screens/shared/form/choices'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

type Props<Value> = {
  title?: string
  options: readonly { value: Value; label: string }[]
  chosen: readonly Value[]
  onChange: (chosen: Value[]) => void
  /** At most one is chosen; pressing it again leaves none. */
  single?: boolean
  /** Of the options. */
  color?: string
  testID: (position: number, label: string) => string
}

export const CheckRows = <Value,>({
  title,
  options,
  chosen,
  onChange,
  single,
  testID,
  color = COLORS.GREY_COLOR_PROFILE,
}: Props<Value>) => (
  <View style={styles.rows}>
    {title && (
      <KVText size="medium" style={styles.title}>
        {title}
      </KVText>
    )}
    {options.map(({ value, label }, position) => {
      const checked = isChosen(chosen, value)
      return (
        <KVTouchable
          key={label}
          {...testIdProps(testID(position, label))}
          accessibilityRole="checkbox"
          aria-checked={checked}
          style={styles.row}
          onPress={() => onChange(toggled(single && !checked ? [] : chosen, value))}
        >
          <KVText size="normal" style={[styles.label, { color }]}>
            {label}
          </KVText>
          <Image source={checked ? IC_CHECK_ORANGE : IC_UNCHECK_ORANGE} resizeMode="contain" style={styles.mark} />
        </KVTouchable>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  rows: { paddingHorizontal: 15 },
  title: { paddingTop: 10, color: COLORS.ORANGE },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: 10 },
  label: { flex: 1 },
  mark: { width: 20, height: 20 },
})
