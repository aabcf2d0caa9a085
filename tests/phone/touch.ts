import { StyleSheet, TextInput } from 'react-native'
import { act, type ReactTestInstance as Part } from 'react-test-renderer'

export const isDrawn = ({ type }: Part) => typeof type === 'string'

/** A part and all that it stands in. */
function around(part: Part): Part[] {
  const outside = part.parent ? around(part.parent) : []
  return isDrawn(part) ? [part, ...outside] : outside
}

/** An iPhone's keyboard stays above a sheet that opens while something is typed beneath it. */
function isUnderKeyboard(sheet: Part) {
  const box: unknown = /Overlay/.test(String(sheet.type)) && TextInput.State.currentlyFocusedInput()
  return !!box && !sheet.findAll(({ instance }) => instance === box).length
}

/** Not on another tab, nor while a page or a sheet still moves. */
export const isReached = (part: Part) =>
  around(part).every(at => {
    const { display, pointerEvents = at.props.pointerEvents } = StyleSheet.flatten(at.props.style) ?? {}
    const isSeen = display !== 'none' && at.props.activityState !== 0
    return isSeen && pointerEvents !== 'none' && !isUnderKeyboard(at)
  })

const isControl = ({ props }: Part) => !!props.onStartShouldSetResponder

const event = {
  persist() {},
  target: {},
  currentTarget: { measure() {} },
  dispatchConfig: {},
  nativeEvent: { touches: [], changedTouches: [] },
  touchHistory: { touchBank: [] },
}

/**
 * Touches a control beside its words. React Native hands the touch on: whoever claims it before what stands within takes it,
 * the outermost first, else the innermost that wants it.
 */
export async function touch(part: Part) {
  const control = part.findAll(isControl).find(isDrawn) ?? part
  const all = around(control)
  // A disabled view of Android lets the touch through to what it stands in.
  const target = all.findIndex(at => isControl(at) && !at.parent?.instance?.isDisabled)
  const way = all.slice(Math.max(0, target))
  const taker =
    way.findLast(({ props }) => props.onStartShouldSetResponderCapture?.(event)) ??
    way.find(({ props }) => props.onStartShouldSetResponder?.(event))
  for (const step of ['onResponderGrant', 'onResponderRelease']) await act(async () => taker?.props[step]?.(event))
}
