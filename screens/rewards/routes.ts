import { later } from '@/app/navigation/bind'

export const rewardsRoutes = {
  ...later(
    'TransactionHistoryStudent',
    'SubscriptionHistoryTeacher',
    'MySTAMPStudent',
    'PaymentMethodTeacher',
    'PaymentHistoryTeacher',
    'RedeemCourseSuccess',
    'RedeemSuccessStudent',
    'RedeemHistoryStudent',
    'PaymentHistoryDetailTeacher',
    'IncomeProcessingTeacher',
    'GiftDetailsStudent',
    'ItemTabFreeClass',
    'ItemTabFreeClassHistory',
    'ItemTabFreeGift',
    'ItemTabFreeGiftHistory',
  ),
}
