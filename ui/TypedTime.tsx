import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { keyboard } from '@/app/platform/keyboard'
import { KVFormTextInput } from './KVFormTextInput'
import { KVText } from './KVText'
import { settleTime } from './settleTime'

type Props = {
  /** "HH:mm" or the empty text. */
  time: string
  disabled?: boolean
  onType: (time: string) => void
  /** Called with the settled time once the keyboard has closed. */
  onSettle: (time: string) => void
}

const join = ([hour, minute]: readonly [string, string]) => `${hour.padStart(2, '0')}:${minute}`
const split = (time: string): [string, string] => [time.split(':')[0] ?? '', time.split(':')[1] ?? '']

/** An hour and a minute typed into two boxes. */
export function TypedTime({ time, disabled, onType, onSettle }: Props) {
  const [seen, setSeen] = useState(time)
  const [boxes, setBoxes] = useState(() => split(time))
  if (time !== seen) {
    setSeen(time)
    setBoxes(split(time))
  }

  const settle = useEffectEvent(() => {
    const settled = settleTime(...boxes)
    if (settled) {
      setBoxes([...settled])
      onSettle(join(settled))
    } else if (time) onSettle('')
  })
  useEffect(() => keyboard.onHide(() => settle()), [])

  const type = (typed: [string, string]) => {
    setBoxes(typed)
    const settled = settleTime(...typed)
    onType(settled ? join(settled) : '')
  }
  const box = (text: string, onChangeText: (text: string) => void) => (
    <KVFormTextInput
      initValue={text}
      onChangeText={changed => onChangeText(changed.replace(/\D/g, ''))}
      editable={!disabled}
      keyboardType="numeric"
      maxLength={2}
      placeholder="--"
      placeholderTextColor="#C7C7CD"
      selectTextOnFocus
      style={styles.box}
    />
  )
  return (
    <View style={styles.boxes}>
      {box(boxes[0], hour => type([hour, boxes[1]]))}
      <KVText>:</KVText>
      {box(boxes[1], minute => type([boxes[0], minute]))}
    </View>
  )
}

const styles = StyleSheet.create({
  boxes: { flex: 0.7, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  box: { width: WINDOW_WIDTH / 12, height: 38, textAlign: 'center' },
})
