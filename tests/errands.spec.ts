import type { Page } from '@playwright/test'
import type { Control } from '@/dev/control'
import { defaultAnswers } from '@/dev/phone/answers'
import { expect, test } from './app'
import { choose, control, phoneAnswered, screen, signIn, signInKaren, text } from './steps'

const openCourse = async (app: Page, market: Control, id: string) => {
  market.send('link', { url: `kelvoraapp://share?q=detail&id=${id}` })
  await expect(screen(app, 'CourseDetailStudent')).toBeVisible()
}
async function signInAlex(app: Page) {
  await control(app, 'ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await expect(control(app, 'btnLogout')).toBeVisible()
}
/** A notification that somebody taps, wherever the app is: for Karen a request to join a class. */
function openNotification(market: Control, type: '1' | '2') {
  const [memberId, isRequest] = type === '2' ? ['101', true] : ['201', false]
  const { id } = market.world.notifications.find(
    row => row.role === type && row.memberId === memberId && !!row.enrolmentId === isRequest,
  )!
  const data = { is_type_notification: '1', type, inbox_id: id, push_history_id: id }
  market.send('push', { phase: 'opened', data })
}
/** A message from Karen that Alex taps. */
function openChat(market: Control) {
  const room = { room_id: '1', teacher_id: '101', student_id: '201', course_class_id: '1001' }
  market.send('push', { phase: 'opened', data: { ...room, is_type_notification: '2', type: '2' } })
}
const goBack = (app: Page) => control(app, 'btnBack').click()

test('a course, and then a half-filled sign-up, waits beneath a message and the course that it is about', async ({
  app,
  market,
}) => {
  await signInAlex(app)
  await openCourse(app, market, '6')
  openChat(market)
  await control(app, 'btnDetail').click()
  await expect(text(app, 'DSE Maths: exam sprint').first()).toBeVisible()
  await goBack(app)
  await expect(screen(app, 'InstanceChatStudent')).toBeVisible()
  await goBack(app)
  await control(app, 'btnSignup').click()
  await control(app, 'radSignUpFor1').click()
  await control(app, 'txtFirstNameRelated').fill('Mei')
  openChat(market)
  await control(app, 'btnDetail').click()
  await expect(screen(app, 'CourseDetailStudent')).toBeVisible()
  await goBack(app)
  await expect(screen(app, 'InstanceChatStudent')).toBeVisible()
  await goBack(app)
  await expect(control(app, 'txtFirstNameRelated')).toHaveValue('Mei')
})

test('a tutor who answers a request in the middle of an edit is back in it by the arrows alone', async ({
  app,
  market,
}) => {
  await signInKaren(app)
  await control(app, 'CourseTeacher').click()
  await text(app, 'Homework club').click()
  await control(app, 'btnEdit').click()
  await control(app, 'txtRemarks').fill('Bring a pen')
  openNotification(market, '2')
  await control(app, 'btnAccept').click()
  await control(app, 'btnExit').click()
  await expect(screen(app, 'NotifyTeacher')).toBeVisible()
  await goBack(app)
  await expect(control(app, 'txtRemarks')).toHaveValue('Bring a pen')
})

test('a new course keeps its plan while its tutor changes a class above it', async ({ app, market }) => {
  await signInKaren(app)
  await control(app, 'CreateCourse').click()
  await control(app, 'radCourseTypesItem0').click()
  await choose(app, 'sltTimeSlots', '8')
  await control(app, 'btnCreateNow').click()
  await expect(screen(app, 'CreateCourseFillDetail')).toBeVisible()
  const plans = market.world.plans.length
  openNotification(market, '2')
  await control(app, 'btnMessage').click()
  await control(app, 'btnEdit').click()
  await expect(control(app, 'txtTitleEnglish')).toHaveValue('DSE Maths: exam sprint')
  expect(market.world.plans).toHaveLength(plans + 1)
})

test('a visitor who looks at a course in the middle of a registration comes back to it from the sign-in', async ({
  app,
  market,
}) => {
  await control(app, 'ProfileStudent').click()
  await control(app, 'btEmailRegister').click()
  await control(app, 'txtLastName').fill('Ho')
  await openCourse(app, market, '6')
  await control(app, 'btnContact').click()
  await expect(screen(app, 'LoginStudent')).toBeVisible()
  await goBack(app)
  await expect(control(app, 'txtLastName')).toHaveValue('Ho')
  await openCourse(app, market, '6')
  await control(app, 'btnContact').click()
  await control(app, 'btEmailRegister').click()
  await expect(control(app, 'txtLastName')).toHaveValue('Ho')
})

/** How the phone keeps the first payment waiting, and when it does so. */
const providers = [
  {
    name: 'PayMe',
    page: 'RegisterLoadingStudent',
    answers: { 'links.open': undefined },
    waits: (app: Page) => phoneAnswered(app, 'links.open'),
  },
  { name: 'PayPal', page: 'PaymentPaypalStudent', answers: {}, waits: () => undefined },
  {
    name: 'a card',
    page: 'CardFormScreen',
    answers: { 'card.open': new Error('Closed') },
    waits: (app: Page) => phoneAnswered(app, 'card.open'),
  },
] as const
for (const [place, { name, page, answers, waits }] of providers.entries())
  test(`of two payments by ${name}, one begun above the other, the second pays its own course and leads back to the first`, async ({
    app,
    market,
  }) => {
    const order = async (course: string) => {
      await openCourse(app, market, course)
      await control(app, 'btnSignup').click()
      await control(app, 'radDoNotRedeem').click()
      await control(app, `btnPayment${place}`).click()
      await control(app, 'btnSignUpNow').click()
    }
    await signInAlex(app)
    market.answers(answers)
    const isWaiting = waits(app)
    await order('6')
    await isWaiting
    await expect(screen(app, page)).toBeVisible()
    market.answers(defaultAnswers)
    await order('5')
    const checkout = app.frameLocator('iframe[title=Checkout]').last()
    if (name === 'PayPal') {
      await expect(checkout.getByText('HK$1520')).toBeVisible()
      await checkout.getByText('Pay now').click()
    }
    await expect(screen(app, 'PaymentStudentSuccess')).toBeVisible()
    const { classId } = market.world.enrolments.findLast(
      ({ studentId, status }) => studentId === '201' && status === '3',
    )!
    expect(market.world.courseClass(classId).courseId).toBe('5')
    await control(app, 'btnExit').click()
    await expect(screen(app, page)).toBeVisible()
    if (name === 'PayPal') await expect(checkout.getByText('HK$180')).toBeVisible()
  })

test('a notice waits beneath a course that its tutor looks at as a student', async ({ app, market }) => {
  await signInKaren(app)
  await control(app, 'btnBoardcast').click()
  await control(app, 'btnCreate').click()
  await control(app, 'txtTitle').fill('No class today')
  await openCourse(app, market, '6')
  await control(app, 'btnContact').click()
  await signIn(app, 'alex@kelvora.example')
  await expect(screen(app, 'CourseDetailStudent')).toBeVisible()
  await goBack(app)
  await expect(control(app, 'txtTitle')).toHaveValue('No class today')
})

test('a text waits beneath a tutor who signs in above it, also when the session there has ended', async ({
  app,
  market,
}) => {
  await signInAlex(app)
  openChat(market)
  await control(app, 'txtMessage').fill('See you')
  market.send('link', { url: 'kelvoraapp://share?q=referralCodeTeacher&id=KV9' })
  await control(app, 'hasAccount').click()
  await signIn(app, 'karen@kelvora.example')
  await control(app, 'btnSetting').click()
  market.world.sessions = market.world.sessions.filter(({ memberId }) => memberId !== '101')
  await control(app, 'btnMyProfile').click()
  await expect(screen(app, 'LoginTeacher')).toBeVisible()
  await goBack(app)
  await expect(control(app, 'txtMessage')).toHaveValue('See you')
})

test("whoever registers by a friend's link finds nothing that the last member was writing", async ({ app, market }) => {
  await signInAlex(app)
  await control(app, 'btnSetting').click()
  await control(app, 'btnMyProfile').click()
  await openCourse(app, market, '6')
  market.send('link', { url: 'kelvoraapp://share?q=referralCodeStudent&id=KV9' })
  await expect(screen(app, 'RegisterStudent')).toBeVisible()
  await expect(app.getByTestId('screen-EditProfile')).toHaveCount(0)
})

test('a session that ends on one side of the phone disturbs nobody on the other, and is told to whoever goes there', async ({
  app,
  market,
}) => {
  const { world } = market
  await signInAlex(app)
  await control(app, 'btnSwitch').click()
  await signIn(app, 'karen@kelvora.example')
  await control(app, 'btnSetting').click()
  await control(app, 'btnMyProfile').click()
  const phone = screen(app, 'EditProfile').getByPlaceholder('Mobile')
  await phone.fill('99991111')
  openNotification(market, '1')
  await expect(screen(app, 'NotifyDetailStudent')).toBeVisible()
  await goBack(app)
  await expect(phone).toHaveValue('99991111')
  await goBack(app)

  world.sessions = world.sessions.filter(({ memberId }) => memberId !== '201')
  await control(app, 'btnLanguage').click()
  const told = market.next('forceLogout')
  await control(app, 'zho').click()
  expect(await told).toMatchObject({ member_id: '201' })
  await control(app, 'eng').click()
  await expect(screen(app, 'Language')).toBeVisible()
  const karen = world.sessions.find(({ memberId }) => memberId === '101')!
  await expect
    .poll(() => market.sent('setDefaultLanguage'))
    .toMatchObject([{ token: karen.token }, { token: karen.token }])
  await app.reload()
  await control(app, 'btnSwitch').click()
  await expect(screen(app, 'LoginStudent')).toBeVisible()
})
