import type { Page } from '@playwright/test'
import type { Control } from '@/dev/control'
import { expect, test } from './app'
import { control, screen, signIn, text } from './steps'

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
const both = test.extend<{ room: (classId: string) => Promise<{ alex: Page; karen: Page }> }>({
  room: async ({ app: alex, browser, baseURL, market, contextOptions }, use) => {
    const second = await browser.newContext({ ...contextOptions, baseURL })
    await use(async classId => {
      await enter(alex, market, student, classId)
      const karen = await second.newPage()
      await karen.goto('/')
      await control(karen, 'btnBack').click()
      await enter(karen, market, tutor, classId)
      return { alex, karen }
    })
    await second.close()
  },
})

const earlier = [/^今日提早/, /^收到/, '', /^要呀/, /^陳老師/]
const messages = (phone: Page) => control(phone, 'message')
async function write(phone: Page, words: string) {
  await phone.keyboard.type(words)
  await control(phone, 'btnSend').click()
}

both(
  'what is written quickly on a slow server arrives once each and in order, with the keyboard open',
  async ({ room, market }) => {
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
  },
)

async function chooseTime(phone: Page, end: 'from' | 'to', hour: string) {
  await control(phone, `time_${end}`).click()
  await control(phone, 'dial').getByText(hour, { exact: true }).click()
  await control(phone, 'dial').getByText('00', { exact: true }).click()
  await control(phone, 'btnConfirm').click()
}
const refused = async (phone: Page, reason: string) => {
  await control(phone, 'btnPropose').click()
  await expect(text(phone, reason)).toBeVisible()
  await text(phone, 'Ok').click()
}

both(
  'a private lesson is offered, paid for and settled on both phones, and the next one can follow',
  async ({ room, market }) => {
    market.world.student('201').credits = 1000
    const { alex, karen } = await room('1002')
    await control(karen, 'btnSchedule').click()
    await refused(karen, 'Please select date')
    await control(karen, 'btnNextMonth').click()
    await karen.getByTestId(/^day_.*-15$/).click()
    await refused(karen, 'Please select time from')
    await chooseTime(karen, 'from', '18')
    await refused(karen, 'Please select time to')
    await chooseTime(karen, 'to', '19')
    await control(karen, 'btnPropose').click()
    await expect(text(karen, 'Waiting for response...')).toBeVisible()
    await expect(control(karen, 'btnSchedule')).toBeDisabled()

    await control(alex, 'btn_accept').click()
    await expect(control(karen, 'btnWithdraw')).toBeDisabled()
    await control(alex, 'btnSignUpNow').click()
    await expect(screen(alex, 'PaymentStudentSuccess')).toBeVisible()
    await expect(text(karen, 'Waiting for response...')).toBeHidden()
    await expect(control(karen, 'btnSchedule')).toBeEnabled()
  },
)
