import { StyleSheet, View } from 'react-native'

type Props = {
  count: number
  page: number
  /** Of the shown page's dot. */
  color?: string
}

/** Which page of a row that is swiped page by page is shown. */
export const PageDots = ({ count, page, color = '#007aff' }: Props) => (
  <View role="img" aria-label={`${page + 1} / ${count}`} style={styles.row}>
    {Array.from({ length: count }, (_, position) => (
      <View key={position} style={[styles.dot, position === page && { backgroundColor: color }]} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
})
