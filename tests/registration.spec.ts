import type { Page } from '@playwright/test'
import { API_LOST_SESSION } from '@/api/codes'
import { passwordDigest } from '@/api/passwordDigest'
import { expect, test } from './app'
import { control, screen, signIn, text } from './steps'

const mei = { txtEmail: 'mei@kelvora.example', txtLastName: 'Ho', txtFirstName: 'Mei', txtPhone: '9123 4567' }

async function fill(app: Page, fields: Partial<typeof mei>, password = 'a secret ') {
  for (const [field, typed] of Object.entries(fields)) await control(app, field).fill(typed)
  for (const place of [0, 1]) await control(app, 'txtPassword').nth(place).fill(password)
}

test('a stranger registers on the way to a course, and comes back to it as a member', async ({ app, market }) => {
  market.send('link', { url: 'kelvoraapp://share?q=detail&id=6' })
  await control(app, 'btnSignup').click()
  await control(app, 'btEmailRegister').click()
  await control(app, 'btnRegister').click()
  await expect(text(app, 'Please input first name')).toBeVisible()
  await fill(app, { ...mei, txtEmail: 'alex@kelvora.example' })
  await control(app, 'btnRegister').click()
  await expect(text(app, 'Please accept Terms and Condition and Privacy Policy')).toBeVisible()
  expect(market.sent('checkUserExist')).toEqual([])
  await control(app, 'chkAgree').click()
  await control(app, 'btnRegister').click()
  await expect(text(app, 'This e-mail already has an account. Please sign in.')).toBeVisible()
  await control(app, 'txtEmail').fill(mei.txtEmail)
  await control(app, 'btnRegister').click()

  await text(app, 'Music').click()
  await text(app, 'Kowloon').click()
  await control(app, 'lstDistrict_Kwun_Tong').click()
  await control(app, 'lstDistrict_All_Kowloon').click()
  market.refuse('register', 'Not now')
  await control(app, 'btnDone').click()
  await expect(text(app, 'Not now')).toBeVisible()
  await text(app, 'Ok').click()
  market.restore('register')
  await control(app, 'btnDone').click()
  await expect(screen(app, 'RegisterCourseStudent')).toBeVisible()
  await expect(control(app, 'txtFirstName')).toHaveValue('Mei')
  expect(market.sent('register')[1]).toMatchObject({
    type: 1,
    phone: '91234567',
    password: passwordDigest('a secret '),
    category_interest: '["3"]',
    district_interest: '["150"]',
  })
  await control(app, 'btnBack').click()
  await expect(screen(app, 'CourseDetailStudent')).toBeVisible()
})

test('a student opens a company’s account, and stays signed in on both sides', async ({ app, market }) => {
  await control(app, 'ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await control(app, 'btnSwitch').click()
  await control(app, 'btEmailRegister').click()
  await expect(control(app, 'txtPhone')).toHaveValue(/\d{8}/)
  await control(app, 'chkCompanyUser').click()
  await fill(app, { ...mei, txtLastName: 'Bright Minds Ltd' })
  await control(app, 'chkAgree').click()
  await control(app, 'btnRegister').click()
  await expect(text(app, 'Registration Successful')).toBeVisible()
  await control(app, 'btnCourseManagement').click()
  await expect(text(app, /Bright Minds Ltd/)).toBeVisible()
  const [{ token, ...company }] = market.sent('register')
  expect(company).toMatchObject({ type: '2', teacher_type: '1', last_name: 'Bright Minds Ltd', first_name: 'Mei' })

  // The member goes on with the newest session on both sides.
  market.world.sessions = market.world.sessions.filter(session => session.token !== token)
  await control(app, 'btnSwitch').click()
  await expect(control(app, 'HomeStudent')).toHaveAttribute('aria-selected', 'true')
  await control(app, 'ProfileStudent').click()
  await expect(text(app, /Alex Wong/)).toBeVisible()
  await expect(control(app, 'btnMyStamp')).toHaveText('My Stamps26')
})

test('one press opens an account, also when the session of the other side has ended', async ({ app, market }) => {
  await control(app, 'ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await control(app, 'btnSwitch').click()
  await control(app, 'btEmailRegister').click()
  await fill(app, mei)
  await control(app, 'chkAgree').click()
  market.world.sessions = []
  await control(app, 'btnRegister').click()
  await expect(text(app, 'Registration Successful')).toBeVisible()
})

test('a referral link fills in its code, and a session that has ended is told once', async ({ app, market }) => {
  await control(app, 'ProfileStudent').click()
  await text(app, 'Login as Tutor').click()
  await expect(text(app, 'Login as Student')).toBeVisible()
  await signIn(app, 'karen@kelvora.example')
  await expect(control(app, 'btnLogout')).toBeVisible()
  market.send('link', { url: 'kelvoraapp://share?q=referralCodeStudent&id=JOYC202' })
  await expect(screen(app, 'RegisterStudent').getByPlaceholder('Referral Code')).toHaveValue('JOYC202')
  await expect(control(app, 'txtLastName')).toHaveValue('Karen Chan')
  await fill(app, mei)
  await control(app, 'chkAgree').click()
  market.refuse('checkUserExist', 'Signed out', API_LOST_SESSION)
  await control(app, 'btnRegister').click()
  await expect(text(app, 'Signed out')).toBeVisible()
  market.restore('checkUserExist')
  await control(app, 'btnRegister').click()
  await control(app, 'btnDone').click()
  await expect(control(app, 'HomeStudent')).toBeVisible()
  expect(market.sent('checkUserExist')[1]).not.toHaveProperty('referral_code')
  expect(market.sent('register')).toMatchObject([{ referral_code: 'JOYC202', token: '', district_interest: '[]' }])
})

test('a referral link brings its code to a registration that was begun, and takes nothing from it', async ({
  app,
  market,
}) => {
  market.refuse('logOut', 'Not now')
  await control(app, 'ProfileStudent').click()
  await control(app, 'btEmailRegister').click()
  await fill(app, mei)
  await control(app, 'chkAgree').click()
  await control(app, 'btnRegister').click()
  await text(app, 'Music').click()
  market.send('link', { url: 'kelvoraapp://share?q=referralCodeStudent&id=JOYC202' })
  await expect(app.getByPlaceholder('Referral Code')).toHaveValue('JOYC202')
  await expect(control(app, 'txtLastName')).toHaveValue(mei.txtLastName)
  await control(app, 'btnRegister').click()
  await control(app, 'btnDone').click()
  await expect(control(app, 'btnLogout')).toBeVisible()
  expect(market.sent('register')).toMatchObject([{ referral_code: 'JOYC202', category_interest: '["3"]' }])
})

test("who has a friend's link open and takes Facebook has its name, and the friend's code", async ({ app, market }) => {
  market.answers({ 'facebook.me': { id: 'fb-mei', first_name: 'Mei', last_name: 'Ho' } })
  market.send('link', { url: 'kelvoraapp://share?q=referralCodeStudent&id=JOYC202' })
  await control(app, 'hasAccount').click()
  await control(app, 'btFacebookRegister').click()
  await control(app, 'chkAgree').click()
  await control(app, 'btnRegister').click()
  await control(app, 'btnDone').click()
  const account = { last_name: 'Ho', first_name: 'Mei', referral_code: 'JOYC202' }
  await expect.poll(() => market.sent('loginFacebook')).toMatchObject([account])
})

test("a friend's link that comes at the first start keeps its code while somebody looks at the sign-in", async ({
  page,
  market,
}) => {
  await page.goto('/')
  await expect(screen(page, 'LoginStudent')).toBeVisible()
  market.send('link', { url: 'kelvoraapp://share?q=referralCodeStudent&id=JOYC202' })
  await control(page, 'hasAccount').click()
  await expect(screen(page, 'LoginStudent')).toBeVisible()
  await control(page, 'btnBack').click()
  await expect(page.getByPlaceholder('Referral Code')).toHaveValue('JOYC202')
})

test('a student registers with Facebook, which knows the name', async ({ app, market }) => {
  market.answers({ 'facebook.me': { id: 'fb-mei', first_name: 'Mei', last_name: 'Ho' } })
  await control(app, 'ProfileStudent').click()
  await control(app, 'btFacebookRegister').click()
  await expect(control(app, 'txtLastName')).toHaveValue('Ho')
  await expect(control(app, 'txtLastName')).not.toBeEditable()
  await expect(control(app, 'txtPassword')).toBeHidden()
  await control(app, 'chkAgree').click()
  await control(app, 'btnRegister').click()
  market.refuse('loginFacebook', 'Not now')
  await control(app, 'btnDone').click()
  await text(app, 'Ok').click()
  market.restore('loginFacebook')
  await control(app, 'btnDone').click()
  await expect(text(app, /Mei Ho/)).toBeVisible()
  const identity = { facebook_id: 'fb-mei', facebook_token: 'facebook-token', avatar_link: '' }
  expect(market.sent('loginFacebook')[1]).toMatchObject({ ...identity, type: '1', category_interest: '[]' })
})

test('preferences can be changed once all of them have come', async ({ app, market }) => {
  await control(app, 'ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await control(app, 'btnSetting').click()
  market.refuse('getListRegion', 'No districts today')
  await control(app, 'btnMyReferences').click()
  await text(app, 'No districts today').first().waitFor() // the page says so, and a message a second later
  await expect(control(app, 'btnUpdate')).toBeHidden()
  await text(app, 'Ok').click()
  market.restore('getListRegion')
  await control(app, 'btnBack').click()

  await control(app, 'btnMyReferences').click()
  await text(app, 'Art').click()
  await control(app, 'btnUpdate').click()
  await text(app, 'Ok').click()
  await expect(control(app, 'btnLogout')).toBeVisible()
  const saved = { category_interest: '["1","4","8"]', district_interest: '["150","102"]' }
  expect(market.sent('updateFavour')).toMatchObject([saved])

  // Who has never chosen anything may have no record of it.
  market.reply('getInterest', {})
  await control(app, 'btnSetting').click()
  await control(app, 'btnMyReferences').click()
  await text(app, 'Art').click()
  await control(app, 'btnUpdate').click()
  await text(app, 'Ok').click()
  expect(market.sent('updateFavour')[1]).toMatchObject({ category_interest: '["8"]', district_interest: '[]' })
})
