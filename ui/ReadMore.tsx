import { useState } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { KVText } from './KVText'
import { KVTouchable } from './KVTouchable'

const LINE = 20
const ALL = 10000

type Props = { text: string; lines: number; color?: string; style?: StyleProp<TextStyle> }

/** A text whose first lines are shown; a press unfolds the others. */
export function ReadMore({ text, lines, color = COLORS.ORANGE, style }: Props) {
  const t = useStrings()
  const [open, setOpen] = useState(false)
  const [long, setLong] = useState('')
  const isLong = !!text && long === text

  return (
    <View>
      {/* The whole text is laid out once, behind the fold, to learn whether it is long. */}
      <View style={!open && { maxHeight: lines * LINE, overflow: 'hidden' }}>
        <KVText
          numberOfLines={isLong && !open ? lines : ALL}
          onLayout={({ nativeEvent }) => nativeEvent.layout.height > (lines + 0.5) * LINE && setLong(text)}
          style={[styles.text, style]}
        >
          {text}
        </KVText>
      </View>
      {isLong && (
        <KVTouchable hitSlop={10} aria-expanded={open} style={styles.more} onPress={() => setOpen(!open)}>
          <KVText style={{ color }}>{open ? t.showLess : t.viewMore}</KVText>
        </KVTouchable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  text: { fontSize: 15, lineHeight: LINE },
  more: { alignSelf: 'flex-start', paddingVertical: 5 },
})
