import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'

const settings = 'fs=0&playsinline=1&cc_load_policy=1&cc_lang_pref=us&loop=1'

export const playerAddress = (id: string) =>
  `https://www.youtube-nocookie.com/embed/${encodeURIComponent(id)}?${settings}&playlist=${encodeURIComponent(id)}`

/** Presses on the title, which would lead away from the app, go nowhere. */
export const Frame = ({ children }: { children: ReactNode }) => (
  <View style={styles.frame}>
    {children}
    <View style={styles.cover} />
  </View>
)

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: COLORS.BLACK },
  cover: { position: 'absolute', top: 0, left: 0, right: 0, height: 95 },
})
