import dayjs from 'dayjs'
import { classCode } from '@/dev/market/classes'
import { expect, test } from './app'
import { answered, control, drag, openPlan, screen, signIn, signInKaren, text } from './steps'

test('a visitor signs in to the classes and finishes one, once the server has agreed', async ({ app, market }) => {
  const finished = () =>
    market.world.enrolments.filter(({ studentId, status }) => studentId === '201' && status === '7').length
  const before = finished()
  // A place that was given back stands above the one that is left in the same lesson.
  const held = market.world.enrolments.find(row => row.studentId === '201' && row.classId === '1005')!
  market.world.enrolments.push({ ...held, id: '9001', status: '8' })
  await control(app, 'CourseStudent').click()
  await control(app, 'btnBack').click()
  await control(app, 'CourseStudent').click()
  await signIn(app, 'alex@kelvora.example')
  const history = control(app, 'btnCourseComplete')
  await expect(history).toHaveText(`Class Enrolment History (${before})`)

  const places = control(app, 'courseList')
    .getByRole('link')
    .filter({ hasText: classCode('1005') })
  await expect(places.first()).toHaveAccessibleName(/Cancelled/)
  await expect(places.last()).toHaveAccessibleName(/Confirmed/)
  const finish = places.getByText('Finish class')
  market.refuse('finishClass', 'The tutor has not been paid')
  await finish.click()
  await text(app, 'Yes').click()
  await text(app, 'The tutor has not been paid').waitFor()
  await text(app, 'Ok').click()

  market.restore('finishClass')
  await finish.click()
  await text(app, 'Yes').click()
  await expect(finish).toHaveCount(0)
  expect(finished()).toBe(before + 1)
  await expect(history).toHaveText(`Class Enrolment History (${before + 1})`)
  await control(app, 'CONFIRM').click()
  await expect(text(app, classCode('1005'))).toHaveCount(0)
  market.refuse('getListCourseClassWithStatusStudent', 'Not now')
  await control(app, 'ALL').click()
  await text(app, 'Not now').waitFor()
  market.restore('getListCourseClassWithStatusStudent')
  await text(app, 'Ok').click()
  await history.click()
  await expect(screen(app, 'ViewCompleteCourseStudent').getByTestId(/^txtPrice/)).toHaveCount(before + 1)
})

test('of several private lessons the one that the question names is given back, from the list and from its page', async ({
  app,
  market,
}) => {
  const { world } = market
  const [held] = world.enrolments.filter(row => row.studentId === '201' && row.classId === '1002' && row.status === '3')
  const { start, end, ...lesson } = world.lesson(held.lessonIds[0])
  for (const [id, days] of [
    ['9001', 1],
    ['9002', 2],
  ] as const) {
    const later = (at: Date) => dayjs(at).add(days, 'day').toDate()
    world.lessons.push({ ...lesson, id, start: later(start), end: later(end) })
    world.enrolments.push({ ...held, id, lessonIds: [id] })
  }
  await control(app, 'CourseStudent').click()
  await signIn(app, 'alex@kelvora.example')
  const cancelled = async (id: string) => {
    const day = dayjs(world.lesson(id).start).format('D/MM/YYYY')
    await expect(app.getByRole('alertdialog')).toHaveText(new RegExp(`${classCode('1002')}\\s${day} [^/]+$`))
    await text(app, 'Yes').click()
    await text(app, 'Ok').click()
    expect(world.enrolment(id).status).toBe('8')
  }
  await control(app, 'btnCancel_0').click()
  await cancelled('9002')
  await control(app, 'txtTitle_1').click()
  await control(app, 'btnCancelClass').click()
  await cancelled('9001')
  // The third place can still be given back, but not from here.
  await control(app, 'btnCancelClass').click()
  await text(app, 'You no longer have this place.').waitFor()
  expect(held.status).toBe('3')
  // From a lesson that is over the student chooses it.
  await text(app, 'Ok').click()
  await control(app, 'btnBack').click()
  await control(app, 'courseList')
    .getByRole('link')
    .filter({ hasText: classCode('1002') })
    .last()
    .click()
  await control(app, 'btnCancelClass').click()
  await text(app, 'Please select lesson time').waitFor()
  await text(app, 'Ok').click()
  await app.getByRole('checkbox', { name: dayjs(start).format('D/MM/YYYY') }).click()
  await control(app, 'btnCancelClass').click()
  await text(app, 'Yes').click()
  await text(app, 'Ok').click()
  expect(held.status).toBe('8')
})

test('beside a venue that was called off the tutor can call off the other one, too', async ({ app, market }) => {
  Object.assign(market.world.courseClass('1002'), { fixedStatus: '3' })
  Object.assign(market.world.courseClass('1003'), { fixedStatus: '0' })
  await signInKaren(app)
  await control(app, 'CourseTeacher').click()
  const row = (classId: string) => app.getByRole('link').filter({ visible: true, hasText: classCode(classId) })
  await expect(row('1002')).toHaveAccessibleName(/^Cancelled/)
  await expect(row('1003')).toHaveAccessibleName(/^Ongoing/)
  await row('1003').click()
  await expect(control(app, 'btnCancelClass')).toBeVisible()
})

test("a pull on a tutor's list asks once for all that the page shows", async ({ app, market }) => {
  await signInKaren(app)
  await control(app, 'CourseTeacher').click()
  const listed = answered(app, 'getListCourseClassWithStatus', '3')
  await control(app, 'CANCEL').click()
  await listed
  await expect(text(app, /^Your current tutor rating/)).toBeInViewport({ ratio: 1 })
  const shown = ['getListCourseClassWithStatus', 'getTeacherCancelNumberLate', 'getBadgeNumber'] as const
  const asked = () => shown.map(name => market.sent(name).length)
  const before = asked()
  await drag(app, [200, 150], [200, 450])
  await expect.poll(asked).toEqual(before.map(times => times + 1))
})

test("a paid plan leads to the first step that its course still lacks, and shows the draft's title", async ({
  app,
  market,
}) => {
  await control(app, 'ProfileStudent').click()
  await text(app, 'Login as Tutor').click()
  market.reply('checkExistPaymentMethod', { is_exist_payment_method: true, is_exist_br_image: false })
  market.reply('getListResumes', [])
  await signIn(app, 'karen@kelvora.example')
  await control(app, 'CourseTeacher').click()
  const back = async () => {
    await control(app, 'btnBack').click()
    await control(app, 'ALL').click()
  }
  await openPlan(app)
  await expect(screen(app, 'CreateCourseAccountVerification')).toBeVisible()
  await back()
  market.restore('checkExistPaymentMethod')
  await openPlan(app)
  await expect(screen(app, 'CreateCourseIntroduceYourself')).toBeVisible()
  await back()
  market.restore('getListResumes')
  await openPlan(app)
  await screen(app, 'CreateCourseFillDetail').getByPlaceholder('e.g. Happy Drawing Class').fill('Mental arithmetic')
  await control(app, 'btnBack').click()
  await text(app, 'Yes').click()
  await expect(text(app, 'Mental arithmetic')).toBeVisible()
})
