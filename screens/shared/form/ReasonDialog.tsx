import { useRef, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { Sheet } from '@/app/platform/Sheet'
import { useRole } from '@/state/roles'
import { FieldError } from '@/ui/FieldError'
import { KVText } from '@/ui/KVText'
import { KVTextInput } from '@/ui/KVTextInput'
import { KVTouchable } from '@/ui/KVTouchable'
import { useOwnValue } from '@/ui/useOwnValue'
import { purposes, type Purpose } from './reasons'

/** Of several lessons or places the one that goes is named above the question. */
type About = { purpose: 'classNote' | 'cancelClass'; about?: undefined } | { purpose: 'callOff'; about: string[] }
type Props = About & {
  /** What opens it. */
  button: (ask: () => void) => ReactNode
  /** The text to begin with. */
  initial?: string
  /** Called once the dialog has gone, so that what follows can show a dialog of its own. */
  onSubmit: (text: string) => void
}

/** A button, and the dialog that asks for a text before what it says is done. */
export function ReasonDialog({ purpose, about, button, initial = '', onSubmit }: Props) {
  const t = useStrings()
  const { accent } = useRole()
  const { title, message, hint, submit, refusal, staysRefused }: Purpose = purposes[purpose]
  const [isOpen, setOpen] = useState(false)
  const [isRefused, setRefused] = useState(false)
  // What is refused can be sent again, until something else is handed in. What is being typed stays even then.
  const [start, setStart] = useOwnValue(initial)
  const [text, setText] = useState('')
  const isSubmitted = useRef(false)

  const open = () => {
    setText(start)
    setOpen(true)
  }
  const cancel = () => {
    if (!staysRefused) setRefused(false)
    setOpen(false)
  }
  const confirm = () => {
    const isMissing = !!refusal && !text.trim()
    setRefused(isMissing)
    if (isMissing) return
    isSubmitted.current = true
    setOpen(false)
  }
  const act = () => {
    // Under another page it only waits for the way back.
    if (isOpen) return
    setStart(isSubmitted.current ? text : initial)
    if (isSubmitted.current) onSubmit(text)
    isSubmitted.current = false
  }
  return (
    <>
      {button(open)}
      {/* Closes only by its buttons, so that a touch beside it doesn't lose the text. */}
      <Sheet card visible={isOpen} onClose={() => {}} onHidden={act}>
        <View style={styles.card}>
          {about && (
            <View>
              {about.map((line, place) => (
                <KVText key={place} style={styles.about}>
                  {line}
                </KVText>
              ))}
            </View>
          )}
          {title && (
            <KVText size="medium" numberOfLines={3}>
              {t[title]}
            </KVText>
          )}
          <KVText numberOfLines={5} style={styles.message}>
            {t[message]}
          </KVText>
          <KVTextInput
            autoFocus
            multiline
            aria-label={t[message]}
            placeholder={t[hint]}
            value={text}
            onChangeText={setText}
            style={[styles.input, { borderColor: accent }]}
          />
          <FieldError text={isRefused && refusal ? t[refusal] : ''} />
          <View style={styles.buttons}>
            <KVTouchable style={styles.button} onPress={cancel}>
              <KVText size="normal" style={styles.cancel}>
                {t.cancel}
              </KVText>
            </KVTouchable>
            <KVTouchable style={styles.button} onPress={confirm}>
              <KVText size="normal" style={{ color: accent }}>
                {t[submit]}
              </KVText>
            </KVTouchable>
          </View>
        </View>
      </Sheet>
    </>
  )
}

const styles = StyleSheet.create({
  card: { gap: 10, paddingTop: 24, paddingBottom: 12, paddingHorizontal: 24 },
  about: { color: COLORS.BLUE_DARK },
  message: { color: COLORS.GREY_COLOR_PROFILE },
  input: { minHeight: 40, maxHeight: 120, paddingVertical: 10, paddingHorizontal: 8, borderWidth: 1, borderRadius: 4 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', marginRight: -12 },
  button: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 12 },
  cancel: { color: COLORS.GREY_COLOR_PROFILE },
})
