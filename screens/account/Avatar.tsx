import { Image, StyleSheet, View } from 'react-native'
import type { MemberProfile } from '@/api/records'
import { TYPE_AVATAR } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { serverPicture } from '@/app/constants/config'
import { IC_NO_AVATAR } from '@/app/constants/images'
import { findAspectRatio } from '@/app/constants/pictures'
import { KVImage } from '@/ui/KVImage'

type Props = { pictures: MemberProfile['MemberImage']; size: number }

/** A member's round picture; a drawn person stands in for a missing one. */
export function Avatar({ pictures, size }: Props) {
  const path = findAspectRatio(pictures, TYPE_AVATAR)
  return (
    <View style={[styles.frame, { width: size, height: size, borderRadius: size / 2 }]}>
      <Image source={IC_NO_AVATAR} style={styles.picture} />
      {!!path && <KVImage source={serverPicture(path)} resizeMode="cover" style={styles.picture} />}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', borderWidth: 3, borderColor: COLORS.WHITE },
  picture: { position: 'absolute', width: '100%', height: '100%' },
})
