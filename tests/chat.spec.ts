import type { Page } from '@playwright/test'
import { API_LOST_SESSION } from '@/api/codes'
import { proposal } from '@/app/constants/chat'
import type { Control } from '@/dev/control'
import { PASSWORD } from '@/dev/market/members'
import { expect, test as base } from './app'
import { answered, control, screen, signIn, signInKaren, text } from './steps'

const tutor = { email: 'karen@kelvora.example', writtenBy: '1', partner: 'Alex Wong' }
const student = { email: 'alex@kelvora.example', writtenBy: '2', partner: 'Karen Chan' }

/** Signs in on a phone that a message about a class has started, and so lands in its room. */
async function enter(phone: Page, market: Control, who: typeof student, course_class_id: string) {
  const message = { is_type_notification: '2', course_class_id, student_id: '201', teacher_id: '101' }
  market.answers({ 'push.launching': { ...message, type: who.writtenBy } })
  await phone.reload()
  await signIn(phone, who.email)
  await expect(text(phone, who.partner)).toBeVisible()
}

/** The student's phone is the test's own; the tutor's stands beside it. */
const test = base.extend<{ room: (classId: string) => Promise<{ alex: Page; karen: Page }> }>({
  room: async ({ app: alex, other: karen, market }, use) => {
    await use(async classId => {
      await enter(alex, market, student, classId)
      await enter(karen, market, tutor, classId)
      return { alex, karen }
    })
  },
})

const earlier = [/^今日提早/, /^收到/, '', /^要呀/, /^陳老師/]
const messages = (phone: Page) => control(phone, 'message')
async function write(phone: Page, words: string) {
  await phone.keyboard.type(words)
  await control(phone, 'btnSend').click()
}

test('what is written quickly on a slow server arrives once each and in order, with the keyboard open', async ({
  room,
  market,
}) => {
  const { alex, karen } = await room('1001')
  const answer = market.hold('sendChat')
  await control(alex, 'txtMessage').click()
  for (const words of ['One', 'Two', 'Three']) await write(alex, words)
  await expect(messages(alex)).toHaveText([/^Three$/, /^Two$/, /^One$/, ...earlier])
  const reloaded = market.hold('getChatDetail')
  await text(alex, 'Detail').click()
  await expect(screen(alex, 'CourseDetailStudent')).toBeVisible()
  await control(alex, 'btnBack').click()
  answer()
  await expect.poll(() => market.sent('sendChat').map(({ content }) => content)).toEqual(['One', 'Two', 'Three'])
  reloaded()
  await expect(messages(karen)).toHaveText([/^Three$/, /^Two$/, /^One$/, ...earlier])
  await expect(messages(alex)).toHaveText([/^Three$/, /^Two$/, /^One$/, ...earlier])
})

async function chooseTime(phone: Page, end: 'from' | 'to', hour: string) {
  await control(phone, `time_${end}`).click()
  await control(phone, 'dial').getByText(hour, { exact: true }).click()
  await control(phone, 'dial').getByText('00', { exact: true }).click()
  // Its dialog lies over the sheet; there the keyboard works, too.
  await control(phone, 'btnConfirm').press('Enter')
}
test('a private lesson is offered, paid for and settled on both phones, and the next one can follow', async ({
  room,
  market,
}) => {
  market.world.student('201').credits = 1000
  const { alex, karen } = await room('1002')
  await control(karen, 'btnSchedule').click()
  await control(karen, 'btnNextMonth').click()
  await karen.getByTestId(/^day_.*-15$/).click()
  await chooseTime(karen, 'from', '18')
  await control(karen, 'btnPropose').click()
  await text(karen, 'Please select time to').waitFor()
  await text(karen, 'Ok').click()
  await chooseTime(karen, 'to', '19')
  await control(karen, 'btnPropose').click()
  await expect(text(karen, 'Waiting for response...')).toBeVisible()
  await expect(control(karen, 'btnSchedule')).toBeDisabled()

  await control(alex, 'btn_accept').click()
  await expect(control(karen, 'btnWithdraw')).toBeDisabled()
  await expect(control(alex, 'txtTotal')).toHaveText('Total price HK $0.00')
  await control(alex, 'btnSignUpNow').click()
  await expect(screen(alex, 'PaymentStudentSuccess')).toBeVisible()
  await expect(text(karen, 'Waiting for response...')).toBeHidden()
  await expect(control(karen, 'btnSchedule')).toBeEnabled()

  // Without a line the room can still be read.
  await alex.route('**/get_room_chat_detail.json', route => route.abort())
  const asked = alex.waitForEvent('requestfailed')
  market.send('back', {})
  await asked
  await expect(messages(alex).last()).toHaveText(/^Could we meet/)
})

test('a refused answer leaves the offer open, and a refused message can be sent again', async ({ app, market }) => {
  const offer = market.world.rooms.flatMap(({ id, messages }) => (id === '2' ? messages : [])).at(2)
  if (offer) offer.sent.content = proposal.waiting
  await enter(app, market, student, '1002')
  market.refuse('sendChat', 'Not now')
  await control(app, 'txtMessage').fill('Is Friday fine?')
  await control(app, 'btn_decline').click()
  await expect(text(app, 'Not now')).toBeVisible()
  await text(app, 'Ok').click()
  await expect(control(app, 'btn_decline')).toBeVisible()
  await control(app, 'btnSend').click()
  await text(app, 'Ok').click()

  market.restore('sendChat')
  await control(app, 'btn_decline').click()
  await control(app, 'btnRetry').click()
  await expect(control(app, 'btnRetry')).toBeHidden()
  await expect.poll(() => offer?.sent.content).toBe(proposal.declined)
  await expect(text(app, 'Is Friday fine?')).toHaveCount(1)
})

test('an answer that comes too late is followed by what has become of the offer', async ({ app, market }) => {
  const offer = market.world.rooms.flatMap(({ id, messages }) => (id === '2' ? messages : [])).at(2)
  if (offer) offer.sent.content = proposal.waiting
  await enter(app, market, student, '1002')
  if (offer) offer.sent.content = proposal.withdrawn
  await control(app, 'btn_decline').click()
  await expect(messages(app)).toHaveText([/^Paid/, /^Of course/, /^Could we/])
})

test("a room takes in its own student's messages alone, and they count as read once they are seen", async ({
  room,
  market,
}) => {
  const { alex, karen } = await room('1001')
  const { messages: kept } = market.world.rooms.find(({ id }) => id === '1')!
  const unread = () => kept.filter(({ unreadBy }) => unreadBy).length
  const message = { is_type_notification: '2', type: '1', course_class_id: '1001', teacher_id: '101', is_json: '2' }
  market.send('push', { phase: 'foreground', data: { ...message, student_id: '202', content: 'Not yours' } })
  await control(karen, 'txtMessage').click()
  await write(karen, 'First')
  await expect(messages(alex)).toHaveText([/^First$/, ...earlier])
  await expect.poll(unread).toBe(0)

  await text(alex, 'Detail').click()
  await expect(screen(alex, 'CourseDetailStudent')).toBeVisible()
  await write(karen, 'Second')
  await expect(alex.getByTestId('badge-unread_chat_student')).toHaveText('1')
  expect(unread()).toBe(1)
  const reloaded = market.hold('getChatDetail')
  await control(alex, 'btnMessage').click()
  await expect(alex.getByTestId('screen-InstanceChatStudent')).toHaveCount(1)
  await expect(messages(alex)).toHaveText([/^Second$/, /^First$/, ...earlier])
  // Nobody has pushed this one: where it stands, the load has come.
  kept.push({ ...kept.at(-1)!, sent: { ...kept.at(-1)!.sent, content: 'Third' } })
  reloaded()
  await expect(messages(alex)).toHaveText([/^Third$/, /^Second$/, /^First$/, ...earlier])
  expect(unread()).toBe(0)

  // A push that comes after the load that brought its message.
  const asked = market.next('getChatDetail')
  market.hold('getChatDetail')
  const late = { ...message, type: '2', student_id: '201', content: 'Second' }
  market.send('push', { phase: 'foreground', data: late })
  await asked
  await expect(messages(alex)).toHaveText([/^Third$/, /^Second$/, /^First$/, ...earlier])
})

test('a message or an answer whose reply was lost counts once, and without a line nothing is sent twice', async ({
  app,
  market,
}) => {
  const room = market.world.rooms.find(({ id }) => id === '2')
  const offer = room?.messages[2]
  if (offer) offer.sent.content = proposal.waiting
  await enter(app, market, student, '1002')
  market.lose('sendChat')
  const texts = () => room?.messages.flatMap(({ sent }) => (sent.is_json === '2' ? sent.content : [])).slice(-2)
  await control(app, 'txtMessage').fill('Is Friday fine?')
  await control(app, 'btnSend').click()
  await text(app, 'Ok').click()
  await expect(text(app, 'Is Friday fine?')).toHaveCount(1)
  await expect(control(app, 'btnRetry')).toBeHidden()

  // The line is gone altogether: the answer was taken, but nobody knows.
  await app.route('**/get_room_chat_detail.json', route => route.abort())
  await control(app, 'btn_accept').waitFor()
  await control(app, 'btn_decline').click()
  await text(app, 'Ok').click()
  await control(app, 'txtMessage').fill('Or Saturday?')
  await control(app, 'btnSend').click()
  await text(app, 'Ok').click()
  await control(app, 'btnRetry').click()
  await text(app, 'Ok').click()
  await expect(control(app, 'btnRetry')).toBeVisible()
  await expect(control(app, 'btn_accept')).toBeVisible()

  await app.unrouteAll()
  market.restore('sendChat')
  await control(app, 'btn_decline').click()
  await expect(control(app, 'btn_decline')).toBeHidden()
  await expect(control(app, 'btnRetry')).toBeHidden()
  expect(texts()).toEqual(['Is Friday fine?', 'Or Saturday?'])
  expect(offer?.sent.content).toBe(proposal.declined)
  expect(market.sent('sendChat')).toHaveLength(3)
})

test('an offered hour that is held for a payment that broke off can be taken again, and from its own room alone', async ({
  app,
  market,
}) => {
  const offer = market.world.rooms.flatMap(({ id, messages }) => (id === '2' ? messages : [])).at(2)
  if (offer) offer.sent.content = proposal.waiting
  await enter(app, market, student, '1002')
  const answer = market.hold('getChatDetail')
  const asked = market.next('getChatDetail')
  const known = answered(app, 'getChatDetail', '1002')
  await control(app, 'btn_accept').click()
  await asked
  const other = { is_type_notification: '2', type: '2', course_class_id: '1001', teacher_id: '101' }
  market.send('push', { phase: 'opened', data: other })
  await expect(control(app, 'btn_accept')).toBeHidden()
  answer()
  await expect(messages(app)).toHaveText(earlier)
  await known
  const payAnew = async () => {
    await control(app, 'btnBack').click()
    await control(app, 'btn_accept').click()
    await expect(control(app, 'btnSignUpNow')).toHaveText('Sign Up Now')
  }
  await payAnew()
  await payAnew()
  expect(offer?.sent.content).toBe(proposal.beingPaid)
})

test('a message goes on its way when its room is left, and one that was refused meanwhile stands there marked, also after a restart', async ({
  app,
  market,
}) => {
  await enter(app, market, student, '1001')
  const answer = market.hold('sendChat')
  for (const words of ['One', 'Two']) {
    await control(app, 'txtMessage').fill(words)
    await control(app, 'btnSend').click()
  }
  await control(app, 'btnBack').click()
  await control(app, 'InboxStudent').click()
  await control(app, 'room').filter({ hasText: 'DSE Maths' }).first().click()
  await expect(messages(app)).toHaveText([/^Two$/, /^One$/, ...earlier])
  await control(app, 'btnBack').click()
  market.refuse('sendChat', 'Not now')
  answer()
  await text(app, 'Ok').click()
  await app.reload()
  await expect(messages(app)).toHaveText([/^Two$/, /^One$/, ...earlier])
  await expect(control(app, 'btnRetry')).toHaveCount(2)
  await control(app, 'btnRetry').last().click()
  await text(app, 'Remove').click()
  await expect(messages(app)).toHaveText([/^Two$/, ...earlier])
  market.restore('sendChat')
  await control(app, 'btnRetry').click()
  await expect(control(app, 'btnRetry')).toBeHidden()
  await expect(messages(app)).toHaveText([/^Two$/, ...earlier])
})

test('what is typed in a room stays there, past its class, other people, a restart and a lost session, until its member leaves', async ({
  app,
  market,
}) => {
  const box = control(app, 'txtMessage')
  const tabs = control(app, 'ProfileTeacher')
  /** A message that Karen taps; the room then holds what she was typing there. */
  const tap = async (student_id: string, words: string) => {
    const room = { room_id: '1', student_id, course_class_id: '1001' }
    market.send('push', { phase: 'opened', data: { ...room, is_type_notification: '2', type: '1' } })
    await expect(box).toHaveValue(words)
  }
  await signInKaren(app)
  await control(app, 'CourseTeacher').click()
  await text(app, 'DSE Maths: exam sprint').click()
  await control(app, 'btnStudent').filter({ hasText: 'Alex' }).getByTestId('btnContact').click()
  await box.fill('Bring a')
  await text(app, 'Detail').click()
  await control(app, 'btnBack').click()
  await expect(tabs).toBeVisible()

  await tap('201', 'Bring a')
  await tap('202', '')
  await box.fill('There is')
  await tap('201', 'Bring a')
  await tap('202', 'There is')
  await control(app, 'btnBack').click()
  await expect(box).toHaveValue('Bring a')
  await control(app, 'btnBack').click()
  await expect(tabs).toBeVisible()

  await tap('201', 'Bring a')
  await box.fill('Bring a ruler')
  await app.reload()
  await expect(tabs).toBeVisible()
  await tap('201', 'Bring a ruler')
  market.refuse('sendChat', '', API_LOST_SESSION)
  await tap('202', 'There is')
  await control(app, 'btnSend').click()
  await signIn(app, tutor.email)
  await expect(tabs).toBeVisible()
  await tap('201', 'Bring a ruler')
  await control(app, 'btnBack').click()

  await tabs.click()
  await control(app, 'btnLogout').click()
  await signIn(app, tutor.email)
  await expect(tabs).toBeVisible()
  await tap('201', '')
})

test('a stranger who books a private lesson signs in on the way, and comes to the chat about the chosen venue', async ({
  app,
  market,
}) => {
  market.send('link', { url: 'kelvoraapp://share?q=detail&id=2' })
  await control(app, 'sltClassLocation').click()
  await app.getByRole('radio', { name: /Wan Chai/ }).click()
  await control(app, 'btnSignup').click()
  await control(app, 'txtEmail').fill('joyce@kelvora.example')
  await control(app, 'txtPassword').fill(PASSWORD)
  await control(app, 'btnLogin').click()
  await expect(screen(app, 'InstanceChatStudent')).toBeVisible()
  await expect(text(app, 'Wan Chai')).toBeVisible()
  await expect
    .poll(() => market.sent('getChatDetail'))
    .toMatchObject([{ student_id: '202', teacher_id: '101', kind: 2 }])
  await expect(app.getByTestId('screen-RegisterCourseStudentPrivate')).toHaveCount(0)
  // From the chat's course the way to the tutor leads back into that chat, though it isn't about the first venue.
  await control(app, 'btnDetail').click()
  await control(app, 'btnContact').click()
  await expect(text(app, 'Wan Chai')).toBeVisible()
  await control(app, 'btnBack').click()
  await expect(text(app, 'Hong Kong Island - Wan Chai')).toBeVisible()
})

test('whoever signs in on the way and has a place already writes about that, not about the venue chosen before', async ({
  app,
  market,
}) => {
  market.send('link', { url: 'kelvoraapp://share?q=detail&id=2' })
  await control(app, 'sltClassLocation').click()
  await app.getByRole('radio', { name: /Wan Chai/ }).click()
  await control(app, 'btnContact').click()
  await signIn(app, 'alex@kelvora.example')
  await control(app, 'btnContact').click()
  await expect.poll(() => market.sent('getChatDetail')).toMatchObject([{ course_class_id: '1002' }])
})
