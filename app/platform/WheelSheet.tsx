import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { normalize } from '@/app/constants/layout'
import { Sheet } from './Sheet'
import { Touchable } from './Touchable'

type Props = {
  visible: boolean
  onClose: () => void
  doneText: string
  /** The chevrons that some wheels have before the Done button; no form uses them to go to its next field. */
  chevrons?: boolean
  children: ReactNode
}

/** Holds a wheel of iOS at the lower edge of the screen, under a bar with a Done button. */
export const WheelSheet = ({ visible, onClose, doneText, chevrons, children }: Props) => (
  <Sheet visible={visible} onClose={onClose} style={styles.panel}>
    <View style={styles.bar}>
      {chevrons && (
        <View style={styles.chevrons}>
          <View style={[styles.chevron, styles.up]} />
          <View style={[styles.chevron, styles.down]} />
        </View>
      )}
      <Touchable testID="btnDone" hitSlop={4} onPress={onClose}>
        <Text allowFontScaling={false} style={styles.done}>
          {doneText}
        </Text>
      </Touchable>
    </View>
    <View style={styles.wheel}>{children}</View>
  </Sheet>
)

const styles = StyleSheet.create({
  panel: { maxWidth: '100%', borderTopLeftRadius: 0, borderTopRightRadius: 0, backgroundColor: '#D0D4DB' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: 44,
    paddingHorizontal: 10,
    borderTopWidth: 0.5,
    borderTopColor: '#919498',
    backgroundColor: '#EFF1F2',
  },
  done: { color: '#007AFE', fontWeight: 'bold', fontSize: normalize(1.8) },
  chevrons: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 20, paddingLeft: 10 },
  chevron: { width: 15, height: 15, borderTopWidth: 1.5, borderLeftWidth: 1.5, borderColor: '#D0D4DB' },
  up: { marginTop: 8, transform: [{ rotate: '45deg' }] },
  down: { marginBottom: 8, transform: [{ rotate: '225deg' }] },
  wheel: { height: 215, justifyContent: 'center' },
})
