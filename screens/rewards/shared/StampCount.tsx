import { Image, StyleSheet, View } from 'react-native'
import type { Numeric } from '@/api/records'
import { IC_MY_STAMP_PROFILE_STUDENT } from '@/app/constants/images'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'

/** What something costs in stamps. */
export const StampCount = ({ stamps, testID }: { stamps: Numeric; testID: string }) => (
  <View style={styles.row}>
    <Image source={IC_MY_STAMP_PROFILE_STUDENT} resizeMode="contain" style={styles.stamp} />
    <KVText size="medium" {...testIdProps(testID)}>
      x {stamps}
    </KVText>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  stamp: { width: 30, height: 30 },
})
