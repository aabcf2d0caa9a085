import { createContext, use, type Ref } from 'react'
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native'

/** How long the second touch of a double one may take. */
export const DOUBLE_TOUCH = 400

/** A phone takes its role from `accessibilityRole` alone. */
export type TouchableProps = Omit<TouchableOpacityProps, 'role'> & { ref?: Ref<View> }

/** What only opens a page that asks by itself, or shows more of what can be read already. */
const onlyShows = ({ accessibilityRole: role, 'aria-expanded': expanded }: TouchableProps) =>
  role === 'link' || role === 'tab' || expanded !== undefined

/**
 * What stands within is out of date and has been asked for anew: whatever acts on it waits, and goes pale when that takes
 * long. Give `accessibilityRole="link"` to what only opens a page that asks by itself: it never waits.
 */
export const Outdated = createContext<false | 'briefly' | 'long'>(false)

/** Whatever can be pressed in this app, also in the dialogs that it draws itself, fades alike. */
export function Touchable(props: TouchableProps) {
  const waits = !onlyShows(props) && use(Outdated)
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      {...props}
      // Always one or the other: an Android view that was disabled stays so until it is told otherwise.
      disabled={!!props.disabled}
      // What waits still takes the touch, which would otherwise reach the card beneath. Only a browser reads `aria-disabled`.
      {...(waits && { 'aria-disabled': true, activeOpacity: 1, onPress: undefined, onLongPress: undefined })}
      {...(waits === 'long' && { activeOpacity: 0.5, style: [props.style, { opacity: 0.5 }] })}
    />
  )
}
