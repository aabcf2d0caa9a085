import type { TeacherType } from './members'
import type { Selectable } from './shared'

type Entry = { description: string; year: string }
type PublicEntry = { description: string; years: string }
type Entries<Row> = {
  education: (Row & { school: string })[]
  teacher_experience: Row[]
  award: Row[]
  certification: Row[]
}

/** A CV in its owner's list. */
export type Resume = {
  id: string
  name: string
  teacher_name: string
  gender: string
  self_introduce: string
  teacher_experience: Entry[]
}
export type ResumeKey = { resume_id: string }
export type ResumeOption = Selectable<Resume>

/** The rest of the owner's CV; `course_info` has a line for each course that uses it. */
export type ResumeDetail = Entries<Entry> & { resume_image_path: string; course_info: string[] }

/** A CV as students read it. Its rows say `years` where the owner's say `year`. */
export type PublicResume = Entries<PublicEntry> & {
  id?: string
  name?: string
  teacher_id: string
  teacher_type: TeacherType
  first_name: string
  last_name: string
  teacher_name: string
  gender: string
  resume_image_path: string
  self_introduce: string
}

/** The lists travel as JSON texts. The first CV has neither name nor id, any other new one an empty id. */
export type ResumeForm = Record<keyof Entries<Entry>, string> & {
  resume_name?: string
  resume_id?: string
  teacher_name: string
  gender: string | number
  self_introduce: string
}
