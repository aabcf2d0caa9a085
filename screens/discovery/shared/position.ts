import { currentPosition } from '@/app/platform/location'

export type Position = { geo_lat: string | 0; geo_lng: string | 0 }
const unknown: Position = { geo_lat: 0, geo_lng: 0 }
let known = unknown

/** Where the phone was when a page last asked; 0 while nobody knows. */
export const position = () => known

/** Asks the phone where it is. When it is slow to answer, what it has said before still counts. */
export async function findPhone() {
  try {
    const found = await currentPosition()
    known = found ? { geo_lat: String(found.latitude), geo_lng: String(found.longitude) } : unknown
  } catch (failure) {
    console.log(failure)
  }
  return known
}
