import { type CurrentPosition, TIME_OUT } from './types'

export const currentPosition: CurrentPosition = () =>
  new Promise((resolve, reject) => {
    // A browser's own limit begins only once its question has been answered, which may never be.
    setTimeout(reject, TIME_OUT, new Error('The location took too long'))
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve(coords),
      failure => (failure.code === failure.PERMISSION_DENIED ? resolve(undefined) : reject(failure)),
    )
  })
