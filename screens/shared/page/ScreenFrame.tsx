import type { ReactNode } from 'react'
import { KeyboardAvoidingView, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { Outdated } from '@/app/platform/Touchable'
import { useRole } from '@/state/roles'
import { Backdrop } from '@/ui/Backdrop'
import { KVEmptyView } from '@/ui/KVEmptyView'
import { KVHeader, type KVHeaderProps } from '@/ui/KVHeader'
import { KVLoading } from '@/ui/KVLoading'
import { KVSafeAreaView } from '@/ui/KVSafeAreaView'
import { KVScrollView } from '@/ui/KVScrollView'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { OldNote } from './OldNote'
import type { From } from './useAnswer'
import { useOutdated } from './useOutdated'
import { useRefreshControl } from './useRefreshControl'

type Props = {
  /** A text or an element. False: the screen has no header. A record that lacks its name takes away no way back. */
  title: ReactNode
  /** False hides the arrow; a function takes the place of going back. */
  back?: boolean | (() => void)
  /** A text to press in the header's right corner. */
  action?: { text: string; onPress: () => void; testID?: string }
  /** Anything else in that corner. */
  right?: ReactNode
  shadow?: boolean
  /** Covers the screen with a spinner, unless another screen lies over it. */
  loading?: boolean
  /**
   * What the content is drawn from. Where it couldn't be had the cause stands, and a pull asks for it again. While it is old
   * its buttons wait.
   */
  from?: From<unknown>
  header?: KVHeaderProps
  /** Lets the content scroll. */
  scroll?: boolean
  /** It begins with a picture or a colour, right below the header. */
  flush?: boolean
  /** Makes scrolling content reload when it is pulled down. */
  reload?: () => void
  /** The role's picture of the city stands behind the content, and stays while that scrolls. */
  city?: boolean
  /** Stays below the scrolling content. */
  footer?: ReactNode
  /** Of everything below the header. */
  style?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

export function ScreenFrame({
  title,
  back = true,
  action,
  right,
  shadow = true,
  from,
  loading,
  style,
  ...props
}: Props) {
  const hasHeader = title !== false
  const role = useRole()
  const outdated = useOutdated(from)
  const isMissing = !!from?.cause && from.answer === undefined
  const refreshControl = useRefreshControl(isMissing ? from.reload : props.reload)

  const corner = action ? (
    <KVTouchable {...testIdProps(action.testID)} hitSlop={10} onPress={action.onPress}>
      <KVText size="medium" numberOfLines={1} style={{ color: role.accent }}>
        {action.text}
      </KVText>
    </KVTouchable>
  ) : (
    right
  )
  return (
    <KVSafeAreaView style={!hasHeader && style}>
      {hasHeader && (
        <KVHeader
          isStudent={role.isStudent}
          isShowBackIcon={!!back}
          customBack={typeof back === 'function' ? back : undefined}
          showTitle
          {...(typeof title === 'string' ? { headerTitle: title } : { customTitle: title })}
          showHeaderRightAbsolute={!!corner}
          childOfHeaderRight={corner && <Outdated value={outdated}>{corner}</Outdated>}
          isShowShadow={shadow}
          isShadowOver={props.flush}
          {...props.header}
        />
      )}
      {/* What lies at the lower edge, such as a text box, stays above the keyboard. */}
      <KeyboardAvoidingView behavior="padding" style={[styles.body, hasHeader && style]}>
        {props.city && <Backdrop picture={`${role.name}City`} resizeMode="stretch" style={styles.city} />}
        <OldNote from={from} />
        <Outdated value={outdated}>
          {props.scroll || isMissing ? (
            <KVScrollView
              style={styles.clear}
              contentContainerStyle={[styles.content, props.contentStyle]}
              refreshControl={refreshControl}
            >
              {isMissing ? (
                <KVEmptyView message={from.cause} bgc={props.city ? 'transparent' : undefined} />
              ) : (
                props.children
              )}
            </KVScrollView>
          ) : (
            props.children
          )}
          {props.footer}
        </Outdated>
      </KeyboardAvoidingView>
      <KVLoading loading={!!loading || (!!from?.loading && !from.isOld)} />
    </KVSafeAreaView>
  )
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  city: { position: 'absolute', width: '100%', height: '100%' },
  clear: { backgroundColor: 'transparent' },
  content: { flexGrow: 1 },
})
