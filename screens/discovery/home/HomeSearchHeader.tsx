import { memo, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_LINE_GREY, SHADOW_HEADER_STUDENT } from '@/app/constants/images'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { useStrings } from '@/app/i18n'
import { Icon } from '@/ui/Icon'
import { KVInputField } from '@/ui/KVInputField'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

type Props = { onSearch: (text: string) => void }

/** Takes the word to search for; the search page goes on from there. */
export const HomeSearchHeader = memo(function HomeSearchHeader({ onSearch }: Props) {
  const t = useStrings()
  const [text, setText] = useState('')
  const search = () => onSearch(text)
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <KVText size="medium" numberOfLines={1} style={styles.title}>
          {t.search}
        </KVText>
        <Image source={IC_LINE_GREY} style={styles.divider} />
        <KVInputField
          {...testIdProps('keywordHomeSearch')}
          isStudent
          hasLeftImage={false}
          haveIconInside={false}
          flexViewInput={1}
          style={styles.field}
          placeholder={t.whatDoYouWantToLearnToday}
          returnKeyType="search"
          value={text}
          onChangeText={setText}
          onSubmitEditing={search}
        />
        <KVTouchable
          accessibilityLabel={t.search}
          {...testIdProps('btSearchBar')}
          style={styles.button}
          onPress={search}
        >
          <Icon name="search-more" size={22} color={COLORS.COLOR_TITLE_SEARCH_PAGE} />
        </KVTouchable>
      </View>
      <Image source={SHADOW_HEADER_STUDENT} style={styles.shadow} />
    </View>
  )
})

const styles = StyleSheet.create({
  header: { zIndex: 1, backgroundColor: COLORS.GREY },
  row: { flexDirection: 'row', alignItems: 'center', height: 50, paddingLeft: 15 },
  title: { flexShrink: 0, color: COLORS.COLOR_TITLE_SEARCH_PAGE },
  divider: { width: 1, height: 30, marginHorizontal: 15 },
  field: { flexShrink: 1, width: (WINDOW_WIDTH * 2) / 3 },
  button: { alignItems: 'center', justifyContent: 'center', width: 50, height: 50 },
  shadow: { position: 'absolute', top: 50, width: WINDOW_WIDTH, height: 12, pointerEvents: 'none' },
})
