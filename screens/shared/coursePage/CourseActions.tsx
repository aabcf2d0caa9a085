import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_PHONE } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

export type CourseActionsProps = {
  onContact: () => void
  /** Only who has a place can give it back, or say how it was. */
  onCancel?: () => void
  onComment?: () => void
  /** The page is only looked at. */
  disabled?: boolean
}

export function CourseActions({ onContact, onCancel, onComment, disabled }: CourseActionsProps) {
  const t = useStrings()
  const buttons = [
    { text: t.cancel_class_new, color: COLORS.ORANGE, testID: 'btnCancelClass', onPress: onCancel },
    { text: t.comments, color: COLORS.GREEN, testID: 'btnComment', onPress: onComment },
    {
      text: t.contact_us,
      color: COLORS.COLOR_TITLE_SEARCH_PAGE,
      testID: 'btnContact',
      onPress: onContact,
      icon: IC_PHONE,
      role: 'link' as const,
    },
  ]
  return (
    <View style={styles.buttons}>
      {buttons.map(
        ({ text, color, testID, onPress, icon, role }) =>
          onPress && (
            <KVTouchable
              key={testID}
              accessibilityRole={role ?? 'button'}
              {...testIdProps(testID)}
              disabled={disabled}
              onPress={onPress}
              style={[styles.button, { backgroundColor: color }]}
            >
              {icon && <Image source={icon} resizeMode="contain" style={styles.icon} />}
              <KVText style={styles.text}>{text}</KVText>
            </KVTouchable>
          ),
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  buttons: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 5, padding: 10, borderRadius: 4 },
  icon: { width: 16, height: 16 },
  text: { color: COLORS.WHITE, fontWeight: '600' },
})
