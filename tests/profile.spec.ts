import { API_LOST_SESSION } from '@/api/codes'
import { expect, test } from './app'
import { control, screen, signIn, text } from './steps'

test('the profile asks a stranger to sign in, and a sign-in after a sign-out comes back to it', async ({ app }) => {
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await expect(app.getByText('Alex Wong (Student)')).toBeVisible()
  await expect(control(app, 'btnMyStamp')).toHaveText('My Stamps26')
  await expect(control(app, 'btnAccountBalance')).toContainText('$ 320')

  await control(app, 'btnLogout').click()
  await expect(control(app, 'btnLogout')).toBeHidden()
  await expect(app.getByTestId('HomeStudent')).toHaveAttribute('aria-selected', 'true')
  await control(app, 'btnBack').click() // the home page greets strangers with the sign-in
  await expect(text(app, 'Last places')).toBeVisible()
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await expect(control(app, 'btnLogout')).toBeVisible()
})

test('a lost session leads from the profile to one sign-in screen above the home tab', async ({ app, market }) => {
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await expect(control(app, 'btnLogout')).toBeVisible()
  await app.getByTestId('HomeStudent').click()

  market.refuse('getProfile', 'The profile is being mended')
  await app.getByTestId('ProfileStudent').click()
  await expect(app.getByText('The profile is being mended')).toBeVisible()
  await app.getByRole('button', { name: 'Ok' }).click()
  await expect(app.getByText('Alex Wong (Student)')).toBeVisible()

  await app.getByTestId('HomeStudent').click()
  market.refuse('getProfile', '', API_LOST_SESSION)
  const loggedOut = market.next('forceLogout')
  await app.getByTestId('ProfileStudent').click()
  await loggedOut
  await expect(app.getByTestId('txtEmail')).toHaveCount(1)
  await control(app, 'btnBack').click()
  await expect(app.getByTestId('HomeStudent')).toHaveAttribute('aria-selected', 'true')
  await expect(text(app, 'Last places')).toBeVisible()
  await expect(app.getByTestId('txtEmail')).toHaveCount(0)
})

test('whoever signs in after a lost session finds a profile of their own', async ({ app, market }) => {
  await app.getByTestId('ProfileStudent').click()
  await text(app, 'Login as Tutor').click()
  await expect(text(app, 'Login as Student')).toBeVisible()
  await signIn(app, 'karen@kelvora.example')
  await expect(app.getByText('Karen Chan (Tutor)')).toBeVisible()
  await control(app, 'btnSetting').click()
  await control(app, 'btnLanguage').click()
  market.refuse('setDefaultLanguage', '', API_LOST_SESSION)
  await control(app, 'eng').click()

  const release = market.hold('getProfile')
  await signIn(app, 'joyce@kelvora.example')
  await expect(control(app, 'btnIncome')).toHaveText('$')
  release()
  await expect(app.getByText('Joyce Lam (Tutor)')).toBeVisible()
})

test('a tutor reads income and terms, and a new language reaches every open screen', async ({ app, market }) => {
  market.reply('getProfile', {
    Member: { total_amount: '1234.50', paid: 1234567, not_paid: '' },
    MemberRole: [{ ...noName, full_name: 'FirstName LastName', referral_code: 'JOYC202' }],
  })
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'joyce@kelvora.example')
  await control(app, 'btnSwitch').click()
  await signIn(app, 'joyce@kelvora.example')
  await expect(control(app, 'btnIncome')).toHaveText('$ 1234.50')
  await expect(app.getByText('$ 1,234,567')).toBeVisible()
  await expect(app.getByText('$ 0')).toBeVisible()

  const reminder = app.getByText('Please fill in your personal information').filter({ visible: true })
  await expect(reminder).toBeVisible()
  await control(app, 'btnCloseReminder').click()
  await expect(reminder).toBeHidden()

  await control(app, 'btnSetting').click()
  await control(app, 'btnLanguage').click()
  await control(app, 'zho').click()
  await control(app, 'eng').click()
  await control(app, 'zho').click()
  await expect.poll(() => market.sent('setDefaultLanguage').at(-1)?.language).toBe('zho')
  await control(app, 'btnBack').click()
  await control(app, 'btnTermCondition').click()
  await expect(app.getByTestId('termsTitle')).toHaveText('導師條款')
  await control(app, 'btnCloseTerms').click()
  await control(app, 'btnBack').click()
  await expect(control(app, 'btnLogout')).toContainText('登出')

  await control(app, 'btnLogout').click()
  await expect(app.getByTestId('txtEmail')).toHaveCount(1)
  await expect(app.getByText('學生登入')).toBeVisible()
})

test('a member changes picture and details, and hears when the session has gone', async ({ app, market }) => {
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  const edit = () => app.getByRole('button', { name: 'My Profile' }).filter({ visible: true }).click()
  await edit()
  market.answers({ 'picture.pick': 'pictures/slides/2.jpg' })
  await text(app, 'Update profile picture').click()
  await control(app, 'btn_choose_from_library').click()
  await control(app, 'btnDone').click()
  const page = screen(app, 'EditProfile')
  await page.getByPlaceholder('Mobile').fill('9123 456')
  await control(app, 'btnUpdate').click()
  await expect(text(app, 'Please input 8-digit phone number')).toBeVisible()
  await page.getByPlaceholder('Mobile').fill('9123 4567')
  await control(app, 'btnUpdate').click()
  await app.getByRole('button', { name: 'Ok' }).click()
  expect(market.sent('updateProfile')).toMatchObject([{ phone: '91234567', dob: '2008-05-14', gender: '1' }])
  await expect(screen(app, 'StudentNavigator').locator(`img[src$="${market.world.uploads[0].path}"]`)).toBeVisible()

  // The message comes a second later. Its "Ok" leads nobody away who has gone on meanwhile.
  await edit()
  await app.clock.install()
  await app.clock.pauseAt(Date.now() + 10_000) // by less than the app waits for a reply
  await control(app, 'btnUpdate').click()
  await control(app, 'btnBack').click()
  await control(app, 'btnSetting').click()
  await control(app, 'btnEditPassword').click()
  await app.clock.resume()
  await text(app, 'Ok').click()
  await expect(screen(app, 'EditPassword')).toBeVisible()
  await control(app, 'btnBack').click()
  await control(app, 'btnBack').click()

  await edit()
  market.refuse('updateProfile', '', API_LOST_SESSION)
  await control(app, 'btnUpdate').click()
  await expect(text(app, 'Your session has expired')).toBeVisible()
  await text(app, 'Ok').click()
  await expect(control(app, 'txtEmail')).toBeVisible()
})

const noName = {
  first_name: 'FirstName',
  last_name: 'LastName',
  email: '',
  phone: '',
  gender: '',
  dob: '',
}
