import { useEffect, useState } from 'react'
import { ActivityIndicator, Animated, Modal, StyleSheet } from 'react-native'
import { COLORS } from '@/app/constants/colors'

/** Covers the whole screen while a request runs. Nothing but the end of the request closes it. */
export const KVLoading = ({ loading }: { loading: boolean }) => (
  <Modal visible={loading} transparent animationType="fade" statusBarTranslucent onRequestClose={() => {}}>
    <Backdrop />
  </Modal>
)

/** Most answers come before anybody waits: until then the page keeps its light, so that it doesn't flicker. */
const SOON = 300

function Backdrop() {
  const [shown] = useState(() => new Animated.Value(0))
  useEffect(() => {
    Animated.timing(shown, { toValue: 1, delay: SOON, duration: 200, useNativeDriver: false }).start()
  }, [shown])
  return (
    <Animated.View style={[styles.backdrop, { opacity: shown }]}>
      <ActivityIndicator size="large" color={COLORS.WHITE} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
})
