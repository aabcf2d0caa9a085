import { useState, type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import type { CameraProps, QrScannerProps } from './types'

/** What the scanners of a phone and of a browser have in common. */
export function scannerWith(Camera: ComponentType<CameraProps>) {
  function Scan({ onCode, refused }: Omit<QrScannerProps, 'active'>) {
    const [isRefused, setRefused] = useState(false)
    const [seen] = useState(() => new Set<string>())
    const see = (text: string) => {
      if (seen.has(text)) return
      seen.add(text)
      onCode(text)
    }
    if (isRefused) return refused
    return (
      <View style={styles.picture}>
        <Camera onCode={see} onRefused={() => setRefused(true)} />
        <View style={styles.frame} />
      </View>
    )
  }
  return function QrScanner({ active, ...rest }: QrScannerProps) {
    return active ? <Scan {...rest} /> : <View style={styles.picture} />
  }
}

const styles = StyleSheet.create({
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.BLACK },
  frame: { width: '65%', aspectRatio: 1, borderWidth: 3, borderRadius: 10, borderColor: COLORS.ORANGE },
})
