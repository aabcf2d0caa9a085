import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ENG } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { useLanguage } from '@/app/i18n'
import { KVSectionTitle } from '@/ui/KVSectionTitle'

type Props = { title: string; color?: string; children: ReactNode }

export const OptionSection = ({ title, color = COLORS.ORANGE, children }: Props) => (
  <View style={styles.section}>
    <KVSectionTitle
      isStudent
      text={title}
      textColor={color}
      bodyColor={COLORS.WHITE}
      bodyStyle={[styles.title, useLanguage() !== ENG && styles.chinese]}
    />
    <View style={styles.content}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  section: { paddingTop: 15 },
  // English titles are as wide as their text.
  chinese: { width: 150 },
  title: { borderTopLeftRadius: 50, borderBottomRightRadius: 50 },
  content: { paddingVertical: 10 },
})
