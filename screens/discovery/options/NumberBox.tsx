import { StyleSheet, type TextInputProps } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { normalize } from '@/app/constants/layout'
import { KVTextInput } from '@/ui/KVTextInput'

export const NumberBox = ({ style, ...rest }: TextInputProps) => (
  <KVTextInput keyboardType="number-pad" {...rest} style={[styles.box, style]} />
)

const styles = StyleSheet.create({
  box: {
    height: 40,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: COLORS.GREY_DANK,
    fontSize: normalize(2),
    textAlign: 'center',
    color: COLORS.ORANGE,
  },
})
