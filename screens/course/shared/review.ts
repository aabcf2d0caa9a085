import type { Review, ReviewableClass } from '@/api/records'

export const ACTION_EDIT_REVIEW = '1'
export const ACTION_REVIEW = '2'

/** What the page to write a review is opened with: a class, or one's own review of it. */
export type OpenedReview =
  (Omit<ReviewableClass, 'is_redeem'> & { type: typeof ACTION_REVIEW }) | (Review & { type: typeof ACTION_EDIT_REVIEW })
