import type { Area, EditPicture, PickedPicture, PictureEdit, Size } from './types'

/** As large as screens show a picture: a phone's own photo takes minutes on a slow line. */
export const forScreens: PictureEdit = { within: { width: 1280, height: 1280 }, quality: 0.8 }

/** The size that a picture takes inside a box, never enlarged. */
export function fit(size: Size, box: Size = size): Size {
  const scale = Math.min(1, box.width / size.width, box.height / size.height)
  return { width: Math.round(size.width * scale), height: Math.round(size.height * scale) }
}

/** The largest part of a ratio (width by height), in the middle of the picture and in whole pixels. */
export function centred({ width, height }: Size, ratio: number): Area {
  const part = {
    width: Math.floor(Math.min(width, height * ratio)),
    height: Math.floor(Math.min(height, width / ratio)),
  }
  return { ...part, x: Math.floor((width - part.width) / 2), y: Math.floor((height - part.height) / 2) }
}

type Resize = (uri: string, width: number, height: number, done: (picture: PickedPicture) => void) => Promise<void>

/** Both make a small JPEG; after a failure, which the console shows, `done` isn't called. */
export function resizers(editPicture: EditPicture) {
  const copy = async (uri: string, edit: PictureEdit, done: (picture: PickedPicture) => void) => {
    try {
      done(await editPicture({ uri }, { ...edit, quality: 0.6 }))
    } catch (error) {
      console.warn('The picture could not be resized.', error)
    }
  }
  const createResizedImageImageResizer: Resize = (uri, width, height, done) =>
    copy(uri, { within: { width, height } }, done)
  /** `width` and `height` are the picture's own. */
  const autoCrop43: Resize = (uri, width, height, done) =>
    copy(uri, { area: centred({ width, height }, 4 / 3), within: { width, height } }, done)
  return { createResizedImageImageResizer, autoCrop43 }
}
