import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { IncomeLine } from '@/api/records'
import { normalize } from '@/app/constants/layout'
import { Appearing } from '@/ui/Appearing'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { paidText } from '../shared/amounts'

/** What a lesson has brought in; a press shows by whom. */
export function IncomeLessonLine({ line }: { line: IncomeLine }) {
  const [isOpen, setOpen] = useState(false)
  return (
    <View style={styles.lesson}>
      <KVTouchable aria-expanded={isOpen} style={[styles.line, styles.head]} onPress={() => setOpen(!isOpen)}>
        <KVText style={[styles.day, styles.bold]}>{line.created}</KVText>
        <KVText numberOfLines={10} style={[styles.middle, styles.bold]}>
          {line.course_title}
        </KVText>
        <KVText style={[styles.ink, styles.bold]}>{paidText(line.money)}</KVText>
        <Icon name={isOpen ? 'up' : 'down'} size={15} color={INK} />
      </KVTouchable>
      {isOpen && (
        <Appearing style={styles.lesson}>
          {line.student_info?.map(({ name, price }, position) => (
            <View key={position} style={[styles.line, styles.student]}>
              <KVText style={styles.middle}>{name}</KVText>
              <KVText style={styles.ink}>{paidText(price)}</KVText>
            </View>
          ))}
        </Appearing>
      )}
    </View>
  )
}

const INK = '#505A66'
const DAY = normalize(10)
const styles = StyleSheet.create({
  lesson: { gap: 5 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  head: { minHeight: 40 },
  day: { width: DAY, color: INK },
  middle: { flex: 1, color: INK },
  ink: { color: INK },
  bold: { fontWeight: 'bold' },
  // Under the course's title and amount, past the day and the arrow.
  student: { paddingLeft: DAY + 6, paddingRight: 21 },
})
