import { StyleSheet } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { ReasonDialog } from '@/screens/shared/form/ReasonDialog'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

type Props = { note: string; onChange: (note: string) => void }

/** What the tutor has written down about the class, for nobody else. */
export function ClassNote({ note, onChange }: Props) {
  const t = useStrings()
  return (
    <ReasonDialog
      purpose="classNote"
      initial={note}
      onSubmit={onChange}
      button={write => (
        <KVTouchable {...testIdProps('btnNote')} style={styles.note} onPress={write}>
          <Icon name="edit" size={20} color={COLORS.GREY_DANK} />
          <KVText size="small" numberOfLines={5} style={styles.text}>
            {note || t.add_note}
          </KVText>
        </KVTouchable>
      )}
    />
  )
}

const styles = StyleSheet.create({
  note: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44, paddingVertical: 10 },
  text: { flex: 1, color: COLORS.GREY_COLOR_PROFILE },
})
