import type { ComponentProps, ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_LOCK } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { KVText } from '@/ui/KVText'
import { ScreenFrame } from '../page/ScreenFrame'
import { CoursePictures } from './CoursePictures'
import { CourseSummaryCard } from './CourseSummaryCard'
import { SectionHeading } from './SectionHeading'

type Props = ComponentProps<typeof CourseSummaryCard> & { children: ReactNode }

/** Shows what is signed up for. Below, visitors sign in and students pay. */
export function EnrolmentFrame({ children, ...summary }: Props) {
  const t = useStrings()
  const secure = (
    <View style={styles.secure}>
      <Image source={IC_LOCK} resizeMode="contain" style={styles.lock} />
      <KVText style={styles.secureText}>{t.secure_register_course}</KVText>
    </View>
  )
  return (
    <ScreenFrame title={t.signUpNow} header={{ child: secure }} scroll>
      <View style={styles.section}>
        <SectionHeading text={t.courseInformation} />
      </View>
      <CoursePictures images={summary.course.image} />
      <CourseSummaryCard {...summary} />
      <View style={styles.section}>{children}</View>
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  secure: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5, padding: 5 },
  lock: { width: 20, height: 20 },
  // Where the text takes two lines, the lock stays beside them.
  secureText: { flexShrink: 1, maxWidth: 260, color: COLORS.GREY_DANK },
  section: { gap: 10, padding: 10 },
})
