import type { lessonKey } from '@/screens/shared/lessonSwap'

type LessonKey = ReturnType<typeof lessonKey>

/** The lesson that a scanned code stands for; nothing when it is some other code. */
export function readCheckInCode(text: string): LessonKey | undefined {
  try {
    const code: Partial<LessonKey> | null = JSON.parse(text)
    if (!code?.course_class_id) return
    const { course_class_id, class_lession_id, lession_swap_id } = code
    return { course_class_id, class_lession_id: class_lession_id || '', lession_swap_id: lession_swap_id || '' }
  } catch {
    return
  }
}
