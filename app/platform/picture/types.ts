export type PictureSource = 'camera' | 'library'
export type Size = { width: number; height: number }
export type Area = Size & { x: number; y: number }
/** `size` counts bytes. */
export type PickedPicture = Size & { uri: string; type: string; size: number }

/** What to make of a picture, in this order; sides are whole pixels. */
export type PictureEdit = {
  quarterTurn?: boolean
  area?: Area
  /** The box that the result must fit into; a smaller picture isn't enlarged. */
  within?: Size
  /** 0 to 1, of a JPEG. */
  quality?: number
}

/** Null when the user gave up or the phone has no such picture. */
export type PickPicture = (from: PictureSource) => Promise<PickedPicture | null>
export type EditPicture = (picture: { uri: string; type?: string }, edit: PictureEdit) => Promise<PickedPicture>
/** Leaves a taken photo among the phone's own; a phone that may not goes on without. */
export type KeepPhoto = (uri: string) => Promise<void>
export type PictureSize = (uri: string) => Promise<Size>
