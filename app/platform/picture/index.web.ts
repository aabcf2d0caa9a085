import { fit, resizers } from './resize'
import type { EditPicture, KeepPhoto, PictureSize } from './types'

export type * from './types'
export { pickPicture } from './pick'
export { centred } from './resize'

const read = async (uri: string) => createImageBitmap(await (await fetch(uri)).blob())

export const editPicture: EditPicture = async ({ uri, type }, { quarterTurn, area, within, quality = 0.9 }) => {
  const picture = await read(uri)
  const whole = quarterTurn ? { width: picture.height, height: picture.width } : picture
  const part = area ?? { x: 0, y: 0, width: whole.width, height: whole.height }
  const { width, height } = fit(part, within)
  const canvas = new OffscreenCanvas(width, height)
  const pen = canvas.getContext('2d')
  if (!pen) throw new Error('This browser has no canvas to draw the picture on.')
  pen.scale(width / part.width, height / part.height)
  pen.translate(-part.x, -part.y)
  if (quarterTurn) {
    pen.translate(whole.width, 0)
    pen.rotate(Math.PI / 2)
  }
  pen.drawImage(picture, 0, 0)
  picture.close()
  const result = await canvas.convertToBlob({ type: type === 'image/png' ? type : 'image/jpeg', quality })
  return { uri: URL.createObjectURL(result), width, height, type: result.type, size: result.size }
}

export const pictureSize: PictureSize = async uri => {
  const { width, height } = await read(uri)
  return { width, height }
}

/** A browser keeps what its camera takes itself. */
export const keepPhoto: KeepPhoto = async () => {}

export const { createResizedImageImageResizer, autoCrop43 } = resizers(editPicture)
