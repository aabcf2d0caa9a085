import type { RoleCode } from '@/app/constants/codes'
import { useBadges } from '@/screens/shared/useBadges'
import { useInFront } from '@/screens/shared/useInFront'
import { useOwnAnswer, type Reading } from '@/screens/shared/useOwnAnswer'
import { useRole } from '@/state/roles'
import { useSlice } from '@/state/useSlice'

/**
 * Loads a list that others add to, with the unread counts, and again whenever the member comes back to it. Its rows are
 * drawn from the store, where pushed messages and read marks change them.
 */
export function useFreshList<Result>(read: Reading<Result, { type?: RoleCode }>) {
  const { type, memberId } = useRole()
  const isMember = !!useSlice('auth')[memberId]
  const badges = useBadges()
  const { loading, reload, refresh } = useOwnAnswer(read, isMember ? { type } : undefined)
  const isInFront = useInFront(() => {
    refresh()
    badges.load()
  })
  return {
    loading,
    reload() {
      reload()
      badges.load()
    },
    /** For what has changed while the list is seen. */
    follow: () => isInFront && refresh(),
  }
}
