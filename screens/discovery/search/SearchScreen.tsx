import type { StaticScreenProps } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { Image, StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import type { SearchRequest } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { IC_STUDENT_SEARCH } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useShown } from '@/app/stack/useIsShown'
import { useNavigation } from '@/app/stack/useNavigation'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useWaiting } from '@/screens/shared/page/useWaiting'
import { useHeart } from '@/screens/shared/useHeart'
import { initSaveValueSearch, saveKeywordSearchHistory } from '@/state/slices/local'
import { NORMAL_SEARCH } from '@/state/slices/search'
import { useOutcomes } from '@/state/useOutcomes'
import { useSlice } from '@/state/useSlice'
import { getPopularKeywordSearches, setFavourCourse } from '@/tasks'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { findPhone, position } from '../shared/position'
import { useSearchEvents } from '../shared/searchEvents'
import { SearchFields } from './SearchFields'
import { KEYWORD, PLACE, remember, type SearchField } from './searchHistory'
import { SearchResults } from './SearchResults'
import { SearchSuggestions } from './SearchSuggestions'
import { useCourseSearch } from './useCourseSearch'

export type Opening = {
  /** Opens with the suggestions for the keyword. */
  isFocusFreeSearch?: boolean
  /** A keyword, which is searched for at once when the trigger is set. */
  searchCourse?: string
  searchType?: SearchField
  isTriggerSearch?: boolean
  /** A search that was put together elsewhere: which of the two to run. */
  searchTypeBeforeInit?: 'AutoSearch' | 'CategorySearch'
  request?: SearchRequest
  searchCategoryRequest?: SearchRequest
}

/** Finds courses by a place and a keyword, and shows what the advanced search, the filters and the orders find. */
export function SearchScreen({ route }: StaticScreenProps<{ params?: Opening } | undefined>) {
  const opening = route.params?.params ?? {}
  const t = useStrings()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const [wait, isLocating] = useWaiting()
  const { keyWords } = useSlice('getPopularKeywordSearches')
  const popular = useAnswer(getPopularKeywordSearches, {}, { quiet: true, held: keyWords ?? undefined })
  const { keywords } = useSlice('saveKeywordSearchHistory')
  const search = useCourseSearch()
  const heart = useHeart({ returnTo: { screen: SCREENS.SearchStudent, params: opening } })
  const [words, setWords] = useState({ [PLACE]: '', [KEYWORD]: opening.searchCourse ?? '' })
  const [field, setField] = useState<SearchField>(opening.isFocusFreeSearch ? KEYWORD : PLACE)

  const searchFields = (from: SearchField) => {
    const trimmed = { [PLACE]: words[PLACE].trim(), [KEYWORD]: words[KEYWORD].trim() }
    dispatch(saveKeywordSearchHistory(remember(keywords, from, trimmed)))
    const request = { ...position(), street_name: trimmed[PLACE], course_name: trimmed[KEYWORD] }
    search.start({ type: NORMAL_SEARCH, ...request })
  }

  const searchPlace = (street_name: string, search_nearby: boolean) =>
    search.start({ type: NORMAL_SEARCH, ...position(), street_name, course_name: '', search_nearby })
  /** What was typed into the other field stays there. A letter typed there draws no suggestion anew: `words` isn't read. */
  const searchWord = (from: SearchField, word: string) => {
    setWords(typed => ({ ...typed, [from]: word.trim() }))
    if (from === PLACE) searchPlace(word, false)
    else search.start({ type: NORMAL_SEARCH, street_name: '', course_name: word })
  }
  const searchNearby = async () => {
    if (!position().geo_lat) await wait(findPhone())
    searchPlace('', true)
  }

  const open = useEffectEvent(() => {
    void findPhone()
    dispatch(initSaveValueSearch())
    const handedOver = { AutoSearch: opening.request, CategorySearch: opening.searchCategoryRequest }
    const request = opening.searchTypeBeforeInit && handedOver[opening.searchTypeBeforeInit]
    if (request) search.start(request)
    else if (opening.isTriggerSearch) searchFields(opening.searchType ?? KEYWORD)
  })
  useEffect(() => open(), [])
  const { idStudent } = useSlice('auth')
  const askAgain = useEffectEvent(() => search.askAgain())
  useEffect(() => askAgain(), [idStudent])
  const { isShown } = useShown()
  // Only a heart without a reply leaves open what its course wears; a refused one turns back by itself.
  useOutcomes(
    ({ type, isUnanswered }) =>
      type === setFavourCourse.types.FAILURE && isUnanswered && isShown() && search.askAgain(),
  )

  useSearchEvents({
    CategorySearch: search.start,
    AutoSearch: search.start,
    AdvanceSearch(request) {
      setWords({ [PLACE]: '', [KEYWORD]: '' })
      search.start(request)
    },
    SortSearch: search.refine,
    FilterSearch: search.refine,
  })

  return (
    <ScreenFrame
      title=""
      right={
        <KVTouchable
          {...testIdProps('advanceSearchButton')}
          style={styles.advanced}
          onPress={() => navigation.navigate(SCREENS.AdvancedSearchStudent)}
        >
          <Image source={IC_STUDENT_SEARCH} resizeMode="contain" style={styles.icon} />
          <KVText size="normal" style={styles.advancedText}>
            {t.advancedSearch}
          </KVText>
        </KVTouchable>
      }
      header={{
        backgroundColor: COLORS.GREY,
        customColorTitleBack: COLORS.COLOR_TITLE_SEARCH_PAGE,
        child: (
          <SearchFields
            words={words}
            onChange={setWords}
            onFocus={setField}
            onBackspace={search.clear}
            onSearch={searchFields}
          />
        ),
      }}
      loading={search.isSearching || isLocating || (popular.loading && !search.found) || heart.loading}
      style={styles.page}
    >
      {search.found ? (
        <SearchResults search={search} onHeart={heart.press} />
      ) : (
        !search.isSearching &&
        (popular.answer || !popular.loading) && (
          <SearchSuggestions popular={popular.answer} field={field} onWord={searchWord} onNearby={searchNearby} />
        )
      )}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.GREY },
  advanced: { flexDirection: 'row', alignItems: 'center', height: 44, gap: 5 },
  advancedText: { color: COLORS.COLOR_TITLE_SEARCH_PAGE },
  icon: { width: 25, height: 25 },
})
