import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs'
import { createContext, use } from 'react'
import { StyleSheet, type StyleProp, type ViewProps, type ViewStyle } from 'react-native'
import { SafeAreaView, type Edge } from 'react-native-safe-area-context'
import { COLORS } from '@/app/constants/colors'

const ALL_EDGES: Edge[] = ['top', 'right', 'bottom', 'left']
const ABOVE_TAB_BAR: Edge[] = ['top', 'right', 'left']
const NO_EDGES: Edge[] = []

const InsideSafeArea = createContext(false)

type Props = Omit<ViewProps, 'style'> & { style?: StyleProp<ViewStyle> }

/** Keeps its content clear of notch and home indicator; one inside another adds no second margin. */
export function KVSafeAreaView({ style, children, ...rest }: Props) {
  const inside = use(InsideSafeArea)
  const aboveTabBar = use(BottomTabBarHeightContext) !== undefined
  return (
    <SafeAreaView
      {...rest}
      edges={inside ? NO_EDGES : aboveTabBar ? ABOVE_TAB_BAR : ALL_EDGES}
      style={[styles.frame, style]}
    >
      <InsideSafeArea value>{children}</InsideSafeArea>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: COLORS.WHITE } })
