import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, Text } from 'react-native'
import { Icon } from '../icon'
import { Sheet } from '../Sheet'
import { Touchable } from '../Touchable'
import type { ChoiceProps } from './types'

const ROW = 50

export function Choice({ labels, chosen, onChoose, disabled, title, color, children, ...rest }: ChoiceProps) {
  const [open, setOpen] = useState(false)
  const list = useRef<ScrollView>(null)
  const choose = (position: number) => {
    setOpen(false)
    if (position !== chosen) onChoose(position)
  }
  return (
    <>
      <Touchable
        testID={rest.testID}
        aria-label={rest.accessibilityLabel}
        aria-expanded={open}
        disabled={disabled}
        onPress={() => setOpen(true)}
      >
        {children}
      </Touchable>
      <Sheet visible={open} onClose={() => setOpen(false)} title={title}>
        <ScrollView ref={list} style={styles.list}>
          {labels.map((label, index) => (
            <Touchable
              key={index}
              accessibilityRole="radio"
              aria-checked={index === chosen}
              style={styles.row}
              onPress={() => choose(index)}
              onLayout={({ nativeEvent: { layout } }) =>
                index === chosen && list.current?.scrollTo({ y: layout.y - 2 * ROW, animated: false })
              }
            >
              <Text
                style={[styles.label, index === chosen && { color, fontWeight: '600' }, index === 0 && styles.none]}
              >
                {label}
              </Text>
              {index === chosen && index > 0 && <Icon name="check" size={22} color={color} />}
            </Touchable>
          ))}
        </ScrollView>
      </Sheet>
    </>
  )
}

const styles = StyleSheet.create({
  list: { maxHeight: 420, marginVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: ROW, paddingVertical: 6, paddingHorizontal: 20 },
  none: { color: '#8a8a8a', fontWeight: '400' },
  label: { flex: 1, fontSize: 16, color: '#222' },
})
