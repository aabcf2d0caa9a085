import { useRef, useState } from 'react'
import { Image, StyleSheet, type ImageSourcePropType } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_CLOSE_SWITCH } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { Sheet } from '@/app/platform/Sheet'
import { useIsShown } from '@/app/stack/useIsShown'
import { useTabPress } from '@/app/stack/useTabPress'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

export type Shortcut = { icon: ImageSourcePropType; text: string; testID?: string; open: () => void }
type Props = { shortcuts: readonly Shortcut[]; closeTestID: string }

/** Shortcuts over a home page, shown by a press on its open tab. The chosen one opens once the menu has gone. */
export function ShortcutMenu({ shortcuts, closeTestID }: Props) {
  const t = useStrings()
  const [visible, setVisible] = useState(false)
  useTabPress(selected => selected && setVisible(!visible))
  const chosen = useRef<() => void>(undefined)
  const choose = (open?: () => void) => {
    chosen.current = open
    setVisible(false)
  }
  const goOn = () => {
    chosen.current?.()
    chosen.current = undefined
  }
  // A link or a message may open another page meanwhile.
  if (!useIsShown() && visible) setVisible(false)
  return (
    <Sheet bounces visible={visible} onClose={() => {}} onHidden={goOn} style={styles.panel}>
      {shortcuts.map(({ icon, text, testID, open }) => (
        <KVTouchable key={text} {...testIdProps(testID)} style={styles.row} onPress={() => choose(open)}>
          <Image source={icon} style={styles.icon} />
          <KVText size="medium" numberOfLines={1} style={styles.text}>
            {text}
          </KVText>
        </KVTouchable>
      ))}
      <KVTouchable
        accessibilityLabel={t.cancel}
        {...testIdProps(closeTestID)}
        style={styles.close}
        onPress={() => choose()}
      >
        <Image source={IC_CLOSE_SWITCH} style={styles.cross} />
      </KVTouchable>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  panel: { maxHeight: '100%', backgroundColor: 'transparent' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    // On a small phone they move together.
    flexShrink: 1,
    gap: 15,
    width: 300,
    paddingVertical: 5,
  },
  icon: { width: 60, height: 60 },
  text: { flex: 1, color: COLORS.WHITE },
  close: { alignSelf: 'center' },
  cross: { width: 95, height: 95 },
})
