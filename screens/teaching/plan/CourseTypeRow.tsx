import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import {
  IC_CHECKED_BLUE_CREATE_COURSE,
  IC_QUESTION_CREATE_COURSE_GREY,
  IC_UNCHECKED_BLUE_CREATE_COURSE,
} from '@/app/constants/images'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'

type Props = { name: string; checked: boolean; onPress: () => void; onQuestion: () => void; testID: string }

/** One type of course to choose, with its question mark. */
export const CourseTypeRow = ({ name, checked, onPress, onQuestion, testID }: Props) => (
  <View style={styles.row}>
    <KVTouchable
      testID={testID}
      accessibilityRole="radio"
      accessibilityLabel={name}
      aria-checked={checked}
      style={styles.choice}
      onPress={onPress}
    >
      <Image
        source={checked ? IC_CHECKED_BLUE_CREATE_COURSE : IC_UNCHECKED_BLUE_CREATE_COURSE}
        resizeMode="contain"
        style={styles.icon}
      />
      <KVText size="medium" style={styles.name}>
        {name}
      </KVText>
    </KVTouchable>
    <KVTouchable accessibilityLabel={`${name}?`} hitSlop={10} onPress={onQuestion}>
      <Image source={IC_QUESTION_CREATE_COURSE_GREY} resizeMode="contain" style={styles.icon} />
    </KVTouchable>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  icon: { width: 25, height: 25 },
  name: { flexShrink: 1, color: COLORS.GREY_DANK },
})
