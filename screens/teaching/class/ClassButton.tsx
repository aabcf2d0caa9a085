import { Image, StyleSheet, type ImageSourcePropType } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

type Props = { text: string; picture?: ImageSourcePropType; testID: string; onPress: () => void }

export const ClassButton = ({ text, picture, testID, onPress }: Props) => (
  <KVTouchable {...testIdProps(testID)} hitSlop={5} style={styles.button} onPress={onPress}>
    {picture && <Image source={picture} resizeMode="contain" style={styles.picture} />}
    <KVText size="small" numberOfLines={1} style={styles.text}>
      {text}
    </KVText>
  </KVTouchable>
)

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 30,
    paddingHorizontal: 7,
    borderRadius: 4,
    backgroundColor: COLORS.BLUE,
  },
  picture: { width: 20, height: 20 },
  text: { color: COLORS.WHITE },
})
