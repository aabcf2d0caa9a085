import type { Page } from '@playwright/test'
import { newTeacher, PASSWORD } from '@/dev/market/members'
import { md5 } from '@/dev/market/values'
import { expect, test } from './app'
import { control, screen, signIn, text } from './steps'

async function asTutor(app: Page, email = 'karen@kelvora.example') {
  await control(app, 'ProfileStudent').click()
  await text(app, 'Login as Tutor').click()
  await expect(text(app, 'Login as Student')).toBeVisible()
  await signIn(app, email)
  await expect(control(app, 'btnManageMyCV')).toBeVisible()
}
async function choose(app: Page, id: string, name: string) {
  await control(app, id).click()
  await app.getByRole('dialog').getByRole('radio', { name, exact: true }).click()
}

test('a new tutor comes from the home page to the course form by way of all that is missing', async ({
  app,
  market,
}) => {
  const names = { firstName: 'Nina', lastName: 'Au', email: 'nina@kelvora.example' }
  market.world.teachers.push(newTeacher('901', { ...names, password: md5(PASSWORD) }))
  await asTutor(app, names.email)
  await control(app, 'HomeTeacher').click()
  await control(app, 'btnIntro').click()
  await expect(text(app, 'Open your class in minutes')).toBeVisible()
  await control(app, 'btnCloseIntro').click()
  await control(app, 'btnCreateCourse').click()

  await control(app, 'radCourseTypesItem0').click()
  await choose(app, 'sltTimeSlots', '4')
  await expect(control(app, 'btnCreateNow')).toBeVisible()
  await control(app, 'radCourseTypesItem2').click()
  await expect(control(app, 'btnCreateNow')).toBeHidden()
  await choose(app, 'sltTimeSlots', '1')
  market.refuse('getListBank')
  await control(app, 'btnCreateNow').dblclick()
  await expect(screen(app, 'CreateCourseAccountVerification')).toBeVisible()
  // One of several lessons to choose from, of which there is one, has a type of its own.
  expect(market.sent('setCreateCourseFreeInfo')).toMatchObject([
    { course_type_id: '3', table_price_regular_course_id: '1' },
  ])

  await text(app, 'Ok').click()
  market.restore('getListBank')
  await control(app, 'btnUpdatePayment').click()
  await expect(text(app, 'Please select a image')).toBeVisible()
  market.answers({ 'picture.pick': 'pictures/slides/2.jpg' })
  await control(app, 'btnAddImage').click()
  await control(app, 'btn_take_photo').click()
  await control(app, 'btnDone').click()
  await choose(app, 'sltPaymentAccount', 'Bank transfer')
  await choose(app, 'sltBank', 'Jubilee Bank')
  await control(app, 'txtBankAccount').fill('Nina-Au 3')
  await control(app, 'txtAccountInformation').fill('012-345 67.8')
  await control(app, 'btnUpdatePayment').click()
  await expect(text(app, 'Please agree with the terms and conditions')).toHaveCount(1)
  for (const consent of ['checkOne', 'chkTwo', 'chkThree']) await control(app, consent).click()
  // All that was typed outlives a line that is away for a while.
  await app.context().setOffline(true)
  await control(app, 'btnUpdatePayment').click()
  await text(app, 'Ok').click()
  await app.context().setOffline(false)
  market.lose('updateBankInfo')
  market.refuse('getListResumes')
  const asked = market.sent('getListResumes').length
  await control(app, 'btnUpdatePayment').click()
  await text(app, 'Ok').click()
  expect(market.sent('getListResumes').length - asked).toBeLessThan(5)
  market.restore('getListResumes')
  await control(app, 'btnUpdatePayment').click()

  await control(app, 'txtTutorName').fill('Miss Nina')
  await control(app, 'txtExperienceDesc').fill('Piano for children')
  await control(app, 'txtExperienceYear').fill('6')
  await control(app, 'btnSubmit').click()
  await expect(control(app, 'sltDate_0')).toBeVisible()
  await expect(control(app, 'sltDate_1')).toHaveCount(0)
  expect(market.world.teacher('901')).toMatchObject({
    hasProof: true,
    payout: { method: '1', bankId: '4', account: '012-345678', holder: 'NinaAu ' },
  })

  // Nothing is missing any more.
  await control(app, 'btnBack').click()
  await text(app, 'Yes').click()
  const plans = market.world.plans.length
  market.lose('setCreateCourseFreeInfo')
  await control(app, 'btnCreateNow').click()
  await text(app, 'Ok').click()
  await control(app, 'btnCreateNow').click()
  await expect(screen(app, 'CreateCourseFillDetail')).toBeVisible()
  expect(market.world.plans).toHaveLength(plans + 1)
})

test("a tutor isn't asked for what the server has, and what it didn't answer is asked for by the press that needs it", async ({
  app,
  market,
}) => {
  market.refuse('getListResumes')
  market.refuse('getListImageType')
  await asTutor(app)
  await control(app, 'CreateCourse').click()
  market.refuse('getCourseTypeAndPriceById')
  await control(app, 'radCourseTypesItem2').click()
  await text(app, 'Ok').click()
  market.restore('getCourseTypeAndPriceById')
  await control(app, 'radCourseTypesItem2').click()
  await choose(app, 'sltTimeSlots', '1')
  await control(app, 'btnCreateNow').click()
  await text(app, 'Ok').click()
  expect(market.sent('setCreateCourseFreeInfo')).toEqual([])
  market.restore('getListResumes')
  await control(app, 'btnCreateNow').click()

  await control(app, 'btnNext').click()
  await text(app, 'Ok').click()
  await expect(control(app, 'btnAddImage0')).toHaveCount(0)
  market.restore('getListImageType')
  await control(app, 'btnNext').click()
  await expect(control(app, 'btnAddImage0')).toBeVisible()
})

test('a class that is changed or listed anew keeps its details through the steps before the form', async ({
  app,
  market,
}) => {
  await asTutor(app)
  market.world.teacher('101').hasProof = false
  await control(app, 'CreateCourse').click() // hears of every plan, too
  await control(app, 'CourseTeacher').click()
  await text(app, 'Homework club').click()
  await control(app, 'btnEdit').click()

  // What is on file already is neither asked for nor written over.
  await expect(control(app, 'btnAddImage')).toBeVisible()
  await expect(control(app, 'sltPaymentAccount')).toHaveCount(0)
  market.answers({ 'picture.pick': 'pictures/slides/2.jpg' })
  await control(app, 'btnAddImage').click()
  await control(app, 'btn_take_photo').click()
  await control(app, 'btnDone').click()
  for (const consent of ['checkOne', 'chkTwo', 'chkThree']) await control(app, consent).click()
  await app.route('**/update_bank_info.json', request => request.abort(), { times: 1 })
  await control(app, 'btnUpdatePayment').click()
  await text(app, 'Ok').click()
  await control(app, 'btnUpdatePayment').click()
  await expect(text(app, 'Edit Course')).toBeVisible()
  await expect(screen(app, 'CreateCourseFillDetail').locator('input, textarea').nth(1)).toHaveValue('Homework club')
  await expect(app.getByTestId('screen-CreateCourseFillDetail')).toHaveCount(1)
  expect(market.world.teacher('101').payout.account).toBe('012-101-456789')
})

test("a class has its tutor's note, a lower price that students see, and an end that they hear of", async ({
  app,
  market,
}) => {
  await asTutor(app)
  await control(app, 'CourseTeacher').click()
  await text(app, 'Homework club').click()
  await control(app, 'btnNote').click()
  await app.getByRole('dialog').getByRole('textbox').fill('Bring chalk')
  // It stays in its dialog until the server has it.
  await app.route('**/update_teacher_note.json', request => request.abort(), { times: 1 })
  await text(app, 'Submit').click()
  await text(app, 'Ok').click()
  await control(app, 'btnNote').click()
  await text(app, 'Submit').click()
  await text(app, 'Ok').click()
  await expect(control(app, 'btnNote')).toHaveText('Bring chalk')

  await control(app, 'btnPromote').click()
  await expect(text(app, '3 / 64')).toBeVisible()
  for (const [typed, answer] of [
    ['abc', 'Please input price'],
    ['120', 'price change must lower than original price'],
  ]) {
    await control(app, 'txtAdjustPrice').fill(typed)
    await control(app, 'btnConfirm').click()
    await expect(text(app, answer)).toBeVisible()
  }
  await control(app, 'txtAdjustPrice').fill('99.')
  await control(app, 'btnConfirm').click()
  await text(app, 'Adjust Price Success').waitFor()
  await control(app, 'btnExit').click()
  market.send('link', { url: 'kelvoraapp://share?q=detail&id=17' })
  await expect(screen(app, 'CourseDetailStudent').getByText('$99/1 Lesson(s)')).toBeVisible()
  await control(app, 'btnBack').click()

  await text(app, 'Homework club').click()
  // The page knows no less when the tutor comes back to it from a chat.
  await control(app, 'btnContact').first().click()
  await text(app, 'Detail').click()
  await control(app, 'btnCancelClass').click()
  await text(app, 'Submit').click()
  await expect(text(app, 'Please input cancellation reason')).toBeVisible()
  await app.getByRole('dialog').getByRole('textbox').fill('No classroom')
  // Without a line the page can still be read, and what was typed stays.
  await app.context().setOffline(true)
  await text(app, 'Submit').click()
  await text(app, 'Ok').click()
  await expect(control(app, 'btnCancelClass')).toBeDisabled()
  await app.context().setOffline(false)
  await control(app, 'btnAskAgain').click()
  await control(app, 'btnCancelClass').click()
  await text(app, 'Submit').click()
  await text(app, 'Ok').click()
  await expect(app.getByTestId('screen-CourseDetailTeacher')).toHaveCount(0)
  expect(market.world.notifications.at(-1)?.text.eng).toBe('Homework club: No classroom')
})

test('a plan that was paid for in the wallet app leads on to its form, also in an app that was closed meanwhile', async ({
  app,
  market,
}) => {
  const plan = { teacher_purchase_plan_transaction_id: '900', course_type_id: '1', max_lession_can_open_each_class: 3 }
  await asTutor(app)
  await app.addInitScript(begun => {
    const saved = JSON.parse(localStorage.getItem('persistStore/root') ?? '{}')
    localStorage.setItem('persistStore/root', JSON.stringify({ ...saved, savePaymentTemp: { info: { plan: begun } } }))
  }, plan)
  await app.reload()
  await expect(control(app, 'HomeTeacher')).toBeVisible()
  market.reply('create_course_success', { ...plan, payment_receipt: '900' })
  market.refuse('checkExistPaymentMethod')
  market.send('link', { url: 'kelvoraapp://create_course_success?id=900' })
  await text(app, 'Ok').click()
  await expect(text(app, 'Upload Business Registration / HKID')).toHaveCount(0)
  market.restore('checkExistPaymentMethod')
  await control(app, 'btnUpdatePayment').click()
  await expect(screen(app, 'CreateCourseFillDetail').getByText('Payment')).toBeVisible()
  await expect(control(app, 'sltDate_2')).toBeVisible()
})
