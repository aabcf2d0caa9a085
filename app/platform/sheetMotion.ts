import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, Easing, Platform, type GestureResponderEvent, type LayoutChangeEvent } from 'react-native'
import { device } from './device'
import { DOUBLE_TOUCH } from './Touchable'

const paces = {
  slides: {
    come: { duration: 240, easing: Easing.out(Easing.cubic) },
    go: { duration: 160, easing: Easing.out(Easing.cubic) },
  },
  bounces: {
    come: { duration: 450, easing: Easing.out(Easing.back(1.1)) },
    go: { duration: 300, easing: Easing.in(Easing.back(1.1)) },
  },
}
const useNativeDriver = Platform.OS !== 'web'

type Motion = {
  visible: boolean
  bounces?: boolean
  onClose: () => void
  onHidden?: () => void
}

/** How a sheet comes, follows the finger and goes. `shown` runs from 0, out of sight, to 1, in its place. */
export function useSheetMotion({ visible, bounces, onClose, onHidden }: Motion) {
  const pace = paces[bounces ? 'bounces' : 'slides']
  const [drawn, setDrawn] = useState(visible)
  const [height, setHeight] = useState(0)
  const [shown] = useState(() => new Animated.Value(0))
  const [hasCome, setCome] = useState(false)
  const dragStart = useRef(0)
  if (visible && !drawn) setDrawn(true)

  const hide = useEffectEvent(() => {
    if (!drawn) return
    setDrawn(false)
    onHidden?.()
  })
  useEffect(() => {
    // How far it has to come is known once it is laid out.
    if (!height) return
    const slide = Animated.timing(shown, {
      toValue: visible ? 1 : 0,
      ...(visible ? pace.come : pace.go),
      useNativeDriver,
    })
    slide.start(({ finished }) => finished && !visible && hide())
    return () => slide.stop()
  }, [shown, visible, pace, height])

  useEffect(() => {
    if (!visible) return
    const timer = setTimeout(() => setCome(true), DOUBLE_TOUCH)
    return () => {
      clearTimeout(timer)
      setCome(false)
    }
  }, [visible])

  const dragged = ({ nativeEvent }: GestureResponderEvent) =>
    Math.max(0, nativeEvent.pageY - dragStart.current) / height
  const letGo = (isClosing: boolean) => {
    // A sheet that is then closed slides on from here instead.
    Animated.spring(shown, { toValue: 1, overshootClamping: true, useNativeDriver }).start()
    if (isClosing) onClose()
  }

  return {
    drawn,
    /** The second touch of a double one isn't meant for what the first has opened, nor one for a sheet that goes. */
    isTouchable: visible && hasCome,
    shown,
    travel: shown.interpolate({ inputRange: [0, 1], outputRange: [height || device.window.height, 0] }),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
    /** For what the sheet is dragged down by: let go below a quarter of its height, it closes. */
    grip: {
      onStartShouldSetResponder: () => true,
      onResponderGrant: ({ nativeEvent }: GestureResponderEvent) => {
        dragStart.current = nativeEvent.pageY
      },
      onResponderMove: (event: GestureResponderEvent) => shown.setValue(1 - dragged(event)),
      onResponderRelease: (event: GestureResponderEvent) => letGo(dragged(event) > 1 / 4),
      onResponderTerminate: () => letGo(false),
    },
  }
}
