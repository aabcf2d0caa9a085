import { ActivityIndicator, StyleSheet } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { CourseRows, ofRow } from '../shared/CourseRows'
import { SortFilterBar } from '../shared/SortFilterBar'
import type { CourseSearch } from './useCourseSearch'

type Props = { search: CourseSearch; onHeart: (courseId: string, checked: boolean) => void }

/** What the newest search has found. */
export function SearchResults({ search, onHeart }: Props) {
  const { found, adopted: searchRequest } = search
  const navigation = useNavigation()
  if (!found || !searchRequest) return null
  return (
    <>
      <SortFilterBar
        sort={{
          testID: 'sortButton',
          onPress: () => navigation.navigate(SCREENS.SortSearchStudent, { searchRequest }),
        }}
        filter={{
          testID: 'filterButton',
          onPress: () => navigation.navigate(SCREENS.FilterSearchStudent, { searchRequest }),
        }}
      />
      <CourseRows
        data={found.rows}
        question={found.request}
        cardProps={ofRow}
        onHeart={onHeart}
        initialNumToRender={5}
        onEndReached={search.loadMore}
        onEndReachedThreshold={0.05}
        // Keeps its height while it doesn't turn: a list that shrank after a failure would ask again at once.
        ListFooterComponent={
          search.mayGrow ? (
            <ActivityIndicator size="large" color={COLORS.ORANGE} animating={search.isAppending} style={styles.more} />
          ) : null
        }
      />
    </>
  )
}

const styles = StyleSheet.create({ more: { padding: 15 } })
