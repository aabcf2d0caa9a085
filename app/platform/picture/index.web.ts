import { serverPicture } from '@/app/constants/config'
import { askPhone, hasPhone } from '../phoneHelper'
import { pickPicture as pickFile } from './pick'
import { fit, resizers } from './resize'
import type { EditPicture, KeepPhoto, PickPicture, PictureSize } from './types'

export type * from './types'
export { centred, forScreens } from './resize'

const read = async (uri: string) => createImageBitmap(await (await fetch(uri)).blob())

/** The phone that a browser plays may answer with a photo of its own, or with none; else the user chooses a file. */
export const pickPicture: PickPicture = async from => {
  const photo = hasPhone ? await askPhone<string | null>('picture', 'pick', from) : null
  if (photo === null) return pickFile(from)
  return photo === '' ? null : editPicture({ uri: serverPicture(photo) }, {})
}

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
