import { Image, StyleSheet, View } from 'react-native'
import { serverPicture } from '@/app/constants/config'
import { IC_NO_AVATAR } from '@/app/constants/images'
import { KVImage } from '@/ui/KVImage'

/** A member's round picture; a drawn person stands in for a missing one. */
export const Portrait = ({ path, size }: { path?: string; size: number }) => (
  <View style={[styles.circle, { width: size, height: size }]}>
    <Image source={IC_NO_AVATAR} style={styles.nobody} />
    {!!path && <KVImage source={serverPicture(path)} resizeMode="cover" style={StyleSheet.absoluteFill} />}
  </View>
)

const styles = StyleSheet.create({
  circle: { borderRadius: 999, overflow: 'hidden' },
  nobody: { width: '100%', height: '100%' },
})
