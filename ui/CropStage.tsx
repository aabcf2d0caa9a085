import { useEffect, useRef, useState } from 'react'
import { Image, StyleSheet, View, type GestureResponderEvent } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import type { Area, Size } from '@/app/platform/picture'
import { between, dragCorner, moveArea, viewOf, zoomArea, type Corner, type Placing } from './cropArea'

type Props = {
  picture: Size & { uri: string }
  area: Area
  /** Width by height; null leaves it to the user. */
  ratio: number | null
  onChange: (area: Area) => void
}

const MARGIN = 24
const GRIP = 44
const corners: Corner[] = [
  [-1, -1],
  [1, -1],
  [-1, 1],
  [1, 1],
]

const read = ({ nativeEvent: { touches, pageX, pageY } }: GestureResponderEvent) => {
  const [one, other] = touches
  if (!one || !other) return { fingers: 1, x: pageX, y: pageY, spread: 1 }
  const spread = Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY)
  return { fingers: 2, x: (one.pageX + other.pageX) / 2, y: (one.pageY + other.pageY) / 2, spread }
}

/** The picture under a frame: fingers move and zoom the picture, the corners reshape the frame. */
export function CropStage({ picture, area, ratio, onChange }: Props) {
  const [stage, setStage] = useState<Size>()
  // Keeps the picture still while a corner moves; it then glides to where the frame fills the stage.
  const [held, setHeld] = useState<Placing | null>(null)
  const start = useRef({ ...{ fingers: 0, x: 0, y: 0, spread: 1 }, area, scale: 1 })
  const frameRequest = useRef(0)
  useEffect(() => () => cancelAnimationFrame(frameRequest.current), [])

  const view = held ?? (stage ? viewOf(area, stage) : { scale: 0, x: 0, y: 0 })

  const begin = (event: GestureResponderEvent) => {
    cancelAnimationFrame(frameRequest.current)
    start.current = { ...read(event), area, scale: view.scale }
  }
  const move = (event: GestureResponderEvent) => {
    const from = start.current
    const touch = read(event)
    if (touch.fingers !== from.fingers) return begin(event)
    const zoomed = zoomArea(from.area, from.spread / touch.spread, picture)
    onChange(moveArea(zoomed, (from.x - touch.x) / from.scale, (from.y - touch.y) / from.scale, picture))
  }
  const reshape = (corner: Corner, event: GestureResponderEvent) => {
    const { x, y, area: before, scale } = start.current
    const touch = event.nativeEvent
    onChange(dragCorner(before, corner, (touch.pageX - x) / scale, (touch.pageY - y) / scale, picture, ratio))
  }
  const settle = () => {
    if (!stage) return
    const target = viewOf(area, stage)
    const began = performance.now()
    const glide = () => {
      const part = Math.min(1, (performance.now() - began) / 220)
      setHeld(part < 1 ? between(view, target, 1 - (1 - part) ** 3) : null)
      if (part < 1) frameRequest.current = requestAnimationFrame(glide)
    }
    glide()
  }

  const frame = {
    left: view.x + area.x * view.scale,
    top: view.y + area.y * view.scale,
    width: area.width * view.scale,
    height: area.height * view.scale,
  }
  const right = frame.left + frame.width
  const bottom = frame.top + frame.height
  const far = { top: -MARGIN, bottom: -MARGIN, left: -MARGIN, right: -MARGIN }
  const whole = stage ? viewOf({ ...picture, x: 0, y: 0 }, stage).scale : 1

  return (
    <View
      style={styles.stage}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={begin}
      onResponderMove={move}
    >
      <View
        style={styles.inner}
        onLayout={({ nativeEvent: { layout } }) => setStage({ width: layout.width, height: layout.height })}
      >
        {stage && (
          <>
            <Image
              source={{ uri: picture.uri }}
              style={{
                // Drawn at one size and scaled, since a phone decodes the picture anew for every size.
                width: picture.width * whole,
                height: picture.height * whole,
                transformOrigin: 'top left',
                transform: [{ translateX: view.x }, { translateY: view.y }, { scale: view.scale / whole }],
              }}
            />
            <View style={[styles.shade, far, { bottom: undefined, height: frame.top + MARGIN }]} />
            <View style={[styles.shade, far, { top: bottom }]} />
            <View
              style={[
                styles.shade,
                { left: -MARGIN, width: frame.left + MARGIN, top: frame.top, height: frame.height },
              ]}
            />
            <View style={[styles.shade, { left: right, right: -MARGIN, top: frame.top, height: frame.height }]} />
            <View style={[styles.frame, frame]} testID="cropFrame">
              <View style={[styles.third, styles.columns]} />
              <View style={[styles.third, styles.rows]} />
            </View>
            {corners.map(corner => (
              <View
                key={corner.join()}
                testID={`cropCorner${corner.join()}`}
                style={[
                  styles.grip,
                  { left: (corner[0] === 1 ? right : frame.left) - GRIP / 2 },
                  { top: (corner[1] === 1 ? bottom : frame.top) - GRIP / 2 },
                ]}
                onStartShouldSetResponder={() => true}
                onResponderTerminationRequest={() => false}
                onResponderGrant={event => {
                  begin(event)
                  setHeld(view)
                }}
                onResponderMove={event => reshape(corner, event)}
                onResponderRelease={settle}
                onResponderTerminate={settle}
              >
                <View
                  style={[
                    styles.bracket,
                    corner[0] === 1
                      ? { right: GRIP / 2 - 3, borderRightWidth: 3 }
                      : { left: GRIP / 2 - 3, borderLeftWidth: 3 },
                    corner[1] === 1
                      ? { bottom: GRIP / 2 - 3, borderBottomWidth: 3 }
                      : { top: GRIP / 2 - 3, borderTopWidth: 3 },
                  ]}
                />
              </View>
            ))}
          </>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  stage: { flex: 1, padding: MARGIN, overflow: 'hidden', userSelect: 'none' },
  inner: { flex: 1 },
  shade: { position: 'absolute', backgroundColor: 'rgba(0, 0, 0, 0.6)', pointerEvents: 'none' },
  frame: { position: 'absolute', borderWidth: 1, borderColor: COLORS.WHITE, pointerEvents: 'none' },
  third: { position: 'absolute', borderColor: 'rgba(255, 255, 255, 0.35)' },
  columns: { top: 0, bottom: 0, left: '33.3%', right: '33.3%', borderLeftWidth: 1, borderRightWidth: 1 },
  rows: { left: 0, right: 0, top: '33.3%', bottom: '33.3%', borderTopWidth: 1, borderBottomWidth: 1 },
  grip: { position: 'absolute', width: GRIP, height: GRIP },
  bracket: { position: 'absolute', width: 20, height: 20, borderColor: COLORS.WHITE },
})
