import { StyleSheet } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { CollapsibleGroup, type CollapsibleGroupProps } from './CollapsibleGroup'

export const KVCollapsibleWrapRow = (group: CollapsibleGroupProps) => (
  <CollapsibleGroup {...group} contentStyle={styles.rows} />
)

const styles = StyleSheet.create({
  rows: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    paddingVertical: 5,
    backgroundColor: COLORS.WHITE,
  },
})
