import { Image, StyleSheet, View } from 'react-native'
import { IC_STAR_SELECT, IC_STAR_UNSELECT } from '@/app/constants/images'
import { KVTouchable } from './KVTouchable'
import { testIdProps } from './testIdProps'

type Props = { star: number; onChange: (star: number) => void; size?: number; spacing?: number; testID?: string }

/** Five stars to press, whole ones only. */
export const StarPicker = ({ star, onChange, size = 30, spacing = 15, testID }: Props) => (
  <View role="radiogroup" {...testIdProps(testID)} style={styles.row}>
    {[1, 2, 3, 4, 5].map(place => (
      <KVTouchable
        key={place}
        accessibilityRole="radio"
        aria-checked={place === star}
        aria-label={`${place} / 5`}
        style={{ padding: spacing / 2 }}
        onPress={() => onChange(place)}
      >
        <Image
          source={place <= star ? IC_STAR_SELECT : IC_STAR_UNSELECT}
          resizeMode="contain"
          style={{ width: size, height: size }}
        />
      </KVTouchable>
    ))}
  </View>
)

const styles = StyleSheet.create({ row: { flexDirection: 'row' } })
