import type { ReactNode } from 'react'

/** The camera's picture, with a frame to hold a QR code into. It fills the room that it is given. */
export type QrScannerProps = {
  /** The camera is off while it is false, as on a screen beneath another one. */
  active: boolean
  /** Told each code once, and the same one again only after `active` was false. */
  onCode: (text: string) => void
  /** Stands in place of the picture when there is no camera or it may not be used. */
  refused: ReactNode
}

/** Fills its parent, and reports a code as often as it sees it. */
export type CameraProps = { onCode: (text: string) => void; onRefused: () => void }
