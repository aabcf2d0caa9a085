import { useRole } from '@/state/roles'
import { useSlice } from '@/state/useSlice'

/**
 * What opens an account. Who is signed in on the other side keeps one account for both, unless the e-mail has one there
 * already.
 */
export function useAccountBase() {
  const { other } = useRole()
  const member = useSlice('auth')[other]
  return (alreadyAccount: boolean) => ({ token: (!alreadyAccount && member && member.token) || '' })
}
