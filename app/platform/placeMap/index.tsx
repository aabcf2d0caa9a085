import { useState } from 'react'
import { StyleSheet } from 'react-native'
import MapView, { Marker } from 'react-native-maps'
import { GOOGLE_API_KEY } from '@/app/constants/config'
import { device } from '../device'
import { Place } from './Place'
import type { PlaceMapProps } from './types'

const SPAN = { latitudeDelta: 0.006324094952972814, longitudeDelta: 0.006759165166613457 }

/** Android's map ends the app when it has no key. */
const hasMaps = device.isIos || GOOGLE_API_KEY !== ''

export function PlaceMap(props: PlaceMapProps) {
  const { latitude, longitude } = props
  const [isLoaded, setLoaded] = useState(false)
  const show = () => setLoaded(true)
  return (
    <Place {...props}>
      {hasMaps && (
        <MapView
          liteMode
          scrollEnabled={false}
          zoomEnabled={false}
          style={[styles.map, !isLoaded && styles.unseen]}
          // The marker's pin stands in the upper half.
          region={{ latitude: latitude - SPAN.latitudeDelta / 4, longitude, ...SPAN }}
          onMapLoaded={show}
          // Apple's map never says that it is loaded.
          onMapReady={device.isIos ? show : undefined}
        >
          <Marker coordinate={{ latitude, longitude }} />
        </MapView>
      )}
    </Place>
  )
}

const styles = StyleSheet.create({
  map: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  unseen: { opacity: 0 },
})
