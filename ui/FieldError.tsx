import { StyleSheet, View } from 'react-native'
import { checkNull } from '@/app/constants/utils'
import { Appearing } from './Appearing'
import type { FieldMeta } from './field'
import { KVText } from './KVText'
import { testIdProps } from './testIdProps'

type Props = {
  /** The form's error, shown once a submit has failed. */
  meta?: FieldMeta
  /** The screen's own text, shown at once. */
  text?: string | null
  testID?: string
  /** Stands under the input of a row that has its title on the left. */
  underInput?: boolean
  /** Concerns all that stands above it. */
  centred?: boolean
}

export function FieldError({ meta, text, testID, underInput, centred }: Props) {
  const isOfForm = checkNull(text)
  const shown = isOfForm ? meta?.submitFailed && meta.error : text
  if (!shown) return null
  // Of a form's errors the first comes into view, and the form sees to that.
  const Place = isOfForm ? View : Appearing
  return (
    <Place style={underInput && styles.underInput} aria-live="polite">
      <KVText {...testIdProps(testID)} numberOfLines={10} style={[styles.text, centred && styles.centred]}>
        {shown}
      </KVText>
    </Place>
  )
}

const styles = StyleSheet.create({
  underInput: { width: '60%', alignSelf: 'flex-end' },
  centred: { textAlign: 'center' },
  text: { color: 'red', marginVertical: 2 },
})
