import { StyleSheet } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { CollapsibleGroup, type CollapsibleGroupProps } from './CollapsibleGroup'

type Props = CollapsibleGroupProps & {
  /** Lays the content out in centred rows in place of a plain grey block. */
  isRectangle?: boolean
}

export const KVCollapsibleRow = ({ isRectangle, ...group }: Props) => (
  <CollapsibleGroup {...group} contentStyle={isRectangle ? styles.rows : styles.block} />
)

const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingVertical: 5 },
  block: { backgroundColor: COLORS.GREY },
})
