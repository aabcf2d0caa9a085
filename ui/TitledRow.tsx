import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { FieldDivider, FieldTitle } from './FieldTitle'

export type TitledRowProps = {
  title?: string
  isStudent?: boolean
  isRequired?: boolean
  /** The title's share of the row. */
  flexViewTitle?: number
  disable?: boolean
}

/** A form row: its title, a line in the role's colour, and a control that opens something. */
export const TitledRow = ({
  flexViewTitle = 0.35,
  disable,
  beside,
  children,
  ...title
}: TitledRowProps & { beside?: ReactNode; children: ReactNode }) => (
  <View style={[styles.row, disable && styles.disabled]}>
    <View style={{ flex: flexViewTitle }}>
      <FieldTitle {...title}>{beside}</FieldTitle>
    </View>
    <FieldDivider isStudent={title.isStudent} />
    <View style={styles.control}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 40,
    borderWidth: 1,
    borderColor: COLORS.GREY_DANK,
    borderRadius: 4,
    backgroundColor: COLORS.WHITE,
    overflow: 'hidden',
  },
  disabled: { backgroundColor: '#e3e8f3' },
  // The row is 40 high with its border.
  control: { flex: 0.6, marginVertical: -1 },
})
