import { checkNull, trimmed } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { ResumeBlocks } from './ResumeBlocks'

type Entry = { years?: string | number; description?: string; school?: string }
type Props = {
  resume: {
    education?: Entry[]
    teacher_experience?: Entry[]
    award?: Entry[]
    certification?: Entry[]
    self_introduce?: string
  }
  name?: string
  /** In words. */
  gender?: string
}

/** All that a CV tells students. Lists without a word are left out. */
export function ResumeBody({ resume, name, gender }: Props) {
  const t = useStrings()

  const rows = (entries: Entry[] | undefined, unit = '') =>
    (entries || [])
      .map(({ years, school, description }) => {
        const time = trimmed(years)
        return {
          left: time && time + unit,
          text: [trimmed(school), trimmed(description)].filter(Boolean).join(' - '),
        }
      })
      .filter(({ left, text }) => left || text)
  const tutor = [trimmed(name), !checkNull(gender) && `(${gender})`].filter(Boolean).join(' ')
  const blocks = [
    { title: t.teacher_information, rows: tutor ? [{ left: t.name, text: tutor }] : [] },
    { title: t.education, rows: rows(resume.education) },
    { title: t.teachingExperience, rows: rows(resume.teacher_experience, ` ${t.years_of_teaching}`) },
    { title: t.awards, rows: rows(resume.award, ` ${t.year_new}`) },
    { title: t.certification, rows: rows(resume.certification) },
    { title: t.self_introduce, rows: checkNull(resume.self_introduce) ? [] : [{ text: resume.self_introduce }] },
  ]
  return <ResumeBlocks blocks={blocks.filter(block => block.rows.length > 0)} />
}
