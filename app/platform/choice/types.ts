import type { ReactNode } from 'react'

export type ChoiceProps = {
  /** The first one stands for no choice. */
  labels: string[]
  /** The position of the chosen label. */
  chosen: number
  onChoose: (position: number) => void
  disabled?: boolean
  title?: string
  /** Marks the chosen label where the list is the app's own. */
  color: string
  /** Closes the wheel of iOS. */
  doneText: string
  testID?: string
  accessibilityLabel?: string
  /** The closed field. */
  children: ReactNode
}
