import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { device } from '@/app/platform/device'
import { KVText } from './KVText'

type Props = {
  titleHeader?: string
  child?: ReactNode
  styleContainer?: StyleProp<ViewStyle>
  useFlex?: boolean
  customHeaderColor?: string
  customBodyColor?: string
}

export const KVTitledBox = ({ titleHeader, child, styleContainer, useFlex, ...colors }: Props) => (
  <View style={[useFlex && styles.flex, styleContainer]}>
    <View style={[styles.tab, { backgroundColor: colors.customHeaderColor || COLORS.BLUE }]}>
      <KVText role="heading" numberOfLines={1} style={styles.title}>
        {titleHeader}
      </KVText>
    </View>
    <View style={[styles.body, { backgroundColor: colors.customBodyColor || COLORS.LIGHT_BLUE }]}>{child}</View>
  </View>
)

const styles = StyleSheet.create({
  flex: { flex: 1 },
  body: {
    alignSelf: 'stretch',
    paddingTop: 27, // clear of the tab
    paddingBottom: 10,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: COLORS.GREY_DANK,
    borderRadius: 4,
  },
  // Comes before what it heads, and lies upon it.
  tab: {
    position: 'absolute',
    zIndex: 1,
    top: -18,
    left: -10,
    alignItems: 'center',
    justifyContent: 'center',
    height: 40,
    paddingHorizontal: 20,
    borderTopLeftRadius: 40,
    borderBottomLeftRadius: 40,
    borderTopRightRadius: device.isIos ? 40 : 80,
  },
  title: { color: COLORS.WHITE },
})
