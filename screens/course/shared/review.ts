import type { Review, ReviewableClass } from '@/api/records'

export const EDIT_REVIEW = '1'
export const WRITE_REVIEW = '2'

/** What the page to write a review is opened with: a class, or one's own review of it. */
export type OpenedReview =
  (Omit<ReviewableClass, 'is_redeem'> & { type: typeof WRITE_REVIEW }) | (Review & { type: typeof EDIT_REVIEW })
