import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import type { CategoryTile, SearchRequest } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { serverPicture } from '@/app/constants/config'
import { useStrings } from '@/app/i18n'
import { ABOVE_HOME_ICON } from '@/app/constants/layout'
import { SCREENS } from '@/app/navigation/routeNames'
import { useFirstShown } from '@/app/navigation/useIsShown'
import { useNavigation } from '@/app/navigation/useNavigation'
import { useTabPress } from '@/app/navigation/useTabPress'
import { RefreshingList } from '@/screens/shared/RefreshingList'
import { ScreenFrame } from '@/screens/shared/ScreenFrame'
import { useBaseRequest } from '@/state/baseRequest'
import { useRole } from '@/state/roles'
import { ADVANCE_SEARCH, NORMAL_SEARCH } from '@/state/slices/search'
import { useSlice } from '@/state/useSlice'
import { clearSearch, getHomePage, getListBanner } from '@/tasks/accounts'
import { getBadgeNumberStudent } from '@/tasks/classes'
import { KVButton } from '@/ui/KVButton'
import { PictureSwiper } from '@/ui/PictureSwiper'
import { KEYWORD } from '../search/searchHistory'
import { openPromotion } from '../shared/openCourse'
import { emit } from '../shared/searchEvents'
import { useHeart } from '@/screens/shared/useHeart'
import { usePosition } from '../shared/usePosition'
import { CategoryStrip } from './CategoryStrip'
import { FeaturedRow } from './FeaturedRow'
import { HomeSearchHeader } from './HomeSearchHeader'
import { QuickMenu } from './QuickMenu'
import { SectionRow } from './SectionRow'
import { TutorRow } from './TutorRow'

const FEATURED = '1'

/** The way into the catalogue. It shows the last page that the phone holds; pulling it down loads a new one. */
export function HomeScreen() {
  const t = useStrings()
  const { type, signIn } = useRole()
  const base = useBaseRequest()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { student } = useSlice('auth')
  const { categories, sections, teachers, loading } = useSlice('getHomePage')
  const { banners } = useSlice('getListBanner')
  const position = usePosition()
  const [menuOpen, setMenuOpen] = useState(false)
  const heart = useHeart({ returnTo: { screen: SCREENS.StudentNavigator, params: '' } })

  useFirstShown(() => {
    if (!student) navigation.navigate(signIn)
  })
  useTabPress(selected => selected && setMenuOpen(true), { alsoLong: true })

  const reload = () => {
    dispatch(getListBanner(base(), type))
    dispatch(getHomePage({ ...base(type), geo_lat: position.geo_lat || '', geo_lng: position.geo_lng || '' }, type))
    if (student) dispatch(getBadgeNumberStudent({ ...base(type), type }, type))
  }

  const search = (searchCourse: string) => {
    dispatch(clearSearch())
    navigation.navigate(SCREENS.SearchStudent, {
      params: { isFocusFreeSearch: true, searchCourse, searchType: KEYWORD, isTriggerSearch: !!searchCourse },
    })
  }
  const searchAll = () => {
    dispatch(clearSearch())
    const request: SearchRequest = { ...base(type), ...position, type: NORMAL_SEARCH }
    navigation.navigate(SCREENS.SearchStudent, {
      params: { isFocusFreeSearch: true, searchTypeBeforeInit: 'AutoSearch', request },
    })
    emit('AutoSearch', request)
  }
  const searchCategory = ({ id }: CategoryTile) => {
    const category_id = JSON.stringify([id])
    const request: SearchRequest = { ...base(type), ...position, type: ADVANCE_SEARCH, category_id }
    emit('CategorySearch', request)
    navigation.navigate(SCREENS.SearchStudent, {
      params: { isFocusFreeSearch: true, searchTypeBeforeInit: 'CategorySearch', searchCategoryRequest: request },
    })
  }

  const { resume, review_average_rating: stars } = 'resume' in teachers ? teachers : {}
  return (
    <ScreenFrame loading={loading || heart.loading} style={styles.page}>
      <HomeSearchHeader onSearch={search} />
      <RefreshingList
        testID="btRefreshControl"
        data={sections}
        reload={reload}
        delay={0}
        initialNumToRender={1}
        style={styles.page}
        ListEmptyComponent={null}
        ListHeaderComponent={
          <View>
            <PictureSwiper
              resizeMode="stretch"
              pictures={banners.map(({ path }) => serverPicture(path))}
              onPress={position => openPromotion(banners[position])}
            />
            <CategoryStrip groups={categories} categoryClick={searchCategory} />
          </View>
        }
        row={(section, place) =>
          section.course_section_id === FEATURED ? (
            <FeaturedRow courses={section.params} onHeart={heart.press} />
          ) : (
            <SectionRow section={section} position={place} />
          )
        }
        ListFooterComponent={
          <View>
            <TutorRow kind={1} tutors={stars} />
            <TutorRow kind={0} tutors={resume} />
            {sections.length > 0 && (
              <View style={styles.all}>
                <KVButton isStudent text={t.view_all_classes} onPress={searchAll} />
              </View>
            )}
          </View>
        }
      />
      <QuickMenu visible={menuOpen} onClose={() => setMenuOpen(false)} />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.GREY },
  // The home tab's icon rises above the tab bar.
  all: { padding: 10, paddingBottom: ABOVE_HOME_ICON },
})
