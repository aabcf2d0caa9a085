import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_TIME_HITE } from '@/app/constants/images'
import { KVText } from '@/ui/KVText'

/** A lesson's time after a clock, white for coloured ground. */
export const ClockTime = ({ text, size = 'small' }: { text: string; size?: 'small' | 'medium' }) => (
  <View style={styles.line}>
    <Image source={IC_TIME_HITE} style={styles.clock} />
    <KVText size={size} style={styles.text}>
      {text}
    </KVText>
  </View>
)

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  clock: { width: 18, height: 18 },
  text: { flexShrink: 1, color: COLORS.WHITE },
})
