import { Children, startTransition, useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react'
import type { ScrollViewProps } from 'react-native'
import { WINDOW_HEIGHT } from '@/app/constants/layout'

const PAUSE = 1000

/**
 * For a long page: the `first` children are drawn at once. Each further one is when it comes near the window, or when
 * nothing has happened for a second. What has been drawn stays. Without a number all are drawn.
 */
export function useNearing(children: ReactNode, first?: number): ScrollViewProps {
  const parts = first ? Children.toArray(children) : []
  const [drawn, setDrawn] = useState(first ?? 0)
  const place = useRef({ height: 0, seen: WINDOW_HEIGHT })
  const isComplete = drawn >= parts.length

  const drawNext = () => startTransition(() => setDrawn(drawn + 1))
  const look = () => {
    const { height, seen } = place.current
    if (!isComplete && height > 0 && height < seen + WINDOW_HEIGHT / 2) drawNext()
  }
  const goOn = useEffectEvent(drawNext)
  useEffect(() => {
    if (isComplete) return
    const timer = setTimeout(() => goOn(), PAUSE)
    return () => clearTimeout(timer)
  }, [drawn, isComplete])

  if (!first) return { children }
  return {
    children: parts.slice(0, drawn),
    onContentSizeChange(_, height) {
      place.current.height = height
      look()
    },
    onScroll({ nativeEvent }) {
      place.current.seen = nativeEvent.contentOffset.y + nativeEvent.layoutMeasurement.height
      look()
    },
  }
}
