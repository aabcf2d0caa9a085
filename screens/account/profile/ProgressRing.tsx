import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { COLORS } from '@/app/constants/colors'

const THICKNESS = 20

/** A ring filled clockwise from its top to `value` per cent, with a dot where the filled part ends. */
export function ProgressRing({ size, value, children }: { size: number; value: number; children: ReactNode }) {
  const centre = size / 2
  const radius = (size - THICKNESS) / 2
  const length = 2 * Math.PI * radius
  const end = (value / 100) * 2 * Math.PI
  const ring = { cx: centre, cy: centre, r: radius, strokeWidth: THICKNESS, fill: 'none' }
  return (
    <View style={[styles.frame, { width: size, height: size }]}>
      <View style={StyleSheet.absoluteFill}>
        <Svg width={size} height={size}>
          <Circle {...ring} stroke={COLORS.GREY} />
          {value > 0 && (
            <>
              <Circle
                {...ring}
                stroke={COLORS.BLUE}
                strokeDasharray={[(value / 100) * length, length]}
                transform={`rotate(-90 ${centre} ${centre})`}
              />
              <Circle
                cx={centre + radius * Math.sin(end)}
                cy={centre - radius * Math.cos(end)}
                r={THICKNESS / 2}
                fill={COLORS.BLUE_DARK}
              />
            </>
          )}
        </Svg>
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ frame: { alignItems: 'center', justifyContent: 'center' } })
