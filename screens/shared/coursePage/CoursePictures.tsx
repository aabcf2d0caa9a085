import { IMAGE_4_3 } from '@/app/constants/codes'
import { serverPicture } from '@/app/constants/config'
import type { Picture } from '@/app/constants/pictures'
import { PictureSwiper } from '@/ui/PictureSwiper'

type Props = {
  images?: readonly Picture[] | ''
  /** Where a picture is found by its path. */
  address?: (path: string) => string
}

/** A course's wide pictures; the 4:3 one is for lists. */
export function CoursePictures({ images, address = serverPicture }: Props) {
  const pictures = (images || []).filter(({ image_type_id }) => image_type_id !== IMAGE_4_3)
  return (
    pictures.length > 0 && <PictureSwiper resizeMode="cover" pictures={pictures.map(({ path }) => address(path))} />
  )
}
