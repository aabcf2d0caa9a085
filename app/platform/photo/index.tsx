import { Image } from 'expo-image'
import { StyleSheet } from 'react-native'
import type { PhotoProps } from './types'

/** A picture from a server, which fills the box around it. */
export const Photo = ({ address, fit, onEnd }: PhotoProps) => (
  <Image source={address} contentFit={fit} style={StyleSheet.absoluteFill} onLoadEnd={onEnd} />
)
