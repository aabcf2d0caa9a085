import { useStore } from 'react-redux'
import { useRole } from '@/state/roles'
import type { RootState } from '@/state/slices'

/** Who is signed in on the other side keeps one account for both, unless the e-mail has one there already. */
export function useOtherToken() {
  const { other } = useRole()
  const { getState } = useStore<RootState>()
  return (alreadyAccount: boolean) => {
    // The question before it may have found that this session has ended.
    const member = getState().auth[other]
    return (!alreadyAccount && member && member.token) || ''
  }
}
