import type { Page } from '@playwright/test'
import type { Control } from '@/dev/control'
import { classCode } from '@/dev/market/classes'
import { expect, test } from './app'
import { choose, control, drag, screen, signIn, signInKaren, text } from './steps'

async function openClass(tutor: Page, title: string) {
  await control(tutor, 'CourseTeacher').click()
  await text(tutor, title).click()
}
async function openLesson(tutor: Page, title: string, position: number) {
  await openClass(tutor, title)
  await control(tutor, 'btnLesson').nth(position).click()
  await text(tutor, 'Alex Wong').waitFor()
}

test("a tutor's offer keeps every value through the search and back, and reaches the student once, before the chat has loaded", async ({
  app,
  market,
}) => {
  await signInKaren(app)
  await openLesson(app, 'DSE Maths: exam sprint', 4)
  await control(app, 'btnSwap').nth(2).click()
  await control(app, 'btnNext').click()
  await expect(text(app, 'Please select date')).toBeVisible()
  await text(app, 'Ok').click()

  await text(app, 'Search Lesson').click()
  await expect(screen(app, 'SearchSwapLesson')).toBeVisible()
  await control(app, 'btnBack').click()
  await text(app, 'Search Lesson').click()
  await expect(text(app, 'No record')).toBeVisible()
  await control(app, 'btnSearch').click()
  await app.getByRole('checkbox', { name: 'Homework club' }).click()
  await control(app, 'btnConfirm').click()
  await expect(control(app, 'sltCourse')).toHaveText('Homework club')
  market.hold('getChatDetail')
  await control(app, 'btnNext').dblclick()
  await expect(text(app, 'Waiting for response...')).toBeVisible()
  await control(app, 'btnBack').click()
  await expect(screen(app, 'AllStudentOfClass')).toBeVisible()

  const { world } = market
  const [offered] = world.lessons.filter(({ classId }) => classId === '1018')
  await expect
    .poll(() => market.sent('sendChat'))
    .toMatchObject([
      {
        receiver_id: '204',
        course_id: '1',
        course_type_id: '1',
        course_class_id: '1001',
        class_lession_id: '100105',
        swap_course_id: '17',
        swap_course_title: 'Homework club',
        swap_course_type_id: '4',
        swap_course_class_id: '1018',
        swap_class_lession_id: offered.id,
        content: '{"action":3}',
      },
    ])
})

const lessonsOf = ({ world }: Control, classId: string) =>
  world.enrolments.find(row => row.studentId === '201' && row.classId === classId)?.lessonIds

test('a student takes another lesson once; another course begins with an empty choice', async ({ app, market }) => {
  await control(app, 'ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await control(app, 'HomeStudent').click()
  await control(app, 'HomeStudent').click()
  market.refuse('lessonSearch', 'Not now')
  await control(app, 'btSwapLesson').click()
  await text(app, 'Ok').click()
  await expect(text(app, 'Not now')).toBeVisible()
  market.restore('lessonSearch')
  await drag(app, [200, 120], [200, 400])
  const lessons = app.getByRole('checkbox').filter({ visible: true })
  await choose(app, 'sltCourse', 'Everyday Cantonese')
  await choose(app, 'sltLesson', /18:30/)
  await lessons.first().click()
  await expect(control(app, 'btnNext')).toBeVisible()
  await choose(app, 'sltLesson', 'Please select lesson time')
  await expect(control(app, 'btnNext')).toBeHidden()
  await choose(app, 'sltLesson', /18:30/)
  await expect(lessons.first()).toBeVisible()
  await expect(control(app, 'btnNext')).toBeHidden()
  await choose(app, 'sltCourse', 'Homework club')
  await choose(app, 'sltLesson', /17:00/)
  await expect(lessons).toHaveCount(6) // of eight lessons two are the student's
  await lessons.last().click()

  market.refuse('swapLesson', 'Too late')
  await control(app, 'btnNext').click()
  await expect(text(app, 'Too late')).toBeVisible()
  await text(app, 'Ok').click()
  market.restore('swapLesson')
  const before = lessonsOf(market, '1018')
  await control(app, 'btnNext').dblclick()
  await expect(text(app, 'Swapped Lesson !')).toBeVisible()
  expect(market.sent('swapLesson')).toHaveLength(2)
  const { class_lession_id: given, to_class_lession_id: taken } = market.sent('swapLesson')[1]
  expect(lessonsOf(market, '1018')).toEqual(before?.map(id => (id === given ? taken : id)))

  market.send('back', {})
  await expect(screen(app, 'CourseStudent')).toBeVisible()
  await control(app, 'ProfileStudent').click()
  await control(app, 'btnClassSwapHistory').click()
  await expect(screen(app, 'ClassSwapHistoryStudent').getByText('Homework club')).toHaveCount(2)
})

test('a tutor offers a student no lesson that the student has already', async ({ app }) => {
  await signInKaren(app)
  await openLesson(app, 'DSE Maths: exam sprint', 4)
  await control(app, 'btnSwap').first().click()
  await choose(app, 'sltCourse', 'Homework club')
  await control(app, 'sltLesson').click()
  // Of eight lessons two are the student's.
  await expect(app.getByRole('radio', { name: /17:00/ })).toHaveCount(6)
})

test('a page that stays open offers to call off a lesson only until it begins', async ({ app }) => {
  await signInKaren(app)
  await openLesson(app, 'Homework club', 2)
  await expect(control(app, 'btnCancel')).toBeVisible()
  await app.clock.install()
  await app.clock.fastForward(20 * 86_400_000)
  await expect(control(app, 'btnCancel')).toBeHidden()
})

test('a tutor says why a lesson is called off and why a student loses the place', async ({ app, market }) => {
  const cancel = async (reason: string, named: RegExp) => {
    await control(app, 'btnCancel').click()
    const dialog = app.getByRole('dialog').last()
    await expect(dialog).toHaveText(named)
    await dialog.getByRole('textbox').fill(reason)
    await text(app, 'Determine').click()
    await text(app, 'Ok').click()
    await expect(screen(app, 'CourseTeacher')).toBeVisible()
  }
  await signInKaren(app)
  await openLesson(app, 'Homework club', 2)
  await cancel('No hall', /^\d{4}-\d\d-\d\d17:00 - 19:00Please/)
  await openClass(app, 'Homework club')
  await control(app, 'btnStudent').click()
  await cancel('Moved away', /^Alex Wong\d{4}-\d\d-\d\d 17:00 - 19:00Please/)
  const { world } = market
  expect(world.lessons.filter(({ classId, cancelled }) => classId === '1018' && cancelled)).toHaveLength(1)
  expect(world.enrolments.find(row => row.studentId === '201' && row.classId === '1018')).toMatchObject({
    status: '6',
    refunds: [{ amount: 120 }, { amount: 120 }],
  })
  const told = world.notifications.filter(({ memberId }) => memberId === '201').map(({ summary }) => summary.eng)
  expect(told.slice(-2)).toEqual([
    expect.stringMatching(/^Homework club, .+ 17:00 - 19:00: No hall$/),
    'Homework club: Moved away',
  ])

  // Nobody could tell which of several private lessons a place is.
  const [held] = world.enrolments.filter(row => row.studentId === '201' && row.classId === '1002' && row.status === '3')
  world.enrolments.push({ ...held, id: '9001' })
  await openClass(app, classCode('1002'))
  await control(app, 'btnStudent').last().click()
  await cancel('Ill', /^Alex WongThis cancels one of this student’s 2 sign-ups.Please/)
  await openClass(app, classCode('1002'))
  await control(app, 'btnStudent').last().click()
  await cancel('Ill', /^Alex Wong\d{4}-\d\d-\d\d 18:00 - 19:00Please/)
})
