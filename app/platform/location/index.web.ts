import { type CurrentPosition, TIME_OUT } from './types'

export const currentPosition: CurrentPosition = () =>
  new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject, { timeout: TIME_OUT }),
  )
