import { pictureSize } from '@/app/platform/picture'
import type { CourseDraft } from '@/state/slices/local'
import { emptyForm, emptyLesson, emptyVenue, asText, fill, type CourseForm, type CoursePicture } from './courseForm'
import { eachField } from './fields'

type Saved = Record<string, unknown>
const isRecord = (value: unknown): value is Saved => typeof value === 'object' && value !== null
const rowsIn = (value: unknown) => (Array.isArray(value) ? value.filter(isRecord) : [])

/** Picked pictures lie where the phone may tidy up: one that has gone is left out. The server keeps its own. */
async function readable({ id, image }: Saved): Promise<CoursePicture[]> {
  if (!isRecord(image)) return []
  const { width, height, size } = image
  const uri = asText(image.uri)
  try {
    const sides = isOnServer(uri) ? { width: Number(width), height: Number(height) } : await pictureSize(uri)
    return [{ id: asText(id), image: { ...sides, uri, type: asText(image.type) || 'image/jpeg', size: Number(size) } }]
  } catch {
    return []
  }
}
const isOnServer = (uri: string) => /^https?:/.test(uri)

/** Earlier versions named the venue's fields otherwise. */
const older: Record<string, string> = {
  region_id: 'course_region',
  district_id: 'course_district',
  address: 'course_address',
}

/** A form that was left unfinished, perhaps by an earlier version of the app. */
export async function resumedForm(draft: CourseDraft): Promise<CourseForm> {
  const saved: Saved = { ...draft }
  return {
    ...emptyForm(0),
    ...eachField(name => asText(saved[name] ?? saved[older[name]])),
    member_resume_id: asText(saved.member_resume_id),
    list_lesson: rowsIn(saved.list_lesson).map(row => fill(emptyLesson, row)),
    list_class: rowsIn(saved.list_class).map(row => fill(emptyVenue, row)),
    listImages: (await Promise.all(rowsIn(saved.listImages).map(readable))).flat(),
  }
}
