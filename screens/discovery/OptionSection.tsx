import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ENG } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { useLanguage } from '@/app/i18n'
import { KVSectionTitle } from '@/ui/KVSectionTitle'

export const OptionSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <KVSectionTitle
      isStudent
      text={title}
      textColor={COLORS.ORANGE}
      bodyColor={COLORS.WHITE}
      bodyStyle={[styles.title, { width: useLanguage() === ENG ? 220 : 150 }]}
    />
    <View style={styles.content}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  section: { paddingTop: 15 },
  title: { borderTopLeftRadius: 50, borderBottomRightRadius: 50 },
  content: { paddingVertical: 10 },
})
