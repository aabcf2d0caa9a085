import type { ReactElement } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import type { From } from '@/screens/shared/page/useAnswer'

type Props<Row> = {
  from: From<Row[]>
  style?: StyleProp<ViewStyle>
  row: (row: Row, index: number) => ReactElement
}

/** What has been paid or given back, the newest first. */
export const HistoryList = <Row,>({ style, ...list }: Props<Row>) => (
  <RefreshingList {...list} testID="lstTransaction" style={[styles.list, style]} contentContainerStyle={styles.cards} />
)

const styles = StyleSheet.create({ list: { backgroundColor: COLORS.GREY }, cards: { gap: 10 } })
