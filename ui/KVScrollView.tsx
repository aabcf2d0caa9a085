import { createContext, use, useCallback, useRef } from 'react'
import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { ABOVE_HOME_ICON } from '@/app/constants/layout'
import { useNearing } from './useNearing'

const ABOVE = 20
const RevealContext = createContext(async (_: View | null) => {})

/** A place inside the scroll view, and what brings it into view. Nothing moves where all of it can be seen. */
export function useReveal() {
  const place = useRef<View>(null)
  const reveal = use(RevealContext)
  return [place, useCallback(() => void reveal(place.current), [reveal])] as const
}

/** Where something stands in the window, and how high it is. */
const measure = (view?: Pick<View, 'measureInWindow'> | null) =>
  new Promise<[top: number, height: number]>(tell =>
    view?.measureInWindow((_x, top, _width, height) => tell([top, height])),
  )

type Props = ScrollViewProps & {
  /** For a long page: how many of its children are drawn at once. The others are when they come near the window. */
  first?: number
}

export function KVScrollView({ style, children, first, ...rest }: Props) {
  const { children: near, ...nearing } = useNearing(children, first)
  const scroll = useRef<ScrollView>(null)
  const start = useRef<View>(null)
  const reveal = useCallback(async (view: View | null) => {
    const places = [start.current, scroll.current?.getNativeScrollRef(), view]
    const [[begin], [top, room], [own, height]] = await Promise.all(places.map(measure))
    const now = top - begin
    const atTop = own - begin - ABOVE
    const atEnd = own - begin + height + ABOVE_HOME_ICON - room
    // What is higher than the window shows its beginning.
    const y = Math.min(atTop, Math.max(now, atEnd))
    if (y !== now) scroll.current?.scrollTo({ y })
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
