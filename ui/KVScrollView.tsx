import type { Ref } from 'react'
import { ScrollView, StyleSheet, type ScrollViewProps } from 'react-native'
import { COLORS } from '@/app/constants/colors'

type Props = ScrollViewProps & { ref?: Ref<ScrollView> }

export const KVScrollView = ({ style, ...rest }: Props) => (
  <ScrollView
    {...rest}
    style={[styles.frame, style]}
    showsVerticalScrollIndicator={false}
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
  />
)

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: COLORS.WHITE } })
