import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type ReactNode } from 'react'
import {
  ScrollView,
  StyleSheet,
  View,
  type Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { Kept } from './Kept'

/** Pages that haven't moved for so many milliseconds have come to rest. */
const REST = 80

type Props = {
  page: number
  /** Hears which page was swiped to, once it has come to rest. */
  onPage: (page: number) => void
  /** Follows the pages as they move, counted in pages. */
  place: Animated.Value
  children: ReactNode[]
}

/** Pages as wide as the window, side by side. Each is built when it is first entered, and kept from then on. */
export function Pager({ page, onPage, place, children }: Props) {
  const row = useRef<ScrollView>(null)
  const [start] = useState({ x: page * WINDOW_WIDTH, y: 0 })
  const [moving, setMoving] = useState(false)
  const [entered, setEntered] = useState(page)
  const at = useRef(page)
  const resting = useRef(page)
  /** On the way to a page that a press or the screen has chosen, and no finger has taken hold since. */
  const led = useRef(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const show = (animated: boolean) => row.current?.scrollTo({ x: page * WINDOW_WIDTH, animated })
  const turn = useEffectEvent(() => {
    if (at.current === page) return
    led.current = true
    show(true)
  })
  useEffect(() => turn(), [page])
  const begin = useEffectEvent(() => show(false))
  useLayoutEffect(() => begin(), [])
  useEffect(() => () => clearTimeout(timer.current), [])

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Beneath another screen a browser has no place to tell, and says 0.
    if (!nativeEvent.layoutMeasurement.width) return
    at.current = nativeEvent.contentOffset.x / WINDOW_WIDTH
    place.setValue(at.current)
    setMoving(true)
    // A press on a far tab passes the pages between without building them.
    if (resting.current === page) setEntered(page + Math.sign(Math.round((at.current - page) * 100)))
    clearTimeout(timer.current)
    timer.current = setTimeout(() => atRest.current(), REST)
  }
  const rest = () => {
    const reached = Math.round(at.current)
    if (Math.abs(at.current - reached) > 0.01) return // a finger holds them halfway
    // Two presses in a row leave the pages between the two.
    if (led.current && reached !== page) return show(true)
    led.current = false
    resting.current = reached
    setMoving(false)
    if (reached !== page) onPage(reached)
  }
  // The timer may have been set before the last press, when `page` was another one.
  const atRest = useRef(rest)
  useLayoutEffect(() => {
    atRest.current = rest
  })

  return (
    <ScrollView
      ref={row}
      horizontal
      pagingEnabled
      contentOffset={start}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onLayout={() => show(false)}
      onTouchStart={() => (led.current = false)}
      onScroll={follow}
    >
      {children.map((child, position) => (
        <View
          key={position}
          aria-hidden={!moving && position !== page}
          style={[styles.page, !moving && position !== page && beside]}
        >
          <Kept needed={position === page || position === entered}>{child}</Kept>
        </View>
      ))}
    </ScrollView>
  )
}

// A browser's Tab key would otherwise wander off to the pages that aren't shown.
const beside = { visibility: 'hidden', pointerEvents: 'none' } as const
const styles = StyleSheet.create({ page: { width: WINDOW_WIDTH, height: '100%' } })
