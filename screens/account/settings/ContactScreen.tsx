import type { StaticScreenProps } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import type { RoleCode } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { links } from '@/app/platform/links'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useRole } from '@/state/roles'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'

const open = (address: string) => void links.open(address).catch(console.log)

/** How to reach customer service by phone and by mail. */
export function ContactScreen(_: StaticScreenProps<{ params?: RoleCode } | undefined>) {
  const t = useStrings()
  const role = useRole()
  return (
    <ScreenFrame title={t.contactKelvora} scroll contentStyle={styles.page}>
      <KVText size="small" numberOfLines={10} style={styles.text}>
        {t.do_you_have_a_question}
      </KVText>
      <KVText size="large" style={{ color: role.accent }}>
        {t.customer_services}
      </KVText>
      <KVTouchable style={styles.row} onPress={() => open(`tel:${t.phone_support}`)}>
        <Icon name="phone" size={20} color={role.accent} />
        <KVText size="medium">{t.phone_support}</KVText>
      </KVTouchable>
      <KVText size="small" style={styles.text}>
        {t.monday_to_friday}
      </KVText>
      <KVTouchable style={styles.row} onPress={() => open(`mailto:${t.email_support}`)}>
        <Icon name="mail" size={20} color={role.accent} />
        <KVText size="medium">{t.email_support}</KVText>
      </KVTouchable>
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 20 },
  text: { color: COLORS.GREY_COLOR_PROFILE },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 44 },
})
