import { API_LOST_SESSION } from '@/api/codes'
import { PASSWORD } from '@/dev/market/members'
import { expect, test } from './app'
import { control, screen, signIn, text } from './steps'

test('a student changes the password, and signs in with the new one', async ({ app, market }) => {
  const type = (label: string, words: string) =>
    screen(app, 'EditPassword').getByPlaceholder(label, { exact: true }).fill(words)
  const update = control(app, 'btnUpdate')

  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await control(app, 'btnSetting').click()
  await control(app, 'btnEditPassword').click()
  await type('New password', 'moonlight')
  await update.click()
  await expect(text(app, 'Please input current password')).toBeVisible()
  await expect(text(app, 'Please input confirm new password')).toBeVisible()

  await type('Current password', 'forgotten')
  await type('Confirm new password', 'moonlight')
  await update.click()
  await expect(text(app, 'The current password is wrong.')).toBeVisible()
  await type('Current password', PASSWORD)
  await expect(text(app, 'The current password is wrong.')).toBeHidden()
  await update.click()
  await expect(text(app, 'Your password has been changed.')).toBeVisible()
  await app.getByRole('button', { name: 'Ok' }).click()

  await control(app, 'btnLogout').click()
  await control(app, 'btnBack').click() // the home page greets strangers with the sign-in
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example', 'moonlight')
  await expect(control(app, 'btnLogout')).toBeVisible()

  await control(app, 'btnSetting').click()
  await control(app, 'btnEditPassword').click()
  for (const label of ['Current password', 'New password', 'Confirm new password']) await type(label, 'moonlight')
  market.refuse('updatePassword', '', API_LOST_SESSION)
  await update.click()
  await expect(control(app, 'txtEmail')).toBeVisible()
})
