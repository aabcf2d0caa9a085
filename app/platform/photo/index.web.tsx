import type { PhotoProps } from './types'

export const Photo = ({ address, fit, onEnd }: PhotoProps) => (
  <img
    key={address}
    alt=""
    src={address}
    draggable={false}
    onLoad={onEnd}
    onError={({ currentTarget }) => {
      // Else a frame stands for a picture that can't be had.
      currentTarget.hidden = true
      onEnd()
    }}
    style={{ position: 'absolute', width: '100%', height: '100%', objectFit: fit }}
  />
)
