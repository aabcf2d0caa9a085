export type PhotoProps = {
  address: string
  fit: 'contain' | 'cover' | 'fill'
  /** The picture has come, or can't. */
  onEnd: () => void
}
