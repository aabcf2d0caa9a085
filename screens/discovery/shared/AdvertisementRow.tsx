import { Image, type ImageLoadEventData } from 'expo-image'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { Advertisement } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { serverPicture } from '@/app/constants/config'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { KVTouchable } from '@/ui/KVTouchable'
import { openPromotion } from './openCourse'

/** Rows come and go while a list scrolls; their height must not change each time. */
const proportions = new Map<string, number>()

/** A picture between the courses of a list, as high as its proportions ask. */
export function AdvertisementRow({ advertisement }: { advertisement: Advertisement }) {
  const path = advertisement.image?.[0]?.path ?? ''
  const [aspectRatio, setAspectRatio] = useState(proportions.get(path) ?? 2)
  const measure = ({ source }: ImageLoadEventData) => {
    const measured = source.width / source.height || 2
    proportions.set(path, measured)
    setAspectRatio(measured)
  }
  return (
    <KVTouchable accessibilityRole="link" style={styles.row} onPress={() => openPromotion(advertisement)}>
      <Image source={path && serverPicture(path)} style={{ width: WINDOW_WIDTH, aspectRatio }} onLoad={measure} />
    </KVTouchable>
  )
}

const styles = StyleSheet.create({ row: { borderBottomWidth: 10, borderColor: COLORS.GREY } })
