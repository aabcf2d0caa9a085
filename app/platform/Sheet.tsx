import type { ReactNode } from 'react'
import {
  Animated,
  KeyboardAvoidingView,
  Pressable,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { COLORS } from '@/app/constants/colors'
import { useIsShown } from '@/app/stack/useIsShown'
import { Layer } from './Layer'
import { useSheetMotion } from './sheetMotion'

type Props = {
  visible: boolean
  /** After a touch beside the panel or the system's back button. */
  onClose: () => void
  /** A card in the middle of the screen instead of a panel at its lower edge. */
  card?: boolean
  /** The panel comes and goes with a bounce. */
  bounces?: boolean
  /** The panel reaches up to the top of the screen. */
  whole?: boolean
  /** Called when it has slid away, also from under another page. */
  onHidden?: () => void
  title?: string
  /** Stands above the content in place of the title; the panel can be dragged down by it. */
  header?: ReactNode
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * A panel over the dimmed screen. It stays drawn until it has slid away, and its content starts anew each time. When a
 * link or a message opens another page it goes, and comes back with its own.
 */
export function Sheet({ card, bounces, whole, title, header, style, children, ...props }: Props) {
  const { onClose, onHidden } = props
  const visible = useIsShown() && props.visible
  const { drawn, isTouchable, shown, travel, onLayout, grip } = useSheetMotion({ visible, bounces, onClose, onHidden })
  if (!drawn) return null
  const move = card
    ? { opacity: shown, transform: [{ scale: shown.interpolate({ inputRange: [0, 1], outputRange: [0.92, 1] }) }] }
    : { transform: [{ translateY: travel }] }
  return (
    <Layer onBack={onClose}>
      <Animated.View style={[styles.dimmed, bounces && styles.darker, { opacity: shown }]}>
        <Pressable aria-hidden tabIndex={-1} style={styles.beside} onPress={isTouchable ? onClose : undefined} />
      </Animated.View>
      <KeyboardAvoidingView
        behavior="padding"
        style={[styles.screen, card && styles.middle, isTouchable ? styles.besideIsFree : styles.untouchable]}
      >
        <Animated.View
          role="dialog"
          aria-label={title}
          onAccessibilityEscape={onClose}
          onLayout={onLayout}
          style={[card ? styles.card : styles.panel, whole && styles.whole, style, move]}
        >
          <SafeAreaView edges={card ? [] : whole ? ['top', 'bottom'] : ['bottom']} style={styles.content}>
            {header ? (
              <View {...grip} style={styles.grip}>
                <View style={styles.handle} />
                {header}
              </View>
            ) : (
              title && (
                <Text allowFontScaling={false} style={styles.title}>
                  {title}
                </Text>
              )
            )}
            {children}
          </SafeAreaView>
        </Animated.View>
      </KeyboardAvoidingView>
    </Layer>
  )
}

const styles = StyleSheet.create({
  dimmed: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  darker: { backgroundColor: 'rgba(0, 0, 0, 0.88)' },
  beside: { flex: 1, cursor: 'auto' },
  screen: { flex: 1, justifyContent: 'flex-end' },
  // A browser understands this value only in a style sheet.
  besideIsFree: { pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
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
  whole: { height: '100%', maxHeight: '100%', borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  content: { flexGrow: 1, flexShrink: 1 },
  grip: { paddingTop: 8, userSelect: 'none' },
  handle: { alignSelf: 'center', width: 40, height: 4, borderRadius: 2, backgroundColor: '#ccc' },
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
