import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useRole } from '@/state/roles'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { MenuIcon, type MenuIconSource } from './MenuIcon'

export type ProfileMenuRowProps = {
  text: string
  icon: MenuIconSource
  testID: string
  onPress?: () => void
  /** Stands small under the text. */
  note?: string
  value?: string | number
  /** Drawn as a count in a ring, unless it is 0. */
  unread?: number
  /** Sets the next row apart. */
  endsGroup?: boolean
  /** Leaves the side instead of opening a page of it. */
  leaves?: boolean
}

const looks = {
  student: { icon: 32, gap: 2, groupGap: 11, caret: false, line: 0 },
  teacher: { icon: 27, gap: 0, groupGap: 5, caret: true, line: 2 },
}

export function ProfileMenuRow({ text, icon, testID, onPress, note, value, unread = 0, ...row }: ProfileMenuRowProps) {
  const role = useRole()
  const look = looks[role.name]
  const marginBottom = row.endsGroup ? look.groupGap : look.gap
  return (
    <KVTouchable
      {...testIdProps(testID)}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.row, { marginBottom, borderBottomWidth: look.line }]}
    >
      <MenuIcon icon={icon} size={look.icon} />
      <View style={styles.texts}>
        <KVText size="medium" style={styles.text}>
          {text}
        </KVText>
        {!!note && (
          <KVText size="x-small" style={{ color: role.accent }}>
            {note}
          </KVText>
        )}
      </View>
      {value !== undefined && (
        <KVText size="medium" style={{ color: role.accent }}>
          {value}
        </KVText>
      )}
      {unread > 0 && (
        <View style={styles.ring}>
          <KVText size="small" numberOfLines={1} style={styles.unread}>
            {unread}
          </KVText>
        </View>
      )}
      {look.caret && !row.leaves && <Icon name="forward" size={18} color={COLORS.GREY_DANK} />}
    </KVTouchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 20,
    backgroundColor: COLORS.WHITE,
    borderColor: COLORS.GREY,
  },
  texts: { flex: 1, gap: 2 },
  text: { color: COLORS.GREY_COLOR_PROFILE },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 30,
    height: 30,
    paddingHorizontal: 4,
    borderWidth: 1.5,
    borderColor: 'red',
    borderRadius: 15,
  },
  unread: { color: 'red' },
})
