import { askPhone } from '../phoneHelper'
import type { Card } from './types'

export type { CardResult } from './types'

export const card: Card = { open: publicKey => askPhone('card', 'open', publicKey) }
