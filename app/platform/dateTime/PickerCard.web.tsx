import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { Sheet } from '../Sheet'
import { Touchable } from '../Touchable'
import type { StepProps } from './types'

type Props = Pick<StepProps, 'color' | 'texts' | 'onDismiss'> & {
  /** The chosen value in large letters. */
  head: ReactNode
  onOk: () => void
  children: ReactNode
}

export const PickerCard = ({ color, texts, head, onOk, onDismiss, children }: Props) => (
  <Sheet visible card onClose={onDismiss}>
    <View style={[styles.head, { backgroundColor: color }]}>{head}</View>
    {children}
    <View style={styles.buttons}>
      {[
        { text: texts.cancel, testID: 'btnCancel', onPress: onDismiss },
        { text: texts.ok, testID: 'btnConfirm', onPress: onOk },
      ].map(({ text, ...button }) => (
        <Touchable key={text} style={styles.button} {...button}>
          <Text style={[styles.buttonText, { color }]}>{text}</Text>
        </Touchable>
      ))}
    </View>
  </Sheet>
)

const styles = StyleSheet.create({
  head: { minHeight: 92, justifyContent: 'center', paddingHorizontal: 24, paddingVertical: 14 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, padding: 8 },
  button: { minWidth: 64, height: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
  buttonText: { fontSize: 15, fontWeight: '600' },
})
