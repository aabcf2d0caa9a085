import type { KeyboardTypeOptions, View } from 'react-native'

export type KeyboardControl = {
  dismiss: () => void
  /** In a browser the next Tab leads to the first control there. */
  goOnIn: (place: View) => void
  /** Called after the on-screen keyboard has gone; in a browser, after the last text box has lost the focus. */
  onHide: (handler: () => void) => () => void
  /** Props for a button whose press doesn't close it. */
  staysOpen: object
  /** Props for a button that the Tab key of a browser passes over. */
  passedOver: object
  /** Props for what lies under something: the Tab key would go through it, unseen. */
  covered: object
  /** Which keyboard a text box asks for. A browser's e-mail box would drop blanks that were typed. */
  forBox: (wanted?: KeyboardTypeOptions) => KeyboardTypeOptions | undefined
}
