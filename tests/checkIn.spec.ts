import type { Page } from '@playwright/test'
import type { Control } from '@/dev/control'
import { expect, test } from './app'
import { acceptSignUp, control, openPushedChat, screen, signIn, signInKaren, text } from './steps'

/** A tutor's lesson of today, by the shortcuts of the home tab. */
async function openRoster(tutor: Page) {
  await signInKaren(tutor)
  await control(tutor, 'HomeTeacher').click()
  await control(tutor, 'HomeTeacher').click()
  await text(tutor, 'Class Roll Calling').click()
  await text(tutor, 'DSE Maths: exam sprint').click()
  await text(tutor, 'Alex Wong').waitFor()
}
const attendance = ({ world }: Control) =>
  world.enrolments
    .filter(({ classId, checkedInLessonIds: ids }) => classId === '1001' && ids.includes('100104'))
    .map(({ studentId }) => studentId)

test("the student's camera reads the code on the tutor's phone", async ({
  app: tutor,
  market,
  playwright,
  launchOptions,
  baseURL,
}, info) => {
  await openRoster(tutor)
  await control(tutor, 'btnCode').click()
  await expect(text(tutor, 'Show this QR CODE to students')).toBeVisible()
  const film = info.outputPath('film.mjpeg')
  await tutor.getByRole('dialog').last().screenshot({ type: 'jpeg', path: film })

  const seeing = ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${film}`]
  const browser = await playwright.chromium.launch({ ...launchOptions, args: seeing })
  const student = await browser.newPage({ baseURL, permissions: ['camera'] })
  await student.goto('/')
  await control(student, 'btnBack').click()
  await control(student, 'ProfileStudent').click()
  await signIn(student, 'alex@kelvora.example')
  await control(student, 'HomeStudent').click()
  await control(student, 'HomeStudent').click()
  await control(student, 'btScan').click() // its page goes as soon as the code is read
  await expect(text(student, 'Check In Success')).toBeVisible()
  await browser.close()
  expect(market.sent('checkInStatus')).toHaveLength(1)
  expect(attendance(market)).toEqual(['201'])

  await tutor.mouse.click(10, 10)
  await expect(control(tutor, 'btnCheckIn').first()).toHaveText('Check In')
})

test('a tutor checks students in by hand, the next one while the first is on its way', async ({ app, market }) => {
  await openRoster(app)
  const answer = market.hold('checkInStatus')
  for (const row of [1, 2]) {
    await control(app, 'btnCheckIn').nth(row).focus()
    await app.keyboard.press('Enter')
    await text(app, 'Ok').click()
  }
  answer()
  await expect(control(app, 'btnCheckIn')).toHaveText([
    'Un Check In',
    'Check In',
    'Check In',
    ...Array(3).fill('Un Check In'),
  ])
  expect(attendance(market)).toHaveLength(2)

  await control(app, 'btnCheckIn').nth(1).click()
  await expect(text(app, 'Are you sure to cancel this check in ?')).toBeVisible()
  await text(app, 'Ok').click()
  await expect(control(app, 'btnCheckIn').nth(1)).toHaveText('Un Check In')
  expect(market.sent('checkInStatus').map(({ status, type }) => [status, type])).toEqual([
    ['1', '1'],
    ['1', '1'],
    ['0', '1'],
  ])

  // Without a line no lesson of yesterday stands for one of today.
  await control(app, 'btnBack').click()
  await text(app, "Today's Schedule").waitFor()
  market.refuse('getDaysListCourseClassStatus', 'Not yet')
  await app.clock.install()
  await app.clock.fastForward(86_400_000)
  await expect(text(app, 'Not yet').first()).toBeVisible()
  await expect(text(app, "Today's Schedule")).toHaveCount(0)
})

test('what is open over a page goes with it, and acts for nobody else', async ({ app, market }) => {
  await openRoster(app)
  const code = text(app, 'Show this QR CODE to students')
  await control(app, 'btnCode').click()
  await expect(code).toBeVisible()
  await openPushedChat(app, market)
  await expect(code).toBeHidden()
  await control(app, 'btnBack').click()
  await expect(code).toBeVisible()
  await code.click({ trial: true }) // it can be touched by now
  await app.mouse.click(10, 10)
  await expect(code).toBeHidden()

  const checkIn = control(app, 'btnCheckIn').nth(1)
  await checkIn.click()
  await openPushedChat(app, market)
  await text(app, 'Ok').click()
  await control(app, 'btnBack').click()

  market.refuse('checkInStatus', 'Not today')
  const answer = market.hold('checkInStatus')
  await checkIn.click()
  await text(app, 'Ok').click()
  await control(app, 'btnBack').click()
  answer()
  await expect(text(app, 'Not today')).toBeVisible()
  expect(market.sent('checkInStatus')).toHaveLength(1)
})

test('the code can be shown while the students are asked for anew', async ({ app, market }) => {
  await openRoster(app)
  const letGo = market.hold('getStudentEnrolClassLessionDetail')
  await acceptSignUp(app, market)
  await control(app, 'btnCode').click()
  await expect(text(app, 'Show this QR CODE to students')).toBeVisible()
  await expect(control(app, 'btnCheckIn').first()).toBeDisabled()
  letGo()
})

const lesson = JSON.stringify({ course_class_id: '1001', class_lession_id: '100104', lession_swap_id: '' })

async function openScanner(student: Page) {
  await control(student, 'HomeStudent').click()
  await control(student, 'btScan').click()
  await expect(screen(student, 'CheckInStudent')).toBeVisible()
}

test('only an own check-in counts as one: a foreign code, a refusal and a lost session are told apart', async ({
  app,
  market,
}) => {
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await control(app, 'HomeStudent').click()
  await openScanner(app)
  market.send('scan', { text: 'https://kelvora.example' })
  await expect(text(app, 'Check In Fail')).toBeVisible()
  await control(app, 'btnBack').click()

  market.refuse('checkInStatus', 'Not today')
  await openScanner(app)
  market.send('scan', { text: lesson })
  await expect(text(app, 'Check In Fail')).toBeVisible()
  await control(app, 'btnBack').click()
  market.restore('checkInStatus')

  market.lose('checkInStatus')
  await openScanner(app)
  market.send('scan', { text: lesson })
  await text(app, 'The connection broke off. Please scan the code again.').waitFor()
  market.restore('checkInStatus')
  await text(app, 'Ok').click()

  const answer = market.hold('checkInStatus')
  const asked = market.next('checkInStatus')
  market.send('scan', { text: lesson })
  market.send('scan', { text: lesson })
  await asked
  answer()
  await expect(text(app, 'Check In Success')).toBeVisible()
  await expect(text(app, 'DSE Maths: exam sprint')).toBeVisible()
  await control(app, 'btnBack').click()
  expect(market.sent('checkInStatus')).toHaveLength(3)

  market.refuse('checkInStatus', '', 201)
  await openScanner(app)
  market.send('scan', { text: lesson })
  await expect(screen(app, 'LoginStudent')).toBeVisible()
  await expect(screen(app, 'CheckInSuccess')).toHaveCount(0)
})
