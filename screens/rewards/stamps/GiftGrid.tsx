import { StyleSheet } from 'react-native'
import { RefreshingList } from '@/screens/shared/RefreshingList'
import { GiftCell, type GiftCellProps } from './GiftCell'

type Props<Row> = { rows: readonly Row[] | undefined; reload: () => void; cell: (row: Row) => GiftCellProps }

/** Gifts, two in a row. */
export const GiftGrid = <Row,>({ rows, reload, cell }: Props<Row>) => (
  <RefreshingList
    data={rows}
    reload={reload}
    numColumns={2}
    contentContainerStyle={!!rows?.length && styles.grid}
    columnWrapperStyle={styles.row}
    row={row => <GiftCell {...cell(row)} />}
  />
)

const styles = StyleSheet.create({ grid: { gap: 20, padding: 10 }, row: { gap: 20 } })
