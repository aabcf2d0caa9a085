import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { MenuIcon, type MenuIconSource } from '../profile/MenuIcon'

type Row = { text: string; icon?: MenuIconSource; testID?: string; onPress?: () => void }

type Props = {
  title: string
  rows: Row[]
  /** Puts an arrow behind each text. */
  arrows?: boolean
  children?: ReactNode
}

/** A page of ways on; a row without `onPress` only tells something. */
export const MenuScreen = ({ title, rows, arrows, children }: Props) => (
  <ScreenFrame title={title} scroll style={styles.page} contentStyle={styles.rows}>
    {rows.map(({ text, icon, testID, onPress }) => (
      <KVTouchable key={text} {...testIdProps(testID)} disabled={!onPress} style={styles.row} onPress={onPress}>
        {icon && <MenuIcon icon={icon} size={30} />}
        <KVText size="medium" style={[styles.text, !arrows && styles.atEnd]}>
          {text}
        </KVText>
        {arrows && <Icon name="forward" size={18} color={COLORS.GREY_DANK} />}
      </KVTouchable>
    ))}
    {children}
  </ScreenFrame>
)

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.GREY },
  rows: { gap: 5 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 60,
    paddingVertical: 10,
    paddingHorizontal: 20,
    backgroundColor: COLORS.WHITE,
  },
  text: { flex: 1, color: COLORS.GREY_COLOR_PROFILE },
  atEnd: { textAlign: 'right' },
})
