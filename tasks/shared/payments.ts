import { API_BAD_REQUEST_ERROR } from '@/api/codes'
import { strings } from '@/app/i18n'

/** A payment without its record can't go on: it has failed. */
export function needed<Params>(params: Params) {
  if (!params) throw new Error('The reply has no params')
  return params
}

/** The answer to a payment for which no provider is chosen; the server isn't asked. */
export const unknownType = () => Promise.reject({ code: API_BAD_REQUEST_ERROR, message: 'Unknow type' })

/** Stands for the cause where an order that is charged at once got no answer: it may have arrived all the same. */
export const PAYMENT_UNANSWERED = 'payment_unanswered'
/** Stands for the cause where the server couldn't be asked: the payment may have gone through. */
export const UNDER_WAY = 'transactions_in_progress'
/** What a page says in place of "failed" then. */
export const underWay = (cause: string) => (cause === strings[UNDER_WAY] ? cause : undefined)
