import dayjs from 'dayjs'
import { device } from '@/app/platform/device'
import { phone } from './phone'
import { startApp, type StartedApp } from './startApp'

let app: StartedApp
beforeAll(async () => {
  app = await startApp()
})

test('a student finds a course, pays for it and gives it back', async () => {
  await app.signIn('alex@kelvora.example')
  await app.press('btSearchBar')
  await app.type('keywordSearch', 'swim')
  await app.press('btnSearch1')
  await app.press('Freestyle swimming clinic')
  await app.press('btnSignup')
  await app.press('radDoNotRedeem')
  await app.press('btnPayment2')
  await app.press('btnSignUpNow')
  phone.card = 'entered'
  await app.press('btnCard')
  await app.press('btnSuccess')
  for (const course of ['Freestyle swimming clinic', 'Homework club']) {
    await app.press('Cancel class')
    await app.agree(course)
    await app.agree('refund')
  }
  expect(app.market.sent('studentCancelClass')).toMatchObject([
    { course_class_id: '1007' },
    { course_class_id: '1018' },
  ])
})

const typed = {
  txtTitleEnglish: 'Zebra drawing',
  txtTitleChinese: '斑馬',
  txtAddress: '1 Nathan Road',
  txtVacancy: '6',
  txtMinClasses: '1',
  txtPrice: '90',
  txtDescription: 'Stripes',
}
const chosen = {
  sltRegion: 'Kowloon',
  sltDistrict: 'Yau Tsim Mong',
  sltCategory: 'Art',
  sltApproveMethod: 'Approve at once',
  sltIsSwapClass: 'No swaps',
}
const ticked = { sltLanguage: 'English', ageGroup: '6 - 11' }

test('a tutor publishes a class with a picture, a date and typed times, and checks a student in', async () => {
  await app.open('LoginTeacher')
  await app.signIn('karen@kelvora.example')
  await app.press('CreateCourse')
  await app.press('radCourseTypesItem2')
  await app.choose('sltTimeSlots', '1')
  await app.press('btnCreateNow')
  for (const [field, entry] of Object.entries(chosen)) await app.choose(field, entry)
  for (const [field, entry] of Object.entries(ticked)) {
    await app.press(field)
    await app.press(entry)
    await app.press('btnConfirm')
  }
  phone.moment = dayjs().add(1, 'month').startOf('day').toDate()
  await app.press('sltDate_0')
  if (device.isIos) {
    await app.report('onChange', { timestamp: +phone.moment, utcOffset: 480 })
    await app.press('btnDone')
  }
  for (const [field, text] of Object.entries(typed)) await app.type(field, text)
  await app.type('Time: From', '16')
  await app.type('Time: To', '17')
  await app.press('btnAddImage0')
  await app.press('btn_choose_from_library')
  await app.press('btnDone')
  await app.press('btnNext')
  await app.agree('Please preview', 'Publish')
  const { world } = app.market
  const course = world.courses.at(-1)!
  expect(course).toMatchObject({ title: { eng: 'Zebra drawing' }, pictures: { wide: expect.stringMatching(/./) } })
  expect(world.lessons.at(-1)!.start).toEqual(dayjs(phone.moment).hour(16).toDate())

  await app.press('btnSuccess')
  // The second press opens what can be done.
  await app.press('HomeTeacher')
  await app.press('HomeTeacher')
  await app.press('Class Roll Calling')
  await app.press('DSE Maths: exam sprint')
  await app.press('btnCheckIn')
  await app.agree('check in for this student', 'Ok')
  expect(world.enrolments[0]).toMatchObject({
    studentId: '201',
    checkedInLessonIds: expect.arrayContaining(['100104']),
  })
})
