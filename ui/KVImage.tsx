import { memo, useEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { Photo } from '@/app/platform/photo'
import { SOON } from './KVLoading'

const fits = { contain: 'contain', cover: 'cover', stretch: 'fill' } as const

export type KVImageProps = {
  /** The picture's address. */
  source: string | undefined
  style?: StyleProp<ImageStyle>
  resizeMode?: keyof typeof fits
  /** The colour of the box until the picture has come. */
  bgLoading?: string
}

export const KVImage = memo(function KVImage({ source, style, resizeMode = 'contain', bgLoading }: KVImageProps) {
  const [ended, setEnded] = useState<string>()
  const isComing = !!source && ended !== source
  return (
    <View style={[styles.box, style, isComing && { backgroundColor: bgLoading || COLORS.GREY }]}>
      {!!source && <Photo address={source} fit={fits[resizeMode]} onEnd={() => setEnded(source)} />}
      {isComing && <Wait key={source} />}
    </View>
  )
})

/** Most pictures are there before anybody would see a spinner. */
function Wait() {
  const [isLong, setIsLong] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), SOON)
    return () => clearTimeout(timer)
  }, [])
  return isLong && <ActivityIndicator size="small" color={COLORS.GREY_DANK} style={StyleSheet.absoluteFill} />
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } })
