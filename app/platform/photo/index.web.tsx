import type { PhotoProps } from './types'

export const Photo = ({ address, fit, onEnd }: PhotoProps) => (
  <img
    alt=""
    src={address}
    draggable={false}
    onLoad={onEnd}
    onError={onEnd}
    style={{ position: 'absolute', width: '100%', height: '100%', objectFit: fit }}
  />
)
