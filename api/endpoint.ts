import type { LanguageCode, RoleCode } from '@/app/constants/codes'

/** What the phone itself adds to a request. A caller's own value takes the place of any. */
export type BaseRequest = {
  language: LanguageCode
  device_token: string
  token?: string
  /** The role; some operations have a code of their own for it. */
  type?: RoleCode | 1 | 2 | 'card'
}
/**
 * What an operation wants of the phone beside language and push token: the session of whoever asks, empty for a stranger,
 * and the role. One without `token` is answered whether or not a session has ended.
 */
export type Added = 'token' | 'type'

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
  adds: readonly Added[]
  transport: 'json' | 'multipart'
  /** A reply without its list counts as one with an empty list. */
  givesList?: true
  carries?: (request: Request) => Params
}

export const json = <Params = unknown, Fields extends object = object>(
  path: string,
  ...adds: Added[]
): Endpoint<Params, BaseRequest & Fields> => ({ path, adds, transport: 'json' })
export const list = <Rows extends unknown[], Fields extends object = object>(
  path: string,
  ...adds: Added[]
): Endpoint<Rows, BaseRequest & Fields> => ({ path, adds, transport: 'json', givesList: true })
export const multipart = <Params = unknown, Fields extends object = object>(
  path: string,
  ...adds: Added[]
): Endpoint<Params, BaseRequest & Fields & { picture?: Upload[] }> => ({ path, adds, transport: 'multipart' })
