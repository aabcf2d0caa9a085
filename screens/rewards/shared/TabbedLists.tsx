import { useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { ScreenFrame } from '@/screens/shared/ScreenFrame'
import { TabbedPages } from '@/screens/shared/TabbedPages'
import { useRole } from '@/state/roles'
import { useSlice } from '@/state/useSlice'
import type { Tab } from '@/ui/TabStrip'

type Props = {
  title: string
  /** Each is loaded whenever it is shown. */
  tabs: readonly (Tab & { reload: () => void; page: ReactNode })[]
  underline?: boolean
  tabWidth?: number
  loading?: boolean
  city?: boolean
  /** Stands above the tabs. */
  children?: ReactNode
}

/** Lists of a member's own, a tab for each. */
export function TabbedLists({ title, tabs, loading, city, children, ...strip }: Props) {
  const { [useRole().memberId]: member } = useSlice('auth')
  const [shown, setShown] = useState(0)
  const load = useEffectEvent(() => tabs[shown].reload())
  // After a lost session somebody else may sign in while the page lies beneath.
  useEffect(() => load(), [shown, member])
  return (
    <ScreenFrame title={title} loading={loading} city={city}>
      {children}
      <TabbedPages {...strip} tabs={tabs} onShow={setShown} />
    </ScreenFrame>
  )
}
