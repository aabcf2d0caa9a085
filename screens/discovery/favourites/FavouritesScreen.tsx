import { useMemo, useState } from 'react'
import { StyleSheet } from 'react-native'
import { ABOVE_HOME_ICON } from '@/app/constants/layout'
import { useStrings } from '@/app/i18n'
import { DOUBLE_TOUCH } from '@/app/platform/Touchable'
import { timeNow } from '@/app/rules/moments'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { useTabPress } from '@/app/stack/useTabPress'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useFreshBadges } from '@/screens/shared/page/useBadges'
import { useMembersOnly } from '@/screens/shared/page/useMembersOnly'
import { useHeart } from '@/screens/shared/useHeart'
import { useSlice } from '@/state/useSlice'
import { getFavourCourse } from '@/tasks'
import { CourseRows, ofFirstClass } from '../shared/CourseRows'
import { useSearchEvents } from '../shared/searchEvents'
import { SortFilterBar } from '../shared/SortFilterBar'
import { asLoaded, filteredBy, sortedBy, type Arrange } from './arrange'

const returnHere = { screen: SCREENS.CourseFavoriteStudent }

export const FavouritesScreen = () => (useMembersOnly(returnHere) ? <Favourites /> : <ScreenFrame title={false} />)

/** The student's favourite courses. A heart, a pull and coming from another tab bring back their own order. */
function Favourites() {
  const t = useStrings()
  const navigation = useNavigation()
  const { favours: held } = useSlice('getFavourCourse')
  const favourites = useAnswer(getFavourCourse, {}, { held })
  const { answer } = favourites
  useFreshBadges()

  const [arrange, setArrange] = useState<Arrange>(() => asLoaded)
  const shown = useMemo(() => answer && arrange(answer), [arrange, answer])
  const asBefore = () => setArrange(() => asLoaded)
  useTabPress(selected => !selected && asBefore())
  useSearchEvents({
    SortFavourite: sort => setArrange(() => sortedBy(sort, timeNow())),
    FilterFavourite: filter => setArrange(() => filteredBy(filter, timeNow())),
  })

  const reload = () => {
    asBefore()
    favourites.reload()
  }
  // Until then the course keeps its place: the second touch of a double one would meet the next course.
  const heart = useHeart({ success: () => void setTimeout(reload, DOUBLE_TOUCH) })
  return (
    <ScreenFrame
      title={shown ? `${t.favouriteCourse}(${shown.length})` : t.favouriteCourse}
      back={() => navigation.navigate(SCREENS.HomeStudent)}
      loading={heart.loading}
    >
      {!!answer?.length && (
        <SortFilterBar
          sort={{ testID: 'btnSort', onPress: () => navigation.navigate(SCREENS.SortFavourStudent) }}
          filter={{ testID: 'btnFilter', onPress: () => navigation.navigate(SCREENS.FilterFavourStudent) }}
        />
      )}
      <CourseRows
        from={favourites}
        data={shown}
        question={arrange}
        reload={reload}
        cardProps={ofFirstClass}
        onHeart={heart.press}
        initialNumToRender={10}
        contentContainerStyle={styles.rows}
      />
    </ScreenFrame>
  )
}

// Lifts the last card clear of the home icon, which rises above the tab bar.
const styles = StyleSheet.create({ rows: { paddingBottom: ABOVE_HOME_ICON } })
