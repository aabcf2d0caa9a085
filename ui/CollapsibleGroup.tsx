import { useState, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { Icon } from './Icon'
import { useReveal } from './KVScrollView'
import { KVText } from './KVText'
import { KVTouchable } from './KVTouchable'
import { testIdProps } from './testIdProps'

export type CollapsibleGroupProps = {
  title: string
  /** Shown in a badge unless it is 0 or empty. */
  numberOfSelect?: number | string
  view: ReactNode
  /** Of the row that opens and closes the group. */
  style?: StyleProp<ViewStyle>
}

/** `inRows`: the content wraps in centred rows on white, in place of a block on grey. */
export function CollapsibleGroup(props: CollapsibleGroupProps & { inRows?: boolean }) {
  const { title, numberOfSelect, view, style, inRows } = props
  const [expanded, setExpanded] = useState(false)
  const [group] = useReveal(expanded)
  return (
    <View ref={group}>
      <KVTouchable
        {...testIdProps(`lstRegion_${title.replaceAll(' ', '_')}`)}
        aria-expanded={expanded}
        onPress={() => setExpanded(!expanded)}
        style={[styles.row, style]}
      >
        <KVText size="medium" numberOfLines={1} style={styles.title}>
          {title}
        </KVText>
        {!!numberOfSelect && (
          <View style={styles.badge}>
            <KVText style={styles.count}>{numberOfSelect}</KVText>
          </View>
        )}
        <Icon name={expanded ? 'up' : 'forward'} size={20} color={COLORS.ORANGE} />
      </KVTouchable>
      <View style={styles.rule} />
      {/* Closed content stays mounted and keeps its state. */}
      <View style={[inRows ? styles.rows : styles.block, !expanded && styles.closed]}>{view}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: WINDOW_WIDTH,
    height: 50,
    paddingHorizontal: 10,
    gap: 5,
    backgroundColor: COLORS.WHITE,
  },
  title: { flex: 1, color: COLORS.GREY_DANK },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: 30,
    borderRadius: 15,
    backgroundColor: COLORS.ORANGE,
  },
  count: { color: COLORS.WHITE },
  rule: { height: 1, backgroundColor: COLORS.GREY },
  block: { backgroundColor: COLORS.GREY },
  rows: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    paddingVertical: 5,
    backgroundColor: COLORS.WHITE,
  },
  closed: { display: 'none' },
})
