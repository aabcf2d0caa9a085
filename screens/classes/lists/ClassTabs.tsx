import { TabBarLayoutContext } from '@react-navigation/bottom-tabs'
import { use, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ENG } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { useLanguage } from '@/app/i18n'
import { useNavigation } from '@/app/stack/useNavigation'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { TabbedPages } from '@/screens/shared/page/TabbedPages'
import { useFreshBadges } from '@/screens/shared/page/useBadges'
import { useRole } from '@/state/roles'
import { KVButton } from '@/ui/KVButton'
import type { Tab } from '@/ui/TabStrip'
import { testIdProps } from '@/ui/testIdProps'

type Props = {
  title: string
  /** Each page asks for its own classes, and again whenever it is shown. */
  tabs: readonly (Tab & { page: ReactNode })[]
  params?: { initTabIndex?: number } | null
  /** The button to the classes that are over. */
  history: { text: string; finished: readonly unknown[] | ''; onPress: () => void }
  city?: boolean
}

/** A member's classes, a tab for each status. */
export function ClassTabs({ title, tabs, params, history, city }: Props) {
  const { isStudent, home } = useRole()
  const navigation = useNavigation()
  const lang = useLanguage()
  const standsInTabBar = !!use(TabBarLayoutContext)
  useFreshBadges()

  return (
    <ScreenFrame title={title} back={standsInTabBar ? () => navigation.navigate(home) : true} city={city}>
      <TabbedPages tabs={tabs} params={params} tabWidth={lang === ENG ? 110 : undefined} />
      <View style={[styles.history, standsInTabBar && styles.aboveHomeIcon]}>
        <KVButton
          {...testIdProps('btnCourseComplete')}
          isStudent={isStudent}
          text={history.finished ? `${history.text} (${history.finished.length})` : history.text}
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
