import { memo } from 'react'
import type { ImageStyle, StyleProp } from 'react-native'
import { IMAGE_4_3 } from '@/app/constants/codes'
import { serverPicture } from '@/app/constants/config'
import { findAspectRatio, findHeightOfImage, findWidthOfImage, type Picture } from '@/app/constants/pictures'
import { KVImage, type KVImageProps } from './KVImage'

type Props = {
  images: readonly Picture[] | '' | undefined
  /** Which one of the course's pictures. */
  type?: string
  /** Needs a width or a height; the picture's own shape gives the other. */
  style?: StyleProp<ImageStyle>
  resizeMode?: KVImageProps['resizeMode']
}

export const CoursePicture = memo(function CoursePicture({ images, type = IMAGE_4_3, style, resizeMode }: Props) {
  const path = findAspectRatio(images, type)
  const aspectRatio = findWidthOfImage(images, type) / findHeightOfImage(images, type)
  return <KVImage source={path && serverPicture(path)} resizeMode={resizeMode} style={[{ aspectRatio }, style]} />
})
