import type { PaymentReturn } from '@/api/codes'
import type { PlanTransaction } from '@/api/records'
import { takePaidPlan } from '@/screens/shared/payment/takePaidPlan'
import { roles, type Role } from '@/state/roles'
import { resetTask } from '@/state/session/goOn'
import type { RootState } from '@/state/slices'
import { underWay } from '@/tasks'
import { SCREENS, TAB_BARS, type ScreenName } from './navigation/routeNames'
import { NavigationService } from './navigation/service'
import { store } from './store'

/** The page that waited for the payment gives way. Where the app was closed meanwhile, the role's tab bar comes first. */
function show(screen: ScreenName, { tabBar, type }: Role, params?: object) {
  const isTabBar = (name: ScreenName) => name in TAB_BARS
  const open = NavigationService.getRoutes()?.map(({ routeName }) => routeName) ?? []
  if (!open.some(isTabBar)) return resetTask(screen, type, params)
  const go = isTabBar(open.at(-1) ?? tabBar) ? NavigationService.open : NavigationService.openInPlace
  go(screen, params && { params })
}

type Kind = { role: Role; confirmed?: (paid: PlanTransaction | '') => void }
const kinds: Record<PaymentReturn, Kind> = {
  create_course_fail: { role: roles.teacher },
  create_course_success: {
    role: roles.teacher,
    confirmed: paidPlan => show(takePaidPlan(store, paidPlan), roles.teacher),
  },
  register_class_fail: { role: roles.student },
  register_class_success: {
    role: roles.student,
    confirmed: () => show(SCREENS.PaymentStudentSuccess, roles.student),
  },
}

/** The wallet app has returned by a link, and the server was told. Only a payment that it confirms counts as made. */
export const paymentReported = (isConfirmed: boolean) => (state: RootState) => {
  const { result, type_action, cause } = state.updatePaymentStatus
  if (!type_action) return
  const { role, confirmed } = kinds[type_action]
  if (isConfirmed && confirmed) return confirmed(result)
  const message = confirmed && underWay(cause)
  show(SCREENS.PaymentPaypalFail, role, { isStudent: role.isStudent, message })
}
