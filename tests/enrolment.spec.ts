import type { Page } from '@playwright/test'
import type { Control } from '@/dev/control'
import type { Phone } from '@/dev/phone/phones'
import { expect, test } from './app'
import { answered, control, phoneAnswered, screen, signIn, text } from './steps'

/** From a shared link to the enrolment screen. Alex has 320 credits; the swimming clinic costs $180. */
async function openClinic(app: Page, market: Control) {
  market.send('link', { url: 'kelvoraapp://share?q=detail&id=6' })
  await control(app, 'btnSignup').click()
  await expect(screen(app, 'RegisterCourseStudent')).toBeVisible()
}
async function asAlex(app: Page, market: Control) {
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await expect(control(app, 'btnLogout')).toBeVisible()
  await openClinic(app, market)
  await expect(control(app, 'txtTotal')).toHaveText('Total price HK $0.00')
}
const enrolments = ({ world }: Control) =>
  world.enrolments
    .filter(({ classId, studentId }) => classId === '1007' && studentId === '201')
    .map(({ status, price, credits, method }) => ({ status, price, credits, method }))
const [PAYME, PAYPAL, CARD] = ['btnPayment0', 'btnPayment1', 'btnPayment2']

test('a visitor signs in on the way, and credits and PayPal share the price', async ({ app, market }) => {
  await control(app, 'ProfileStudent').click()
  await expect(screen(app, 'LoginStudent')).toBeVisible()
  await openClinic(app, market)
  await control(app, 'txtEmail').fill('alex@kelvora.example')
  await control(app, 'txtPassword').fill('kelvora1')
  await control(app, 'btnLogin').click()
  await expect(control(app, 'txtFirstName')).toHaveValue('Alex')
  // Nobody goes back to a sign-in then.
  await expect(app.getByTestId('screen-LoginStudent')).toHaveCount(0)
  await control(app, 'txtRedeemAmount').fill('30')
  await expect(control(app, 'txtTotal')).toHaveText('Total price HK $150.00')
  await control(app, 'btnSignUpNow').click()
  await text(app, 'Please select payment method').waitFor()
  await text(app, 'Ok').click()

  await control(app, PAYPAL).click()
  await control(app, 'btnSignUpNow').click()
  const checkout = app.frameLocator('iframe[title=Checkout]')
  await expect(checkout.getByText('HK$150')).toBeVisible()
  await control(app, 'btnBack').dblclick()
  await expect(control(app, 'txtTotal')).toHaveText('Total price HK $150.00')
  await control(app, 'btnSignUpNow').click()
  await checkout.getByText('Pay now').click()
  await expect(screen(app, 'PaymentStudentSuccess')).toBeVisible()
  expect(enrolments(market).at(-1)).toEqual({ status: '3', price: 180, credits: 30, method: '3' })
  await control(app, 'btnSuccess').click()
  await expect(screen(app, 'CourseStudent').getByText('Freestyle swimming clinic').first()).toBeVisible()
})

test('whoever signs in on the way and has a place already reads so at once, and can take one for a child', async ({
  app,
  market,
}) => {
  market.world.student('201').credits = 5000
  market.send('link', { url: 'kelvoraapp://share?q=detail&id=3' })
  await control(app, 'btnSignup').click()
  await control(app, 'txtEmail').fill('alex@kelvora.example')
  await control(app, 'txtPassword').fill('kelvora1')
  await control(app, 'btnLogin').click()
  await expect(control(app, 'btnSignUpNow')).toHaveText('Signed up')
  await expect(control(app, 'txtTotal')).toBeHidden()
  await control(app, 'radSignUpFor1').click()
  await expect(control(app, 'txtTotal')).toHaveText('Total price HK $0.00')
  await control(app, 'txtFirstNameRelated').fill('Bo')
  await control(app, 'txtLastNameRelated').fill('Wong')
  await control(app, 'txtPhoneRelated').fill('92014201')
  await control(app, 'btnSignUpNow').click()
  await expect(screen(app, 'PaymentStudentSuccess')).toBeVisible()
  expect(market.world.enrolments.at(-1)).toMatchObject({ classId: '1004', attendee: { firstName: 'Bo' } })
})

test('a whole run costs its reduced price, and a chosen lesson its own', async ({ app, market }) => {
  await asAlex(app, market)
  const pay = async (due: string) => {
    await expect(control(app, 'txtTotal')).toHaveText(`Total price HK $${due}`)
    await control(app, PAYPAL).click()
    await control(app, 'btnSignUpNow').click()
    await app.frameLocator('iframe[title=Checkout]').getByText('Pay now').click()
    await expect(screen(app, 'PaymentStudentSuccess')).toBeVisible()
    return market.world.enrolments.at(-1)
  }
  market.send('link', { url: 'kelvoraapp://share?q=detail&id=5' })
  await control(app, 'btnSignup').click()
  await control(app, 'btnBack').click()
  await expect(text(app, '$1520/8 Lesson(s)')).toBeVisible()
  await control(app, 'btnSignup').click()
  expect(await pay('1,200.00')).toMatchObject({ classId: '1006', price: 1520, credits: 320 })

  market.world.student('201').credits = 2000
  market.send('link', { url: 'kelvoraapp://share?q=detail&id=4' })
  await app
    .getByRole('checkbox', { name: /18:30 - 20:00/ })
    .last()
    .click()
  await control(app, 'btnSignup').click()
  await expect(control(app, 'txtLesson')).toHaveText(/ 18:30 - 20:00$/)
  await control(app, 'txtRedeemAmount').fill('30.5')
  expect(await pay('119.50')).toMatchObject({ lessonIds: ['100508'], price: 150, credits: 30.5 })
})

test('what is paid is what is shown: other figures show first, and wait for the next press', async ({
  app,
  market,
}) => {
  const clinic = market.world.courseClass('1007')
  const alex = market.world.student('201')
  const press = () => control(app, 'btnSignUpNow').click()
  const hasChanged = async (words = /^The price or your credits have changed/) => {
    await expect(text(app, words)).toBeVisible()
    await text(app, 'Ok').click()
  }
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await expect(control(app, 'btnLogout')).toBeVisible()
  market.refuse('getWallet')
  const refused = answered(app, 'getWallet')
  await openClinic(app, market)
  await refused
  await expect(control(app, PAYME)).toBeVisible()
  await expect(control(app, 'txtBalance')).toBeHidden()
  market.restore('getWallet')
  alex.credits = 100
  await press()
  await hasChanged(/^Please check the total/)
  await expect(control(app, 'txtTotal')).toHaveText('Total price HK $80.00')

  await control(app, CARD).click()
  market.answers({
    'card.open'() {
      clinic.adjustedPrice = 90
      return { tokenId: 'tok_1' }
    },
  })
  await press()
  await hasChanged()
  await expect(control(app, 'txtTotal')).toHaveText('Total price HK $0.00')
  clinic.adjustedPrice = 95
  await press()
  await hasChanged()
  expect(enrolments(market)).toEqual([])
  await press()
  await expect(screen(app, 'PaymentStudentSuccess')).toBeVisible()
  expect(enrolments(market)).toEqual([{ status: '3', price: 95, credits: 95, method: 'credits' }])
})

test('one press is one card: a refused one is told, and only a payment counts as one', async ({ app, market }) => {
  await asAlex(app, market)
  await control(app, 'radDoNotRedeem').click()
  await control(app, CARD).click()
  market.answers({ 'card.open': new Error('Closed') })
  const closed = phoneAnswered(app, 'card.open')
  await control(app, 'btnSignUpNow').click()
  await closed
  await expect(control(app, 'btnCard')).toBeVisible()

  market.answers({ 'card.open': { tokenId: 'tok_1' } })
  market.refuse('createStripePaymentEnrolClass', 'Card declined', 300)
  await control(app, 'btnCard').click()
  await expect(text(app, 'Card declined')).toBeVisible()
  await text(app, 'Ok').click()
  market.restore('createStripePaymentEnrolClass')
  const answer = market.hold('createStripePaymentEnrolClass')
  await control(app, 'btnCard').dblclick()
  await expect.poll(() => market.sent('createStripePaymentEnrolClass').length).toBe(2)
  answer()
  await expect(screen(app, 'PaymentStudentSuccess')).toBeVisible()
  const card = { tokenId: 'tok_1', paymentMethodId: '', type: 'card', wallet: 0, class_lession_id: '100701' }
  expect(market.sent('createStripePaymentEnrolClass')).toMatchObject([card, card])
  expect(enrolments(market)).toEqual([{ status: '3', price: 180, credits: 0, method: '4' }])
  // Nobody goes back to a form that would pay again.
  await expect(app.getByTestId('screen-RegisterCourseStudent')).toHaveCount(0)
})

test('credits that pay it all need no provider; a lost session pays nothing, and a lost reply shows what was paid', async ({
  app,
  market,
}) => {
  await asAlex(app, market)
  market.refuse('createPaypalPaymentEnrolClass', '', 201)
  await control(app, 'btnSignUpNow').click()
  await expect(screen(app, 'LoginStudent')).toBeVisible()
  market.restore('createPaypalPaymentEnrolClass')
  await signIn(app, 'alex@kelvora.example')
  await openClinic(app, market)
  await expect(control(app, 'txtTotal')).toHaveText('Total price HK $0.00')
  market.lose('createPaypalPaymentEnrolClass')
  await control(app, 'btnSignUpNow').click()
  await expect(text(app, /Please look at “Enrolled Classes”/)).toBeVisible()
  await text(app, 'Ok').click()
  await expect(control(app, 'btnSignUpNow')).toHaveText('Signed up')
  await control(app, 'btnBack').click()
  await expect(text(app, 'Freestyle swimming clinic').first()).toBeVisible()
  await expect(control(app, 'btnSignup')).toBeHidden()
  expect(enrolments(market)).toEqual([{ status: '3', price: 180, credits: 180, method: 'credits' }])
})

const payByPayMe = async (app: Page) => {
  await control(app, 'radDoNotRedeem').click()
  await control(app, PAYME).click()
  await control(app, 'btnSignUpNow').click()
  await expect(screen(app, 'RegisterLoadingStudent')).toBeVisible()
}

test('the wallet app returns, also to an app that was closed meanwhile', async ({ app, market }) => {
  await asAlex(app, market)
  const wallet = new Promise<Phone>(open => market.answers({ 'links.open': open }))
  await payByPayMe(app)
  const phone = await wallet
  await app.goto('about:blank')
  await expect.poll(() => phone.isInUse).toBe(false)
  const { id } = market.world.payments.at(-1)!
  phone.charge(id)
  expect(enrolments(market).at(-1)?.status).toBe('3')
  phone.send('link', { url: `kelvoraapp://register_class_success?paymentRequestId=${id}` })
  await app.goto('/')
  await expect(screen(app, 'PaymentStudentSuccess')).toBeVisible()
  await control(app, 'btnExit').click()
  await expect(control(app, 'HomeStudent')).toBeVisible()
})

test('whoever comes back by hand to an app that was closed meanwhile has the server look for the payment', async ({
  app,
  market,
}) => {
  await asAlex(app, market)
  const wallet = new Promise<Phone>(open => market.answers({ 'links.open': open }))
  await payByPayMe(app)
  await wallet
  await app.goto('about:blank')
  const asked = market.next('getPaymeStatus')
  await app.goto('/')
  expect(await asked).toMatchObject({ payment_receipt: market.world.payments.at(-1)!.id })
})

test('whoever gives up in the wallet app is back in the sign-up as it was filled in, but not while it may be paid', async ({
  app,
  market,
}) => {
  await asAlex(app, market)
  const returnFromWallet = (marker: string) =>
    market.send('link', { url: `kelvoraapp://${marker}?paymentRequestId=${market.world.payments.at(-1)?.id}` })
  market.answers({ 'links.open': undefined })
  await payByPayMe(app)
  returnFromWallet('register_class_fail')
  await expect(screen(app, 'PaymentPaypalFail')).toBeVisible()
  market.send('back', {})

  // With a message read in between, too.
  await payByPayMe(app)
  const message = { is_type_notification: '2', type: '2', course_class_id: '1001', teacher_id: '101' }
  market.send('push', { phase: 'opened', data: message })
  await expect(screen(app, 'InstanceChatStudent')).toBeVisible()
  returnFromWallet('register_class_fail')
  for (const page of ['PaymentPaypalFail', 'InstanceChatStudent'] as const) {
    await expect(screen(app, page)).toBeVisible()
    market.send('back', {})
  }

  // On a slow line, too.
  market.hold('getPaymeStatus')
  for (const [marker, beneath] of [
    ['register_class_fail', 'RegisterCourseStudent'],
    ['register_class_success', 'CourseDetailStudent'],
  ] as const) {
    await expect(control(app, 'txtTotal')).toHaveText('Total price HK $180.00')
    await control(app, 'btnSignUpNow').click()
    await expect(screen(app, 'RegisterLoadingStudent')).toBeVisible()
    const asked = market.next('getPaymeStatus')
    returnFromWallet(marker)
    await asked
    market.send('back', {})
    await expect(screen(app, beneath)).toBeVisible()
  }
})

test("a child's sign-up that is begun before the server knows that one's own is paid stays", async ({
  app,
  market,
}) => {
  await asAlex(app, market)
  await app.clock.install()
  const wallet = new Promise<Phone>(open => market.answers({ 'links.open': open }))
  await payByPayMe(app)
  const phone = await wallet
  market.send('back', {})
  await control(app, 'radSignUpFor1').click()
  await control(app, 'txtFirstNameRelated').fill('Bo')
  phone.charge(market.world.payments.at(-1)!.id)
  const asked = answered(app, 'getPaymeStatus')
  await app.clock.runFor(61_000)
  await asked
  await control(app, 'txtLastNameRelated').fill('Wong')
  await expect(control(app, 'txtFirstNameRelated')).toHaveValue('Bo')
})

for (const isByLink of [true, false])
  test(`nobody stays with a form that was paid for after its waiting page was left, known ${isByLink ? 'by the link' : 'a minute later'}`, async ({
    app,
    market,
  }) => {
    await asAlex(app, market)
    await app.clock.install()
    const wallet = new Promise<Phone>(open => market.answers({ 'links.open': open }))
    await payByPayMe(app)
    const phone = await wallet
    market.send('back', {})
    await expect(screen(app, 'RegisterCourseStudent')).toBeVisible()
    const { id } = market.world.payments.at(-1)!
    if (isByLink) {
      // Nor with what was begun there since.
      await control(app, PAYPAL).click()
      await control(app, 'btnSignUpNow').click()
      await expect(app.frameLocator('iframe').getByText('Pay now')).toBeVisible()
    }
    phone.charge(id)
    if (isByLink) phone.send('link', { url: `kelvoraapp://register_class_success?paymentRequestId=${id}` })
    else await app.clock.runFor(61_000)
    await expect(screen(app, 'PaymentStudentSuccess')).toBeVisible()
    await control(app, 'btnExit').click()
    await expect(control(app, 'HomeStudent')).toBeVisible()
  })

test('whoever comes back from the wallet app by hand reads at once that it is paid', async ({ app, market }) => {
  await asAlex(app, market)
  await app.clock.install()
  const wallet = new Promise<Phone>(open => market.answers({ 'links.open': open }))
  await payByPayMe(app)
  const phone = await wallet
  const turn = (visibilityState: DocumentVisibilityState) =>
    app.evaluate(value => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value })
      document.dispatchEvent(new Event('visibilitychange'))
    }, visibilityState)
  const comeBack = async () => {
    await turn('hidden')
    const asked = answered(app, 'getPaymeStatus')
    await turn('visible')
    await asked
  }
  // After a while, to look something up before paying, or a moment before the server knows of the payment.
  await turn('hidden')
  const askedInTime = answered(app, 'getPaymeStatus')
  await app.clock.runFor(61_000)
  await askedInTime
  await comeBack()
  await expect(text(app, 'Transactions in progress')).toBeVisible()
  phone.charge(market.world.payments.at(-1)!.id)
  await comeBack()
  await expect(screen(app, 'PaymentStudentSuccess')).toBeVisible()
})

test('when no wallet app can be opened, the server is asked after a minute', async ({ app, market }) => {
  await asAlex(app, market)
  await app.clock.install()
  market.answers({ 'links.canOpen': false })
  await payByPayMe(app)
  await text(app, 'Ok').click()
  market.send('back', {})
  await control(app, 'btnSignUpNow').click()
  await expect(screen(app, 'RegisterLoadingStudent')).toBeVisible()
  await text(app, 'Ok').click()
  await app.clock.runFor(60_000)
  await expect(screen(app, 'PaymentPaypalFail')).toBeVisible()
  await expect(text(app, 'Payment fail')).toBeVisible()
  await expect.poll(() => enrolments(market)).toMatchObject([{ status: '2' }, { status: '2' }])
  const asked = market.sent('getPaymeStatus').map(({ payment_receipt }) => payment_receipt)
  expect(asked.toSorted()).toEqual(market.world.payments.map(({ id }) => id).toSorted())
})

test('nothing is paid while the published version is unknown, and an app newer than it pays nothing', async ({
  app,
  market,
}) => {
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await expect(control(app, 'btnLogout')).toBeVisible()
  market.refuse('getVersion', 'Out of order')
  const answer = market.hold('getVersion')
  await openClinic(app, market)
  await control(app, 'btnBack').click()
  answer()
  await control(app, 'btnSignup').click()
  await text(app, 'Ok').click()
  await control(app, 'btnSignUpNow').click()
  await expect(text(app, 'Out of order')).toBeVisible()
  await text(app, 'Ok').click()
  market.reply('getVersion', { number: '0.9.0' })
  await control(app, 'btnSignUpNow').click()
  await expect(screen(app, 'PaymentStudentSuccess')).toBeVisible()
  expect(enrolments(market)).toEqual([])
})

test('stamps pay for a friend, and a place that costs nothing needs neither credits nor a provider', async ({
  app,
  market,
}) => {
  const { world } = market
  world.student('201').credits = 0
  world.courseClass('1007').adjustedPrice = 0
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await expect(control(app, 'btnLogout')).toBeVisible()
  await openClinic(app, market)
  await control(app, 'btnSignUpNow').click()
  await expect(screen(app, 'PaymentStudentSuccess')).toBeVisible()
  expect(enrolments(market)).toEqual([{ status: '3', price: 0, credits: 0, method: 'credits' }])

  market.send('link', { url: 'kelvoraapp://share?q=detail&id=7' })
  await control(app, 'btnSignup').click()
  await control(app, 'radSignUpFor1').click()
  await control(app, 'txtFirstNameRelated').fill('Bo')
  await control(app, 'txtLastNameRelated').fill('Li')
  await control(app, 'btnSignUpNow').click()
  await expect(text(app, 'Please input mobile')).toBeVisible()
  await text(app, 'Ok').click()
  await control(app, 'txtPhoneRelated').fill('91234567')
  await control(app, 'btnSignUpNow').click()
  await expect(screen(app, 'RedeemCourseSuccess')).toBeVisible()
  const redeemed = { stamps: 18, attendee: { firstName: 'Bo', lastName: 'Li', phone: '91234567' } }
  expect(world.enrolments.at(-1)).toMatchObject(redeemed)

  world.student('201').stamps = 11
  await control(app, 'btnExit').click()
  await control(app, 'btnMyStamp').click()
  await text(app, 'Sunrise yoga by the sea').click()
  await text(app, 'Redeem').click()
  await expect(text(app, 'Please select lesson time')).toBeVisible()
  await text(app, 'Ok').click()
  const lessons = control(app, 'detailCourseContent').getByRole('checkbox', { name: /07:00/ })
  await lessons.last().click()
  await text(app, 'Redeem').click()
  await control(app, 'btnSignUpNow').click()
  await expect(screen(app, 'RedeemCourseSuccess')).toBeVisible()
  expect(world.enrolments.at(-1)).toMatchObject({ classId: '1015', lessonIds: ['101510'] })
})

/** Joyce takes the lesson that Karen has offered her. */
async function acceptOffer(app: Page, market: Control) {
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'joyce@kelvora.example')
  await expect(control(app, 'btnLogout')).toBeVisible()
  const room = { room_id: '6', student_id: '202', teacher_id: '101', course_class_id: '1002', course_type_id: '2' }
  market.send('push', { phase: 'opened', data: { ...room, is_type_notification: '2', type: '2' } })
  await control(app, 'btn_accept').click()
  await expect(control(app, 'txtTotal')).toHaveText('Total price HK $370.00')
}

test('an offered lesson whose time is over is paid neither by card nor at a checkout that was left open', async ({
  app,
  market,
}) => {
  await acceptOffer(app, market)
  await control(app, CARD).click()
  market.answers({ 'card.open': new Error('Closed') })
  const closed = phoneAnswered(app, 'card.open')
  await control(app, 'btnSignUpNow').click()
  await closed
  market.answers({ 'card.open': { tokenId: 'tok_1' } })
  await app.clock.install()
  await app.clock.fastForward(20 * 86_400_000)
  await control(app, 'btnCard').click()
  await expect(text(app, 'The offered time has passed')).toBeVisible()
  await text(app, 'Ok').click()
  await control(app, 'btnBack').click()
  await expect(control(app, 'btnSignUpNow')).toHaveText('The offered time has passed')
  await expect(control(app, 'btnSignUpNow')).toBeDisabled()
  expect(market.sent('createStripePaymentEnrolClass')).toEqual([])
})

test('the lesson that a tutor offered is free again when its payment is left, and taken once it is paid', async ({
  app,
  market,
}) => {
  await acceptOffer(app, market)
  await expect.poll(() => market.sent('sendChatBeforeEnrolPrivateClass')).toMatchObject([{ content: '{"action":5}' }])

  await control(app, PAYPAL).click()
  market.world.courseClass('1002').adjustedPrice = 400
  await control(app, 'btnSignUpNow').click()
  await text(app, 'Ok').click()
  await expect(control(app, 'txtTotal')).toHaveText('Total price HK $320.00')
  await control(app, 'btnSignUpNow').click()
  await expect(app.frameLocator('iframe').getByText('HK$320')).toBeVisible()
  const released = market.next('removeClassLesson')
  await control(app, 'btnBack').click()
  expect(await released).toMatchObject({ paymentRequestId: market.world.payments[0].id, course_class_id: '1002' })

  await control(app, PAYME).click()
  await control(app, 'btnSignUpNow').click()
  await expect(screen(app, 'PaymentStudentSuccess')).toBeVisible()
  const lesson = market.world.allLessonsOf(market.world.courseClass('1002')).at(-1)
  expect(market.world.enrolments.at(-1)).toMatchObject({ studentId: '202', status: '3', lessonIds: [lesson?.id] })

  // The wallet's link may come twice.
  await control(app, 'btnSuccess').click()
  const heard = app.waitForResponse(/register_class_success/)
  market.send('link', { url: 'kelvoraapp://register_class_success' })
  await heard
  await control(app, 'HomeStudent').click()
  await expect(screen(app, 'HomeStudent')).toBeVisible()
  await expect(app.getByTestId('screen-RegisterLoadingStudent')).toHaveCount(0)
})

test('nobody frees a lesson that may be paid: the wallet takes its time, and the last page or the confirmation is lost', async ({
  app,
  market,
}) => {
  await acceptOffer(app, market)
  await app.clock.install()
  const returns: (() => void)[] = []
  market.answers({
    'links.open'(phone, url) {
      const id = url.split('paymentRequestId=')[1]
      returns.push(() => {
        phone.charge(id)
        // It need not name the payment.
        phone.send('link', { url: 'kelvoraapp://register_class_success' })
      })
    },
  })
  await control(app, PAYME).click()
  await control(app, 'btnSignUpNow').click()
  await expect.poll(() => returns.length).toBe(1)
  await app.clock.runFor(61_000)
  await expect(text(app, 'Payment fail')).toBeVisible()
  market.lose('register_class_success')
  market.lose('getPaymeStatus')
  returns[0]()
  await expect(text(app, 'Transactions in progress')).toBeVisible()
  await expect.poll(() => market.sent('getPaymeStatus').length).toBe(2)
  market.restore('getPaymeStatus')
  await app.clock.runFor(61_000)
  await expect(screen(app, 'PaymentStudentSuccess')).toBeVisible()
  expect(market.sent('removeClassLesson')).toEqual([])
})

test('"Payment fail" frees a lesson only when the wallet says so, too: without its word it may still be paid', async ({
  app,
  market,
}) => {
  await acceptOffer(app, market)
  await app.clock.install()
  const pay = async () => {
    const wallet = new Promise<Phone>(open => market.answers({ 'links.open': open }))
    await control(app, PAYME).click()
    await control(app, 'btnSignUpNow').click()
    return wallet
  }
  await pay()
  await app.clock.runFor(61_000)
  await expect(text(app, 'Payment fail')).toBeVisible()
  market.send('back', {})
  const phone = await pay()
  phone.send('link', { url: 'kelvoraapp://register_class_fail' })
  await expect(text(app, 'Payment fail')).toBeVisible()
  const released = market.next('removeClassLesson')
  market.send('back', {})
  await released
  expect(market.sent('removeClassLesson')).toMatchObject([{ paymentRequestId: market.world.payments.at(-1)!.id }])
})

test('a wallet that returns before the server has heard of its payment frees no lesson either', async ({
  app,
  market,
}) => {
  await acceptOffer(app, market)
  await app.clock.install()
  const charges: (() => void)[] = []
  market.answers({
    'links.open'(phone, url) {
      charges.push(() => phone.charge(url.split('paymentRequestId=')[1]))
      phone.send('link', { url: 'kelvoraapp://register_class_success' })
    },
  })
  await control(app, PAYME).click()
  const asked = answered(app, 'getPaymeStatus')
  await control(app, 'btnSignUpNow').click()
  await asked
  charges[0]()
  await app.clock.runFor(61_000)
  await expect(screen(app, 'PaymentStudentSuccess')).toBeVisible()
  expect(market.sent('removeClassLesson')).toEqual([])
})

test('whoever has paid in the wallet app and leaves its page before the server knows keeps the lesson', async ({
  app,
  market,
}) => {
  await acceptOffer(app, market)
  const charge = new Promise<() => void>(open =>
    market.answers({ 'links.open': (phone, url) => open(() => phone.charge(url.split('paymentRequestId=')[1])) }),
  )
  await control(app, PAYME).click()
  await control(app, 'btnSignUpNow').click()
  const pay = await charge
  await control(app, 'btnExit').click()
  await expect(screen(app, 'RegisterLoadingStudent')).toBeHidden()
  pay()
  expect(market.world.enrolments.at(-1)).toMatchObject({ studentId: '202', status: '3' })
  expect(market.sent('removeClassLesson')).toEqual([])
})

test('when the last page of a checkout is lost, the lesson may be paid: it stays held, and nobody pays again', async ({
  app,
  market,
}) => {
  await acceptOffer(app, market)
  await control(app, PAYPAL).click()
  await control(app, 'btnSignUpNow').click()
  const checkout = app.frameLocator('iframe[title=Checkout]')
  await expect(checkout.getByText('HK$370')).toBeVisible()
  await app.route('**/checkout?*', async route => {
    await route.fetch()
    await route.abort()
  })
  await checkout.getByText('Pay now').click()
  await expect(checkout.getByText('Pay now')).toBeHidden()
  await control(app, 'btnBack').click()
  await expect(text(app, 'Transactions in progress')).toBeVisible()
  await expect(app.getByTestId('screen-RegisterCourseStudent')).toHaveCount(0)
  expect(market.sent('removeClassLesson')).toEqual([])
  expect(market.world.enrolments.at(-1)).toMatchObject({ studentId: '202', status: '3' })
})
