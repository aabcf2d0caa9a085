import { type CurrentPosition, TIME_OUT } from './types'

export const currentPosition: CurrentPosition = () =>
  new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve(coords),
      failure => (failure.code === failure.PERMISSION_DENIED ? resolve(undefined) : reject(failure)),
      { timeout: TIME_OUT },
    ),
  )
