import { useRef, type ReactNode, type RefObject } from 'react'
import {
  Image,
  ScrollView,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { fitText } from './fitText'
import { KVText } from './KVText'
import { KVTouchable } from './KVTouchable'
import { testIdProps } from './testIdProps'

export type RowAction = {
  text: string
  picture?: ImageSourcePropType
  color: string
  onPress: () => void
  testID?: string
}
type Props = {
  /** Without any the row stays closed. */
  actions: readonly RowAction[]
  /** The side of an action's square. */
  size?: 40 | 70
  width?: number
  children: ReactNode
}

/** Of all rows one is open at most. */
let open: RefObject<ScrollView | null> | undefined
const close = (row: typeof open) => row?.current?.scrollTo({ x: 0 })

/** Swiping the row to the left shows what can be done with it; the Tab key reaches that too. */
export function SwipeableRow({ actions, size = 40, width = WINDOW_WIDTH, children }: Props) {
  const row = useRef<ScrollView>(null)
  const moved = useRef(0)
  const gap = size === 40 ? 5 : 0
  const reach = actions.length * (size + gap)

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset
    if (x > moved.current && open !== row) {
      close(open)
      open = row
    }
    moved.current = x
  }
  const fitLine = (line: string) => fitText(line, size - 2, gap ? 10 : 12)

  if (!actions.length) return <View style={{ width }}>{children}</View>
  return (
    <ScrollView
      ref={row}
      horizontal
      // A browser stops at either end by the first, a phone by the second.
      pagingEnabled
      snapToOffsets={[0, reach]}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={follow}
      style={{ width, flexGrow: 0 }}
    >
      <View style={{ width }}>{children}</View>
      <View style={[styles.actions, { width: reach, gap, paddingLeft: gap }]}>
        {actions.map(({ text, picture, color, onPress, testID }, position) => (
          <KVTouchable
            key={position}
            {...testIdProps(testID)}
            style={[styles.action, { width: size, height: size, backgroundColor: color }, gap > 0 && styles.rounded]}
            onPress={() => {
              // At once: what opens now would stop it halfway.
              row.current?.scrollTo({ x: 0, animated: false })
              onPress()
            }}
          >
            {picture && <Image source={picture} resizeMode="contain" style={{ width: size / 2, height: size / 2 }} />}
            <KVText style={[styles.text, { fontSize: Math.min(...text.split('\n').map(fitLine)) }]}>{text}</KVText>
          </KVTouchable>
        ))}
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', alignItems: 'center' },
  action: { alignItems: 'center', justifyContent: 'center' },
  rounded: { borderRadius: 5 },
  text: { color: COLORS.WHITE, textAlign: 'center' },
})
