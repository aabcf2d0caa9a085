import { TabBarLayoutContext } from '@react-navigation/bottom-tabs'
import { use, useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ENG } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { useLanguage } from '@/app/i18n'
import { useNavigation } from '@/app/navigation/useNavigation'
import { useTabPress } from '@/app/navigation/useTabPress'
import { ScreenFrame } from '@/screens/shared/ScreenFrame'
import { TabbedPages } from '@/screens/shared/TabbedPages'
import { useBadges } from '@/screens/shared/useBadges'
import { useRole } from '@/state/roles'
import { useOutcomes } from '@/state/useOutcomes'
import { KVButton } from '@/ui/KVButton'
import type { Tab } from '@/ui/TabStrip'
import { testIdProps } from '@/ui/testIdProps'

type Props = {
  title: string
  /** Each is loaded whenever it is shown. */
  tabs: readonly (Tab & { load: () => void; page: (reload: () => void) => ReactNode })[]
  /** The tab that is loaded when the tab bar leads back here; by itself the one shown. */
  loadedOnReturn?: number
  /** The types of actions, here or on screens above, that change what the tabs hold. */
  changedBy: readonly string[]
  params?: { initTabIndex?: number } | null
  /** The button to the classes that are over. */
  history: { text: string; finished: readonly unknown[]; onPress: () => void }
  loading: boolean
  city?: boolean
}

/** A member's classes, a tab for each status. */
export function ClassTabs({ title, tabs, loadedOnReturn, changedBy, params, history, loading, city }: Props) {
  const { isStudent, home } = useRole()
  const navigation = useNavigation()
  const lang = useLanguage()
  const badges = useBadges()
  const standsInTabBar = !!use(TabBarLayoutContext)
  const [shown, setShown] = useState(0)

  const loadBadges = useEffectEvent(badges.load)
  useEffect(() => loadBadges(), [])
  useTabPress(
    selected => {
      if (selected) return
      tabs[loadedOnReturn ?? shown].load()
      badges.load()
    },
    { alsoLong: true },
  )
  useOutcomes(({ type }) => changedBy.includes(type) && tabs[shown].load())

  const show = (tab: number) => {
    setShown(tab)
    tabs[tab].load()
  }
  const pages = tabs.map(({ load, page, ...tab }) => ({
    ...tab,
    page: page(() => {
      load()
      badges.load()
    }),
  }))
  return (
    <ScreenFrame
      title={title}
      back={standsInTabBar ? () => navigation.navigate(home) : true}
      loading={loading}
      city={city}
    >
      <TabbedPages tabs={pages} params={params} onShow={show} tabWidth={lang === ENG ? 110 : undefined} />
      <View style={[styles.history, standsInTabBar && styles.aboveHomeIcon]}>
        <KVButton
          {...testIdProps('btnCourseComplete')}
          isStudent={isStudent}
          text={`${history.text} (${history.finished.length})`}
          onPress={history.onPress}
        />
      </View>
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  history: { padding: 10, backgroundColor: COLORS.WHITE },
  aboveHomeIcon: { paddingBottom: 32 },
})
