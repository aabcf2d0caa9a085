import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTitledBox } from '@/ui/KVTitledBox'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

type Props = {
  title: string
  rows: readonly string[]
  /** For the next row. */
  fields: ReactNode
  /** Makes a row of what the fields hold; without it, there is no button for that. */
  onAdd?: () => void
  addID?: string
  onRemove: (position: number) => void
  /** Followed by the row's position. */
  removeID: string
}

/** A list of a CV: its rows, and the fields in which the next one is typed. */
export function RowGroup({ title, rows, fields, onAdd, addID = '', onRemove, removeID }: Props) {
  const t = useStrings()
  return (
    <KVTitledBox
      titleHeader={title}
      customBodyColor={COLORS.WHITE}
      child={
        <View style={styles.content}>
          {rows.map((text, position) => (
            <View key={position} style={styles.row}>
              <KVText numberOfLines={100} style={styles.text}>
                {text}
              </KVText>
              <KVTouchable
                {...testIdProps(removeID + position)}
                accessibilityLabel={`${t.remove} ${text}`}
                hitSlop={10}
                onPress={() => onRemove(position)}
              >
                <Icon name="close" size={16} color={COLORS.BLUE} />
              </KVTouchable>
            </View>
          ))}
          {fields}
          {onAdd && (
            <KVTouchable
              {...testIdProps(addID)}
              accessibilityLabel={`${t.add} ${title}`}
              hitSlop={6}
              onPress={onAdd}
              style={styles.add}
            >
              <Icon name="plus" size={20} color={COLORS.WHITE} />
            </KVTouchable>
          )}
        </View>
      }
    />
  )
}

const styles = StyleSheet.create({
  content: { gap: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 40,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: COLORS.BLUE,
    borderRadius: 4,
  },
  text: { flex: 1 },
  add: {
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: COLORS.BLUE,
  },
})
