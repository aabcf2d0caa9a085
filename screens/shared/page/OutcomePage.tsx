import type { ReactNode } from 'react'
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { useStrings } from '@/app/i18n'
import { useRole } from '@/state/roles'
import { Icon } from '@/ui/Icon'
import { KVButton } from '@/ui/KVButton'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { ScreenFrame } from './ScreenFrame'

type Line = { text: string; size?: string; color?: string }
type Props = {
  title?: string
  picture?: ImageSourcePropType
  /** A share of the window's width, or points. */
  pictureSize?: number | { width: number; height: number }
  /** Drawn in place of a picture. */
  icon?: ReactNode
  /** The outcome, then what else there is to say. */
  texts: (string | Line)[]
  onClose?: () => void
  /** The cross in another colour than the role's, or as a picture. */
  close?: { color?: string; picture?: ImageSourcePropType }
  button?: { text: string; onPress: () => void; testID?: string; color?: string }
  testID?: string
}

/** Tells how something ended, and offers the ways on. */
export function OutcomePage({ title, picture, pictureSize = 0.5, icon, texts, onClose, close, button, testID }: Props) {
  const t = useStrings()
  const role = useRole()
  const size =
    typeof pictureSize === 'number'
      ? { width: WINDOW_WIDTH * pictureSize, height: WINDOW_WIDTH * pictureSize }
      : pictureSize
  return (
    <ScreenFrame title={title ?? false} back={false}>
      {onClose && (
        <View style={styles.closeRow}>
          <KVTouchable accessibilityLabel={t.cancel} {...testIdProps('btnExit')} hitSlop={10} onPress={onClose}>
            {close?.picture ? (
              <Image source={close.picture} resizeMode="contain" style={styles.closePicture} />
            ) : (
              <Icon name="close" size={30} color={close?.color || role.accent} />
            )}
          </KVTouchable>
        </View>
      )}
      <View {...testIdProps(testID)} style={styles.middle}>
        {icon}
        {picture && <Image source={picture} resizeMode="contain" style={size} />}
        {texts.map((entry, position) => {
          const line: Line = typeof entry === 'string' ? { text: entry } : entry
          const first = position === 0
          const color = line.color || (first ? role.accent : COLORS.BLACK)
          return (
            <KVText
              key={position}
              role={first ? 'heading' : undefined}
              size={line.size || (first ? 'x-large' : 'medium')}
              numberOfLines={10}
              style={[styles.text, { color }]}
            >
              {line.text}
            </KVText>
          )
        })}
      </View>
      {button && (
        <View style={styles.footer}>
          <KVButton
            {...testIdProps(button.testID ?? 'btnSuccess')}
            text={button.text}
            customColorButton={button.color || role.button}
            onPress={button.onPress}
          />
        </View>
      )}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  closeRow: { height: 50, alignItems: 'flex-end', justifyContent: 'center', paddingHorizontal: 10 },
  closePicture: { width: 25, height: 25 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, paddingHorizontal: 20 },
  text: { textAlign: 'center' },
  footer: { padding: 10 },
})
