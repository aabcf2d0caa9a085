import { IMAGE_4_3 } from '@/app/constants/codes'
import { serverPicture } from '@/app/constants/config'
import type { Picture } from '@/app/constants/pictures'
import { PictureSwiper } from '@/ui/PictureSwiper'

/** A course's wide pictures; the 4:3 one is for lists. */
export function CoursePictures({ images }: { images?: readonly Picture[] | '' }) {
  const pictures = (images || []).filter(({ image_type_id }) => image_type_id !== IMAGE_4_3)
  return (
    pictures.length > 0 && (
      <PictureSwiper resizeMode="cover" pictures={pictures.map(({ path }) => serverPicture(path))} />
    )
  )
}
