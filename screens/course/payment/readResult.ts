import { API_SUCCESS } from '@/api/codes'
import type { PlanTransaction } from '@/api/records'

/**
 * How a checkout ends: by what its last page says, for want of a page that can be read, or because it is left before. Between
 * two pages nobody knows: "Pay now" may have been pressed.
 */
export type Ending = 'paid' | 'unpaid' | 'unreadable' | 'left' | 'unknown'

/** The server's last page holds the outcome as a record; that of a listing plan brings the plan. */
export function readResult(text: string): { ending: Ending; plan?: PlanTransaction } {
  try {
    const result: { status?: unknown; params?: PlanTransaction } | null = JSON.parse(text)
    return result?.status === API_SUCCESS ? { ending: 'paid', plan: result.params || undefined } : { ending: 'unpaid' }
  } catch {
    return { ending: 'unreadable' }
  }
}
