/** A still map around a place, or its address while there is none to show. A press opens the way there. */
export type PlaceMapProps = {
  /** Both 0 when only the address is known. */
  latitude: number
  longitude: number
  address: string
}
