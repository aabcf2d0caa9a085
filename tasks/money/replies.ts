import { API_BAD_REQUEST_ERROR } from '@/api/codes'

/** A payment without its record can't go on: it has failed. */
export function needed<Params>(params: Params) {
  if (!params) throw new Error('The reply has no params')
  return params
}

/** The answer to a payment for which no provider is chosen; the server isn't asked. */
export const unknownType = () => Promise.reject({ code: API_BAD_REQUEST_ERROR, message: 'Unknow type' })
