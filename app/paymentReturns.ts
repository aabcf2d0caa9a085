import type { PaymentReturn } from '@/api/codes'
import type { PlanTransaction } from '@/api/records'
import { takePaidPlan } from '@/screens/shared/payment/takePaidPlan'
import { ask } from '@/state/request'
import { roles, type Role } from '@/state/roles'
import { resetTask } from '@/state/session/goOn'
import { savePaymentTemp } from '@/state/slices/local'
import { getListTeacherPurchasePlan, UNDER_WAY, updatePaymentStatus } from '@/tasks'
import { isSameId } from './constants/utils'
import { strings } from './i18n'
import { SCREENS, TAB_BARS, type ScreenName } from './stack/routeNames'
import { NavigationService } from './stack/service'
import { store } from './store'

const { student, teacher } = roles

/** Where somebody waits for the wallet, or has read that it failed. */
const waiting: ScreenName[] = [SCREENS.RegisterLoadingStudent, SCREENS.CreateCoursePayment, SCREENS.PaymentPaypalFail]

/**
 * The outcome takes the place of the page that waits for it, and beneath lies what was filled in, for another try. From
 * anywhere else nobody goes back to the page that waits, nor to a form that may be paid. Where the app was closed meanwhile,
 * the tab bar comes first.
 */
function show(screen: ScreenName, { type }: Role, params?: Record<string, unknown>) {
  const routes = NavigationService.getRoutes() ?? []
  if (!routes.some(({ routeName }) => routeName in TAB_BARS)) return resetTask(screen, type, params)
  const begun = routes.findLast(({ routeName }) => waiting.includes(routeName))
  if (begun && begun === routes.at(-1)) return NavigationService.openInstead(screen, { params })
  const paid = params?.isSuccess ? [SCREENS.RegisterCourseStudent] : []
  if (begun) NavigationService.forgetBeside([...paid, ...waiting], begun.key)
  NavigationService.openAbove(screen, { params })
}

/** An order need not name its plan, nor need the server's word that one is `paid`. */
async function planReturned(begun: PlanTransaction, isSuccess: boolean, paid?: Partial<PlanTransaction>) {
  const { teacher_purchase_plan_transaction_id: id } = begun
  const isBegun = (plan: Partial<PlanTransaction>) => isSameId(plan.teacher_purchase_plan_transaction_id, id)
  const goOn = (plan: PlanTransaction) => {
    store.dispatch(savePaymentTemp({ plan: undefined }))
    show(takePaidPlan(store, plan), teacher)
  }
  if (paid && (!id || isBegun(paid))) return goOn({ ...begun, ...paid })
  const isOther = !!paid?.teacher_purchase_plan_transaction_id
  if (isOther) return

  const { type, response } = await ask(store.dispatch, getListTeacherPurchasePlan({ status: '1' }, teacher.type))
  const isKnown = type === getListTeacherPurchasePlan.types.SUCCESS
  const found = isKnown && ((response ?? []) as PlanTransaction[]).find(isBegun)
  if (found) return goOn(found)
  // What the wallet has just charged may reach the server a moment later.
  const message = isKnown && !isSuccess ? undefined : strings[UNDER_WAY]
  show(SCREENS.PaymentPaypalFail, teacher, { isStudent: false, message })
}

/**
 * The wallet app has returned by a link, or somebody has made one up. The server hears of each. A page opens only for the
 * payment that this phone has begun, and only the server's word makes it paid, or failed.
 */
export async function reportPayment(type_action: PaymentReturn, params = '') {
  const { type, response } = await ask(store.dispatch, updatePaymentStatus({ params }, undefined, { type_action }))
  // A link may come twice, and the first one has been followed by now.
  const { enrolment, plan } = store.getState().savePaymentTemp.info
  const isSuccess = type_action.endsWith('_success')
  if (type_action.startsWith('create_course')) {
    const isPaid = type === updatePaymentStatus.types.SUCCESS && isSuccess
    if (plan) await planReturned(plan, isSuccess, isPaid ? { ...(response as Partial<PlanTransaction>) } : undefined)
  } else if (enrolment) {
    // A link need not name the student's payment: the page that waits for it asks the server.
    show(SCREENS.RegisterLoadingStudent, student, { hasReturned: true, isSuccess })
  }
}
