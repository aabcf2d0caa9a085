import type { Reading } from '@/screens/shared/useOwnAnswer'
import { showAlert } from '@/state/alerts'
import { useBaseRequest } from '@/state/baseRequest'
import { useRole } from '@/state/roles'
import { useRequest } from '@/state/useRequest'

const told = { failure: showAlert }

/** Loads one of a member's lists into the store, whenever the result is called. */
export function useLoad<Result, Fields extends object>(read: Reading<Result, Fields>, fields: Fields) {
  const { type } = useRole()
  const base = useBaseRequest()
  const ask = useRequest(read, told)
  return () => ask({ ...base(type), ...fields }, type)
}
