import { Component, type ReactElement, type ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { strings } from '@/app/i18n'
import { forgetReplies } from '@/state/slice'
import { NavigationService } from '../stack/service'
import { store } from '../store'

/** Where a screen fails, a text and a way back take its place; the rest of the app goes on. */
class Guard extends Component<{ screen: string; children: ReactNode }, { failed: boolean }> {
  state = { failed: false }
  static getDerivedStateFromError = () => ({ failed: true })
  componentDidCatch = () => void store.dispatch(forgetReplies())

  /** What can't be closed, such as a tab, is drawn anew. */
  leave = () => {
    NavigationService.back(this.props.screen)
    this.setState({ failed: false })
  }
  render() {
    if (!this.state.failed) return this.props.children
    return (
      <View testID="screenFailed" style={styles.failed}>
        <Text style={styles.text}>{strings.service_not_available}</Text>
        <Text accessibilityRole="button" testID="btnLeaveFailed" style={styles.back} onPress={this.leave}>
          {strings.back}
        </Text>
      </View>
    )
  }
}

type Props = { route: { name: string; key: string }; children: ReactElement }

const ScreenLayout = ({ route, children }: Props) => (
  <View testID={`screen-${route.name}`} style={styles.screen}>
    <Guard screen={route.key}>{children}</Guard>
  </View>
)

/** Stands around every screen. The navigator calls this as a function, so it can't be a component itself. */
export const screenLayout = (props: Props) => <ScreenLayout {...props} />

const styles = StyleSheet.create({
  screen: { flex: 1 },
  failed: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 32,
    backgroundColor: COLORS.WHITE,
  },
  text: { textAlign: 'center', fontSize: 17, lineHeight: 24, color: COLORS.GREY_COLOR_PROFILE },
  back: {
    paddingVertical: 12,
    paddingHorizontal: 32,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: COLORS.GREY_COLOR_PROFILE,
    color: COLORS.WHITE,
    fontSize: 16,
  },
})
