import type { Locator, Page } from '@playwright/test'
import { PASSWORD } from '@/dev/market/members'
import { expect, test } from './app'
import { choose, control, screen, signInKaren, text } from './steps'

const isFocused = (element: Element) => element === document.activeElement

async function reach(app: Page, goal: Locator) {
  await goal.waitFor()
  while (!(await goal.evaluate(isFocused))) await app.keyboard.press('Tab')
}
async function press(app: Page, goal: Locator) {
  await goal.click({ trial: true }) // waits until nothing covers it
  await reach(app, goal)
  await expect(goal).toBeEnabled() // news may have come meanwhile, for which it waits
  await app.keyboard.press('Enter')
}
async function write(app: Page, field: string, words: string) {
  await reach(app, control(app, field))
  await app.keyboard.type(words)
}
async function signIn(app: Page, email: string) {
  await write(app, 'txtEmail', email)
  await write(app, 'txtPassword', PASSWORD)
  await press(app, control(app, 'btLogin'))
}

test('a student gets from the sign-in to a paid course by keyboard alone', async ({ page, market }) => {
  market.answers({ 'card.open': { tokenId: 'tok_1' } })
  await page.goto('/')
  await signIn(page, 'alex@kelvora.example')
  await write(page, 'keywordHomeSearch', 'swimming')
  await page.keyboard.press('Enter')
  await press(page, screen(page, 'SearchStudent').getByTestId('btnTitle0'))
  const paid = market.hold('createStripePaymentEnrolClass')
  const asked = market.next('createStripePaymentEnrolClass')
  for (const id of ['btnSignup', 'radDoNotRedeem', 'btnPayment2', 'btnSignUpNow']) await press(page, control(page, id))
  await asked
  // Under the cover of a payment no key does what no finger could.
  await reach(page, control(page, 'btnBack'))
  await page.keyboard.press('Enter')
  paid()
  await expect(screen(page, 'PaymentStudentSuccess')).toBeVisible()
  expect(market.sent('createStripePaymentEnrolClass')).toHaveLength(1)
})

test('a tutor gets from the sign-in to a checked-in student by keyboard alone', async ({ app, market }) => {
  await press(app, control(app, 'ProfileStudent'))
  await press(app, app.getByRole('button', { name: 'Login as Tutor' }))
  await signIn(app, 'karen@kelvora.example')
  await press(app, control(app, 'CourseTeacher'))
  const classes = screen(app, 'CourseTeacher')
  const card = classes.getByRole('link').filter({ hasText: 'DSE Maths: exam sprint' }).first()
  await card.waitFor()
  // The stops before the first tab are those of the page in front, not of the one that it covers.
  await reach(app, control(app, 'CreateCourse'))
  await app.keyboard.press('Shift+Tab')
  await expect(classes.locator(':focus')).toBeVisible()

  await press(app, card)
  await press(app, control(app, 'btnLesson').nth(3))
  const checkIn = control(app, 'btnCheckIn').nth(1)
  await press(app, checkIn)
  await press(app, app.getByRole('button', { name: 'Ok' }))
  await expect(checkIn).toHaveText('Check In')
  await app.keyboard.press('Tab')
  await reach(app, checkIn)
  expect(market.sent('checkInStatus')).toHaveLength(1)
})

test('who closes a list, a date, a refusal or a page by keyboard goes on from there', async ({ app }) => {
  await signInKaren(app)
  await control(app, 'CreateCourse').click()
  await control(app, 'radCourseTypesItem2').click()
  await choose(app, 'sltTimeSlots', '1')
  await press(app, control(app, 'btnCreateNow'))
  for (const field of ['sltLanguage', 'sltDate_0']) {
    await press(app, control(app, field))
    await press(app, control(app, 'btnConfirm'))
    await expect(control(app, field)).toBeFocused()
  }
  await press(app, control(app, 'btnNext'))
  await press(app, app.getByRole('button', { name: 'Ok' }))
  await app.keyboard.press('Tab')
  await expect(control(app, 'txtTitleChinese')).toBeFocused()
  await press(app, control(app, 'btnBack'))
  await press(app, app.getByRole('button', { name: 'Yes' }))
  await expect(control(app, 'btnCreateNow')).toBeFocused()
})

test('the Tab key goes into the chosen way to swap a lesson, and past the greyed one', async ({ app }) => {
  await signInKaren(app)
  await control(app, 'CourseTeacher').click()
  await text(app, 'DSE Maths: exam sprint').click()
  await control(app, 'btnLesson').nth(4).click()
  await control(app, 'btnSwap').nth(2).click()
  await press(app, control(app, 'btnByTime'))
  await app.keyboard.press('Tab')
  await expect(control(app, 'btnPreviousMonth')).toBeFocused()
  await app.keyboard.press('Shift+Tab')
  await expect(control(app, 'btnByLesson')).toBeFocused()
})
