import { createContext, use, useCallback, useEffect, useRef, type RefObject } from 'react'
import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { ABOVE_HOME_ICON } from '@/app/constants/layout'
import { useNearing } from './useNearing'

/** Leaves room for what belongs to it, such as the field above an error, and for tabs that stay in sight. */
const ABOVE = 100
const RevealContext = createContext(async (_: View | null) => {})

/**
 * A place inside the scroll view, and what brings it into view; it also comes by itself each time that it `isWanted`. Nothing
 * moves where it stands well in the window.
 */
export function useReveal(isWanted = false) {
  const place = useRef<View>(null)
  const revealIn = use(RevealContext)
  const reveal = useCallback(() => void revealIn(place.current), [revealIn])
  useEffect(() => {
    if (isWanted) reveal()
  }, [isWanted, reveal])
  return [place, reveal] as const
}

/** Where something stands in the window, and how high it is. */
const measure = (view?: Pick<View, 'measureInWindow'> | null) =>
  new Promise<[top: number, height: number]>(tell =>
    view?.measureInWindow((_x, top, _width, height) => tell([top, height])),
  )

type Props = ScrollViewProps & {
  ref?: RefObject<ScrollView | null>
  /** For a long page: how many of its children are drawn at once. The others are when they come near the window. */
  first?: number
}

export function KVScrollView({ ref, style, children, first, ...rest }: Props) {
  const { children: near, ...nearing } = useNearing(children, first)
  const own = useRef<ScrollView>(null)
  const scroll = ref ?? own
  const start = useRef<View>(null)
  const reveal = useCallback(
    async (view: View | null) => {
      const places = [start.current, scroll.current?.getNativeScrollRef(), view]
      const [[begin], [top, room], [y, height]] = await Promise.all(places.map(measure))
      const now = top - begin
      const atTop = y - begin - ABOVE
      const atEnd = y - begin + height + ABOVE_HOME_ICON - room
      // What is higher than the window shows its beginning.
      const wanted = Math.min(atTop, Math.max(now, atEnd))
      if (wanted !== now) scroll.current?.scrollTo({ y: wanted })
    },
    [scroll],
  )
  return (
    <RevealContext value={reveal}>
      <ScrollView
        {...rest}
        {...nearing}
        ref={scroll}
        style={[styles.frame, style]}
        showsVerticalScrollIndicator={false}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        {near}
        <View ref={start} style={styles.start} />
      </ScrollView>
    </RevealContext>
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: COLORS.WHITE },
  // Marks where the content begins, outside its flow.
  start: { position: 'absolute', top: 0 },
})
