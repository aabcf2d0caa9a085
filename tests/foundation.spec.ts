import type { Page } from '@playwright/test'
import type { Control } from '@/dev/control'
import { expect, test } from './app'
import { control, screen, signIn, text } from './steps'

const home = (page: Page) => control(page, 'HomeStudent')
/** The home page greets strangers with the sign-in. */
const greeting = (page: Page) => control(page, 'btLogin')

for (const [answer, permission, token] of [
  ['granted', true, /^phone-/],
  ['refused', false, /^(?!phone-).{8,}/],
  ['out of order', new Error('No push service'), /^(?!phone-).{8,}/],
] as const)
  test(`push permission ${answer}: the phone gets its token and leaves the splash, on a second start too`, async ({
    page,
    market,
  }) => {
    market.answers({ 'push.askPermission': permission })
    const first = market.next('getHomePage')
    await page.goto('/')
    expect((await first).device_token).toMatch(token)
    await expect(greeting(page)).toBeVisible()

    const second = market.next('getHomePage')
    await page.reload()
    expect((await second).device_token).toBe((await first).device_token)
    await expect(greeting(page)).toBeVisible()
  })

test('a push service that never answers holds nobody back; each later start asks it again', async ({
  page,
  market,
}) => {
  market.answers({
    // Asked on the splash, which soon goes again.
    async 'push.askPermission'() {
      await page.getByTestId('splash').waitFor()
      return true
    },
    'push.token': () => new Promise(() => {}),
  })
  await page.goto('/')
  await expect(greeting(page)).toBeVisible()
  market.answers({ 'push.askPermission': true, 'push.token': 'late' })
  const second = market.next('getHomePage')
  await page.reload()
  expect((await second).device_token).toBe('late')

  market.answers({ 'push.token': 'renewed' })
  await page.reload()
  await expect(greeting(page)).toBeVisible()
  const later = market.next('getCourseDetail')
  market.send('link', { url: 'kelvoraapp://share?q=detail&id=6' })
  expect((await later).device_token).toBe('renewed')
})

test('the home that is drawn behind the splash asks for the position once it is seen', async ({ page, market }) => {
  expect(market.world).toBeDefined()
  await page.addInitScript(() => {
    navigator.geolocation.getCurrentPosition = () => {
      document.body.dataset.homeSeen = String(document.querySelector('[data-testid=HomeStudent]')?.checkVisibility())
    }
  })
  await page.goto('/')
  await expect(page.locator('body')).toHaveAttribute('data-home-seen', 'true')
})

test('a newer version in the store is offered over the next screen', async ({ page, market }) => {
  market.reply('getVersion', { number: '1.2.0' })
  const letGo = market.hold('getVersion')
  await page.goto('/')
  await expect(greeting(page)).toBeVisible()
  letGo()
  await text(page, 'Ok').click()
  await expect(text(page, 'Please Update')).toBeHidden()
})

/** Joyce is signed in on both sides and sees the student's. */
async function bothSides(app: Page) {
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'joyce@kelvora.example')
  await control(app, 'btnSwitch').click()
  await signIn(app, 'joyce@kelvora.example')
  await control(app, 'btnSwitch').click()
  await expect(home(app)).toBeVisible()
}
const push = (market: Control, phase: 'opened' | 'foreground', data: Record<string, string>) =>
  market.send('push', { phase, data })
const chat = {
  is_type_notification: '2',
  course_class_id: '11',
  content: 'Hello',
  unread_chat: '1',
  student_id: '202',
  teacher_id: '202',
}
const notification = { is_type_notification: '1', inbox_id: '1', push_history_id: '1' }

test('an opened push message leads to its room or notification, on the side that it is meant for', async ({
  app,
  market,
}) => {
  await bothSides(app)
  push(market, 'opened', { ...chat, type: '1' })
  await expect(screen(app, 'InstanceChatTeacher')).toBeVisible()
  push(market, 'opened', { ...notification, type: '1' })
  await expect(screen(app, 'NotifyDetailStudent')).toBeVisible()
  await app.reload()
  await expect(home(app)).toBeVisible()

  push(market, 'opened', { ...chat, type: '2' })
  await expect(screen(app, 'InstanceChatStudent')).toBeVisible()
  push(market, 'opened', { ...chat, type: '2', course_class_id: '21' })
  await expect(app.getByTestId('screen-InstanceChatStudent')).toHaveCount(2)
})

test('a message for somebody who is signed out waits behind the sign-in', async ({ app, market }) => {
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await control(app, 'btnLogout').click()
  await expect(control(app, 'btnLogout')).toBeHidden()

  push(market, 'opened', { ...notification, type: '1' })
  await signIn(app, 'alex@kelvora.example')
  await expect(screen(app, 'NotifyDetailStudent')).toBeVisible()
})

test('a message that arrives while the app is open refreshes the badges and opens nothing', async ({ app, market }) => {
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await expect(app.getByTestId('badge-unread_chat_student')).toHaveText('1')
  market.reply('getBadgeNumber', { unread_chat: 7, unread_notification: 120 })
  push(market, 'foreground', { ...notification, type: '1' })
  await expect(app.getByTestId('badge-unread_chat_student')).toHaveText('7')
  await expect(app.getByTestId('badge-unread_notification_student')).toHaveText('120')
  await expect(control(app, 'btnLogout')).toBeVisible()
})

test('links open what was shared, and a malformed one nothing', async ({ app, market }) => {
  const follow = (url: string) => market.send('link', { url })
  const shared = market.next('updateShareClass')
  follow('kelvoraapp://share?a=1&q=detail&id=7')
  await expect(screen(app, 'CourseDetailStudent')).toBeVisible()
  expect(await shared).toMatchObject({ course_class_id: '7' })
  follow('kelvoraapp://share?q=cv&id=%E0%A4%A')
  follow('kelvoraapp://share?q=referralCodeStudent')
  follow('kelvoraapp://share?q=detail')
  follow('kelvoraapp://share?q=freeGift&id=3')
  await expect(screen(app, 'GiftDetailsStudent')).toBeVisible()
  expect(market.sent('logOut')).toEqual([])
  expect(market.sent('updateShareClass')).toHaveLength(1)

  const left = market.next('logOut')
  follow('kelvoraapp://share?q=referralCodeTeacher&id=KV9')
  await expect(screen(app, 'RegisterTeacher')).toBeVisible()
  expect(await left).toMatchObject({ referral_code: 'KV9', is_redirect_page: 'teacher_register' })
})

test('a link that started the app is obeyed once', async ({ app }) => {
  await app.goto('/?q=freeGift&id=3&from=kelvoraapp://share')
  await expect(screen(app, 'GiftDetailsStudent')).toBeVisible()
  await app.reload()
  await expect(greeting(app)).toBeVisible()
  await expect(app.getByTestId('screen-GiftDetailsStudent')).toHaveCount(0)
})

test('a link about a payment that this phone has not begun is reported, and opens nothing', async ({ app, market }) => {
  market.reply('register_class_success', undefined)
  const reported = market.next('register_class_success')
  market.send('link', { url: 'kelvoraapp://register_class_success?id=9' })
  expect(await reported).toMatchObject({ id: '9' })
  await app.getByTestId('ProfileStudent').click()
  await expect(control(app, 'txtEmail')).toBeVisible()
})

test('the language and both users are there after a reload, the tokens in no lasting storage', async ({
  app,
  market,
}) => {
  await bothSides(app)
  await app.reload()
  await expect(home(app)).toBeVisible()
  const [{ token }] = market.world.sessions.length ? market.world.sessions : [{ token: 'none' }]
  const stored = await app.evaluate(() => JSON.stringify(localStorage))
  expect(stored).toContain('joyce@kelvora.example')
  expect(stored).not.toContain(token)
  await app.getByTestId('ProfileStudent').click()
  await expect(control(app, 'btnLogout')).toBeVisible()
})
