import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { Icon } from '../icon'
import { Place } from './Place'
import type { PlaceMapProps } from './types'

const TILE = 256
const ZOOM = 15
const PIN = 36

/** Where a place lies on the map of the world, in pixels. */
function pointOf({ latitude, longitude }: PlaceMapProps) {
  const world = TILE * 2 ** ZOOM
  const northward = Math.asinh(Math.tan((latitude * Math.PI) / 180)) / Math.PI
  return { x: ((longitude + 180) / 360) * world, y: ((1 - northward) / 2) * world }
}

/** The positions of the tiles that a stretch of the map needs. */
const tilesIn = (start: number, length: number) =>
  Array.from(
    { length: Math.floor((start + length) / TILE) - Math.floor(start / TILE) + 1 },
    (_, at) => at + Math.floor(start / TILE),
  )

/** OpenStreetMap's own pictures, put together here: no script of another host runs. */
export function PlaceMap(props: PlaceMapProps) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 })
  const [isLoaded, setLoaded] = useState(false)
  const { x, y } = pointOf(props)
  const left = x - width / 2
  const top = y - height / 4
  const tiles = tilesIn(top, height).flatMap(row => tilesIn(left, width).map(column => ({ row, column })))
  return (
    <Place {...props}>
      <View style={[styles.map, !isLoaded && styles.unseen]} onLayout={event => setSize(event.nativeEvent.layout)}>
        {width > 0 &&
          tiles.map(({ row, column }) => (
            <img
              key={`${row}/${column}`}
              alt=""
              src={`https://tile.openstreetmap.org/${ZOOM}/${column}/${row}.png`}
              style={{ position: 'absolute', left: column * TILE - left, top: row * TILE - top }}
              onLoad={() => setLoaded(true)}
            />
          ))}
        <View style={[styles.pin, { left: (width - PIN) / 2, top: height / 4 - PIN }]}>
          <Icon name="place" size={PIN} color={COLORS.ORANGE} />
        </View>
        <small style={credit}>© OpenStreetMap</small>
      </View>
    </Place>
  )
}

const styles = StyleSheet.create({
  map: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.GREY },
  unseen: { opacity: 0 },
  pin: { position: 'absolute' },
})
const credit = {
  position: 'absolute',
  right: 2,
  bottom: 0,
  font: '9px sans-serif',
  color: COLORS.GREY_COLOR_PROFILE,
} as const
