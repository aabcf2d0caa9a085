import { useRef } from 'react'
import { showAlert } from './alerts'
import type { Given, RequestFamilyOf } from './request'
import { useSend } from './useRequest'

/**
 * For what only a press needs to know, and no page shows: `const plans = await askPlans()`. Nothing comes when the answer
 * couldn't be had, which the user has been told.
 */
export function useQuestion<Result, Fields>(read: RequestFamilyOf<Result, Fields>, failure = showAlert) {
  const goOn = useRef<(answer?: Result) => void>(undefined)
  const send = useSend(read, {
    success: answer => goOn.current?.(answer),
    failure(cause) {
      failure(cause)
      goOn.current?.()
    },
    lost: () => goOn.current?.(),
  })
  return (...given: Given<Fields, object>) =>
    new Promise<Result | undefined>(resolve => {
      goOn.current = resolve
      send(...given)
    })
}
