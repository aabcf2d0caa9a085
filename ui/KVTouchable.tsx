import type { Ref } from 'react'
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native'

export type KVTouchableProps = TouchableOpacityProps & { ref?: Ref<View> }

export const KVTouchable = (props: KVTouchableProps) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} {...props} />
)
