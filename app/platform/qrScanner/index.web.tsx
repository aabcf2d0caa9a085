import 'expo' // fetches jsqr, which has a file of its own
import { useEffect, useEffectEvent, useRef } from 'react'
import { hasPhone, onPhoneEvent } from '../phoneHelper'
import { scannerWith } from './scannerWith'
import type { CameraProps } from './types'

const PAUSE = 150
/** Smaller frames are read faster; a code that fills the marked frame is still sharp in them. */
const WIDTH = 480

/** Reads the codes in the camera's picture until the signal says stop. */
async function scan(video: HTMLVideoElement, onCode: CameraProps['onCode'], signal: AbortSignal) {
  const camera = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } })
  const stop = () => camera.getTracks().forEach(track => track.stop())
  signal.addEventListener('abort', stop)
  if (signal.aborted) return stop()
  video.srcObject = camera
  const { default: readCode } = await import('jsqr')
  const pen = new OffscreenCanvas(1, 1).getContext('2d', { willReadFrequently: true })
  while (pen && !signal.aborted) {
    const { videoWidth, videoHeight } = video
    if (videoWidth) {
      const width = Math.min(WIDTH, videoWidth)
      const height = Math.round((width * videoHeight) / videoWidth)
      Object.assign(pen.canvas, { width, height })
      pen.drawImage(video, 0, 0, width, height)
      const code = readCode(pen.getImageData(0, 0, width, height).data, width, height)
      if (code) onCode(code.data)
    }
    await new Promise(resolve => setTimeout(resolve, PAUSE))
  }
}

function Camera({ onCode, onRefused }: CameraProps) {
  const video = useRef<HTMLVideoElement>(null)
  const see = useEffectEvent(onCode)
  const refuse = useEffectEvent(onRefused)
  useEffect(() => {
    const stop = new AbortController()
    if (video.current)
      scan(video.current, text => see(text), stop.signal).catch((error: unknown) => {
        // A browser without a camera sees what the phone that it plays sees.
        const isMissing = error instanceof DOMException && error.name === 'NotFoundError'
        if (!stop.signal.aborted && !(isMissing && hasPhone)) refuse()
      })
    const stopPhone = onPhoneEvent('scan', ({ text }) => see(text))
    return () => {
      stop.abort()
      stopPhone()
    }
  }, [])
  return <video ref={video} autoPlay muted playsInline style={style} />
}

export const QrScanner = scannerWith(Camera)

const style = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const
