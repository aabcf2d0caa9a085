import { useBaseRequest } from '@/state/baseRequest'
import { roles, useRole } from '@/state/roles'

/**
 * What opens an account. Who is signed in on the other side keeps one account for both, unless the e-mail has one there
 * already.
 */
export function useAccountBase() {
  const base = useBaseRequest()
  const { other } = useRole()
  return (alreadyAccount: boolean) => (alreadyAccount ? { ...base(), token: '' } : base(roles[other].type))
}
