import type { ComponentType } from 'react'

/** A titled group of controls on the kit page. */
export type Section = {
  title: string
  Demo: ComponentType<{ isStudent: boolean }>
  /** Reaches from edge to edge. */
  wide?: boolean
}
