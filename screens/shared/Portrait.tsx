import { Image, StyleSheet, View } from 'react-native'
import { serverPicture } from '@/app/constants/config'
import { IC_NO_AVATAR } from '@/app/constants/images'
import { KVImage } from '@/ui/KVImage'

type Props = {
  path?: string
  size: number
  /** Whose it is, where no text beside it says so. */
  name?: string
}

/** A member's round picture; a drawn person stands in for one that is missing or hasn't come yet. */
export const Portrait = ({ path, size, name }: Props) => (
  <View
    accessible={!!name}
    role={name ? 'img' : undefined}
    aria-label={name}
    style={[styles.circle, { width: size, height: size }]}
  >
    <Image source={IC_NO_AVATAR} style={styles.nobody} />
    {!!path && (
      <KVImage
        source={serverPicture(path)}
        resizeMode="cover"
        bgLoading="transparent"
        style={StyleSheet.absoluteFill}
      />
    )}
  </View>
)

const styles = StyleSheet.create({
  circle: { borderRadius: 999, overflow: 'hidden' },
  nobody: { width: '100%', height: '100%' },
})
