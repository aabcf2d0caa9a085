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
  accessibilityLabel?: string
  onType: (time: string) => void
  /** Called with the settled time once the keyboard has closed. */
  onSettle: (time: string) => void
}

const join = ([hour, minute]: readonly [string, string]) => `${hour.padStart(2, '0')}:${minute}`
function meaning(typed: string) {
  const [hour = '', minute = ''] = typed.split(':')
  const settled = settleTime(hour, minute)
  return settled ? join(settled) : ''
}

/** What is typed stands until another time is handed in than the one that it means. */
function useTyped(time: string) {
  const [seen, setSeen] = useState(time)
  const [typed, setTyped] = useState(time)
  const isOther = time !== seen && time !== meaning(typed)
  if (time !== seen) setSeen(time)
  if (isOther) setTyped(time)
  return [isOther ? time : typed, setTyped] as const
}

/** An hour and a minute typed into two boxes. */
export function TypedTime({ time, disabled, accessibilityLabel, onType, onSettle }: Props) {
  const [typed, setTyped] = useTyped(time)
  const [edited, setEdited] = useState(false)
  const [hour = '', minute = ''] = typed.split(':')

  const settle = useEffectEvent(() => {
    if (!edited) return
    setEdited(false)
    const settled = settleTime(hour, minute)
    if (settled) {
      setTyped(settled.join(':'))
      onSettle(join(settled))
    } else if (time) onSettle('')
  })
  useEffect(() => keyboard.onHide(() => settle()), [])

  const type = (...boxes: [hour: string, minute: string]) => {
    setEdited(true)
    setTyped(boxes.join(':'))
    onType(meaning(boxes.join(':')))
  }
  const box = (text: string, onChangeText: (text: string) => void) => (
    <KVFormTextInput
      value={text}
      onChangeText={changed => onChangeText(changed.replace(/\D/g, ''))}
      accessibilityLabel={accessibilityLabel}
      editable={!disabled}
      keyboardType="numeric"
      maxLength={2}
      placeholder="--"
      selectTextOnFocus
      style={styles.box}
    />
  )
  return (
    <View style={styles.boxes}>
      {box(hour, changed => type(changed, minute))}
      <KVText>:</KVText>
      {box(minute, changed => type(hour, changed))}
    </View>
  )
}

const styles = StyleSheet.create({
  boxes: { flex: 0.7, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  box: { width: WINDOW_WIDTH / 12, height: 38, textAlign: 'center' },
})
