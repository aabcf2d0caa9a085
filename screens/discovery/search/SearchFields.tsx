import { StyleSheet, View } from 'react-native'
import { IC_LINE_GREY, IC_SEARCH } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { KVInputField } from '@/ui/KVInputField'
import { testIdProps } from '@/ui/testIdProps'
import { KEYWORD, PLACE, type SearchField, type Words } from './searchHistory'

const fields = [
  { field: PLACE, testID: 'districtSearch', placeholder: 'districtStreetBuilding' },
  { field: KEYWORD, testID: 'keywordSearch', placeholder: 'whatDoYouWantToLearnToday' },
] as const

type Props = {
  words: Words
  onChange: (words: Words) => void
  onFocus: (field: SearchField) => void
  onBackspace: () => void
  onSearch: (from: SearchField) => void
}

export function SearchFields({ words, onChange, onFocus, onBackspace, onSearch }: Props) {
  const t = useStrings()
  return (
    <View style={styles.fields}>
      {fields.map(({ field, testID, placeholder }) => (
        <KVInputField
          key={field}
          {...testIdProps(testID)}
          isStudent
          childIsImage
          iconLeft={IC_SEARCH}
          styleIconLeft={styles.icon}
          iconInside={IC_LINE_GREY}
          flexViewTitle={0.12}
          flexViewInput={0.85}
          order={field}
          placeholder={t[placeholder]}
          returnKeyType="search"
          value={words[field]}
          onChangeText={text => onChange({ ...words, [field]: text })}
          onFocus={() => onFocus(field)}
          onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Backspace' && onBackspace()}
          searchPress={() => onSearch(field)}
          onSubmitEditing={() => onSearch(field)}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  fields: { gap: 8, paddingHorizontal: 10, paddingBottom: 10 },
  icon: { width: 20, height: 20 },
})
