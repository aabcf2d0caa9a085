import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Numeric } from '@/api/records'
import { StampCount } from '@/screens/shared/StampCount'
import { testIdProps } from '@/ui/testIdProps'

type Props = { stamps: Numeric; below?: ReactNode; children: ReactNode }

/** What a gift costs, on the left, and how many of it there are. */
export const GiftFigures = ({ stamps, below, children }: Props) => (
  <View style={styles.row}>
    <View style={styles.side}>
      <StampCount stamps={stamps} pictureSize={30} size="medium" {...testIdProps('txtStamps')} />
      {below}
    </View>
    <View style={[styles.side, styles.right]}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 10, paddingHorizontal: 10 },
  side: { flexShrink: 1, gap: 6 },
  right: { alignItems: 'flex-end' },
})
