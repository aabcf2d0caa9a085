import type { Resume, ResumeDetail, ResumeForm } from '@/api/records'
import { checkNull } from '@/app/constants/utils'
import type { PickedPicture } from '@/app/platform/picture'

/** A CV as its owner's list and its own page give it together. */
export type StoredResume = Partial<Resume & ResumeDetail>

export type Row = ResumeDetail['award'][number]
export type SchoolRow = ResumeDetail['education'][number]
export const emptyRow: Row = { description: '', year: '' }
export const emptySchooling: SchoolRow = { school: '', ...emptyRow }

/** What the editor holds. The last row of each list is the one being typed, the others stand. */
export const resumeDraft = (stored: StoredResume = {}) => ({
  resume_name: stored.name ?? '',
  teacher_name: stored.teacher_name ?? '',
  gender: stored.gender ?? '',
  self_introduce: stored.self_introduce ?? '',
  picture: [] as PickedPicture[],
  education: [...(stored.education ?? []), emptySchooling],
  teacher_experience: [...(stored.teacher_experience ?? []), emptyRow],
  award: [...(stored.award ?? []), emptyRow],
  certification: [...(stored.certification ?? []), emptyRow],
})
export type ResumeDraft = ReturnType<typeof resumeDraft>

export const isComplete = (row: Record<string, string>) => Object.values(row).every(text => !checkNull(text))

/** Those that stand go back as they came; the typed one counts once it is complete. */
const listText = (rows: Row[]) =>
  JSON.stringify(rows.filter((row, position) => position < rows.length - 1 || isComplete(row)))

export type WrittenResume = ResumeForm & { resume_name: string; picture: PickedPicture[] }

/** What is sent of a CV. */
export const writtenResume = ({
  education,
  award,
  certification,
  teacher_experience,
  ...rest
}: ResumeDraft): WrittenResume => ({
  ...rest,
  education: listText(education),
  award: listText(award),
  certification: listText(certification),
  teacher_experience: listText(teacher_experience),
})

/** Drops all but the digits, such as 年. What names several years stays as typed. */
export const plainYear = (year: string) => year.replace(/^\D*(\d*)\D*$/, '$1')
