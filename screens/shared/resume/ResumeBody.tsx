import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { checkNull, trimmed } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { useRole } from '@/state/roles'
import { KVText } from '@/ui/KVText'

/** A tutor's own list says `year` where the one for students says `years`. */
type Entry = { years?: string | number; year?: string | number; description?: string; school?: string }
type Props = {
  resume: {
    education?: Entry[]
    teacher_experience?: Entry[]
    award?: Entry[]
    certification?: Entry[]
    self_introduce?: string
    /** The courses that use a tutor's own CV. */
    course_info?: string[]
  }
  name?: string
  /** In words. */
  gender?: string
}
type Row = { left?: string; text: string }

/** All that a CV tells. Lists without a word are left out. */
export function ResumeBody({ resume, name, gender }: Props) {
  const t = useStrings()
  const { accent } = useRole()

  const rows = (entries: Entry[] | undefined, unit = ''): Row[] =>
    (entries || [])
      .map(({ years, year, school, description }) => {
        const time = trimmed(years ?? year)
        return {
          left: time && time + unit,
          text: [trimmed(school), trimmed(description)].filter(Boolean).join(' - '),
        }
      })
      .filter(({ left, text }) => left || text)
  const hasYears = (resume.award || []).some(({ years }) => years !== undefined)
  const tutor = [trimmed(name), !checkNull(gender) && `(${gender})`].filter(Boolean).join(' ')
  const blocks: { title: string; rows: Row[] }[] = [
    { title: t.teacher_information, rows: tutor ? [{ left: t.name, text: tutor }] : [] },
    { title: t.education, rows: rows(resume.education) },
    {
      title: t.teachingExperience,
      rows: rows(resume.teacher_experience, ` ${t.years_of_teaching}`),
    },
    { title: t.awards, rows: rows(resume.award, hasYears ? ` ${t.year_new}` : '') },
    { title: t.certification, rows: rows(resume.certification) },
    { title: t.self_introduce, rows: checkNull(resume.self_introduce) ? [] : [{ text: resume.self_introduce }] },
    { title: t.course, rows: (resume.course_info || []).map(text => ({ text })) },
  ]

  return (
    <View style={styles.body}>
      {blocks.map(
        block =>
          block.rows.length > 0 && (
            <View key={block.title} style={styles.block}>
              <View style={[styles.title, { borderColor: accent }]}>
                <KVText size="medium" style={{ color: accent }}>
                  {block.title}
                </KVText>
              </View>
              {block.rows.map(({ left, text }, position) => (
                <View key={position} style={styles.row}>
                  {left !== undefined && <KVText style={[styles.grey, styles.left]}>{left}</KVText>}
                  <KVText numberOfLines={100} style={[styles.grey, styles.text]}>
                    {text}
                  </KVText>
                </View>
              ))}
            </View>
          ),
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  body: { gap: 15, padding: 10 },
  block: { gap: 6 },
  title: { paddingBottom: 4, borderBottomWidth: 2 },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 10 },
  grey: { color: COLORS.GREY_DANK },
  left: { width: '28%' },
  text: { flex: 1 },
})
