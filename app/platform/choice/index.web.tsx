import { useState } from 'react'
import { FlatList, StyleSheet, Text } from 'react-native'
import { Icon } from '../icon'
import { Sheet } from '../Sheet'
import { Touchable } from '../Touchable'
import type { ChoiceProps } from './types'

const ROW = 50

export function Choice({ labels, chosen, onChoose, disabled, title, color, children, ...rest }: ChoiceProps) {
  const [open, setOpen] = useState(false)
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
        <FlatList
          style={styles.list}
          data={labels}
          keyExtractor={(_label, at) => String(at)}
          getItemLayout={(_labels, index) => ({ length: ROW, offset: ROW * index, index })}
          initialScrollIndex={Math.max(0, chosen - 2)}
          renderItem={({ item, index }) => (
            <Touchable
              accessibilityRole="radio"
              aria-checked={index === chosen}
              style={styles.row}
              onPress={() => choose(index)}
            >
              <Text
                numberOfLines={2}
                style={[styles.label, index === chosen && { color, fontWeight: '600' }, index === 0 && styles.none]}
              >
                {item}
              </Text>
              {index === chosen && index > 0 && <Icon name="check" size={22} color={color} />}
            </Touchable>
          )}
        />
      </Sheet>
    </>
  )
}

const styles = StyleSheet.create({
  list: { maxHeight: 420, marginVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', height: ROW, paddingHorizontal: 20 },
  none: { color: '#8a8a8a', fontWeight: '400' },
  label: { flex: 1, fontSize: 16, color: '#222' },
})
