import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import type { TutorKind } from './tutorForm'

const kinds = [
  { kind: 'person', text: 'personal_user', testID: 'chkPersonalUser' },
  { kind: 'company', text: 'company_user', testID: 'chkCompanyUser' },
] as const

type Props = { chosen: TutorKind; onPress: (kind: 'person' | 'company') => void }

/** Whether a person or a company registers. */
export function TutorKinds({ chosen, onPress }: Props) {
  const t = useStrings()
  return (
    <View style={styles.row}>
      {kinds.map(({ kind, text, testID }) => (
        <KVTouchable
          key={kind}
          {...testIdProps(testID)}
          accessibilityRole="checkbox"
          aria-checked={kind === chosen}
          style={styles.kind}
          onPress={() => onPress(kind)}
        >
          <Icon name={kind === chosen ? 'circle-check' : 'circle'} size={25} color={COLORS.BLUE} />
          <KVText size="medium" style={styles.text}>
            {t[text]}
          </KVText>
        </KVTouchable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  kind: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  text: { flexShrink: 1, color: COLORS.GREY_COLOR_PROFILE },
})
