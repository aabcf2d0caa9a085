import type { Resume, ResumeDetail } from '@/api/records'
import { checkNull, trimmed, words } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { ResumeBlocks } from '@/screens/shared/resume/ResumeBlocks'

type Props = {
  resume: Resume & Partial<ResumeDetail>
  /** In words. */
  gender?: string
}

const apart = (...texts: string[]) => texts.map(trimmed).filter(Boolean).join(' | ')
const inBrackets = (text?: string) => trimmed(text) && `(${trimmed(text)})`
const honour = ({ description, year }: ResumeDetail['award'][number]) => words(description, inBrackets(year))

/** All that a CV tells its own tutor. An empty list keeps its title. */
export function OwnResumeBody({ resume, gender }: Props) {
  const t = useStrings()
  const { education, teacher_experience, award, certification, self_introduce, course_info } = resume

  const blocks = [
    {
      title: checkNull(resume.gender) ? '' : t.teacher_information,
      lines: [words(`${t.name}:`, resume.teacher_name, inBrackets(gender))],
    },
    {
      title: t.education,
      lines: education?.map(({ description, school, year }) => apart(description, school, year)),
    },
    {
      title: t.teachingExperience,
      lines: teacher_experience?.map(({ year, description }) =>
        apart(year && words(year, t.years_of_teaching), description),
      ),
    },
    { title: t.awards, lines: award?.map(honour) },
    { title: t.certification, lines: certification?.map(honour) },
    { title: t.self_introduce, lines: checkNull(self_introduce) ? undefined : [self_introduce] },
    { title: t.course, lines: course_info?.length ? course_info : undefined },
  ]
  return <ResumeBlocks blocks={blocks.map(({ title, lines }) => ({ title, rows: lines?.map(text => ({ text })) }))} />
}
