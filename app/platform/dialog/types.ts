export type DialogButton = { text: string; onPress?: () => void }

/** Closes only by its buttons. A dialog shown over another one leaves that one in place beneath. */
export type ShowDialog = (title: string, message: string, buttons: DialogButton[]) => void
