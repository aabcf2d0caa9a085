import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useFormValue } from '@/state/form'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import type { CourseFormParts } from './CourseFields'
import { chosenResume } from './finishedForm'

/** Which of the tutor's CVs stands beside the course. */
export function ResumePicker({ form, lists: { resumes } }: Omit<CourseFormParts, 'listing'>) {
  const chosen = useFormValue(form, ({ member_resume_id }) => chosenResume(resumes, member_resume_id)?.id)
  return resumes.map(({ id, name }, position) => (
    <KVTouchable
      key={id}
      {...testIdProps(`btnCV_${position}`)}
      accessibilityRole="radio"
      aria-checked={id === chosen}
      onPress={() => form.change({ member_resume_id: id })}
      style={styles.row}
    >
      <KVText size="medium" style={styles.name}>
        {name}
      </KVText>
      <View style={[styles.dot, id === chosen && styles.chosen]} />
    </KVTouchable>
  ))
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: 10 },
  name: { flex: 1 },
  dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: COLORS.GREY_DANK },
  chosen: { backgroundColor: COLORS.GREEN },
})
