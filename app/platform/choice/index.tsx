import { Picker } from '@react-native-picker/picker'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { device } from '../device'
import { Touchable } from '../Touchable'
import { WheelSheet } from '../WheelSheet'
import type { ChoiceProps } from './types'

const items = (labels: string[]) => labels.map((label, at) => <Picker.Item key={at} label={label} value={at} />)

/** How many the longest label takes: an address must not be cut. A Chinese letter is as wide as two Latin ones. */
const linesOf = (labels: string[]) =>
  Math.max(1, ...labels.map(label => Math.ceil(label.replace(/[\u2e80-\uffff]/g, '  ').length / 30)))

function Wheel({ labels, chosen, onChoose, disabled, title, doneText, children, ...rest }: ChoiceProps) {
  const [open, setOpen] = useState(false)
  return (
    <>
      <Touchable
        testID={rest.testID}
        accessibilityLabel={rest.accessibilityLabel}
        disabled={disabled}
        onPress={() => setOpen(true)}
      >
        {children}
      </Touchable>
      <WheelSheet visible={open} onClose={() => setOpen(false)} doneText={doneText} chevrons>
        <Picker
          accessibilityLabel={title}
          numberOfLines={linesOf(labels)}
          selectedValue={chosen}
          onValueChange={onChoose}
        >
          {items(labels)}
        </Picker>
      </WheelSheet>
    </>
  )
}

/** The system's drop-down lies unseen over the field, so that a touch on the field opens the system's list. */
const DropDown = ({ labels, chosen, onChoose, disabled, title, children, testID, accessibilityLabel }: ChoiceProps) => (
  <View>
    {children}
    <Picker
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      style={styles.unseen}
      prompt={title}
      numberOfLines={linesOf(labels)}
      enabled={!disabled}
      selectedValue={chosen}
      onValueChange={position => position !== chosen && onChoose(position)}
    >
      {items(labels)}
    </Picker>
  </View>
)

export const Choice = device.isIos ? Wheel : DropDown

const styles = StyleSheet.create({
  unseen: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', opacity: 0 },
})
