import { useEffect, useEffectEvent, useState } from 'react'
import { useDispatch } from 'react-redux'
import { RefreshControl } from '@/app/platform/refresh'
import { lookAgain } from '@/state/request'
import { useRole } from '@/state/roles'
import { testIdProps } from '@/ui/testIdProps'

/**
 * Pull to refresh for any scroll view or list: the spinner turns for `delay` milliseconds, then `reload` is called. All else
 * that the page shows is asked for again, too.
 */
export function useRefreshControl(reload: (() => void) | undefined, delay = 1000) {
  const { accent } = useRole()
  const dispatch = useDispatch()
  const [refreshing, setRefreshing] = useState(false)
  const finish = useEffectEvent(() => {
    setRefreshing(false)
    dispatch(lookAgain())
    reload?.()
  })
  useEffect(() => {
    if (!refreshing) return
    const timer = setTimeout(() => finish(), delay)
    return () => clearTimeout(timer)
  }, [refreshing, delay])
  return (
    reload && (
      <RefreshControl
        {...testIdProps('btRefreshControl')}
        refreshing={refreshing}
        onRefresh={() => setRefreshing(true)}
        colors={[accent]}
        tintColor={accent}
      />
    )
  )
}
