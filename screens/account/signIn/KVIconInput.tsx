import { useRef, useState, type ComponentProps } from 'react'
import { Image, StyleSheet, View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { normalize } from '@/app/constants/layout'
import { KVText } from '@/ui/KVText'
import { KVTextInput } from '@/ui/KVTextInput'

type Props = Omit<ComponentProps<typeof KVTextInput>, 'style'> & {
  iconInside: ImageSourcePropType
  widthIcon?: number
  heightIcon?: number
  /** The icon's box. */
  styleIcon?: StyleProp<ViewStyle>
  isStudent?: boolean
  error?: string
}

/** A white text field behind a coloured icon. Its placeholder stands in the middle until the user has typed. */
export function KVIconInput({ iconInside, widthIcon = 30, heightIcon = 30, styleIcon, isStudent, ...props }: Props) {
  const { error, onChangeText, onFocus, onBlur, ...rest } = props
  const typed = useRef('')
  const [centred, setCentred] = useState(true)
  return (
    <View>
      <View style={styles.row}>
        <View style={[styles.iconBox, styleIcon]}>
          <Image source={iconInside} resizeMode="contain" style={{ width: widthIcon, height: heightIcon }} />
        </View>
        <KVTextInput
          placeholderTextColor={isStudent ? COLORS.ORANGE : COLORS.BLUE}
          {...rest}
          onChangeText={text => {
            typed.current = text
            onChangeText?.(text)
          }}
          onFocus={event => {
            setCentred(false)
            onFocus?.(event)
          }}
          onBlur={event => {
            setCentred(!typed.current)
            onBlur?.(event)
          }}
          style={[styles.input, centred && styles.centred]}
        />
      </View>
      {!!error && (
        <View aria-live="polite" style={styles.error}>
          <KVText size="x-small" numberOfLines={10} style={styles.errorText}>
            {error}
          </KVText>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 50 },
  iconBox: {
    width: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 4,
    borderBottomLeftRadius: 4,
  },
  input: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 0,
    paddingHorizontal: 12,
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: COLORS.WHITE,
    color: COLORS.BLACK,
    fontSize: normalize(2.3),
    textAlign: 'left',
  },
  centred: { textAlign: 'center', paddingRight: 60 },
  // Red can't be read on the pictures behind the sign-in forms.
  error: {
    alignSelf: 'flex-start',
    marginTop: 10,
    marginLeft: 50,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: COLORS.WHITE,
  },
  errorText: { color: 'red' },
})
