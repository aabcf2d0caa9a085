import type { Page } from '@playwright/test'
import { expect, test } from './app'
import { control, signIn, text } from './steps'

/** No button leads to these pages, but a way back to one does that was saved before the sign-in. */
async function comeBackTo(app: Page, lastScreen: { screen: string; params?: object }) {
  const saved = JSON.stringify({ saveLastScreen: { lastScreen } })
  await app.addInitScript(text => localStorage.setItem('persistStore/root', text), saved)
  await app.reload()
  await signIn(app, 'alex@kelvora.example')
}
async function choose(app: Page, field: string, option: string) {
  await control(app, field).click()
  await app.getByRole('radio', { name: option, exact: true }).click()
}

test('a student tells of a class', async ({ app, market }) => {
  await comeBackTo(app, { screen: 'SubmitForm' })
  await control(app, 'btnSubmit').click()
  await expect(text(app, 'Please select district')).toBeVisible()
  await expect(text(app, 'Please select a image')).toBeHidden()

  const typed = {
    txtSchool: 'Harbour School',
    txtAddress: '1 Pier Road',
    txtCourseTitle: 'Rowing',
    txtPhone: '9123-45 67',
    txtEmail: 'a@b',
  }
  for (const [field, words] of Object.entries(typed)) await control(app, field).fill(words)
  await choose(app, 'sltRegion', 'Kowloon')
  await choose(app, 'sltDistrict', 'Kwun Tong')
  await choose(app, 'sltCategory', 'Sports')
  await choose(app, 'sltNoOfLesson', '20')
  await control(app, 'sltDate').click()
  await control(app, 'btnConfirm').click()
  await expect(text(app, 'Invalid email format')).toBeVisible()
  await control(app, 'txtEmail').fill('a@b.hk')
  await choose(app, 'sltRegion', 'Hong Kong Island')
  await control(app, 'btnSubmit').click()
  await expect(text(app, 'Please select district')).toBeVisible()
  await choose(app, 'sltDistrict', 'Wan Chai')
  await control(app, 'btnSubmit').click()
  await expect(text(app, 'Please select a image')).toBeVisible()
  market.answers({ 'picture.pick': 'pictures/slides/2.jpg' })
  await control(app, 'btnAddImage').click()
  await control(app, 'btn_choose_from_library').click()
  await control(app, 'btnDone').click()
  await control(app, 'btnSubmit').click()
  await expect(text(app, 'Thanks for your sharing')).toBeVisible()
  expect(market.sent('submitForm')).toMatchObject([{ phone: '91234567', no_of_lession: '20', number_pic: '1' }])
  await control(app, 'btnExit').click()
  await expect(control(app, 'HomeStudent')).toBeVisible()
})

test('a student reports a class of a private course, once', async ({ app, market }) => {
  const venue = { course_class_id: '1002', code: 'KV27002', value: '1002', label: 'Kowloon - Mong Kok' }
  const course = { course_title: 'DSE English writing', course_type_id: '2', CourseClass: [venue] }
  await comeBackTo(app, { screen: 'ReportACourseStudent', params: course })
  const report = async (answer: string) => {
    await control(app, 'btnSubmitReport').click()
    await text(app, answer).waitFor()
    await text(app, 'Ok').click()
  }
  await report('Please select class')
  await choose(app, 'sltClass', venue.label)
  await report('Please select a reason')
  await control(app, 'reportType').click()
  await app.getByRole('radio').nth(1).click()
  await report('Please input content')
  await control(app, 'reportDesc').fill('The room was locked')
  market.refuse('studentFeedbackClass', 'Not now')
  await report('Not now')
  market.restore('studentFeedbackClass')
  await control(app, 'btnSubmitReport').click()
  await expect(text(app, 'We will look into it soon')).toBeVisible()
  expect(market.world.reports).toMatchObject([{ studentId: '201', classId: '1002' }])
  market.send('back', {})
  await expect(control(app, 'HomeStudent')).toBeVisible()
  await expect(app.getByTestId('btnSubmitReport')).toHaveCount(0)
})
