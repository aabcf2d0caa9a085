import { memo, useState } from 'react'
import { ActivityIndicator, StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native'
import { Image, type ImageContentFit, type ImageProps } from 'expo-image'
import { COLORS } from '@/app/constants/colors'

const fits: Record<'contain' | 'cover' | 'stretch', ImageContentFit> = {
  contain: 'contain',
  cover: 'cover',
  stretch: 'fill',
}

export type KVImageProps = {
  /** An address as plain text keeps the picture from being redrawn with its screen. */
  source: ImageProps['source']
  style?: StyleProp<ImageStyle>
  resizeMode?: keyof typeof fits
  /** The colour that covers the box until the picture has come. */
  bgLoading?: string
}

export const KVImage = memo(function KVImage({ source, style, resizeMode = 'contain', bgLoading }: KVImageProps) {
  const [loading, setLoading] = useState(true)
  return (
    <View style={[styles.box, style]}>
      <Image
        // A browser frames a picture whose address is empty.
        source={source || null}
        contentFit={fits[resizeMode]}
        style={StyleSheet.absoluteFill}
        onLoadStart={() => setLoading(true)}
        onLoadEnd={() => setLoading(false)}
      />
      {loading && !!source && (
        <View style={[styles.loading, { backgroundColor: bgLoading || COLORS.GREY }]}>
          <ActivityIndicator size="small" color={COLORS.GREY_DANK} />
        </View>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
