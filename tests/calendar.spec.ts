import { classCode } from '@/dev/market/classes'
import { expect, test } from './app'
import { control, screen, signIn, text } from './steps'

// On a journey lessons go by Hong Kong's time, too.
test.use({ timezoneId: 'Asia/Tokyo' })

test('a month goes into the Google calendar once, and a lesson that Google refuses is told and goes later', async ({
  app,
  market,
}) => {
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  market.refuse('getCourseClassCalendar', 'Not now')
  await control(app, 'btnCourseCalendar').click()
  await text(app, 'Ok').click()
  // A month whose lessons couldn't be had says so, and isn't an empty one.
  await expect(text(app, 'Not now')).toBeVisible()
  await expect(text(app, /^Updated at/)).toHaveCount(0)
  market.restore('getCourseClassCalendar')
  await control(app, 'btnAddToCalendar').click()
  await expect(screen(app, 'CourseCalendarStudent').getByText(classCode('1001')).first()).toBeVisible()

  const copied: { start: { dateTime: string } }[] = []
  const onCalendar = '**/phone/calendar?Authorization*'
  await app.route(onCalendar, (route, request) => {
    copied.push(request.postDataJSON())
    return copied.length === 1 ? route.fulfill({ status: 403, json: { error: {} } }) : route.continue()
  })
  // The sign-in of an earlier day counts no longer.
  let tokens = 0
  market.answers({ 'google.tokens': () => (tokens++ ? { accessToken: 'new' } : new Error('Expired')) })
  await control(app, 'btnAddToCalendar').click()
  await text(app, /^The service is not available/).waitFor()
  await text(app, 'Ok').click()

  const [refused, ...accepted] = copied
  expect(accepted).not.toContainEqual(refused)
  expect(market.world.lessons.map(({ start }) => start.toISOString())).toContain(refused.start.dateTime)
  await control(app, 'btnAddToCalendar').click()
  await text(app, 'Updated').waitFor()
  await text(app, 'Ok').click()
  expect(copied.slice(accepted.length + 1)).toEqual([refused])
})

test('a copy ends when Google no longer answers, and the next member copies into an own calendar', async ({
  app,
  market,
}) => {
  let signIns = 0
  market.answers({
    'google.signIn'(phone) {
      signIns++
      phone.isGoogleSignedIn = true
    },
  })
  let copied = 0
  await app.route('**/phone/calendar?Authorization*', route => {
    copied++
    return route.abort()
  })
  const copy = async (email: string) => {
    await signIn(app, email)
    await control(app, 'btnCourseCalendar').click()
    await expect(text(app, /^KV\d{5}$/).first()).toBeVisible()
    await control(app, 'btnAddToCalendar').click()
    await text(app, /^The service is not available/).waitFor()
    await text(app, 'Ok').click()
  }
  await control(app, 'ProfileStudent').click()
  await copy('alex@kelvora.example')
  expect(copied).toBe(1)
  await control(app, 'btnBack').click()
  await control(app, 'btnLogout').click()
  await copy('joyce@kelvora.example')
  expect(signIns).toBe(2)
})

test("a tutor's day shows its own lessons, and the strip above leads to the next", async ({ app, market }) => {
  const lesson = { code: 'A', start_date: '', end_date: '', image: [], district_name: 'Central' }
  const at = (start_time: string, course_title: string) => ({
    ...lesson,
    start_time,
    end_time: '20:00:00',
    course_title,
  })
  market.replace('getCourseCalendarDetail', ({ day }) => ({
    CourseClass: day === '05' ? [at('10:00:00', 'Late'), at('09:30:00', 'Early'), at('10:00:00', 'Too')] : [],
  }))
  await app.getByTestId('ProfileStudent').click()
  await text(app, 'Login as Tutor').click()
  await signIn(app, 'karen@kelvora.example')
  await control(app, 'btnCourseCalendar').click()
  await screen(app, 'CourseCalendarTeacher')
    .getByTestId(/^day_.*-05$/)
    .first()
    .click()

  const day = screen(app, 'CourseCalendarTeacherDetail')
  await expect(day.getByText(/^(09:30|10:00|Late|Early|Too)$/)).toHaveText(['09:30', 'Early', '10:00', 'Late', 'Too'])
  // It stands in the middle of the strip, where the Tab key leads to the days in view.
  const stops = day.locator('[data-testid^=day_]:not([tabindex="-1"])')
  await expect(stops).toHaveCount(7)
  await expect(stops.first()).toBeInViewport({ ratio: 0.99 })
  await expect(stops.last()).toBeInViewport({ ratio: 0.99 })
  const release = market.hold('getCourseCalendarDetail')
  await day
    .getByTestId(/^day_.*-06$/)
    .first()
    .click()
  await expect(day.getByText('Early')).toHaveCount(0)
  release()
  await expect(day.getByText('No record')).toBeVisible()
})
