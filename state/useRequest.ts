import { NavigationContext } from '@react-navigation/native'
import { use, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { RoleCode } from '@/app/constants/codes'
import { alertError } from './alerts'
import type { Given, Outcome, RequestFamilyOf, Sender } from './request'
import { useRole } from './roles'

/** A quick server has answered before the second touch of a double one, while its page still stands. */
const SAME_PRESS = 1500

type Options<Result> = {
  success?: (response: Result, ended: Outcome) => void
  failure?: (cause: string) => void
  /** No reply came, so it may have been done all the same; without this it counts as a failure that says so. */
  unanswered?: (cause: string) => void
  /** The session has ended, and the user is on the way to the sign-in. */
  lost?: () => void
  /** Whose session and role the request carries, when not those of the page's side. */
  role?: RoleCode
}

/**
 * How a screen asks the server: `const [cancel, isCancelling] = useRequest(cancelClass, { success, failure })`, and then
 * `cancel({ remarks })`. The phone adds language, session and role. Each request answers its own sender; of those that
 * read, only the newest sent here does. Of those that act, a second touch sends nothing.
 */
export function useRequest<Result, Fields, Extra = object>(
  family: RequestFamilyOf<Result, Fields, Extra>,
  on: Options<Result> = {},
) {
  const [isUnderWay, setUnderWay] = useState(false)
  return [useSend(family, on, setUnderWay), isUnderWay] as const
}

/** The same for whoever doesn't draw that the request is under way. */
export function useSend<Result, Fields, Extra = object>(
  family: RequestFamilyOf<Result, Fields, Extra>,
  on: Options<Result> = {},
  tell?: (isUnderWay: boolean) => void,
) {
  const dispatch = useDispatch()
  const { type } = useRole()
  const { role = type } = on
  const page = use(NavigationContext)
  const sent = useRef(new Set<Sender>())
  const done = useRef<{ content: string; at: number }>(undefined)
  const latest = useRef(on)
  useLayoutEffect(() => {
    latest.current = on
    // Whoever has gone on is still told of what was to be done and was not.
    return () => void (latest.current = on.failure && family.does !== 'reads' ? { failure: alertError } : {})
  })
  // Whoever comes back to a page means the next press.
  useEffect(() => page?.addListener('focus', () => (done.current = undefined)), [page])

  return useCallback(
    (...[request, extra]: Given<Fields, Extra>) => {
      const action = (family as Create)(request, role, extra)
      const content = JSON.stringify(action.payload)
      const isRepeated = done.current?.content === content && Date.now() - done.current.at < SAME_PRESS
      if (family.does === 'acts' && (sent.current.size || isRepeated)) return
      if (family.does === 'reads') sent.current.clear()

      const sender: Sender = ended => {
        if (!sent.current.delete(sender)) return
        const { success, failure, unanswered = failure, lost } = latest.current
        const isDone = ended.type === family.types.SUCCESS
        const cause = isDone ? '' : String(ended.response)
        if (!sent.current.size) tell?.(false)
        if (isDone) done.current = { content, at: Date.now() }
        if (isDone) success?.(ended.response as Result, ended)
        else if (cause) (ended.isOpen ? unanswered : failure)?.(cause)
        else lost?.()
      }
      sent.current.add(sender)
      tell?.(true)
      dispatch({ ...action, sender })
    },
    [dispatch, family, role, tell],
  )
}
type Create = (request: unknown, role: unknown, extra: unknown) => { type: string; payload: object }
