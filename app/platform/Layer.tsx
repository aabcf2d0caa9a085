import { useLayoutEffect, type ReactNode } from 'react'
import { Keyboard, Modal, StyleSheet, View } from 'react-native'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { FullWindowOverlay } from 'react-native-screens'
import { device } from './device'
import { Outdated } from './Touchable'

/**
 * Covers the whole screen. On iOS it is a window of its own, because a modal can't open while the system's
 * picture picker is still closing. Whoever has it open can go on with it, whatever becomes of the page beneath.
 */
export function Layer({ onBack, children }: { onBack: () => void; children: ReactNode }) {
  // An iPhone's keyboard would stay above it. A text box within takes the focus only after this.
  useLayoutEffect(() => {
    if (device.isIos) Keyboard.dismiss()
  }, [])
  const content = (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <Outdated value={false}>{children}</Outdated>
    </SafeAreaProvider>
  )
  return device.isIos ? (
    <FullWindowOverlay>
      <View style={StyleSheet.absoluteFill}>{content}</View>
    </FullWindowOverlay>
  ) : (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
      {content}
    </Modal>
  )
}
