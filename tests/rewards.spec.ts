import type { Page } from '@playwright/test'
import { API_LOST_SESSION } from '@/api/codes'
import { expect, test } from './app'
import { control, screen, signIn, text } from './steps'

async function openStamps(app: Page) {
  await control(app, 'ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await control(app, 'btnMyStamp').click()
  await expect(control(app, 'txtStamps')).toHaveText('26')
}
const openGift = async (app: Page, name: string) => {
  await app.getByRole('tab', { name: 'Free Gift' }).filter({ visible: true }).click()
  await app.getByRole('link', { name }).filter({ visible: true }).click()
}

test('stamps buy a gift once, and its coupon is found again', async ({ app, market }) => {
  await openStamps(app)
  await openGift(app, 'Redeem Now: Sketchbook and pencils')
  const gift = screen(app, 'GiftDetailsStudent')
  await expect(gift.getByText('60 days remaining')).toBeVisible()
  await control(app, 'IncreaseButton').click()
  await control(app, 'IncreaseButton').click()
  await expect(control(app, 'txtQuantity')).toHaveText('2')
  await expect(control(app, 'txtStamps')).toHaveText('x 24')
  await expect(control(app, 'btnRedeem')).toBeHidden()
  await control(app, 'sltPlace').click()
  await app.getByRole('radio', { name: /Johnston Road/ }).click()

  market.world.students.find(({ id }) => id === '201')!.stamps = 23
  market.refuse('getFreeGiftRedeem', 'The shop is closed')
  await control(app, 'btnRedeem').click()
  await text(app, 'Ok').click()
  await text(app, 'The shop is closed').waitFor()
  await text(app, 'Ok').click()
  await expect(control(app, 'btnRedeem')).toHaveText('Insufficient stamp')
  await control(app, 'DecreaseButton').click()
  await expect(control(app, 'btnRedeem')).toHaveText('Redeem Now')

  market.restore('getFreeGiftRedeem')
  const release = market.hold('getFreeGiftRedeem')
  await control(app, 'btnRedeem').click()
  await text(app, 'Ok').click()
  await expect(control(app, 'btnRedeem')).toBeDisabled()
  release()
  await expect(screen(app, 'RedeemSuccessStudent')).toBeVisible()
  const [{ coupon }] = market.world.redemptions.slice(-1)
  await expect(control(app, 'txtCoupon')).toHaveText(coupon)
  await control(app, 'btnContinue').click()
  await expect(control(app, 'txtStamps')).toHaveText('11')

  await text(app, 'Redeem History').click()
  await openGift(app, 'Redeemed: Milk tea and pineapple bun')
  await expect(control(app, 'txtCoupon')).toHaveText('Redeemed')
  await control(app, 'btnBack').click()
  await app.getByRole('link', { name: 'Details: Sketchbook and pencils' }).filter({ visible: true }).click()
  await expect(control(app, 'txtCoupon')).toHaveText(coupon)
  await expect(control(app, 'IncreaseButton')).toBeHidden()
  // A link to another gift finds this page open.
  market.send('link', { url: 'kelvoraapp://share?q=freeGift&id=4' })
  await expect(gift.getByText('Canvas tote bag').first()).toBeVisible()
  expect(market.sent('getFreeGiftRedeem')).toMatchObject([{ freegift_qty: 2 }, { freegift_qty: 1 }])
})

test('nobody redeems a gift twice who leaves its page, or whose line breaks', async ({ app, market }) => {
  await openStamps(app)
  const open = async (name: string) => {
    await openGift(app, `Redeem Now: ${name}`)
    await control(app, 'sltPlace').click()
    await app.getByRole('radio').last().click()
  }
  const redeem = async () => {
    const sent = market.next('getFreeGiftRedeem')
    await control(app, 'btnRedeem').click()
    await text(app, 'Ok').click()
    await sent
  }
  const release = market.hold('getFreeGiftRedeem')
  await open('Sketchbook and pencils')
  await redeem()
  await control(app, 'btnBack').click()
  await open('Sketchbook and pencils')
  await expect(control(app, 'btnRedeem')).toBeDisabled()
  await control(app, 'btnBack').click()
  await expect(control(app, 'txtStamps')).toHaveText('26')
  release()
  await expect(control(app, 'txtStamps')).toHaveText('14')
  await openGift(app, 'Redeem Now: Sketchbook and pencils')
  await expect(control(app, 'txtCoupon')).toBeVisible()
  await control(app, 'btnBack').click()

  const breakOff = market.hold('getFreeGiftRedeem')
  await open('Afternoon tea for two')
  await redeem()
  market.lose('getFreeGiftRedeem')
  market.refuse('getFreeGiftDetail')
  breakOff()
  await text(app, 'Ok').click()
  await expect(control(app, 'btnAskAgain')).toBeVisible()
  await expect(control(app, 'btnRedeem')).toBeDisabled()
  expect(market.sent('getFreeGiftRedeem')).toHaveLength(2)
})

test('whoever came to a gift by a link gets away from its coupon', async ({ app, market }) => {
  await control(app, 'ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await expect(control(app, 'btnMyStamp')).toBeVisible()
  market.send('link', { url: 'kelvoraapp://share?q=freeGift&id=5' })
  await control(app, 'sltPlace').click()
  await app.getByRole('radio').last().click()
  await control(app, 'btnRedeem').click()
  await text(app, 'Ok').click()
  await control(app, 'btnContinue').click()
  await expect(control(app, 'txtStamps')).toHaveText('18')
  await control(app, 'btnBack').click()
  await expect(control(app, 'btnMyStamp')).toHaveText('My Stamps18')
})

test('stamps buy a place in a class; whoever signs in next sees stamps of their own', async ({ app, market }) => {
  await openStamps(app)
  await text(app, /Watercolour/).click()
  await text(app, 'Redeem').click()
  await control(app, 'btnSignUpNow').click()
  await expect(text(app, /Course successfully redeemed!/)).toBeVisible()
  await control(app, 'btnExit').click()
  await control(app, 'btnMyStamp').click()
  await expect(control(app, 'txtStamps')).toHaveText('8')

  market.refuse('getFreeGiftDetail', '', API_LOST_SESSION)
  await openGift(app, 'Redeem Now: Canvas tote bag')
  await signIn(app, 'joyce@kelvora.example')
  await control(app, 'ProfileStudent').click()
  await control(app, 'btnMyStamp').click()
  await expect(control(app, 'txtStamps')).toHaveText('9')
})

test('a student reads payments and refunds, each refund with its own amounts', async ({ app, market }) => {
  market.reply('getStudentCancelList', [
    {
      course_title: 'Cello',
      class_code: 'KV1',
      action_time: '',
      price: '180',
      payme: 0,
      paypal: 0,
      stripe: '80.00',
      wallet: 100,
    },
  ])
  await control(app, 'ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await control(app, 'btnTransactionHistory').click()
  await expect(control(app, 'txtPrice0')).toHaveText('Paid HK$2600')
  expect(market.sent('getListTransactionHistoryEnrolCourse')).toMatchObject([{ status: '1' }])
  await app.getByRole('tab', { name: 'Paid Failed' }).click()
  await expect(text(app, 'Paid Failed HK$130')).toBeVisible()
  await app.getByRole('tab', { name: 'Refund Record' }).click()
  await expect(text(app, 'Refunded to Stripe HK$80')).toBeVisible()
  await expect(text(app, 'Refunded to Account Balance HK$ 100')).toBeVisible()
})

test('a tutor reads what has been paid and what is to come, and changes the account for it', async ({
  app,
  market,
}) => {
  await control(app, 'ProfileStudent').click()
  await text(app, 'Login as Tutor').click()
  await expect(text(app, 'Login as Student')).toBeVisible()
  await signIn(app, 'karen@kelvora.example')
  await control(app, 'btnTransactions').click()
  await text(app, 'HK$5200').click()
  const lesson = app.getByRole('button', { name: /Primary maths olympiad/ }).filter({ visible: true })
  await lesson.click()
  await expect(text(app, 'Jason Yip')).toBeVisible()
  await lesson.click()
  await expect(text(app, 'Jason Yip')).toBeHidden()
  await control(app, 'btnBack').click()
  await control(app, 'btnBack').click()

  market.reply('getIncomeProcessing', [])
  await control(app, 'btnIncome').click()
  await expect(screen(app, 'IncomeProcessingTeacher').getByText('No record')).toBeVisible()
  await control(app, 'btnBack').click()

  await control(app, 'btnSetting').click()
  const release = market.hold('getListBank')
  await text(app, 'Payment Method').click()
  await control(app, 'txtBankAccount').fill('陳 Karen Chan-9')
  await control(app, 'txtAccountInformation').fill('')
  release()
  await expect(control(app, 'sltBank')).toHaveText('Victoria Bank')
  await control(app, 'btnUpdate').click()
  await expect(text(app, 'Please input bank account number')).toBeVisible()
  await control(app, 'txtAccountInformation').fill('012-345 678')
  market.refuse('setPaymentSetting', 'The bank does not know this account')
  await control(app, 'btnUpdate').click()
  await expect(text(app, 'The bank does not know this account')).toBeVisible()
  market.restore('setPaymentSetting')
  const profile = market.next('getProfile')
  await control(app, 'btnUpdate').click()
  await text(app, 'Ok').click()
  await profile
  await expect(screen(app, 'SettingTeacher')).toBeVisible()
  expect(market.sent('setPaymentSetting').at(-1)).toMatchObject({
    payment_id: '1',
    bank_id: '1',
    bank_account: ' Karen Chan',
    bank_information: '012-345 678',
  })
})
