import type { Page } from '@playwright/test'
import { API_LOST_SESSION } from '@/api/codes'
import { expect, test } from './app'
import { control, screen, signIn, signInKaren, text, openPlan } from './steps'

const entry = (app: Page, role: 'radio' | 'checkbox', name: string) =>
  app.getByRole(role, { name, exact: true }).filter({ visible: true })
async function choose(app: Page, field: string, label: string) {
  await control(app, field).click()
  await entry(app, 'radio', label).click()
}
async function tick(app: Page, field: string, ...labels: string[]) {
  await control(app, field).click()
  for (const label of labels) await entry(app, 'checkbox', label).click()
  await control(app, 'btnConfirm').click()
}
async function chooseDay(app: Page, field: string, day: number) {
  await control(app, field).click()
  await control(app, 'btnNextMonth').click()
  await text(app, String(day)).click()
  await control(app, 'btnConfirm').click()
}
const time = (app: Page, lesson: number, end: 'From' | 'To') =>
  app
    .getByRole('textbox', { name: `Time: ${end}` })
    .filter({ visible: true })
    .nth(2 * lesson)
async function fill(app: Page, fields: Record<string, string>) {
  for (const [field, words] of Object.entries(fields)) await control(app, field).fill(words)
}
async function answer(app: Page, question: RegExp, choice: string) {
  const dialog = app.getByRole('alertdialog').filter({ hasText: question })
  await dialog.getByRole('button', { name: choice }).click()
  await expect(dialog).toBeHidden()
}

test('a form waits with its plan over a restart and a lost session, and students find its course at once', async ({
  app,
  market,
  browser,
  contextOptions,
  baseURL,
}) => {
  test.slow()
  await signInKaren(app)
  await control(app, 'CreateCourse').click()
  await control(app, 'radCourseTypesItem2').click()
  await choose(app, 'sltTimeSlots', '2')
  await control(app, 'btnCreateNow').click()
  await fill(app, { txtTitleEnglish: 'Zebra drawing', txtNumStudentPerLesson: '6', txtMinNumStudentPerLesson: '9' })
  await expect(control(app, 'txtMinNumStudentPerLesson')).toHaveValue('6')
  await choose(app, 'sltRegion', 'Kowloon')
  await choose(app, 'sltDistrict', 'Yau Tsim Mong')
  await time(app, 0, 'From').fill('18')
  await expect(time(app, 1, 'From')).toHaveValue('18')
  await control(app, 'chkApplyAll').click()
  await time(app, 1, 'From').fill('19')
  await control(app, 'btnBack').click()
  await answer(app, /are you sure to exit/, 'No')
  await fill(app, { txtPrice: '90.5' })
  await app.reload()

  const resume = async () => {
    await control(app, 'CourseTeacher').click()
    await openPlan(app, 'last')
  }
  await resume()
  await expect(control(app, 'txtTitleEnglish')).toHaveValue('Zebra drawing')
  await expect(control(app, 'txtPrice')).toHaveValue('905')
  await expect(control(app, 'sltDistrict')).toHaveText('Yau Tsim Mong')
  // Times that were typed one by one aren't written over.
  await time(app, 0, 'From').fill('16')
  await expect(time(app, 1, 'From')).toHaveValue('19')

  await control(app, 'btnNext').click()
  await answer(app, /Please complete the form/, 'Ok')
  await expect(text(app, 'Please input course title (Chinese)')).toBeVisible()
  await fill(app, { txtTitleChinese: '斑馬', txtAddress: '1 Nathan Road', txtDescription: 'Stripes & lines' })
  await choose(app, 'sltCategory', 'Art')
  await tick(app, 'sltLanguage', 'English', 'Cantonese')
  await tick(app, 'ageGroup', '6 - 11')
  await choose(app, 'sltApproveMethod', 'Approve at once')
  await choose(app, 'sltIsSwapClass', 'No swaps')
  await chooseDay(app, 'sltDate_0', 12)
  await chooseDay(app, 'sltDate_1', 5)
  await time(app, 0, 'To').fill('15')
  await time(app, 1, 'To').fill('20')
  await control(app, 'btnNext').click()
  await expect(text(app, 'Please select this image')).toBeVisible()
  market.answers({ 'picture.pick': 'pictures/courses/7-wide.jpg' })
  await control(app, 'btnAddImage0').click()
  await control(app, 'btn_choose_from_library').click()
  await control(app, 'btnDone').click()
  await control(app, 'btnPreview').click()
  await answer(app, /Time is greater than time from/, 'Ok')
  await time(app, 0, 'To').fill('17')
  await control(app, 'btnPreview').click()

  const preview = screen(app, 'PreviewCourseTeacher')
  await expect(preview).toContainText('12 left / 12 Place(s)')
  await expect(preview).toContainText('6 Review(s)')
  await control(app, 'btnPublish').click()
  await answer(app, /Please preview before publishing/, 'Cancel')
  expect(market.sent('createCourse')).toEqual([])
  market.refuse('createCourse', '', API_LOST_SESSION)
  await control(app, 'btnPublish').click()
  await answer(app, /Please preview before publishing/, 'Publish')
  await signIn(app, 'karen@kelvora.example')
  market.restore('createCourse')
  await resume()
  const sent = market.sent('createCourse').length
  market.lose('createCourse')
  await control(app, 'btnNext').click()
  await answer(app, /Please preview before publishing/, 'Publish')
  await answer(app, /may have been published/, 'Ok')
  for (const price of ['700', '905']) {
    await fill(app, { txtPrice: price })
    await control(app, 'btnNext').click()
    await answer(app, /Please preview before publishing/, 'Publish')
    if (price === '700') await answer(app, /published as it was before your last changes/, 'Ok')
  }
  await expect(text(app, 'You have successfully published class')).toBeVisible()
  expect(market.sent('createCourse').slice(sent)).toMatchObject([
    { image_type: '[3,4]', price: '905', number_pic: '2' },
  ])
  await control(app, 'btnSuccess').click()
  await expect(text(app, 'DSE Maths: exam sprint').first()).toBeVisible()
  await control(app, 'PENDING').click()
  await expect(text(app, 'Create Course')).toHaveCount(2)
  await expect(text(app, 'Zebra drawing')).toHaveCount(0)
  const letGo = market.hold('getStatusPurchasePlanDetail')
  await openPlan(app)
  for (const plan of market.world.plans) plan.courseId ??= '1' // on the tutor's other phone
  letGo()
  await expect(text(app, 'Create Course')).toHaveCount(0)
  await expect(screen(app, 'CourseTeacher')).toBeVisible()

  const second = await browser.newContext({ ...contextOptions, baseURL })
  const student = await second.newPage()
  await student.goto('/')
  await control(student, 'btnBack').click()
  await control(student, 'btSearchBar').click()
  await control(student, 'keywordSearch').fill('Zebra')
  await control(student, 'keywordSearch').press('Enter')
  await expect(text(student, 'Zebra drawing')).toBeVisible()
  await second.close()
})

test('a tutor goes on with a course while the line is away', async ({ app }) => {
  await signInKaren(app)
  await control(app, 'CourseTeacher').click()
  await control(app, 'PENDING').click()
  const plan = text(app, 'Create Course').first()
  await expect(plan).toBeInViewport({ ratio: 1 })
  await app.route('**/*.json', request => request.abort())
  await plan.click()
  await expect(screen(app, 'CreateCourseFillDetail')).toBeVisible()
})

test('a class is changed without harm to its students, and its text and pictures serve another one', async ({
  app,
  market,
}) => {
  const course = market.world.course('1')
  const lessons = market.world.lessonsOf(market.world.courseClass('1001')).map(({ id, start }) => ({ id, start }))
  // On another phone a new course is being written for it.
  const taken = {
    ...market.world.plans[0],
    id: '999',
    teacherId: '101',
    courseType: '1',
    maxLessons: 8,
    price: 0,
  } as const
  market.world.plans.push({ ...taken, courseId: undefined, paid: true, expiry: new Date(2100, 0) })
  const plans = market.world.plans.length
  market.world.courseClass('1001').adjustedPrice = 100
  await signInKaren(app)
  await control(app, 'CourseTeacher').click()
  await text(app, 'DSE Maths: exam sprint').first().click()
  await control(app, 'btnEdit').click()
  await expect(control(app, 'txtTitleEnglish')).toBeVisible()
  await control(app, 'btnBack').click()
  await text(app, 'Yes').click()
  await control(app, 'btnEdit').click()
  for (const field of ['txtTitleEnglish', 'txtPrice', 'txtVacancy'])
    await expect(control(app, field)).not.toBeEditable()
  await expect(control(app, 'sltDate_0')).toBeDisabled()

  market.refuse('updateCourseDetails', 'Try again later')
  await control(app, 'btnNext').click()
  await answer(app, /Are you sure to update/, 'Publish')
  await answer(app, /Try again later/, 'Ok')
  market.restore('updateCourseDetails')
  market.lose('updateCourseDetails')
  await control(app, 'btnNext').click()
  await answer(app, /Are you sure to update/, 'Publish')
  await answer(app, /may have been published/, 'Ok')
  market.restore('updateCourseDetails')
  await fill(app, { txtRemarks: 'Bring a ruler' })
  const release = market.hold('updateCourseDetails')
  await control(app, 'btnPreview').click()
  for (const figure of ['5 left / 12 Place(s)', '$800/8 Lesson(s)', 'X 8'])
    await expect(screen(app, 'PreviewCourseTeacher')).toContainText(figure)
  await control(app, 'btnPublish').click()
  await answer(app, /Please preview before publishing/, 'Publish')
  await expect(app.locator('[aria-modal=true]')).toBeVisible() // the spinner, over the preview
  release()
  await expect(text(app, 'Course details is updated')).toBeVisible()
  expect(market.world.plans.slice(plans - 1)).toMatchObject([{ id: '999', courseId: undefined }, { courseId: '1' }])
  expect(course).toMatchObject({ remark: { eng: 'Bring a ruler' }, certificate: { zho: '出席率達八成可獲證書' } })
  expect(market.world.lessonsOf(market.world.courseClass('1001'))).toMatchObject(lessons)
  expect(market.world.uploads.map(({ path }) => path)).toEqual(
    expect.arrayContaining([course.pictures.wide, course.pictures.standard]),
  )

  await control(app, 'btnSuccess').click()
  await text(app, 'DSE Maths: exam sprint').first().click()
  await control(app, 'btnRepost').click()
  await fill(app, { txtTitleEnglish: '' })
  await control(app, 'btnNext').click()
  await answer(app, /Please input course title \(English\)/, 'Ok')
  await fill(app, { txtTitleEnglish: 'Exam sprint, again' })
  await expect(control(app, 'txtNumOfClass')).toHaveValue('8')
  await control(app, 'btnRemove_7').click()
  await expect(control(app, 'txtNumOfClass')).toHaveValue('7')
})

test('a class that a student joins while it is being changed stays as the student knows it', async ({
  app,
  market,
}) => {
  const { world } = market
  const [club] = world.classesOf(world.course('17'))
  const places = world.enrolmentsIn(club)
  const lessons = structuredClone(world.lessonsOf(club))
  world.enrolments = world.enrolments.filter(row => !places.includes(row))
  await signInKaren(app)
  await control(app, 'CourseTeacher').click()
  await text(app, 'Homework club').click()
  await control(app, 'btnEdit').click()
  await fill(app, { txtPrice: '999', txtRemarks: 'Bring a pen' })
  await time(app, 0, 'From').fill('9')

  await control(app, 'btnPreview').click()
  world.enrolments.push(...places)
  await control(app, 'btnPublish').click()
  await answer(app, /Please preview before publishing/, 'Publish')
  await answer(app, /has joined this class in the meantime/, 'Ok')
  await expect(control(app, 'txtPrice')).toHaveValue('120')
  await expect(control(app, 'txtPrice')).not.toBeEditable()
  await control(app, 'btnNext').click()
  await answer(app, /Are you sure to update/, 'Publish')
  await expect(text(app, 'Course details is updated')).toBeVisible()
  expect(world.lessonsOf(club)).toEqual(lessons)
  expect(world.course('17').remark.eng).toBe('Bring a pen')
})
