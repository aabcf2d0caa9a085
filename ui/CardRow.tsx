import { Fragment, useState, type ReactNode } from 'react'
import { ScrollView, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import { WINDOW_WIDTH } from '@/app/constants/layout'

type Props<Item> = {
  items: readonly Item[]
  card: (item: Item, place: number) => ReactNode
  /** Of each card, of the gap between two, and before the first and behind the last. */
  width: number
  gap?: number
  edge?: number
  /** Stops at each card, and tells at which. */
  onPage?: (place: number) => void
}

/**
 * Cards side by side. Those that fit the window are drawn at once, the others when the row is swiped to them; then they
 * stay. The row has its full length from the start.
 */
export function CardRow<Item>({ items, card, width, gap = 0, edge = 0, onPage }: Props<Item>) {
  const step = width + gap
  const fitting = Math.ceil((WINDOW_WIDTH - 2 * edge) / step)
  const [drawn, setDrawn] = useState(fitting)
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset
    setDrawn(Math.max(drawn, Math.ceil(x / step) + fitting))
    onPage?.(Math.round(x / step))
  }
  return (
    <ScrollView
      horizontal
      pagingEnabled={!!onPage}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={follow}
      contentContainerStyle={{ gap, paddingHorizontal: edge, minWidth: 2 * edge + items.length * step - gap }}
    >
      {items.slice(0, drawn).map((item, place) => (
        <Fragment key={place}>{card(item, place)}</Fragment>
      ))}
    </ScrollView>
  )
}
