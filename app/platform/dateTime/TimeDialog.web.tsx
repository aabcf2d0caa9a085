import { useState, type KeyboardEvent } from 'react'
import { StyleSheet, Text, View, type GestureResponderEvent } from 'react-native'
import { Touchable } from '../Touchable'
import { PickerCard } from './PickerCard'
import type { StepProps } from './types'

const SIZE = 268
const OUTER = 110
const INNER = 72
const HAND = 40
const twoDigits = (value: number) => String(value).padStart(2, '0')

/** Where a twelfth of the dial lies, from its middle; 0 is at the top. */
const place = (part: number, radius: number) => ({
  left: SIZE / 2 + radius * Math.sin(part * 2 * Math.PI) - HAND / 2,
  top: SIZE / 2 - radius * Math.cos(part * 2 * Math.PI) - HAND / 2,
})

export function TimeDialog({ value, is24Hour = true, minuteInterval = 1, color, ...card }: StepProps) {
  const [hour, setHour] = useState(value.getHours())
  const [minute, setMinute] = useState(() => (Math.round(value.getMinutes() / minuteInterval) * minuteInterval) % 60)
  const [settingHour, setSettingHour] = useState(true)

  const afternoon = hour >= 12
  const hours = Array.from({ length: is24Hour ? 24 : 12 }, (_hour, at) => {
    const inner = is24Hour && (at === 0 || at > 12)
    return { text: is24Hour ? twoDigits(at) : String(at || 12), part: at / 12, radius: inner ? INNER : OUTER }
  })
  const minutes = Array.from({ length: 12 }, (_minute, at) => ({
    text: twoDigits(at * 5),
    part: at / 12,
    radius: OUTER,
  }))
  const now = settingHour
    ? {
        text: hours[is24Hour ? hour : hour % 12]?.text,
        part: hour / 12,
        radius: hours[is24Hour ? hour : 0]?.radius ?? OUTER,
      }
    : { text: twoDigits(minute), part: minute / 60, radius: OUTER }

  const point = ({ nativeEvent }: GestureResponderEvent) => {
    const [x, y] = [nativeEvent.locationX - SIZE / 2, nativeEvent.locationY - SIZE / 2]
    const part = (Math.atan2(x, -y) / (2 * Math.PI) + 1) % 1
    if (!settingHour) return setMinute((Math.round((part * 60) / minuteInterval) * minuteInterval) % 60)
    const mark = Math.round(part * 12) % 12
    const inner = Math.hypot(x, y) < (OUTER + INNER) / 2
    if (is24Hour) setHour(inner ? (mark ? mark + 12 : 0) : mark || 12)
    else setHour(mark + (afternoon ? 12 : 0))
  }

  const turn = (event: KeyboardEvent) => {
    const step = { ArrowUp: 1, ArrowDown: -1 }[event.key]
    if (!step) return
    event.preventDefault()
    if (settingHour) setHour((hour + step + 24) % 24)
    else setMinute((minute + step * minuteInterval + 60) % 60)
  }

  const digits = (text: string, isHour: boolean) => (
    <Touchable
      testID={isHour ? 'btnHour' : 'btnMinute'}
      aria-selected={settingHour === isHour}
      onPress={() => setSettingHour(isHour)}
    >
      <Text style={[styles.digits, settingHour !== isHour && styles.resting]}>{text}</Text>
    </Touchable>
  )
  const head = (
    <div style={styles.head} onKeyDown={turn}>
      {digits(is24Hour ? twoDigits(hour) : String(hour % 12 || 12), true)}
      <Text style={[styles.digits, styles.resting]}>:</Text>
      {digits(twoDigits(minute), false)}
      {!is24Hour && (
        <Touchable testID="btnHalfDay" onPress={() => setHour((hour + 12) % 24)}>
          <Text style={styles.half}>{afternoon ? 'PM' : 'AM'}</Text>
        </Touchable>
      )}
    </div>
  )

  return (
    <PickerCard
      {...card}
      color={color}
      head={head}
      onOk={() => card.onChoose(new Date(value.getFullYear(), value.getMonth(), value.getDate(), hour, minute))}
    >
      <View
        testID="dial"
        style={styles.dial}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={point}
        onResponderMove={point}
        onResponderRelease={() => setSettingHour(false)}
      >
        <View
          style={[
            styles.hand,
            { backgroundColor: color, height: now.radius, top: SIZE / 2 - now.radius },
            { transformOrigin: 'bottom', transform: [{ rotate: `${now.part * 360}deg` }] },
          ]}
        />
        <View style={[styles.mark, place(now.part, now.radius), { backgroundColor: color }]} />
        {(settingHour ? hours : minutes).map(({ text, part, radius }) => (
          <View key={text} style={[styles.mark, place(part, radius)]}>
            <Text style={[styles.number, radius === INNER && styles.inner, text === now.text && styles.onColor]}>
              {text}
            </Text>
          </View>
        ))}
      </View>
    </PickerCard>
  )
}

const styles = StyleSheet.create({
  head: { display: 'flex', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  digits: { fontSize: 48, fontWeight: '500', color: '#fff', fontVariant: ['tabular-nums'] },
  resting: { opacity: 0.6 },
  half: { marginLeft: 14, fontSize: 20, fontWeight: '600', color: '#fff' },
  dial: {
    width: SIZE,
    height: SIZE,
    alignSelf: 'center',
    marginTop: 20,
    marginBottom: 12,
    borderRadius: SIZE / 2,
    backgroundColor: '#F1F3F4',
    cursor: 'pointer',
    userSelect: 'none',
  },
  hand: { position: 'absolute', left: SIZE / 2 - 1, width: 2 },
  mark: {
    position: 'absolute',
    width: HAND,
    height: HAND,
    borderRadius: HAND / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: { fontSize: 16, color: '#333' },
  inner: { fontSize: 13, color: '#6b6b6b' },
  onColor: { color: '#fff', fontWeight: '600' },
})
