import type { Page } from '@playwright/test'
import { expect, test } from './app'
import { answered, control, screen, signIn, text } from './steps'

const lesson = (app: Page, position: number) =>
  control(app, 'detailCourseContent')
    .getByRole('checkbox', { name: /\d\d:\d\d - \d\d:\d\d/ })
    .nth(position)

test('a visitor chooses a lesson, signs in to keep the course and finds both again', async ({ app, market }) => {
  market.send('link', { url: 'kelvoraapp://share?q=detail&id=4' })
  await app.getByRole('tab', { name: 'Detail' }).click()
  await expect(text(app, 'Important terms')).toBeInViewport()
  await control(app, 'btnSignup').click()
  await text(app, 'Please select lesson time').waitFor()
  await text(app, 'Ok').click()
  await expect(lesson(app, 2)).toBeInViewport({ ratio: 1 })
  await lesson(app, 2).click()
  await control(app, 'btnFavourite').click()
  await signIn(app, 'joyce@kelvora.example')
  await expect(screen(app, 'CourseDetailStudent')).toBeVisible()
  await expect(lesson(app, 2)).toBeChecked()

  await control(app, 'btnFavourite').click()
  await expect(control(app, 'btnFavourite')).toBeChecked()
  await control(app, 'btnSignup').click()
  await expect(screen(app, 'RegisterCourseStudent')).toBeVisible()
  await control(app, 'btnBack').click()
  await control(app, 'btnReview').click()
  await expect(text(app, 'Tutor’s Rating')).toBeVisible()
  await control(app, 'btnBack').click()
  await expect(lesson(app, 2)).toBeChecked()
  await expect.poll(() => market.sent('setFavourCourse')).toMatchObject([{ course_id: '4' }])
})

test('a private course is agreed on with its tutor, about the chosen venue', async ({ app, market }) => {
  await control(app, 'ProfileStudent').click()
  await signIn(app, 'joyce@kelvora.example')
  await expect(control(app, 'btnLogout')).toBeVisible()
  market.refuse('getCourseDetail', 'Out of order')
  market.send('link', { url: 'kelvoraapp://share?q=detail&id=2' })
  await expect(text(app, 'Out of order').first()).toBeVisible() // on the page, and in a message soon after
  await text(app, 'Ok').click()
  market.restore('getCourseDetail')
  market.send('link', { url: 'kelvoraapp://share?q=detail&id=2' })
  const bookWithoutVenue = async () => {
    await app.getByRole('tab', { name: 'Tutor' }).click()
    await expect(text(app, 'More Classes of This Tutor')).toBeInViewport({ ratio: 1 })
    await control(app, 'btnSignup').click()
    await text(app, 'Ok').click()
    await expect(text(app, 'Please select class location')).toBeInViewport()
  }
  await bookWithoutVenue()
  await bookWithoutVenue()
  await control(app, 'sltClassLocation').click()
  await app.getByRole('radio', { name: /Wan Chai/ }).click()
  await expect(text(app, 'Please select class location')).toBeHidden()
  await expect(text(app, 'Hong Kong Island - Wan Chai')).toBeVisible()
  await control(app, 'btnSignup').click()
  await expect(screen(app, 'InstanceChatStudent')).toBeVisible()
})

test("on a course's page that stays open nobody signs up for a lesson that has begun", async ({ app, market }) => {
  const [lesson] = market.world.lessonsOf(market.world.courseClass('1007'))
  lesson.start = new Date(Date.now() + 30 * 60_000)
  await app.clock.install()
  market.send('link', { url: 'kelvoraapp://share?q=detail&id=6' })
  await expect(control(app, 'btnSignup')).toBeVisible()
  await expect(text(app, 'Ongoing')).toBeVisible()
  await app.clock.runFor(31 * 60_000)
  await expect(control(app, 'btnSignup')).toBeHidden()
  await expect(text(app, 'Ongoing')).toBeHidden()
})

test('from the page of a class a student gives the place back, or moves a lesson', async ({ app, market }) => {
  const isPiano = (row: { studentId: string; classId: string }) => row.studentId === '201' && row.classId === '1004'
  // A child's place was given back a moment ago.
  market.world.enrolments.push({ ...market.world.enrolments.find(isPiano)!, id: '9001', status: '8' })
  await control(app, 'ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await control(app, 'btnMyCourse').click()
  await text(app, 'Piano for beginners').first().click()
  await control(app, 'btnCancelClass').click()
  await expect(text(app, /the only sign-up that you have left/)).toBeVisible()
  await text(app, 'Yes').click()
  await expect(control(app, 'btnCancelClass')).toBeHidden()
  expect(market.world.enrolments.filter(isPiano)).toMatchObject([{ status: '8' }, { status: '8' }])

  await control(app, 'btnBack').click()
  await text(app, 'Homework club').first().click()
  await expect(control(app, 'btnSwappedDetail')).toHaveCount(1)
  // Another lesson can be had, too.
  await app.getByRole('tab', { name: 'Detail' }).click()
  await expect(text(app, 'Important terms')).toBeInViewport({ ratio: 1 })
  await control(app, 'btnSignup').click()
  await text(app, 'Ok').click()
  await expect(text(app, 'Choose lesson time')).toBeInViewport()
  await control(app, 'btnSwapLesson').first().click()
  await expect(screen(app, 'ClassSwapStudent')).toBeVisible()

  const read = answered(app, 'getEnrolCourseDetail')
  await control(app, 'btnBack').click()
  await read
  await app
    .getByRole('checkbox', { name: /Signed up/ })
    .last()
    .click()
  market.refuse('getEnrolCourseDetail')
  await control(app, 'btnCancelClass').click()
  await expect(text(app, /^The service is not available now/)).toBeVisible()
  await text(app, 'Ok').click()
  market.restore('getEnrolCourseDetail')
  // Meanwhile the lessons were moved: the place is still there.
  const place = market.world.enrolments.find(row => row.studentId === '201' && row.classId === '1018')!
  place.lessonIds = ['101801', '101802']
  await control(app, 'btnCancelClass').click()
  await expect(text(app, /^Homework club.+17:00.+17:00/)).toBeVisible()
  await text(app, 'No').click()
  // Another phone has given the place back meanwhile.
  for (const place of market.world.enrolments) if (place.classId === '1018') place.status = '8'
  await control(app, 'btnCancelClass').click()
  await expect(text(app, 'You no longer have this place.')).toBeVisible()
  await text(app, 'Ok').click()
  await expect(control(app, 'btnCancelClass')).toBeHidden()
})
