import { File } from 'expo-file-system'
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import { Asset, requestPermissionsAsync } from 'expo-media-library'
import { fit, resizers } from './resize'
import type { EditPicture, KeepPhoto, PictureSize } from './types'

export type * from './types'
export { pickPicture } from './pick'
export { centred, forScreens } from './resize'

export const editPicture: EditPicture = async ({ uri, type }, { quarterTurn, area, within, quality = 0.9 }) => {
  const work = ImageManipulator.manipulate(uri)
  if (quarterTurn) work.rotate(90)
  if (area) work.crop({ originX: area.x, originY: area.y, width: area.width, height: area.height })
  if (within) work.resize(fit(await work.renderAsync(), within))
  const format = type === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG
  const result = await work.renderAsync()
  const { uri: file, width, height } = await result.saveAsync({ format, compress: quality })
  return { uri: file, width, height, type: `image/${format}`, size: new File(file).size }
}

export const pictureSize: PictureSize = async uri => {
  const { width, height } = await ImageManipulator.manipulate(uri).renderAsync()
  return { width, height }
}

export const keepPhoto: KeepPhoto = async uri => {
  if ((await requestPermissionsAsync(true)).granted) await Asset.create(uri)
}

export const { createResizedImageImageResizer, autoCrop43 } = resizers(editPicture)
