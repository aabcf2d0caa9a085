import type { Page } from '@playwright/test'
import { API_LOST_SESSION } from '@/api/codes'
import { passwordDigest } from '@/api/passwordDigest'
import { PASSWORD } from '@/dev/market/members'
import { expect, test } from './app'
import { control, text } from './steps'

/** The student's home greets strangers with the sign-in. */
async function openSignIn(page: Page, side: 'student' | 'teacher') {
  await page.goto('/')
  await expect(text(page, 'Login as Tutor')).toBeVisible()
  if (side === 'student') return
  await text(page, 'Login as Tutor').click()
  await expect(text(page, 'Login as Student')).toBeVisible()
}

test('a student corrects the form and signs in', async ({ page, market }) => {
  await openSignIn(page, 'student')
  await control(page, 'txtEmail').fill('alex@kelvora')
  await control(page, 'btLogin').click()
  await expect(text(page, 'Invalid email format')).toBeVisible()
  await expect(text(page, 'Please input password')).toBeHidden()

  await control(page, 'txtEmail').fill(' alex@kelvora.example ')
  await expect(text(page, 'Invalid email format')).toBeHidden()
  await control(page, 'txtPassword').fill('  ')
  await control(page, 'btLogin').click()
  await expect(text(page, 'Please input password')).toBeVisible()
  expect(market.sent('login')).toEqual([])

  await control(page, 'txtPassword').fill(` ${PASSWORD}`)
  await control(page, 'btLogin').click()
  await expect(text(page, 'The e-mail or the password is wrong.')).toBeVisible()
  await control(page, 'txtPassword').fill(PASSWORD)
  await control(page, 'btLogin').click()
  await expect(control(page, 'HomeStudent')).toBeVisible()
  const email = ' alex@kelvora.example '
  expect(market.sent('login')).toMatchObject([
    { email, password: passwordDigest(` ${PASSWORD}`), type: '1' },
    { email, password: passwordDigest(PASSWORD), type: '1' },
  ])
})

test("the teacher's sign-in takes the side at once, and its arrow gives it back", async ({ page }) => {
  await openSignIn(page, 'teacher')
  await page.reload()
  await expect(text(page, 'Login as Student')).toBeVisible()
  await control(page, 'btnBack').click()
  await expect(text(page, 'Login as Tutor')).toBeVisible()
  await control(page, 'btnBack').click()
  await expect(control(page, 'HomeStudent')).toBeVisible()
})

test('no way leads back from the home page to a sign-in', async ({ page }) => {
  await openSignIn(page, 'teacher')
  await page.reload()
  await text(page, 'Login as Student').click()
  await expect(text(page, 'Login as Tutor')).toBeVisible()
  await control(page, 'btnBack').click()
  await expect(control(page, 'HomeStudent')).toBeVisible()
  await expect(page.getByTestId('screen-LoginTeacher')).toHaveCount(0)
})

test('a student signs in with Facebook, once the account could be looked up', async ({ page, market }) => {
  await openSignIn(page, 'student')
  market.refuse('checkExistFacebookAccount', 'Not now')
  await control(page, 'btFacebookRegister').click()
  await expect(page.getByText('Not now')).toBeVisible()
  await page.getByRole('button', { name: 'Ok', exact: true }).click()
  market.restore('checkExistFacebookAccount')
  await control(page, 'btFacebookRegister').click()
  await expect(control(page, 'HomeStudent')).toBeVisible()
  expect(market.sent('loginFacebook')).toMatchObject([{ type: '1', facebook_id: 'fb-hailey', token: '' }])
})

test('a new tutor goes on to register with Facebook, and has an account at once with Apple', async ({
  page,
  market,
}) => {
  await openSignIn(page, 'teacher')
  await control(page, 'btFacebookRegister').click()
  await expect(control(page, 'btLogin')).toBeHidden()
  expect(market.sent('loginFacebook')).toEqual([])
  await page.reload()

  market.answers({ 'apple.request': { user: 'apple-ann', identityToken: 'signed', fullName: { givenName: 'Ann' } } })
  await text(page, 'Sign in with Apple').click()
  await expect(control(page, 'ProfileTeacher')).toBeVisible()
  expect(market.sent('loginApple')).toMatchObject([
    {
      type: '2',
      apple_id: 'apple-ann',
      apple_token: 'signed',
      first_name: 'Ann',
      last_name: '',
      email: '',
      teacher_type: '0',
    },
  ])
})

test('who registers with Apple at the second press has the name that Apple told at the first', async ({
  page,
  market,
}) => {
  await openSignIn(page, 'student')
  const ann = { user: 'apple-ann', identityToken: 'signed' }
  market.answers({ 'apple.request': { ...ann, email: 'ann@kelvora.example', fullName: { givenName: 'Ann' } } })
  market.refuse('checkExistAppleAccount', 'Not now')
  await text(page, 'Sign in with Apple').click()
  await text(page, 'Ok').click()
  market.restore('checkExistAppleAccount')
  market.answers({ 'apple.request': ann })
  await text(page, 'Sign in with Apple').click()
  await expect(control(page, 'HomeStudent')).toBeVisible()
  expect(market.sent('loginApple')).toMatchObject([{ email: 'ann@kelvora.example', first_name: 'Ann', last_name: '' }])
})

test('only a link that the server has sent opens the page that says so', async ({ page, market }) => {
  await openSignIn(page, 'student')
  await text(page, 'Forgot Password').click()
  const email = page.getByPlaceholder('Email Address')
  const send = text(page, 'Send reset password email')
  const sentPage = page.getByText('Reset password link is sent to your email.')

  await email.fill('alex@kelvora.example ')
  await send.click()
  await expect(text(page, 'Invalid email format')).toBeVisible()
  await email.fill('')
  await expect(text(page, 'Please input email address')).toBeVisible()
  await email.fill('nobody@kelvora.example')
  await send.click()
  await expect(text(page, 'No account has this e-mail.')).toBeVisible()

  market.refuse('forgetPassword', '', API_LOST_SESSION)
  await send.click()
  await expect(text(page, 'No account has this e-mail.')).toBeHidden()
  await expect(page.getByRole('progressbar')).toBeHidden()
  await expect(sentPage).toBeHidden()
  market.restore('forgetPassword')

  await email.fill('alex@kelvora.example')
  await send.click()
  await expect(sentPage).toBeVisible()
  market.send('back', {})
  await expect(email).toHaveValue('alex@kelvora.example')
  await send.click()
  await text(page, 'Back to Homepage').click()
  await expect(text(page, 'Login as Tutor')).toBeVisible()
})
