import { useEffect, useRef, type ReactNode } from 'react'
import { Animated, ScrollView, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { normalize, WINDOW_WIDTH } from '@/app/constants/layout'
import { useShown } from '@/app/stack/useIsShown'
import { fitText } from './fitText'
import { KVText } from './KVText'
import { KVTouchable } from './KVTouchable'
import { testIdProps } from './testIdProps'

export type Tab = {
  title: string
  /** Stands before the title, in its colour. */
  icon?: (color: string) => ReactNode
  testID?: string
}
type Props = {
  tabs: readonly Tab[]
  chosen: number
  onChoose: (tab: number) => void
  /** How far the pages under the strip have moved, counted in pages. Without pages the chosen title has the line. */
  place?: Animated.Value
  color: string
  tabWidth: number
  underline?: boolean
}

/** The titles above the parts of a screen; the chosen one comes to the middle when there are many. */
export function TabStrip({ tabs, chosen, onChoose, place, color, tabWidth, underline = true }: Props) {
  const strip = useRef<ScrollView>(null)
  const { follow } = useShown()
  // All titles are as large as the longest one allows.
  const fontSize = Math.min(...tabs.map(({ title }) => fitText(title, tabWidth - 10, normalize(2.1))))
  useEffect(() => {
    const center = () => strip.current?.scrollTo({ x: (chosen + 0.5) * tabWidth - WINDOW_WIDTH / 2 })
    center()
    // Out of sight nothing scrolls, such as after a change of language.
    return follow(center)
  }, [chosen, tabWidth, follow])

  return (
    <ScrollView
      ref={strip}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
    >
      {tabs.map(({ title, icon, testID }, position) => {
        const ink = position === chosen ? color : UNCHOSEN
        return (
          <KVTouchable
            key={position}
            accessibilityRole="tab"
            aria-selected={position === chosen}
            {...testIdProps(testID)}
            style={[styles.tab, { width: tabWidth }]}
            onPress={() => onChoose(position)}
          >
            {icon?.(ink)}
            <View style={underline && !place && [styles.title, position === chosen && { borderColor: color }]}>
              <KVText size="medium" numberOfLines={1} style={{ fontSize, color: ink }}>
                {title}
              </KVText>
            </View>
          </KVTouchable>
        )
      })}
      {underline && place && (
        <Animated.View
          style={[
            styles.line,
            {
              width: tabWidth,
              backgroundColor: color,
              transform: [{ translateX: Animated.multiply(place, tabWidth) }],
            },
          ]}
        />
      )}
    </ScrollView>
  )
}

const UNCHOSEN = 'rgb(174, 179, 192)'
const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, backgroundColor: COLORS.WHITE },
  tab: { height: 45, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  title: { paddingBottom: 2, borderBottomWidth: 2, borderColor: 'transparent' },
  line: { position: 'absolute', left: 0, bottom: 3, height: 2 },
})
