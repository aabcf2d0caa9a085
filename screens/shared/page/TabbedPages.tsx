import { useState, type ReactNode } from 'react'
import { Animated } from 'react-native'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { PageShown } from '@/app/stack/useIsShown'
import { useRole } from '@/state/roles'
import { Pager } from '@/ui/Pager'
import { TabStrip, type Tab } from '@/ui/TabStrip'

type Props = {
  /** A page is built when its tab is first shown, and kept from then on. */
  tabs: readonly (Tab & { page: ReactNode })[]
  /** The params of the screen's route. They choose a tab whenever they come anew. */
  params?: { initTabIndex?: number } | null
  /** By itself each tab takes its share of the window; wider ones make the strip scroll. */
  tabWidth?: number
  underline?: boolean
}

/** Pages side by side, chosen by their tab or by swiping. */
export function TabbedPages({ tabs, params, tabWidth, underline = true }: Props) {
  const { accent } = useRole()
  const asked = params?.initTabIndex ?? -1
  const [chosen, setChosen] = useState({ tab: tabs[asked] ? asked : 0, params })
  if (params !== chosen.params) setChosen({ tab: tabs[asked] ? asked : chosen.tab, params })
  const choose = (tab: number) => tab !== chosen.tab && setChosen({ tab, params })
  const [place] = useState(() => new Animated.Value(chosen.tab))

  return (
    <>
      <TabStrip
        tabs={tabs}
        chosen={chosen.tab}
        onChoose={choose}
        place={place}
        color={accent}
        tabWidth={tabWidth ?? WINDOW_WIDTH / tabs.length}
        underline={underline}
      />
      <Pager page={chosen.tab} onPage={choose} place={place}>
        {tabs.map(({ page }, tab) => (
          <PageShown key={tab} value={tab === chosen.tab}>
            {page}
          </PageShown>
        ))}
      </Pager>
    </>
  )
}
