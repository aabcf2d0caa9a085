import { useState } from 'react'
import type { Reading } from '@/screens/shared/useOwnAnswer'
import { showAlert } from '@/state/alerts'
import { useBaseRequest } from '@/state/baseRequest'
import { useRole } from '@/state/roles'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'

/**
 * One of a member's lists, which `reload` fills. The rows that the phone holds are shown while they are asked for anew;
 * that there are none is known once the server has answered, and for somebody who isn't signed in.
 */
export function useList<Result, Fields extends object, Row>(
  read: Reading<Result, Fields>,
  fields: Fields,
  held: readonly Row[] | '',
) {
  const { type, memberId } = useRole()
  const { [memberId]: member } = useSlice('auth')
  const base = useBaseRequest()
  const [answered, setAnswered] = useState('')
  const ask = useRequest(read, {
    success: () => setAnswered(member),
    failure(cause) {
      setAnswered(member)
      showAlert(cause)
    },
  })
  return {
    rows: held.length || !member || answered === member ? held || [] : undefined,
    reload: () => void (member && ask({ ...base(type), ...fields }, type)),
  }
}
