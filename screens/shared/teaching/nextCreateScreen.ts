import type { AccountReadiness } from '@/api/records'
import { SCREENS } from '@/app/navigation/routeNames'

/** What follows once a tutor's account is verified. */
export const afterVerification = (resumes: readonly unknown[]) =>
  resumes.length ? SCREENS.CreateCourseFillDetail : SCREENS.CreateCourseIntroduceYourself

/**
 * The next step of a course that has a listing plan: what its tutor still has to bring, else the course form. A payout
 * account can wait until somebody pays for a plan.
 */
export function nextCreateScreen(
  account: AccountReadiness | '',
  resumes: readonly unknown[],
  { needsPayout }: { needsPayout: boolean },
) {
  const isVerified = account && account.is_exist_br_image && (account.is_exist_payment_method || !needsPayout)
  return isVerified ? afterVerification(resumes) : SCREENS.CreateCourseAccountVerification
}
