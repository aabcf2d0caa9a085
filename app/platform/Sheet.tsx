import { useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import {
  Animated,
  Easing,
  Platform,
  Pressable,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { COLORS } from '@/app/constants/colors'
import { device } from './device'
import { Layer } from './Layer'

type Props = {
  visible: boolean
  /** After a touch beside the panel or the system's back button. */
  onClose: () => void
  /** A card in the middle of the screen instead of a panel at its lower edge. */
  card?: boolean
  /** The panel comes and goes with a bounce. */
  bounces?: boolean
  /** Called when it has slid away. */
  onHidden?: () => void
  title?: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

const sliding = {
  travel: 400,
  dim: 0.45,
  come: { duration: 240, easing: Easing.out(Easing.cubic) },
  go: { duration: 160, easing: Easing.out(Easing.cubic) },
}
const bouncing = {
  travel: device.window.height,
  dim: 0.75,
  come: { duration: 450, easing: Easing.out(Easing.back(1.1)) },
  go: { duration: 300, easing: Easing.in(Easing.back(1.1)) },
}

/** A panel over the dimmed screen. It stays drawn until it has slid away. */
export function Sheet({ visible, onClose, card, bounces, onHidden, title, style, children }: Props) {
  const pace = bounces ? bouncing : sliding
  const [drawn, setDrawn] = useState(visible)
  const [shown] = useState(() => new Animated.Value(0))
  if (visible && !drawn) setDrawn(true)

  const hide = useEffectEvent(() => {
    if (!drawn) return
    setDrawn(false)
    onHidden?.()
  })
  useEffect(() => {
    const slide = Animated.timing(shown, {
      toValue: visible ? 1 : 0,
      ...(visible ? pace.come : pace.go),
      useNativeDriver: Platform.OS !== 'web',
    })
    slide.start(({ finished }) => finished && !visible && hide())
    return () => slide.stop()
  }, [shown, visible, pace])

  if (!drawn) return null
  const move = card
    ? [{ scale: shown.interpolate({ inputRange: [0, 1], outputRange: [0.92, 1] }) }]
    : [{ translateY: shown.interpolate({ inputRange: [0, 1], outputRange: [pace.travel, 0] }) }]
  return (
    <Layer onBack={onClose}>
      <Animated.View style={[styles.dimmed, { backgroundColor: `rgba(0, 0, 0, ${pace.dim})`, opacity: shown }]}>
        <Pressable aria-hidden tabIndex={-1} style={styles.beside} onPress={onClose} />
      </Animated.View>
      <View style={[styles.screen, card && styles.middle]} pointerEvents="box-none">
        <Animated.View
          role="dialog"
          aria-label={title}
          style={[card ? styles.card : styles.panel, style, { opacity: card ? shown : 1, transform: move }]}
        >
          <SafeAreaView edges={card ? [] : ['bottom']}>
            {title && (
              <Text allowFontScaling={false} style={styles.title}>
                {title}
              </Text>
            )}
            {children}
          </SafeAreaView>
        </Animated.View>
      </View>
    </Layer>
  )
}

const styles = StyleSheet.create({
  dimmed: StyleSheet.absoluteFill,
  beside: { flex: 1, cursor: 'auto' },
  screen: { flex: 1, justifyContent: 'flex-end' },
  middle: { justifyContent: 'center', alignItems: 'center' },
  panel: {
    width: '100%',
    maxWidth: 560,
    maxHeight: '85%',
    alignSelf: 'center',
    overflow: 'hidden',
    backgroundColor: COLORS.WHITE,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  title: {
    paddingHorizontal: 20,
    paddingTop: 20,
    paddingBottom: 8,
    fontSize: 16,
    fontWeight: '600',
    color: COLORS.GREY_COLOR_PROFILE,
  },
  card: { width: 328, maxWidth: '92%', overflow: 'hidden', backgroundColor: COLORS.WHITE, borderRadius: 16 },
})
