import { useEffect, useRef } from 'react'
import { useDispatch } from 'react-redux'
import { showAlert } from './alerts'
import { ask, type Given, type Outcome, type RequestFamilyOf } from './request'
import { useRole } from './roles'

/** Asks with the page's own role, and tells how that has ended. On a page that has gone nothing more is heard. */
export function useAsk<Result, Fields>(read: RequestFamilyOf<Result, Fields>) {
  const dispatch = useDispatch()
  const { type } = useRole()
  const stands = useRef(false)
  useEffect(() => {
    stands.current = true
    return () => void (stands.current = false)
  }, [])
  return (fields: Fields) =>
    new Promise<Outcome>(tell => {
      void ask(dispatch, (read as Create<Fields>)(fields, type)).then(ended => stands.current && tell(ended))
    })
}
type Create<Fields> = (fields: Fields, type: string) => { type: string }

/**
 * For what only a press needs to know, and no page shows: `const plans = await askPlans()`. Nothing comes when the answer
 * couldn't be had, which the user has been told.
 */
export function useQuestion<Result, Fields>(read: RequestFamilyOf<Result, Fields>, failure = showAlert) {
  const send = useAsk(read)
  return async (...[fields]: Given<Fields, object>) => {
    const { type, response } = await send((fields ?? {}) as Fields)
    if (type === read.types.SUCCESS) return response as Result
    if (response) failure(String(response))
  }
}
