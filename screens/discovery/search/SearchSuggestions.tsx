import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import type { PopularKeywords } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { saveKeywordSearchHistory } from '@/state/slices/local'
import { useSlice } from '@/state/useSlice'
import { Chip, chipTextSize } from '@/ui/Chip'
import { KVScrollView } from '@/ui/KVScrollView'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { OptionSection } from '../shared/OptionSection'
import { PLACE, type SearchField } from './searchHistory'

type Props = {
  popular?: readonly PopularKeywords[]
  field: SearchField
  onWord: (field: SearchField, word: string) => void
  onNearby: () => void
}

/** What others search for in a field, and what this phone has searched for. */
export function SearchSuggestions({ popular: rows, field, onWord, onNearby }: Props) {
  const t = useStrings()
  const dispatch = useDispatch()
  const { keywords: history } = useSlice('saveKeywordSearchHistory')
  const popular = rows?.find(({ type }) => type === field)?.content.split(',') ?? []

  const word = (text: string, testID: string, onPress: () => void) => (
    <KVTouchable {...testIdProps(testID)} style={styles.word} onPress={onPress}>
      <KVText size="normal" numberOfLines={1} style={styles.text}>
        {text}
      </KVText>
    </KVTouchable>
  )
  // The first place stands for the surroundings of the phone.
  const places = popular.map((place, position) => (
    <View key={position}>
      {place.trim() !== '' &&
        word(place.trim(), `popularDistrictSearch${position}`, () => (position ? onWord(PLACE, place) : onNearby()))}
    </View>
  ))
  const textSize = chipTextSize(popular)
  const chips = popular.map((keyword, position) => (
    <Chip
      key={position}
      {...testIdProps(`popularKeywordSearch${position}`)}
      accessibilityRole="button"
      aria-checked={undefined}
      checked
      checkedColor={COLORS.YELLOW_SEARCH}
      text={keyword}
      textSize={textSize}
      onPress={() => onWord(field, keyword)}
    />
  ))
  return (
    <KVScrollView>
      <OptionSection title={t.popularSearches} color={COLORS.COLOR_TITLE_SEARCH_PAGE}>
        {field === PLACE ? places : <View style={styles.chips}>{chips}</View>}
      </OptionSection>
      <OptionSection title={t.searchHistory} color={COLORS.COLOR_TITLE_SEARCH_PAGE}>
        {history
          .filter(({ key }) => key === field)
          .reverse()
          .map(({ value, hash }, position) => (
            <View key={hash} style={styles.entry}>
              {word(value, `historyKeywordSearch${position}`, () => onWord(field, value))}
              <KVTouchable
                accessibilityLabel={`${t.remove}: ${value}`}
                {...testIdProps(`historyKeywordRemove${position}`)}
                style={styles.remove}
                onPress={() => dispatch(saveKeywordSearchHistory(history.filter(entry => entry.hash !== hash)))}
              >
                <KVText size="normal" style={styles.text}>
                  ×
                </KVText>
              </KVTouchable>
            </View>
          ))}
      </OptionSection>
    </KVScrollView>
  )
}

const styles = StyleSheet.create({
  word: { flexGrow: 1, flexShrink: 1, justifyContent: 'center', minHeight: 44, paddingHorizontal: 20 },
  text: { color: COLORS.GREY_DANK },
  chips: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 15 },
  entry: { flexDirection: 'row' },
  remove: { alignItems: 'center', justifyContent: 'center', width: 50, height: 44 },
})
