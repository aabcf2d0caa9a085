import type { AccountReadiness } from '@/api/records'
import { SCREENS } from '@/app/navigation/routeNames'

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
  if (!isVerified) return SCREENS.CreateCourseAccountVerification
  return resumes.length ? SCREENS.CreateCourseFillDetail : SCREENS.CreateCourseIntroduceYourself
}
