import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_LINE_GREY, SHADOW_HEADER_STUDENT } from '@/app/constants/images'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable, type KVTouchableProps } from '@/ui/KVTouchable'

/** Looks like a search field and leads to one. */
export const SearchPromptBar = ({ title, ...touchable }: KVTouchableProps & { title: string }) => (
  <View style={styles.bar}>
    <KVTouchable style={styles.row} {...touchable}>
      <Icon name="search" size={22} color={COLORS.ORANGE} />
      <Image source={IC_LINE_GREY} style={styles.divider} />
      <KVText size="medium" numberOfLines={1} style={styles.title}>
        {title}
      </KVText>
    </KVTouchable>
    <Image source={SHADOW_HEADER_STUDENT} style={styles.shadow} />
  </View>
)

const styles = StyleSheet.create({
  bar: { backgroundColor: COLORS.WHITE },
  row: { flexDirection: 'row', alignItems: 'center', height: 50, paddingHorizontal: 15 },
  divider: { width: 1, height: 30, marginHorizontal: 15 },
  title: { flexShrink: 1, color: COLORS.GREY_DANK },
  shadow: { width: WINDOW_WIDTH, height: 12 },
})
