import { Image, StyleSheet } from 'react-native'
import type { EnrolledStudent } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { IC_CONTACT_STUDENT } from '@/app/constants/images'
import { words } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { Portrait } from '@/screens/shared/Portrait'
import { CardLink } from '@/ui/CardLink'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

type Props = { student: EnrolledStudent; onOpen: () => void; onContact: () => void }

/** A student of the class: leads to the student's lessons, and to a chat. */
export function EnrolledStudentRow({ student, onOpen, onContact }: Props) {
  const t = useStrings()
  const { first_name, last_name, avatar } = student
  return (
    <CardLink
      {...testIdProps('btnStudent')}
      buttons={[{ text: t.contact, onPress: onContact }]}
      style={styles.row}
      onPress={onOpen}
    >
      <Portrait path={avatar} size={70} />
      <KVText size="large" numberOfLines={1} style={styles.name}>
        {words(first_name, last_name)}
      </KVText>
      <KVTouchable accessibilityRole="link" {...testIdProps('btnContact')} style={styles.contact} onPress={onContact}>
        <Image source={IC_CONTACT_STUDENT} resizeMode="contain" style={styles.icon} />
        <KVText numberOfLines={1} style={styles.white}>
          {t.contact}
        </KVText>
      </KVTouchable>
    </CardLink>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginLeft: 10,
    borderTopLeftRadius: 35,
    borderBottomLeftRadius: 35,
    backgroundColor: COLORS.WHITE,
  },
  name: { flex: 1 },
  contact: {
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    backgroundColor: COLORS.YELLOW_DARK,
  },
  icon: { width: 30, height: 30 },
  white: { color: COLORS.WHITE },
})
