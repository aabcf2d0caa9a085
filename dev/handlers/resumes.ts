import type { PublicResume, Resume as ResumeRow } from '@/api/records'
import { genders } from '../market/catalogue'
import type { Resume, ResumeEntry, Text } from '../market/types'
import { text } from '../market/values'
import { nextId } from '../market/world'
import { refuse, type Context, type Handlers, type RequestOf } from './handler'
import { genderOf } from './profiles'

const entry =
  ({ say }: Context) =>
  ({ year, description }: ResumeEntry) => ({ year, description: say(description) })

const resumeRow = (resume: Resume, context: Context): ResumeRow => ({
  id: resume.id,
  name: resume.name,
  teacher_name: resume.teacherName,
  gender: resume.gender,
  self_introduce: context.say(resume.introduction),
  teacher_experience: resume.experience.map(entry(context)),
})

/** A CV as students read it. */
export function publicResume(resume: Resume, { world, say }: Context): PublicResume {
  const teacher = world.teacher(resume.teacherId)
  const entry = ({ year, description }: ResumeEntry) => ({ years: year, description: say(description) })
  return {
    id: resume.id,
    name: resume.name,
    teacher_id: teacher.id,
    teacher_type: teacher.kind,
    first_name: teacher.firstName,
    last_name: teacher.lastName,
    teacher_name: resume.teacherName,
    gender: say(genders.find(({ id }) => String(id) === resume.gender)?.name ?? text('')),
    resume_image_path: resume.picture,
    self_introduce: say(resume.introduction),
    education: resume.education.map(row => ({ ...entry(row), school: say(row.school) })),
    teacher_experience: resume.experience.map(entry),
    award: resume.awards.map(entry),
    certification: resume.certificates.map(entry),
  }
}

const textsOf = ({ introduction, education, experience, awards, certificates }: Resume) => [
  introduction,
  ...education.map(({ school }) => school),
  ...[education, experience, awards, certificates].flat().map(({ description }) => description),
]
type SentEntry = { year: string; description: string; school?: string }
/** The form has one text for both languages; one that it sends back as it was read keeps its translation. */
function written(form: RequestOf<'updateCv'>, held?: Resume) {
  const known = held ? textsOf(held) : []
  const write = (sent: string) => known.find(({ eng, zho }) => [eng, zho].includes(sent)) ?? text(sent)
  const entries = (list: string): (ResumeEntry & { school: Text })[] => {
    const rows: SentEntry[] = JSON.parse(list || '[]')
    return rows.map(({ year, description, school = '' }) => ({
      year,
      description: write(description),
      school: write(school),
    }))
  }
  return {
    teacherName: form.teacher_name,
    gender: genderOf(form.gender),
    introduction: write(form.self_introduce),
    education: entries(form.education),
    experience: entries(form.teacher_experience),
    awards: entries(form.award),
    certificates: entries(form.certification),
  }
}

/** A teacher's own CV. */
function ownResume(id: string, { world, teacher }: Context) {
  const resume = world.resume(id)
  return resume.teacherId === teacher.id ? resume : refuse('This CV belongs to somebody else.')
}

export const resumes: Handlers = {
  getListResumes: (_, context) =>
    context.world.resumes
      .filter(({ teacherId }) => teacherId === context.teacher.id)
      .map(resume => resumeRow(resume, context)),
  getResumeDetail({ resume_id: id }, context) {
    const { world, say } = context
    const resume = ownResume(id, context)
    return {
      resume_image_path: resume.picture,
      education: resume.education.map(row => ({ ...entry(context)(row), school: say(row.school) })),
      teacher_experience: resume.experience.map(entry(context)),
      award: resume.awards.map(entry(context)),
      certification: resume.certificates.map(entry(context)),
      course_info: world.courses.filter(({ resumeId }) => resumeId === id).map(({ title }) => say(title)),
    }
  },
  getResumeForShare: ({ resume_id: id }, context) => publicResume(context.world.resume(id), context),

  /** An empty id makes a new CV; without a new picture the old one stays. */
  updateCv(form, context) {
    const { world, teacher, pictures } = context
    if (form.resume_id) {
      const held = ownResume(form.resume_id, context)
      Object.assign(held, written(form, held), { name: form.resume_name, picture: pictures[0] ?? held.picture })
    } else
      world.resumes.push({
        ...written(form),
        id: nextId(world.resumes),
        teacherId: teacher.id,
        name: form.resume_name || form.teacher_name,
        picture: pictures[0] ?? teacher.picture,
      })
    return {}
  },
}
