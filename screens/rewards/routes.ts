import { forStudent, forTeacher } from '@/screens/shared/bind'
import { ClassRedeemedScreen } from './gift/ClassRedeemedScreen'
import { GiftRedeemedScreen } from './gift/GiftRedeemedScreen'
import { GiftScreen } from './gift/GiftScreen'
import { IncomeProcessingScreen } from './income/IncomeProcessingScreen'
import { StatementScreen } from './income/StatementScreen'
import { StatementsScreen } from './income/StatementsScreen'
import { PaymentsScreen } from './payments/PaymentsScreen'
import { PlanPaymentsScreen } from './payments/PlanPaymentsScreen'
import { PayoutScreen } from './payout/PayoutScreen'
import { RedeemHistoryScreen } from './stamps/RedeemHistoryScreen'
import { StampsScreen } from './stamps/StampsScreen'

export const rewardsRoutes = {
  MySTAMPStudent: forStudent(() => StampsScreen),
  RedeemHistoryStudent: forStudent(() => RedeemHistoryScreen),
  GiftDetailsStudent: forStudent(() => GiftScreen),
  // Each tab has a route of its own, too.
  ItemTabFreeClass: forStudent(() => StampsScreen),
  ItemTabFreeGift: forStudent(() => StampsScreen),
  ItemTabFreeClassHistory: forStudent(() => RedeemHistoryScreen),
  ItemTabFreeGiftHistory: forStudent(() => RedeemHistoryScreen),
  RedeemSuccessStudent: forStudent(() => GiftRedeemedScreen),
  RedeemCourseSuccess: forStudent(() => ClassRedeemedScreen),
  TransactionHistoryStudent: forStudent(() => PaymentsScreen),
  SubscriptionHistoryTeacher: forTeacher(() => PlanPaymentsScreen),
  PaymentHistoryTeacher: forTeacher(() => StatementsScreen),
  PaymentHistoryDetailTeacher: forTeacher(() => StatementScreen),
  IncomeProcessingTeacher: forTeacher(() => IncomeProcessingScreen),
  PaymentMethodTeacher: forTeacher(() => PayoutScreen),
}
