import { apiClient } from '@/api/client'
import type { EnrolmentOrder } from '@/api/records'
import type { Market } from '../server/market'
import { startMarket } from './testMarket'

let market: Market
const signedIn = (token: string) => ({ language: 'eng', device_token: token, token }) as const
const alex = signedIn('alex')
const karen = signedIn('karen')
const marcus = signedIn('marcus')

beforeEach(() => {
  market = startMarket().market
  market.world.sessions.push(
    { token: 'alex', memberId: '201', roles: ['1'], deviceToken: 'alex' },
    { token: 'karen', memberId: '101', roles: ['2'], deviceToken: 'karen' },
    { token: 'marcus', memberId: '103', roles: ['2'], deviceToken: 'marcus' },
  )
})

const place: EnrolmentOrder = {
  course_class_id: '1007',
  class_lession_id: '100702',
  course_type_id: '3',
  first_name_related: '',
  last_name_related: '',
  phone_related: '',
  wallet: 100,
  start_time: '',
  end_time: '',
}
const ownClasses = async () => {
  const { params } = await apiClient.getListCourseClassWithStatusStudent({ ...alex, type: '1' })
  return params.map(({ course_class_id }) => course_class_id)
}

test('a place counts for both sides, and its credits are spent, once it is paid for', async () => {
  const { params: payment } = await apiClient.createPaymePaymentEnrolClass({ ...alex, ...place })
  const status = async () =>
    (await apiClient.getPaymeStatus({ ...alex, payment_receipt: payment.paymentRequestId })).status
  const unread = async () => (await apiClient.getBadgeNumber({ ...marcus, type: '2' })).params.unread_notification
  expect(await status()).not.toBe(200)
  expect(await ownClasses()).not.toContain('1007')
  const before = await unread()

  const query = `?paymentRequestId=${payment.paymentRequestId}`
  await apiClient.updatePaymentStatus({ params: query }, 'register_class_success')
  await apiClient.updatePaymentStatus({ params: query }, 'register_class_success')
  expect(await status()).toBe(200)
  expect((await ownClasses())[0]).toBe('1007')
  expect(await unread()).toBe(before + 1)
  expect((await apiClient.getWallet(alex)).params).toBe(220)
  const { params: paid } = await apiClient.getListTransactionHistoryEnrolCourse({ ...alex, status: '1' })
  expect(paid[0]).toMatchObject({ course_title: 'Freestyle swimming clinic', payment_method: 'PayMe', price: 180 })
})

test('a private lesson exists for as long as its payment may still come', async () => {
  const time = { start_time: '2031-05-01 18:00:00', end_time: '2031-05-01 19:00:00' }
  const order = { ...alex, ...place, ...time, course_type_id: '2', course_class_id: '1002', wallet: 0 } as const
  const lessons = market.world.lessons.length
  const { params: payment } = await apiClient.createPaypalPaymentEnrolClass(order)
  expect(market.world.lessons).toHaveLength(lessons + 1)
  await apiClient.updatePaymentStatus({ params: `?paymentRequestId=${payment.id}` }, 'register_class_fail')
  expect(market.world.lessons).toHaveLength(lessons)
})

test('a plan can be used once it is paid for', async () => {
  const waiting = async () => (await apiClient.getStatusPurchasePlanDetail(karen)).params.length
  const before = await waiting()
  const order = { ...karen, course_type_id: '4', table_price_regular_course_id: '6' } as const
  await apiClient.setCreateCourseFreeInfo(order)
  const { params: plan } = await apiClient.createPaymePaymentPurchasePlan(order)
  expect(await waiting()).toBe(before + 1)
  const { params: bought } = await apiClient.updatePaymentStatus(
    { params: plan.webLink.slice(plan.webLink.indexOf('?')) },
    'create_course_success',
  )
  expect(bought).toMatchObject({ course_type_id: '4', max_lession_can_open_each_class: 6 })
  expect(await waiting()).toBe(before + 2)
})

test('stamps buy gifts and classes until they are used up', async () => {
  const gift = { ...alex, freegift_id: '5', store_id: '2', freegift_qty: 2, freegift_redeem_loca_id: '21' }
  const { params: redeemed } = await apiClient.getFreeGiftRedeem(gift)
  const { params: history } = await apiClient.getFreeGiftListHistory(alex)
  expect(history[0].Freegift.gift_name).toBe('Afternoon tea for two')
  const key = { ...alex, freegift_id: '5', freegift_redeem_id: history[0].FreegiftRedeem.id }
  const { params: detail } = await apiClient.getFreeGiftDetail(key)
  expect(detail).toMatchObject({ memeber_remain_stamp: 10, FreegiftRedeem: redeemed.FreegiftRedeem })

  const someone = { fist_name_related: '', last_name_related: '', phone_related: '' }
  const exchange = (course_class_id: string) => apiClient.exChageStamp({ ...alex, ...someone, course_class_id })
  expect((await exchange('1015')).status).toBe(200)
  expect((await exchange('1013')).status).not.toBe(200)
  const { params: classes } = await apiClient.getFreeClassListHistory(alex)
  expect(classes).toMatchObject([{ course_title: 'Sunrise yoga by the sea', redeem_stamp: 10 }])
})
