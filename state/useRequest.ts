import { useCallback, useEffect, useEffectEvent, useRef } from 'react'
import { useDispatch } from 'react-redux'
import type { UnknownAction } from 'redux'
import { strings } from '@/app/i18n'
import { listen } from './outcomes'
import type { Outcome } from './request'

type Family<Result> = {
  types: { SUCCESS: string; FAILURE: string; STOP: string }
  success: (response: never, request?: never) => Outcome<Result>
  queued?: boolean
}

const sameContent = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other)

/**
 * How a screen hears the end of a request that it sent itself. Returns `send`; afterwards `success` or `failure` is
 * called once for the newest request sent here, or for each when the operation is `queued`. A lost session (a failure
 * without a text) calls neither, since the user is on the way to the sign-in screen.
 *
 * Unless it is `queued`, the task drops a request that comes while another runs. When that other one ends, its outcome
 * is taken if it asked for the same; otherwise the dropped request is sent again.
 */
export function useRequest<Args extends unknown[], Request, Result>(
  family: Family<Result> & ((...args: Args) => { type: string; payload: { request: Request } }),
  on: { success?: (response: Result) => void; failure?: (cause: string) => void } = {},
) {
  const dispatch = useDispatch()
  const sent = useRef<ReturnType<typeof family>[]>([])

  const ended = useEffectEvent((action: UnknownAction) => {
    const { SUCCESS, FAILURE, STOP } = family.types
    const waiting = sent.current
    if (!waiting.length || (action.type !== SUCCESS && action.type !== FAILURE && action.type !== STOP)) return
    if (action.type === STOP) return void (sent.current = [])
    if (action.request === undefined) return // a held list was corrected
    if (action.type === FAILURE && action.response === '') return void (sent.current = [])
    const answered =
      waiting.find(({ payload }) => payload.request === action.request) ??
      waiting.find(({ payload }) => sameContent(payload.request, action.request))
    if (!answered) return void (family.queued || dispatch(waiting[0]))
    sent.current = waiting.filter(request => request !== answered)
    if (action.type === SUCCESS) on.success?.((action as Outcome<Result>).response)
    else on.failure?.(typeof action.response === 'string' ? action.response : strings.errorProcessing)
  })
  useEffect(() => listen(action => ended(action)), [])

  return useCallback(
    (...args: Args) => {
      const request = family(...args)
      sent.current = family.queued ? [...sent.current, request] : [request]
      dispatch(request)
    },
    [dispatch, family],
  )
}
