import type { AccountReadiness } from '@/api/records'
import { SCREENS } from '@/app/stack/routeNames'

/** Whether nothing is missing of a tutor's account. The payout account can wait until somebody pays for a plan. */
export const isVerified = (account?: AccountReadiness, { needsPayout = true } = {}) =>
  !!account?.is_exist_br_image && (!!account.is_exist_payment_method || !needsPayout)

/** What follows once a tutor's account is verified. */
export const afterVerification = (resumes: readonly unknown[]) =>
  resumes.length ? SCREENS.CreateCourseFillDetail : SCREENS.CreateCourseIntroduceYourself

/** The next step of a course that has a listing plan: what its tutor still has to bring, else the course form. */
export const nextCreateScreen = (
  account: AccountReadiness,
  resumes: readonly unknown[],
  needs: { needsPayout: boolean },
) => (isVerified(account, needs) ? afterVerification(resumes) : SCREENS.CreateCourseAccountVerification)
