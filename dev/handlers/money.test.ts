import { apiClient } from '@/api/client'
import type { EnrolmentOrder } from '@/api/records'
import { proposal } from '@/app/constants/chat'
import { amountToPay, hasPlaces } from '@/app/rules/course'
import type { Market } from '../server/market'
import { amountDue } from './prices'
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
  class_lession_id: '100701',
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
  const returned = { params: `?paymentRequestId=${payment.paymentRequestId}` }
  const before = await unread()
  expect((await apiClient.updatePaymentStatus(returned, 'register_class_success')).status).not.toBe(200)
  expect(await status()).not.toBe(200)
  expect(await ownClasses()).not.toContain('1007')

  market.charge(payment.paymentRequestId)
  market.charge(payment.paymentRequestId)
  expect((await apiClient.updatePaymentStatus(returned, 'register_class_success')).status).toBe(200)
  expect(await status()).toBe(200)
  expect((await ownClasses())[0]).toBe('1007')
  expect(await unread()).toBe(before + 1)
  expect((await apiClient.getWallet(alex)).params).toBe(220)
  const { params: paid } = await apiClient.getListTransactionHistoryEnrolCourse({ ...alex, status: '1' })
  expect(paid[0]).toMatchObject({ course_title: 'Freestyle swimming clinic', payment_method: 'PayMe', price: 180 })
})

test.each([
  ['an adjusted fee for the whole run', '203', { course_class_id: '1006' }, 1520],
  ['one lesson', '203', { course_class_id: '1005', class_lession_id: '100508' }, 150],
  ['one lesson, credits taken off', '201', { wallet: '130' }, 50],
] as const)('the provider asks for what the course page shows: %s', async (_, memberId, details, due) => {
  market.world.sessions.push({ token: 'payer', memberId, roles: ['1'], deviceToken: 'payer' })
  await apiClient.createPaypalPaymentEnrolClass({ ...signedIn('payer'), ...place, wallet: 0, ...details })
  expect(amountDue(market.world.enrolments.at(-1)!)).toBe(due)
})

test('what a course page offers can be had, for the price and the stamps that it names', async () => {
  const { world } = market
  const hailey = world.student('203')
  world.sessions.push({ token: 'hailey', memberId: hailey.id, roles: ['1'], deviceToken: 'hailey' })
  const someone = { fist_name_related: '', last_name_related: '', phone_related: '' }
  for (const { id } of world.courses.filter(({ type }) => type !== '2')) {
    const { params: course } = await apiClient.getCourseDetail({ ...signedIn('hailey'), type: '1', course_id: id })
    const [{ status, is_register, course_class_id, ClassLession }] = course.CourseClass
    if (is_register || !hasPlaces(course) || !['0', '2'].includes(status)) continue
    const { class_lession_id = '' } = ClassLession.findLast(({ registered }) => !registered) ?? {}
    const order = { ...signedIn('hailey'), ...place, wallet: 0, course_class_id, class_lession_id }
    hailey.stamps = 50
    const reply = course.is_redeem
      ? await apiClient.exChageStamp({ ...order, ...someone })
      : await apiClient.createStripePaymentEnrolClass(order)
    const cost = { price: amountToPay(course), stamps: course.redeem_stamp }
    expect([id, reply.status, world.enrolments.at(-1)]).toMatchObject([id, 200, cost])
    expect(hailey.stamps).toBe(course.is_redeem ? 50 - Number(course.redeem_stamp) : 50 + Number(course.gift_stamp))
  }
})

test('a parent enrols each child once, also with one phone number', async () => {
  const child = (first_name_related: string) =>
    apiClient.createStripePaymentEnrolClass({ ...alex, ...place, first_name_related, phone_related: '91234567' })
  expect([(await child('Bo')).status, (await child('Bo')).status, (await child('Li')).status]).toEqual([200, 300, 200])
  const { params: course } = await apiClient.getCourseDetail({ ...alex, type: '1', course_id: '6' })
  expect(course.CourseClass[0].is_register).toBe(false)
})

describe('a private lesson that the tutor offers', () => {
  const times = { start_time: '2099-05-01 18:00:00', end_time: '2099-05-01 19:00:00' }
  const order = { ...alex, ...place, ...times, course_type_id: '2', course_class_id: '1002', wallet: 0 } as const
  const room = { course_class_id: '1002', teacher_id: '101', student_id: '201' }
  const offer = async () => (await apiClient.getChatDetail({ ...alex, ...room, type: '1' })).params.detail?.[0].content
  const pay = () => apiClient.createStripePaymentEnrolClass(order)
  const write = (content: string) =>
    apiClient.sendChat({
      ...{ ...karen, ...room, ...times, type: '2', sender_id: '101', receiver_id: '201' },
      ...{ content, is_json: '1', kind: 2, class_lession_id: '', course_type_id: '2' },
    })
  beforeEach(() => write(proposal.waiting))

  test('is settled by its payment, and paid for once', async () => {
    expect((await pay()).status).toBe(200)
    expect(await offer()).toBe(proposal.accepted)
    expect(await pay()).toMatchObject({ message: 'This time had already been registered by student' })
  })
  test('can be had until it is over', async () => {
    const late = { ...order, start_time: '2020-05-01 18:00:00', end_time: '2020-05-01 19:00:00' }
    expect(await apiClient.createStripePaymentEnrolClass(late)).toMatchObject({
      message: 'The offered time has passed',
    })
  })
  test('is free again when its payment page is left, for as long as the offer stands', async () => {
    const lessons = market.world.lessons.length
    await apiClient.createPaypalPaymentEnrolClass(order)
    await apiClient.removeClassLesson({ ...alex, course_class_id: '1002', paymentRequestId: '' })
    expect(market.world.payments[0].outcome).toBe('failed')
    expect([market.world.lessons.length, await offer()]).toEqual([lessons, proposal.waiting])
    await write(proposal.withdrawn)
    expect((await pay()).status).not.toBe(200)
  })
})

test('a plan can be used once it is paid for', async () => {
  const waiting = async () => (await apiClient.getStatusPurchasePlanDetail(karen)).params.length
  const before = await waiting()
  const order = { ...karen, course_type_id: '4', table_price_regular_course_id: '6' } as const
  await apiClient.setCreateCourseFreeInfo(order)
  const { params: plan } = await apiClient.createPaymePaymentPurchasePlan(order)
  expect(await waiting()).toBe(before + 1)
  const paymentId = market.world.payments[0].id
  market.charge(paymentId)
  const returned = { params: plan.webLink.slice(plan.webLink.indexOf('?')) }
  const { params: bought } = await apiClient.updatePaymentStatus(returned, 'create_course_success')
  expect(bought).toMatchObject({
    course_type_id: '4',
    max_lession_can_open_each_class: 6,
    payment_receipt: paymentId,
  })
  expect(await waiting()).toBe(before + 2)
})

test('what is cancelled is given back once: money, credits and the stamps that it earned', async () => {
  const held = async () => [
    (await apiClient.getWallet(alex)).params,
    (await apiClient.getMyStamp(alex)).params.total_stamp,
  ]
  const before = await held()
  await apiClient.createStripePaymentEnrolClass({ ...alex, ...place })
  expect(await held()).toEqual([220, 28])
  const enrolment = { student_course_payment_transaction_id: market.world.enrolments.at(-1)!.id, remarks: 'Ill' }
  expect((await apiClient.teacherCancelStudent({ ...marcus, ...enrolment })).status).toBe(200)
  expect((await apiClient.teacherCancelStudent({ ...marcus, ...enrolment })).status).not.toBe(200)
  expect(await held()).toEqual(before)
  const { params: refunds } = await apiClient.getStudentCancelList(alex)
  expect(refunds[0]).toMatchObject({ price: '180', stripe: 80, wallet: 100, paypal: 0 })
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
  const exchange = (course_class_id: string, class_lession_id = '') =>
    apiClient.exChageStamp({ ...alex, ...someone, course_class_id, class_lession_id })
  expect((await exchange('1015', '101508')).status).toBe(200)
  expect(market.world.enrolments.at(-1)).toMatchObject({ lessonIds: ['101508'] })
  expect((await exchange('1013')).status).not.toBe(200)
  const { params: classes } = await apiClient.getFreeClassListHistory(alex)
  expect(classes[0]).toMatchObject({ course_title: 'Sunrise yoga by the sea', redeem_stamp: 10 })
})
