import { useState, type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { useRole } from '@/state/roles'
import { FieldError } from '@/ui/FieldError'
import { Icon } from '@/ui/Icon'
import { KVTouchable } from '@/ui/KVTouchable'
import { TermsText } from './TermsText'

/** A consent that a press asks for with `isGiven`. While it is missing its line says so. */
export function useConsent() {
  const [checked, setChecked] = useState(false)
  const [isMissing, setMissing] = useState(false)
  const toggle = () => {
    setChecked(!checked)
    setMissing(false)
  }
  return {
    isGiven() {
      setMissing(!checked)
      return checked
    },
    consent: { checked, isMissing, toggle },
  }
}

type Props = ComponentProps<typeof TermsText> & {
  consent: ReturnType<typeof useConsent>['consent']
  /** Asks for the consent. */
  error: string
  testID?: string
  shape?: 'square' | 'circle'
}

/** A sentence to agree to, with its tick. */
export function ConsentLine({ consent, error, testID, shape = 'square', ...text }: Props) {
  const { accent } = useRole()
  const { checked, isMissing, toggle } = consent
  return (
    <View>
      <View style={styles.line}>
        <KVTouchable
          accessibilityLabel={text.sentence.replace(/\[(.+?)\]\(\w+\)/g, '$1')}
          testID={testID}
          accessibilityRole="checkbox"
          aria-checked={checked}
          hitSlop={10}
          onPress={toggle}
        >
          <Icon name={checked ? (`${shape}-check` as const) : shape} size={25} color={accent} />
        </KVTouchable>
        <TermsText {...text} style={styles.text} />
      </View>
      <FieldError text={isMissing ? error : ''} />
    </View>
  )
}

const styles = StyleSheet.create({
  // The tick stands beside the first line.
  line: { flexDirection: 'row', gap: 10 },
  text: { flex: 1, paddingTop: 5 },
})
