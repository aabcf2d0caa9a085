import type { ComponentProps } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { IC_LOCATION } from '@/app/constants/images'
import { KVText } from '@/ui/KVText'

type Props = ComponentProps<typeof KVText> & { pinSize?: number }

/** Where a class takes place, after a pin. */
export const DistrictName = ({ pinSize = 20, style, ...text }: Props) => (
  <View style={styles.line}>
    <Image source={IC_LOCATION} resizeMode="contain" style={{ width: pinSize, height: pinSize }} />
    <KVText {...text} style={[styles.name, style]} />
  </View>
)

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 5 },
  name: { flexShrink: 1 },
})
