import { useCallback, useRef } from 'react'
import { currentPosition } from '@/app/platform/location'
import { useFirstShown } from '@/app/stack/useIsShown'

export type KnownPosition = { geo_lat: string | 0; geo_lng: string | 0 }
const unknown: KnownPosition = { geo_lat: 0, geo_lng: 0 }

/**
 * Where the phone is, asked once: the function returned tells it, 0 until it is known. `settled` is called with the
 * answer, also when there is none.
 */
export function usePosition(settled?: (position: KnownPosition) => void) {
  const position = useRef(unknown)
  useFirstShown(() => {
    let left = false
    currentPosition()
      .then(({ latitude, longitude }) => ({ geo_lat: String(latitude), geo_lng: String(longitude) }))
      .catch(refusal => {
        console.log(refusal)
        return unknown
      })
      .then(found => {
        if (left) return
        position.current = found
        settled?.(found)
      })
    return () => {
      left = true
    }
  })
  return useCallback(() => position.current, [])
}
export type Position = ReturnType<typeof usePosition>
