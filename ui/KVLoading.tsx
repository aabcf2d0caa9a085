import { useEffect, useLayoutEffect, useState, useSyncExternalStore } from 'react'
import { ActivityIndicator, Animated, StyleSheet } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { onBackButton } from '@/app/platform/backButton'
import { useIsShown } from '@/app/stack/useIsShown'

/** Who asks for the cover now. Requests overlap and follow one another within milliseconds: all share one. */
const asking = new Set<object>()
const followers = new Set<() => void>()
const tell = () => followers.forEach(follow => follow())
const subscribe = (follow: () => void) => {
  followers.add(follow)
  return () => void followers.delete(follow)
}

/** Covers the whole screen while a request of the page in front runs. Nothing but the end of the request closes it. */
export function KVLoading({ loading }: { loading: boolean }) {
  const isCovered = useIsShown() && loading
  useLayoutEffect(() => {
    if (!isCovered) return
    const own = {}
    asking.add(own)
    tell()
    return () => {
      asking.delete(own)
      tell()
    }
  }, [isCovered])
  return null
}

/** Stands once, above all pages. It is no page of the system's: those that close while the next opens take every touch. */
export function LoadingCover() {
  const isAsked = useSyncExternalStore(subscribe, () => asking.size > 0)
  return isAsked && <Cover />
}

/** Most answers come before anybody waits: until then the page keeps its light, so that it doesn't flicker. */
export const SOON = 300

function Cover() {
  const [shown] = useState(() => new Animated.Value(0))
  useEffect(() => {
    Animated.timing(shown, { toValue: 1, delay: SOON, duration: 200, useNativeDriver: false }).start()
  }, [shown])
  useEffect(() => onBackButton(() => true), [])
  return (
    <Animated.View aria-modal accessibilityViewIsModal style={[styles.cover, { opacity: shown }]}>
      <ActivityIndicator size="large" color={COLORS.WHITE} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
})
