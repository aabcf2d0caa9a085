import { Frame, playerAddress } from './player'
import type { VideoProps } from './types'

export const Video = ({ id }: VideoProps) => (
  <Frame>
    {!!id && (
      <iframe
        title="Video"
        src={playerAddress(id)}
        allow="encrypted-media"
        referrerPolicy="strict-origin-when-cross-origin"
        style={{ flex: 1, border: 0 }}
      />
    )}
  </Frame>
)
