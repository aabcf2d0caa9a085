export type Links = {
  /** Whether some app on the phone opens this address. */
  canOpen: (url: string) => Promise<boolean>
  open: (url: string) => Promise<void>
  /** The link that opened the app. */
  opening: () => Promise<string | null>
  /** Links that arrive while the app runs. */
  onLink: (handler: (url: string) => void) => () => void
}
