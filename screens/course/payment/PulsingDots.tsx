import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'

const BEAT = 200
const ROUND = 6 * BEAT
const dots = [1, 2, 3, 4]

/** Four dots that fade one after the other while something goes on elsewhere. */
export function PulsingDots() {
  const [time] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const round = Animated.timing(time, {
      toValue: ROUND,
      duration: ROUND,
      easing: Easing.linear,
      useNativeDriver: false,
    })
    const loop = Animated.loop(round)
    loop.start()
    return () => loop.stop()
  }, [time])
  return (
    <View style={styles.row}>
      {dots.map(dot => {
        const inputRange = [0, dot - 1, dot, dot + 1, 6].map(beat => beat * BEAT)
        const opacity = time.interpolate({ inputRange, outputRange: [1, 1, 0.4, 1, 1] })
        return <Animated.View key={dot} style={[styles.dot, { opacity }]} />
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: COLORS.ORANGE },
})
