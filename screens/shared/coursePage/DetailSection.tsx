import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import * as images from '@/app/constants/images'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { useStrings } from '@/app/i18n'
import { plainText } from '@/app/rules/plainText'
import { fitText } from '@/ui/fitText'
import { KVText } from '@/ui/KVText'
import { ReadMore } from '@/ui/ReadMore'
import { SectionHeading } from './SectionHeading'
import type { ShownCourse } from './shownCourse'

const TITLE_WIDTH = (WINDOW_WIDTH - 45) * 0.4
/** Never breaks a word. */
const titleSize = (title: string) => Math.min(...title.split(' ').map(word => fitText(word, TITLE_WIDTH, 18)))

/** What the tutor has written about a course; nothing where there isn't a word. */
export function DetailSection({ course }: { course: ShownCourse }) {
  const t = useStrings()
  const rows = [
    { title: t.class_detail_course, picture: images.IC_DES_COURSE_DETAIL, html: course.course_description, lines: 12 },
    { title: t.language, picture: images.IC_STUDENG_LANGUAGE, html: course.course_lang },
    { title: t.remarks, picture: images.IC_TEACHER_COURSE_DETAIL, html: course.course_remark },
    { title: t.course_certification, picture: images.IC_COURSE_CERTIFICATE_DETAIL, html: course.course_certification },
    { title: t.terms, picture: images.IC_COURSE_TERMS_DETAIL, html: course.course_term_and_condition },
  ]
    .map(row => ({ ...row, text: plainText(row.html) }))
    .filter(({ text }) => text)

  if (!rows.length) return null
  return (
    <View style={styles.section}>
      <SectionHeading text={t.detail} />
      {rows.map(({ title, picture, text, lines = 6 }) => (
        <View key={title} style={styles.row}>
          <View style={styles.left}>
            <Image source={picture} resizeMode="contain" style={styles.picture} />
            <KVText style={[styles.title, { fontSize: titleSize(title) }]}>{title}</KVText>
          </View>
          <View style={styles.text}>
            <ReadMore text={text} lines={lines} />
          </View>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { paddingTop: 15, gap: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 10,
    padding: 10,
    borderWidth: 2,
    borderColor: COLORS.GREY,
  },
  left: { width: TITLE_WIDTH, alignItems: 'center', gap: 8 },
  picture: { width: 70, height: 45 },
  title: { color: COLORS.ORANGE, fontWeight: '700', textAlign: 'center' },
  text: { flex: 1 },
})
