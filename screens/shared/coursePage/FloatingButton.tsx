import { Image, StyleSheet } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_FLOAT_BUTTON_EMPTY } from '@/app/constants/images'
import { fitText } from '@/ui/fitText'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

export type FloatingButtonProps = { text: string; onPress: () => void; disabled?: boolean }

/** The way on from a course's page, above its lower corner. */
export const FloatingButton = ({ text, ...rest }: FloatingButtonProps) => (
  <KVTouchable {...testIdProps('btnSignup')} {...rest} delayPressIn={0} style={styles.button}>
    <Image source={IC_FLOAT_BUTTON_EMPTY} resizeMode="contain" style={styles.picture} />
    <KVText
      numberOfLines={3}
      style={[styles.text, { fontSize: Math.min(...text.split(/\s/).map(word => fitText(word, 66, 22))) }]}
    >
      {text}
    </KVText>
  </KVTouchable>
)

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 20,
    bottom: 55,
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { position: 'absolute', width: 135, height: 135 },
  text: { color: COLORS.WHITE, fontWeight: '700', textAlign: 'center' },
})
