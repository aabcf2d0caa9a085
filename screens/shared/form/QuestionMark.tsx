import { Image, StyleSheet } from 'react-native'
import { IC_QUESTION_CREATE_COURSE_GREY } from '@/app/constants/images'
import { KVTouchable } from '@/ui/KVTouchable'

/** Opens what explains a field or a choice. */
export const QuestionMark = ({ about, onPress }: { about: string; onPress: () => void }) => (
  <KVTouchable accessibilityLabel={`${about}?`} hitSlop={10} onPress={onPress} style={styles.button}>
    <Image source={IC_QUESTION_CREATE_COURSE_GREY} resizeMode="contain" style={styles.icon} />
  </KVTouchable>
)

const styles = StyleSheet.create({
  button: { paddingHorizontal: 5 },
  icon: { width: 20, height: 20 },
})
