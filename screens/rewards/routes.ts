import { forStudent, later } from '@/app/navigation/bind'
import { ClassRedeemedScreen } from './gift/ClassRedeemedScreen'
import { GiftRedeemedScreen } from './gift/GiftRedeemedScreen'
import { GiftScreen } from './gift/GiftScreen'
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
  ...later(
    'TransactionHistoryStudent',
    'SubscriptionHistoryTeacher',
    'PaymentMethodTeacher',
    'PaymentHistoryTeacher',
    'PaymentHistoryDetailTeacher',
    'IncomeProcessingTeacher',
  ),
}
