import { ActivityIndicator, Modal, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'

/** Dims the whole screen while a request runs. Nothing but the end of the request closes it. */
export const KVLoading = ({ loading }: { loading: boolean }) => (
  <Modal visible={loading} transparent animationType="fade" statusBarTranslucent onRequestClose={() => {}}>
    <View style={styles.backdrop}>
      <ActivityIndicator size="large" color={COLORS.WHITE} />
    </View>
  </Modal>
)

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
})
