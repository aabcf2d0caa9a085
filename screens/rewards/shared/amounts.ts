import type { Numeric } from '@/api/records'

/** Histories and statements show an amount as the server wrote it. */
export const paidText = (amount: Numeric | null | undefined) => `HK$${amount ?? ''}`
