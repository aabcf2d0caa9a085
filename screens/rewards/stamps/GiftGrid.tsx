import { StyleSheet } from 'react-native'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import type { From } from '@/screens/shared/page/useAnswer'
import { GiftCell, type GiftCellProps } from './GiftCell'

type Props<Row> = { from: From<Row[]>; cell: (row: Row) => GiftCellProps }

/** Gifts, two in a row. */
export const GiftGrid = <Row,>({ from, cell }: Props<Row>) => (
  <RefreshingList
    from={from}
    numColumns={2}
    contentContainerStyle={!!from.answer?.length && styles.grid}
    columnWrapperStyle={styles.row}
    row={row => <GiftCell {...cell(row)} />}
  />
)

const styles = StyleSheet.create({ grid: { gap: 20, padding: 10 }, row: { gap: 20 } })
