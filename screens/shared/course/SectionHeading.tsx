import { StyleSheet } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { KVSectionTitle } from '@/ui/KVSectionTitle'

export const SectionHeading = ({ text }: { text: string }) => (
  <KVSectionTitle isStudent text={text} textColor={COLORS.ORANGE} bodyColor={COLORS.WHITE} bodyStyle={styles.tab} />
)

const styles = StyleSheet.create({
  tab: { minWidth: 150, borderTopLeftRadius: 50, borderBottomRightRadius: 50 },
})
