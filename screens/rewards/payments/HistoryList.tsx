import type { ReactElement } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { RefreshingList } from '@/screens/shared/RefreshingList'

type Props<Row> = {
  rows: readonly Row[] | undefined
  reload?: () => void
  style?: StyleProp<ViewStyle>
  row: (row: Row, index: number) => ReactElement
}

/** What has been paid or given back, the newest first. */
export const HistoryList = <Row,>({ rows, style, ...list }: Props<Row>) => (
  <RefreshingList
    {...list}
    testID="lstTransaction"
    data={rows}
    style={[styles.list, style]}
    contentContainerStyle={styles.cards}
  />
)

const styles = StyleSheet.create({ list: { backgroundColor: COLORS.GREY }, cards: { gap: 10 } })
