import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useEffectEvent, useRef, useState } from 'react'
import type { BaseRequest } from '@/api/endpoint'
import type { RoleCode } from '@/app/constants/codes'
import { showAlert } from '@/state/alerts'
import { useBaseRequest } from '@/state/baseRequest'
import type { Outcome } from '@/state/request'
import { useRole } from '@/state/roles'
import type { Kind } from '@/state/tasks'
import { useOutcomes } from '@/state/useOutcomes'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'

/** An operation that reads one record or list. */
export type Reading<Result, Fields> = {
  (
    request: BaseRequest & { token: string } & Fields,
    type?: RoleCode,
  ): { type: string; payload: { request: object; type?: string } }
  types: { SUCCESS: string; FAILURE: string; STOP: string }
  success: (response: never, request?: never) => Outcome<Result>
  does: Kind
}

type Options = {
  /** What a failure does in place of an alert. */
  failure?: (cause: string) => void
}

const fieldsOf = (request: unknown) => JSON.stringify(Object.entries(request ?? {}).sort())
const isSame = (one: unknown, other: unknown) => fieldsOf(one) === fieldsOf(other)

/**
 * What the server answers to this page's own question. It is asked when the page opens, when `fields` change, since an
 * open page is returned to with new params, and when the reader signs in or out. Without `fields` nothing is asked yet.
 * The store holds one answer for all pages: one to another question never shows here, and corrections of one's own do.
 */
export function useOwnAnswer<Result, Fields extends object>(
  read: Reading<Result, Fields>,
  fields: Fields | undefined,
  { failure = showAlert }: Options = {},
) {
  const role = useRole()
  const base = useBaseRequest()
  const page = use(NavigationContext)
  const { [role.memberId]: reader } = useSlice('auth')
  const question = JSON.stringify([fields, reader])
  const [held, setHeld] = useState<{ question: string; answer: Result; request: unknown }>()
  const [asking, setAsking] = useState('')

  const success = (answer: Result, request: unknown) => {
    setAsking('')
    setHeld({ question, answer, request })
  }
  const askQuietly = useRequest(read, { success })
  const ask = useRequest(read, {
    success,
    failure(cause) {
      setAsking('')
      // Beneath another page, such as the sign-in after a lost session, nobody waits for the answer.
      if (page?.isFocused() ?? true) failure(cause)
    },
  })
  const refresh = () => {
    if (fields) askQuietly({ ...base(role.type), ...fields }, role.type)
  }
  const reload = () => {
    if (!fields) return
    setAsking(question)
    ask({ ...base(role.type), ...fields }, role.type)
  }
  const load = useEffectEvent(reload)
  useEffect(() => load(), [question])

  // Another screen may have asked the same. A correction of what the store holds, such as a pressed heart, carries no
  // request: it is ours while the newest answer is.
  const newest = useRef<unknown>(undefined)
  useOutcomes(({ type, request, response }) => {
    if (type !== read.types.SUCCESS) return
    if (request) newest.current = request
    if (held && (request ? isSame(request, held.request) : held.request === newest.current))
      setHeld({ ...held, answer: response as Result, request: newest.current })
  })

  return {
    answer: held?.question === question ? held.answer : undefined,
    loading: asking === question,
    reload,
    /** Asks again without a spinner, and keeps what there is when that fails: for `useInFront`. */
    refresh,
  }
}
