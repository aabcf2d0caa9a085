import { Children, startTransition, useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react'
import type { ScrollViewProps } from 'react-native'
import { WINDOW_HEIGHT } from '@/app/constants/layout'

/** A part that draws nothing leaves the content's height as it was; the next one follows after so many milliseconds. */
const PAUSE = 50

/**
 * For a long page: the `first` children are drawn at once, each further one when it comes near the window. What has been
 * drawn stays. Without a number all are drawn.
 */
export function useNearing(children: ReactNode, first?: number): ScrollViewProps {
  const parts = first ? Children.toArray(children) : []
  const [drawn, setDrawn] = useState(first ?? 0)
  const place = useRef({ height: 0, seen: WINDOW_HEIGHT })
  const isComplete = drawn >= parts.length

  const look = () => {
    const { height, seen } = place.current
    if (height > 0 && height < seen + WINDOW_HEIGHT) startTransition(() => setDrawn(drawn + 1))
  }
  const lookAgain = useEffectEvent(look)
  useEffect(() => {
    if (isComplete) return
    const timer = setTimeout(() => lookAgain(), PAUSE)
    return () => clearTimeout(timer)
  }, [drawn, isComplete])

  if (!first) return { children }
  return {
    children: parts.slice(0, drawn),
    onContentSizeChange(_, height) {
      place.current.height = height
      if (!isComplete) look()
    },
    onScroll({ nativeEvent }) {
      place.current.seen = nativeEvent.contentOffset.y + nativeEvent.layoutMeasurement.height
      if (!isComplete) look()
    },
  }
}
