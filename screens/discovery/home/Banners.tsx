import { memo } from 'react'
import { serverPicture } from '@/app/constants/config'
import { useSlice } from '@/state/useSlice'
import { PictureSwiper } from '@/ui/PictureSwiper'
import { openPromotion } from '../shared/openCourse'

export const Banners = memo(function Banners() {
  const { banners } = useSlice('getListBanner')
  if (!banners.length) return null
  return (
    <PictureSwiper
      resizeMode="stretch"
      pictures={banners.map(({ path }) => serverPicture(path))}
      onPress={position => openPromotion(banners[position])}
    />
  )
})
