import { useEffect, useEffectEvent, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { BaseRequest } from '@/api/endpoint'
import type { RoleCode } from '@/app/constants/codes'
import { useBaseRequest } from '@/state/baseRequest'
import type { RequestFamilyOf } from '@/state/request'
import { useRole } from '@/state/roles'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'

/**
 * Loads a list that is read by an id, and again when the id changes or the reader signs in. The store holds one such
 * list: an answer that an earlier screen still waits for is dropped, and what it left counts for nothing until
 * `answered` is true.
 */
export function useOwnList<Result, Fields extends object>(
  list: RequestFamilyOf<Result, BaseRequest & Fields, object, RoleCode>,
  fields: Fields | undefined,
) {
  const { type } = useRole()
  const base = useBaseRequest()
  const dispatch = useDispatch()
  const [answered, setAnswered] = useState(false)
  const ask = useRequest(list, { success: () => setAnswered(true) })

  const reload = () => {
    if (!fields) return
    dispatch(list.stop())
    ask({ ...base(type), ...fields }, type)
  }
  const load = useEffectEvent(reload)
  const question = JSON.stringify(fields)
  const { idStudent } = useSlice('auth')
  useEffect(() => load(), [question, idStudent])
  return { answered, reload }
}
