import type { Numeric } from '@/api/records'
import type { CourseDraft, SavedCourseForm } from '@/state/slices/local'

/** The course that a tutor has begun to describe for a listing plan. */
export const draftOf = (drafts: readonly SavedCourseForm[], planId: Numeric): CourseDraft | undefined =>
  drafts.find(draft => planId in draft)?.[planId]
