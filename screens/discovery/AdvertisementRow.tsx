import { Image } from 'expo-image'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { Advertisement } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { serverPicture } from '@/app/constants/config'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { KVTouchable } from '@/ui/KVTouchable'
import { openPromotion } from './openCourse'

/** A picture between the courses of a list, as high as its proportions ask. */
export function AdvertisementRow({ advertisement }: { advertisement: Advertisement }) {
  const [aspectRatio, setAspectRatio] = useState(2)
  const path = advertisement.image[0]?.path
  return (
    <KVTouchable style={styles.row} onPress={() => openPromotion(advertisement)}>
      <Image
        source={path && serverPicture(path)}
        style={{ width: WINDOW_WIDTH, aspectRatio }}
        onLoad={({ source }) => setAspectRatio(source.width / source.height || 2)}
      />
    </KVTouchable>
  )
}

const styles = StyleSheet.create({ row: { borderBottomWidth: 6, borderColor: COLORS.GREY } })
