import { createContext, use, useCallback, useRef } from 'react'
import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native'
import { COLORS } from '@/app/constants/colors'

const ABOVE = 20
const RevealContext = createContext((_: View | null) => {})

/** Brings something inside the scroll view onto the screen. */
export const useReveal = () => use(RevealContext)

export function KVScrollView({ style, children, ...rest }: ScrollViewProps) {
  const scroll = useRef<ScrollView>(null)
  const start = useRef<View>(null)
  const reveal = useCallback(
    (view: View | null) =>
      start.current?.measureInWindow((_, top) =>
        view?.measureInWindow((_left, y) => scroll.current?.scrollTo({ y: y - top - ABOVE })),
      ),
    [],
  )
  return (
    <ScrollView
      {...rest}
      ref={scroll}
      style={[styles.frame, style]}
      showsVerticalScrollIndicator={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    >
      <View ref={start} style={styles.start} />
      <RevealContext value={reveal}>{children}</RevealContext>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: COLORS.WHITE },
  // Marks where the content begins, outside its flow.
  start: { position: 'absolute', top: 0 },
})
