import { createContext, use, useCallback, useRef } from 'react'
import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { keyboard } from '@/app/platform/keyboard'
import { useNearing } from './useNearing'

const ABOVE = 20
const RevealContext = createContext((_: View | null) => {})

/** Brings something inside the scroll view onto the screen, and the Tab key to it. */
export const useReveal = () => use(RevealContext)

type Props = ScrollViewProps & {
  /** For a long page: how many of its children are drawn at once. The others are when they come near the window. */
  first?: number
}

export function KVScrollView({ style, children, first, ...rest }: Props) {
  const { children: near, ...nearing } = useNearing(children, first)
  const scroll = useRef<ScrollView>(null)
  const start = useRef<View>(null)
  const reveal = useCallback((view: View | null) => {
    if (view) keyboard.goOnIn(view)
    start.current?.measureInWindow((_, top) =>
      view?.measureInWindow((_left, y) => scroll.current?.scrollTo({ y: y - top - ABOVE })),
    )
  }, [])
  return (
    <ScrollView
      {...rest}
      {...nearing}
      ref={scroll}
      style={[styles.frame, style]}
      showsVerticalScrollIndicator={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    >
      <View ref={start} style={styles.start} />
      <RevealContext value={reveal}>{near}</RevealContext>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: COLORS.WHITE },
  // Marks where the content begins, outside its flow.
  start: { position: 'absolute', top: 0 },
})
