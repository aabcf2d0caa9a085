import { useEffect, useEffectEvent, useMemo, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { useStrings } from '@/app/i18n'
import { ABOVE_HOME_ICON } from '@/app/constants/layout'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { useTabPress } from '@/app/navigation/useTabPress'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useMembersOnly } from '@/screens/shared/page/useMembersOnly'
import { useRole } from '@/state/roles'
import { showAlert } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { getBadgeNumberStudent, getFavourCourse, updateCourseFavour } from '@/tasks'
import { CourseRows, ofFirstClass } from '../shared/CourseRows'
import { useSearchEvents } from '../shared/searchEvents'
import { SortFilterBar } from '../shared/SortFilterBar'
import { useHeart } from '@/screens/shared/useHeart'
import { asLoaded, filteredBy, sortedBy, type Arrange } from './arrange'

const returnHere = { screen: SCREENS.CourseFavoriteStudent }

/** The student's favourite courses. Orders and filters are lost when the list is loaded again. */
export function FavouritesScreen() {
  const t = useStrings()
  const { type } = useRole()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const isMember = useMembersOnly(returnHere)
  const { favours, loading } = useSlice('getFavourCourse')
  const [arrange, setArrange] = useState<Arrange>(() => asLoaded)
  const shown = useMemo(() => arrange(favours), [arrange, favours])

  const [answered, setAnswered] = useState(false)
  const [askCourses] = useRequest(getFavourCourse, {
    success() {
      setAnswered(true)
      setArrange(() => asLoaded)
    },
    failure: showAlert,
  })
  const reload = () => askCourses()
  const load = () => {
    if (!isMember) return
    reload()
    dispatch(getBadgeNumberStudent({}, type))
  }
  const start = useEffectEvent(load)
  useEffect(() => start(), [])
  useTabPress(selected => !selected && load(), { alsoLong: true })

  const heart = useHeart({
    flip: (courseId, checked) => dispatch(updateCourseFavour(courseId, checked)),
    success: reload,
  })
  useSearchEvents({
    SortFavourite: sort => setArrange(() => sortedBy(sort, new Date())),
    FilterFavourite: filter => setArrange(() => filteredBy(filter, new Date())),
  })

  if (!isMember) return <ScreenFrame />
  const isKnown = answered || favours.length > 0
  return (
    <ScreenFrame
      title={isKnown ? `${t.favouriteCourse}(${shown.length})` : t.favouriteCourse}
      back={() => navigation.navigate(SCREENS.HomeStudent)}
      loading={loading || heart.loading}
    >
      {favours.length > 0 && (
        <SortFilterBar
          sort={{ testID: 'btnSort', onPress: () => navigation.navigate(SCREENS.SortFavourStudent) }}
          filter={{ testID: 'btnFilter', onPress: () => navigation.navigate(SCREENS.FilterFavourStudent) }}
        />
      )}
      <CourseRows
        data={isKnown ? shown : undefined}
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
