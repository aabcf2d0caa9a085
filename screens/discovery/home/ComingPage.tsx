import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useSlice } from '@/state/useSlice'
import { KVEmptyView } from '@/ui/KVEmptyView'

/** Stands for a home page that the phone doesn't hold: it is on its way, there is none, or it could not be had. */
export function ComingPage() {
  const { answered, cause } = useSlice('getHomePage')
  return (
    <View style={styles.space}>
      {answered || cause ? (
        <KVEmptyView message={cause} bgc={COLORS.GREY} />
      ) : (
        <ActivityIndicator testID="comingPage" size="large" color={COLORS.ORANGE} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ space: { justifyContent: 'center', height: 300, paddingHorizontal: 30 } })
