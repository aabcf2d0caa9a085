import { APP_LINK_CREATE_COURSE_SUCCESS } from '@/api/codes'
import type { EnrolPaymentType } from '@/app/constants/codes'
import { strings, type TextKey } from '@/app/i18n'
import { loginStudent } from '@/state/session/signIn'
import type { StoreAction } from '@/state/slice'
import { tasksOf } from '@/state/tasks'
import { base as anybody, startPhone } from '@/state/testPhone'
import {
  createPaymentEnrolClass,
  createPaymentPurchasePlan,
  getDetailStatement,
  getListTransactionHistoryEnrolCourseFail,
  getPaymentMethod,
  updatePaymentStatus,
} from '..'
import * as tasks from '..'

jest.mock('@/state/alerts')

const base = { ...anybody, token: 't' }

function start() {
  let path = ''
  let reply: object | (() => Promise<never>)
  const phone = startPhone({ tasks: tasksOf(tasks), screen: 'CreateCourse' }, call => {
    path = call.path.split('/').at(-1)!
    return typeof reply === 'function' ? reply() : reply
  })
  /** Sends a request, answers it and gives the state that follows, with the path that was asked. */
  async function send(action: StoreAction, answer: typeof reply) {
    path = ''
    reply = answer
    return { ...(await phone.send(action)), path }
  }
  return { send, shown: () => phone.routes.join() }
}

const order = {
  ...base,
  course_class_id: '11',
  class_lession_id: '',
  course_type_id: '1',
  first_name_related: '',
  last_name_related: '',
  phone_related: '',
  wallet: 0,
  start_time: '18:00',
  end_time: '19:00',
  student_id: '5',
  teacher_id: '6',
} as const
const payme = { webLink: 'payme://1', paymentRequestId: 'r1', course_type_id: '4' }
const paypal = { links: 'https://paypal', id: 'p1' }
const toPayMe = { links: 'payme://1', payment_receipt: 'r1' }
const toPayPal = { links: 'https://paypal', payment_receipt: 'p1' }

test.each<[EnrolPaymentType, boolean, object, string, object]>([
  ['PAYME', false, payme, 'create_payme_wallet_payment_enrol_class.json', toPayMe],
  ['PAYPAL', false, paypal, 'create_paypal_wallet_payment_enrol_class.json', toPayPal],
  ['STRIPE', false, {}, 'create_stripe_wallet_payment_enrol_class.json', {}],
  ['PAYPAL', true, { id: 'p1' }, 'create_paypal_wallet_payment_enrol_class.json', {}],
])('an enrolment paid by %s (credits alone: %s) knows where it goes on', async (...row) => {
  const [typePayment, isUseWallet, params, path, handOff] = row
  const { send } = start()
  const checkout = { typePayment, isUseWallet, approve_method: '1' }
  const state = await send(createPaymentEnrolClass(order, '1', checkout), { status: 200, params })
  expect(state.path).toBe(path)
  const paid = { ...params, course_type_id: '1', approve_method: '1', isUseWallet, ...handOff }
  expect(state.createPaymentEnrolClass.paymentEnrolClassResponse).toEqual(paid)
})

test('an enrolment payment keeps the agreed lesson of a private course to free it by, and fails without a provider', async () => {
  const { send } = start()
  const checkout = { typePayment: 'PAYPAL', isUseWallet: false, approve_method: '1' } as const
  const lesson = { course_class_id: '11', student_id: '5', teacher_id: '6', start_time: '18:00', end_time: '19:00' }
  const request = createPaymentEnrolClass({ ...order, course_type_id: '2' }, '1', checkout)
  const paid = await send(request, { status: 200, params: { ...paypal, teacher_id: 'other' } })
  expect(paid.createPaymentEnrolClass.paymentEnrolClassResponse).toMatchObject({ ...lesson, ...toPayPal })
  const nobody = await send(createPaymentEnrolClass(order, '1', { ...checkout, typePayment: '' }), { status: 200 })
  expect(nobody).toMatchObject({ path: '', createPaymentEnrolClass: { cause: 'Unknow type' } })
})

test.each<[EnrolPaymentType, boolean, TextKey]>([
  ['STRIPE', false, 'payment_unanswered'],
  ['PAYPAL', true, 'payment_unanswered'],
  ['PAYPAL', false, 'service_not_available'],
])('an order by %s (credits alone: %s) that gets no answer may have been paid', async (typePayment, ...row) => {
  const [isUseWallet, text] = row
  const { send } = start()
  const request = createPaymentEnrolClass(order, '1', { typePayment, isUseWallet, approve_method: '1' })
  const unanswered = await send(request, () => Promise.reject(new TypeError('Network request failed')))
  expect(unanswered.createPaymentEnrolClass.cause).toBe(strings[text])
  // What is charged with the order needs no record to go on with.
  const unrecorded = await send(request, { status: 200 })
  expect(!!unrecorded.createPaymentEnrolClass.paymentEnrolClassResponse).toBe(text === 'payment_unanswered')
})

test('a plan keeps the course type that was asked for, and the link to its payment', async () => {
  const { send } = start()
  const request = { ...base, course_type_id: '1', table_price_regular_course_id: '2' } as const
  const plan = { teacher_purchase_plan_transaction_id: '9', course_type_id: '4', links: 'https://paypal' }
  const reply = { status: 200, params: { ...plan, webLink: 'payme://1' } }
  const byPayMe = await send(createPaymentPurchasePlan(request, '2', { typePayment: '2' }), reply)
  expect(byPayMe.path).toBe('create_payme_payment_purchase_plan.json')
  expect(byPayMe.createPaymentPurchasePlan.paymentPurchasePlanResponse).toMatchObject({
    course_type_id: '1',
    links: 'payme://1',
  })
  const byPayPal = await send(createPaymentPurchasePlan(request, '2', { typePayment: '3' }), reply)
  expect(byPayPal.path).toBe('create_paypal_payment_purchase_plan.json')
  expect(byPayPal.createPaymentPurchasePlan.paymentPurchasePlanResponse).toMatchObject({ links: 'https://paypal' })
})

test('the report of a returning payment carries its marker and never signs anybody out', async () => {
  const { send } = start()
  await send({ type: loginStudent.types.SUCCESS, response: { id: '5', token: 't' } }, {})
  const report = updatePaymentStatus({ params: '?id=r1' }, undefined, {
    type_action: APP_LINK_CREATE_COURSE_SUCCESS,
  })
  const refused = await send(report, { status: 201, message: 'Too late' })
  expect(refused).toMatchObject({
    path: 'payme_create_course_success.json?id=r1',
    updatePaymentStatus: { cause: 'Too late', type_action: APP_LINK_CREATE_COURSE_SUCCESS },
    auth: { idStudent: '5' },
  })
  const plan = { teacher_purchase_plan_transaction_id: '9' }
  const { updatePaymentStatus: told } = await send(report, { status: 200, params: plan })
  expect(told).toMatchObject({ cause: '', result: plan, type_action: APP_LINK_CREATE_COURSE_SUCCESS })
})

test('replies that lack their lists leave lists', async () => {
  const { send } = start()
  const method = { id: '1', name: 'Bank', path: 'bank.png' }
  const setting = {
    payment_method: [{ id: '2', path: 'payme.png' }, method],
    current_method: '1',
    bank_account: 'A',
    bank_information: 'B',
    bank_id: '3',
  }
  const offered = await send(getPaymentMethod(base, '2'), { status: 200, params: setting })
  expect(offered.getPaymentMethod).toMatchObject({
    // Each keeps its place, by which the checkout tells them apart.
    paymentMethod: [
      { value: '2' },
      { ...method, value: '1', label: 'Bank', isClick: false, showError: false, error: '' },
    ],
    bank_id: '3',
  })
  await send(getPaymentMethod(base, '2'), { status: 200, params: { current_method: '1' } })
  await send(getListTransactionHistoryEnrolCourseFail({ ...base, status: '0' }, '1'), { status: 200 })
  const state = await send(getDetailStatement({ ...base, statement_id: '1' }, '2'), {
    status: 200,
    params: { kelvoraPaidTeacherStatement: { statement_code: 'S' } },
  })
  expect(state.getPaymentMethod).toMatchObject({ paymentMethod: [], current_method: '' })
  expect(state.getListTransactionHistoryEnrolCourseFail.enrolCoursesFail).toEqual([])
  expect(state.getDetailStatement).toMatchObject({
    cause: '',
    statementDetail: { kelvoraPaidTeacherStatementDetail: [] },
  })
})
