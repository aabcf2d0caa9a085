import type { StaticScreenProps } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { COLORS } from '@/app/constants/colors'
import { ABOVE_HOME_ICON } from '@/app/constants/layout'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useFirstShown } from '@/app/stack/useIsShown'
import { useNavigation } from '@/app/stack/useNavigation'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useReturn } from '@/screens/shared/page/useInFront'
import { useRefreshControl } from '@/screens/shared/page/useRefreshControl'
import { useWaiting } from '@/screens/shared/page/useWaiting'
import { useHeart } from '@/screens/shared/useHeart'
import { useActs } from '@/state/acts'
import { useRole } from '@/state/roles'
import { useQuestion } from '@/state/useQuestion'
import { useSlice } from '@/state/useSlice'
import { getBadgeNumberStudent, getHomePage, getListBanner } from '@/tasks'
import { KVButton } from '@/ui/KVButton'
import { KVScrollView } from '@/ui/KVScrollView'
import { findPhone, position } from '../shared/position'
import { Banners } from './Banners'
import { CategoryStrip } from './CategoryStrip'
import { ComingPage } from './ComingPage'
import { FeaturedRow } from './FeaturedRow'
import { HomeSearchHeader } from './HomeSearchHeader'
import { QuickMenu } from './QuickMenu'
import { SectionRow } from './SectionRow'
import { TutorRow } from './TutorRow'
import { useHomeSearch } from './useHomeSearch'

const FEATURED = '1'
const returnHere = { screen: SCREENS.StudentNavigator, params: '' }

/**
 * The way into the catalogue. It shows the last page that the phone holds; pulling it down loads a new one. Each part is
 * drawn again only when what it shows has changed, so hand them nothing that is made anew.
 */
export function HomeScreen({ route }: StaticScreenProps<{ isGreeted?: boolean } | undefined>) {
  const t = useStrings()
  const { type, signIn } = useRole()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { student } = useSlice('auth')
  const { answered, categories, sections, loading, cause } = useSlice('getHomePage')
  const { cause: noBanners } = useSlice('getListBanner')
  // The start asks for the page that the phone has kept. Whoever has signed in since waits for hearts of their own.
  const isAwaited = useActs() > 0 && loading
  const search = useHomeSearch()
  const heart = useHeart({ returnTo: returnHere })

  const askPage = useQuestion(getHomePage, () => {})
  const [wait, isAsking] = useWaiting()
  const [isPulled, setPulled] = useState(false)
  const reload = (byPull: boolean) => {
    const { geo_lat, geo_lng } = position()
    dispatch(getListBanner())
    setPulled(byPull)
    void wait(askPage({ geo_lat: geo_lat || '', geo_lng: geo_lng || '' }))
  }
  const refreshControl = useRefreshControl(() => reload(true), 0)
  /** The start and the sign-in ask only once, and a start on the tutors' side not at all. Meanwhile the page can be used. */
  const askForMissing = () => {
    if (!cause && !noBanners && (answered || loading)) return
    reload(false)
    // The unread counts may be missing for the same reason. A pull asks for them by itself.
    if (student) dispatch(getBadgeNumberStudent({}, type))
  }
  useReturn(askForMissing)
  useFirstShown(() => {
    void findPhone()
    askForMissing()
    if (!student && !route.params?.isGreeted) navigation.navigate(signIn)
  })

  return (
    <ScreenFrame title={false} loading={(isAsking ? isPulled : isAwaited) || heart.loading} style={styles.page}>
      <HomeSearchHeader onSearch={search.words} />
      <KVScrollView first={3} refreshControl={refreshControl} style={styles.page}>
        <Banners />
        {categories.length > 0 && <CategoryStrip groups={categories} onPress={search.category} />}
        {!categories.length && !sections.length && <ComingPage />}
        {sections.map((section, place) =>
          section.course_section_id === FEATURED ? (
            <FeaturedRow key={place} courses={section.params} onHeart={heart.press} />
          ) : (
            <SectionRow key={place} section={section} position={place} />
          ),
        )}
        <TutorRow kind={1} />
        <TutorRow kind={0} />
        {sections.length > 0 && (
          <View style={styles.all}>
            <KVButton isStudent text={t.view_all_classes} onPress={search.all} />
          </View>
        )}
      </KVScrollView>
      <QuickMenu />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.GREY },
  // The home tab's icon rises above the tab bar.
  all: { padding: 10, paddingBottom: ABOVE_HOME_ICON },
})
