import type { Ref } from 'react'
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native'

/** A phone takes its role from `accessibilityRole` alone. */
export type TouchableProps = Omit<TouchableOpacityProps, 'role'> & { ref?: Ref<View> }

/** Whatever can be pressed in this app, also in the dialogs that it draws itself, fades alike. */
export const Touchable = (props: TouchableProps) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} {...props} />
)
