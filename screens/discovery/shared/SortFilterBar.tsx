import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_FILTER_INACTIVE, IC_SORT_ACTIVE } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

type Entry = { testID: string; onPress: () => void }

/** Leads from a list of courses to the screens that order and narrow it. */
export function SortFilterBar({ sort, filter }: { sort: Entry; filter: Entry }) {
  const t = useStrings()
  const entries = [
    { ...sort, icon: IC_SORT_ACTIVE, text: t.sort, color: COLORS.ORANGE },
    { ...filter, icon: IC_FILTER_INACTIVE, text: t.filter, color: COLORS.GREY_DANK },
  ]
  return (
    <View style={styles.bar}>
      {entries.map(({ testID, onPress, icon, text, color }) => (
        <KVTouchable key={testID} {...testIdProps(testID)} style={styles.entry} onPress={onPress}>
          <Image source={icon} resizeMode="contain" style={styles.icon} />
          <KVText size="medium" style={{ color }}>
            {text}
          </KVText>
        </KVTouchable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderBottomWidth: 1, borderColor: COLORS.GREY, backgroundColor: COLORS.WHITE },
  entry: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 44, gap: 5 },
  icon: { width: 30, height: 20 },
})
