import { useCallback, useLayoutEffect, useRef } from 'react'
import { useDispatch } from 'react-redux'
import type { UnknownAction } from 'redux'
import { strings } from '@/app/i18n'
import type { Outcome } from './request'
import { useRole } from './roles'
import type { Kind } from './tasks'
import { useOutcomes } from './useOutcomes'

type Family<Result> = {
  types: { SUCCESS: string; FAILURE: string; STOP: string }
  success: (response: never, request?: never) => Outcome<Result>
  does: Kind
}

/** A quick server has answered before the second touch of a double one, while its page still stands. */
const SAME_PRESS = 1500

const sameContent = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other)

/**
 * How a screen hears the end of a request that it sent itself. Returns `send`; afterwards `success` or `failure` is
 * called once for the newest request sent here, or for each when the operation queues. A lost session (a failure without
 * a text) calls neither, since the user is on the way to the sign-in screen; `lost` is for a page that says so.
 *
 * A reading request that another screen's has displaced is sent again when that one has ended. An acting one never is:
 * when it comes while the same one runs, it takes that one's outcome; while another one runs, it fails.
 */
export function useRequest<Args extends unknown[], Request, Result>(
  family: Family<Result> & ((...args: Args) => { type: string; payload: { request: Request; type?: string } }),
  on: {
    success?: (response: Result, request: unknown) => void
    failure?: (cause: string) => void
    lost?: () => void
  } = {},
) {
  const dispatch = useDispatch()
  const role = useRole()
  const sent = useRef<ReturnType<typeof family>[]>([])
  const done = useRef<{ payload: object; action: Outcome<Result>; at: number }>(undefined)
  const latest = useRef(on)
  useLayoutEffect(() => {
    latest.current = on
  })

  const ended = (action: UnknownAction) => {
    const { SUCCESS, FAILURE, STOP } = family.types
    const waiting = sent.current
    if (!waiting.length || (action.type !== SUCCESS && action.type !== FAILURE && action.type !== STOP)) return
    if (action.type === STOP) return void (sent.current = [])
    if (action.request === undefined) return // a held list was corrected
    const answered =
      waiting.find(({ payload }) => payload.request === action.request) ??
      waiting.find(({ payload }) => sameContent(payload.request, action.request))
    if (action.type === FAILURE && action.response === '') {
      sent.current = []
      return on.lost?.()
    }
    if (!answered) {
      if (family.does === 'reads') dispatch(waiting[0])
      if (family.does !== 'acts') return
      sent.current = []
      return on.failure?.(strings.errorProcessing)
    }
    sent.current = waiting.filter(request => request !== answered)
    if (action.type === SUCCESS) {
      done.current = { payload: answered.payload, action: action as Outcome<Result>, at: Date.now() }
      on.success?.(done.current.action.response, action.request)
    } else on.failure?.(typeof action.response === 'string' ? action.response : strings.errorProcessing)
  }
  useOutcomes(ended)

  return useCallback(
    (...args: Args) => {
      const { payload, ...action } = family(...args)
      // Whoever loses a session is asked to sign in on the side that the screen stands on.
      const request = { ...action, payload: { ...payload, type: payload.type ?? role.type } }
      if (family.does === 'acts') {
        if (sent.current.length) return
        const last = done.current
        // The whole payload counts: the same order may go to another provider.
        if (last && Date.now() - last.at < SAME_PRESS && sameContent(request.payload, last.payload))
          return latest.current.success?.(last.action.response, last.action.request)
      }
      sent.current = family.does === 'queued' ? [...sent.current, request] : [request]
      dispatch(request)
    },
    [dispatch, family, role],
  )
}
