import type { LanguageCode, RoleCode } from '@/app/constants/codes'

/**
 * What every request carries; `token` and `type` when it is made for a signed-in role. A student's registration, the
 * course search and the card payment send a `type` of their own.
 */
export type BaseRequest = {
  language: LanguageCode
  device_token: string
  token?: string
  type?: RoleCode | 1 | 2 | 'card'
}

/** Every reply of the server. `status` is one of the result codes. */
export type Reply<Params = unknown> = { status: number; message?: string; params: Params }

/** A picture for an upload: an address on the phone. */
export type Upload = { uri: string; type?: string }

/**
 * One server operation. `carries` exists for the compiler alone: it ties the request and the reply's
 * `params` to the path, for the tasks, the screens and the stand-in server alike.
 */
export type Endpoint<Params = unknown, Request extends object = BaseRequest> = {
  path: string
  transport: 'json' | 'multipart'
  /** A reply without its list counts as one with an empty list. */
  givesList?: true
  carries?: (request: Request) => Params
}

export const json = <Params = unknown, Fields extends object = object>(
  path: string,
): Endpoint<Params, BaseRequest & Fields> => ({
  path,
  transport: 'json',
})
export const list = <Rows extends unknown[], Fields extends object = object>(
  path: string,
): Endpoint<Rows, BaseRequest & Fields> => ({ path, transport: 'json', givesList: true })
export const multipart = <Params = unknown, Fields extends object = object>(
  path: string,
): Endpoint<Params, BaseRequest & Fields & { picture?: Upload[] }> => ({ path, transport: 'multipart' })

/** Only a signed-in member may ask, so the request can't go without a token. */
export type MemberRequest = BaseRequest & { token: string }
export const forMembers = <Params, Request extends object>(
  endpoint: Endpoint<Params, Request>,
): Endpoint<Params, Request & MemberRequest> => endpoint
