import { NavigationContext } from '@react-navigation/native'
import { use, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { alertError } from './alerts'
import type { Doing, Given, OnEnd } from './request'
import { useRole } from './roles'

/** A quick server has answered before the second touch of a double one, while its page still stands. */
const SAME_PRESS = 1500

type Options<Result> = {
  success?: (response: Result) => void
  failure?: (cause: string) => void
  /** No reply came, so it may have been done all the same; without this it counts as a failure that says so. */
  unanswered?: (cause: string) => void
  /** The session has ended, and the user is on the way to the sign-in. */
  lost?: () => void
}

/**
 * How a screen has the server do something: `const [cancel, isCancelling] = useRequest(cancelClass, { success, failure })`,
 * and then `cancel({ remarks })`. The phone adds language, session and role. Whoever has sent a request hears its end. Of
 * those that act, a second touch sends nothing.
 */
export function useRequest<Result, Fields, Extra = object>(
  family: Doing<Result, Fields, Extra>,
  on: Options<Result> = {},
) {
  const dispatch = useDispatch()
  const { type } = useRole()
  const page = use(NavigationContext)
  const [isUnderWay, setUnderWay] = useState(false)
  const sent = useRef(new Set<OnEnd>())
  const done = useRef<{ content: string; at: number }>(undefined)
  const latest = useRef(on)
  useLayoutEffect(() => {
    latest.current = on
  })
  // Whoever has gone on is still told of what was to be done and was not.
  useLayoutEffect(
    () => () => {
      latest.current = latest.current.failure ? { failure: alertError } : {}
    },
    [],
  )
  // Whoever comes back to a page means the next press.
  useEffect(() => page?.addListener('focus', () => (done.current = undefined)), [page])

  const send = useCallback(
    (...[request, extra]: Given<Fields, Extra>) => {
      const action = (family as Create)(request, type, extra)
      const content = JSON.stringify(action.payload)
      const isRepeated = done.current?.content === content && Date.now() - done.current.at < SAME_PRESS
      if (family.does === 'acts' && (sent.current.size || isRepeated)) return

      const onEnd: OnEnd = ended => {
        if (!sent.current.delete(onEnd)) return
        const { success, failure, unanswered = failure, lost } = latest.current
        const isDone = ended.type === family.types.SUCCESS
        const cause = isDone ? '' : String(ended.response)
        if (!sent.current.size) setUnderWay(false)
        if (isDone) done.current = { content, at: Date.now() }
        if (isDone) success?.(ended.response as Result)
        else if (cause) (ended.isUnanswered ? unanswered : failure)?.(cause)
        else lost?.()
      }
      sent.current.add(onEnd)
      setUnderWay(true)
      dispatch({ ...action, onEnd })
    },
    [dispatch, family, type],
  )
  return [send, isUnderWay] as const
}
type Create = (request: unknown, type: string, extra: unknown) => { type: string; payload: object }
