import { NavigationContext } from '@react-navigation/native'
import { use, useEffect, useState, type ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { SHADOW_HEADER_STUDENT, SHADOW_HEADER_TEACHER } from '@/app/constants/images'
import { HEADER_SHADOW, normalize, WINDOW_WIDTH } from '@/app/constants/layout'
import { useStrings } from '@/app/i18n'
import { fitText } from './fitText'
import { Icon } from './Icon'
import { KVText } from './KVText'
import { KVTouchable } from './KVTouchable'
import { testIdProps } from './testIdProps'

export type KVHeaderProps = {
  isStudent?: boolean
  isShowBackIcon?: boolean
  /** Called in place of going back. */
  customBack?: () => void
  /** Called just before going back. */
  onBackHeader?: () => void
  customColorTitleBack?: string
  showTitle?: boolean
  headerTitle?: string
  customTitle?: ReactNode
  showHeaderRight?: boolean
  /** Lays the right-hand content over half of the header, for texts longer than the right cell. */
  showHeaderRightAbsolute?: boolean
  childOfHeaderRight?: ReactNode
  /** Drawn under the header row. */
  child?: ReactNode
  isShowShadow?: boolean
  /** The shadow falls on the page, which begins with a picture or a colour; else it has a place of its own. */
  isShadowOver?: boolean
  isTransparentBackground?: boolean
  backgroundColor?: string
  flexCenter?: number
  flexRight?: number
}

/** As long as a page slides away. */
const SLIDE = 250

/** The arrow waits till the page above has gone: the second touch of a double one there would press it too. */
function useUncovered() {
  const navigation = use(NavigationContext)
  const [isUncovered, setUncovered] = useState(true)
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    const follow = () => {
      clearTimeout(timer)
      if (navigation?.isFocused()) timer = setTimeout(setUncovered, SLIDE, true)
      else setUncovered(false)
    }
    // A tab that is left in the same moment as its tab bar hears of no blur, only of the new state.
    const stops = (['focus', 'blur', 'state'] as const).map(event => navigation?.addListener(event, follow))
    return () => {
      clearTimeout(timer)
      stops.forEach(stop => stop?.())
    }
  }, [navigation])
  return isUncovered
}

/** What the arrow takes of either side, so that a title in the middle keeps clear of it. */
const ARROW = 50

export function KVHeader(props: KVHeaderProps) {
  const { isStudent, isTransparentBackground, customBack, onBackHeader, childOfHeaderRight, headerTitle = '' } = props
  const { flexCenter = 0.7, flexRight = 0.2 } = props
  const navigation = use(NavigationContext)
  const isUncovered = useUncovered()
  const t = useStrings()
  const roleColor = isStudent ? COLORS.ORANGE : COLORS.BLUE
  const arrowColor = isTransparentBackground ? COLORS.WHITE : props.customColorTitleBack || roleColor
  const backgroundColor = isTransparentBackground ? 'transparent' : props.backgroundColor || COLORS.WHITE

  // A long title shrinks a little, then takes two lines. It keeps clear of what stands at either side.
  const [rightWidth, setRightWidth] = useState(0)
  const middle = (WINDOW_WIDTH * (0.2 + flexCenter / 2)) / (0.2 + flexCenter + flexRight)
  const titleWidth = 2 * Math.min(middle - ARROW, WINDOW_WIDTH - middle - Math.max(ARROW, rightWidth))
  const onOneLine = fitText(headerTitle, titleWidth, normalize(2.8))
  const fits = onOneLine >= normalize(2)
  const fontSize = fits ? onOneLine : Math.max(fitText(headerTitle, titleWidth * 1.7, normalize(2)), 12)

  const goBack = () => {
    if (customBack) return customBack()
    onBackHeader?.()
    navigation?.goBack()
  }

  return (
    <View style={styles.header}>
      <View style={{ backgroundColor }}>
        <View style={styles.row}>
          <View style={styles.left}>
            {props.isShowBackIcon && (
              <KVTouchable
                accessibilityLabel={t.back}
                {...testIdProps('btnBack')}
                disabled={!isUncovered}
                onPress={goBack}
                style={styles.back}
              >
                <Icon name="back" size={30} color={arrowColor} />
              </KVTouchable>
            )}
          </View>
          <View style={[styles.center, { flex: flexCenter }]}>
            {props.showTitle &&
              (props.customTitle ||
                (!!headerTitle && (
                  <KVText
                    {...testIdProps('title')}
                    role="heading"
                    numberOfLines={fits ? 1 : 2}
                    size="x-large"
                    style={[
                      styles.title,
                      { color: roleColor, fontSize, width: titleWidth, maxWidth: titleWidth },
                      !fits && { lineHeight: fontSize * 1.2 },
                    ]}
                  >
                    {headerTitle}
                  </KVText>
                )))}
          </View>
          <View style={[styles.right, { flex: flexRight }]}>
            {props.showHeaderRightAbsolute && (
              <View style={styles.rightOver}>
                <View onLayout={({ nativeEvent }) => setRightWidth(nativeEvent.layout.width + 20)}>
                  {childOfHeaderRight}
                </View>
              </View>
            )}
            {props.showHeaderRight && <View style={styles.rightContent}>{childOfHeaderRight}</View>}
          </View>
        </View>
        {props.child}
      </View>
      {props.isShowShadow && (
        <Image
          source={isStudent ? SHADOW_HEADER_STUDENT : SHADOW_HEADER_TEACHER}
          resizeMode="cover"
          style={[styles.shadow, props.isShadowOver && styles.over]}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  header: { zIndex: 1 },
  row: { flexDirection: 'row', height: 44 },
  left: { flex: 0.2 },
  back: { alignSelf: 'flex-start', justifyContent: 'center', height: 44, paddingLeft: 5, paddingRight: 10 },
  center: { alignItems: 'center', justifyContent: 'center' },
  title: { textAlign: 'center' },
  right: { alignItems: 'flex-end', justifyContent: 'center' },
  rightOver: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: WINDOW_WIDTH / 2,
    height: 44,
    paddingRight: 10,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  rightContent: { paddingRight: 10, justifyContent: 'center' },
  shadow: { width: WINDOW_WIDTH, height: HEADER_SHADOW, pointerEvents: 'none' },
  over: { position: 'absolute', top: '100%' },
})
