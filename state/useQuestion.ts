import { useEffect, useRef } from 'react'
import { useDispatch } from 'react-redux'
import { showAlert } from './alerts'
import { ask, type Given, type Outcome, type Reading } from './request'
import { useRole } from './roles'

/** Asks with the page's own role, and tells how that has ended. On a page that has gone nothing more is heard. */
export function useAsk<Result, Fields, Extra = object>(read: Reading<Result, Fields, Extra>) {
  const dispatch = useDispatch()
  const { type } = useRole()
  const stands = useRef(false)
  useEffect(() => {
    stands.current = true
    return () => void (stands.current = false)
  }, [])
  return (fields: Fields, extra?: Extra) =>
    new Promise<Outcome>(tell => {
      void ask(dispatch, (read as Create)(fields, type, extra)).then(ended => stands.current && tell(ended))
    })
}
type Create = (fields: unknown, type: string, extra: unknown) => { type: string }

/**
 * For what is asked once, mostly by a press: `const plans = await askPlans()`. Nothing comes when the answer couldn't be had,
 * which the user has been told. Whoever asks again before that goes on with the new answer alone: the older call never ends.
 */
export function useQuestion<Result, Fields, Extra = object>(
  read: Reading<Result, Fields, Extra>,
  failure: (cause: string) => void = showAlert,
) {
  const send = useAsk(read)
  const newest = useRef<object>(undefined)
  return (...[fields, extra]: Given<Fields, Extra>) =>
    new Promise<Result | undefined>(tell => {
      const asked = send((fields ?? {}) as Fields, extra)
      newest.current = asked
      void asked.then(({ type, response }) => {
        if (newest.current !== asked) return
        if (type === read.types.SUCCESS) return tell(response as Result)
        if (response) failure(String(response))
        tell(undefined)
      })
    })
}
