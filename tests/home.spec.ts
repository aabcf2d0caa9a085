import type { Page } from '@playwright/test'
import { expect, test } from './app'
import { answered, control, drag, signIn, text } from './steps'

const dots = (app: Page) => app.getByRole('img', { name: / \/ 4$/ })
const featuredDots = (app: Page) => dots(app).last()

test('the dots follow the featured courses and keep their place when the page is pulled down', async ({
  app,
  market,
}) => {
  await expect(dots(app)).toHaveCount(2) // with the banners above them the courses are in their place
  for (const place of [1, 2]) {
    await drag(app, [350, 500], [50, 505]) // more than half a page, which turns it at any speed
    await expect(featuredDots(app)).toHaveAccessibleName(`${place + 1} / 4`)
    await expect(control(app, `btnKelvoraCourse${place}`)).toBeInViewport({ ratio: 1 })
  }
  for (const { title } of market.world.courses) title.eng = 'Renamed'
  await drag(app, [200, 120], [200, 400])
  await expect(control(app, 'btnKelvoraCourse2')).toHaveAccessibleName('Renamed')
  await expect(featuredDots(app)).toHaveAccessibleName('3 / 4')
})

test('a press on the open home tab shows the shortcuts, and the chosen page comes when they have gone', async ({
  app,
}) => {
  const close = control(app, 'btCloseStudentHome')
  await control(app, 'HomeStudent').click()
  await expect(close).toBeVisible()
  await expect(control(app, 'btScan')).toBeHidden()
  await control(app, 'btStudentSearch').click()
  await expect(control(app, 'keywordSearch')).toBeVisible()
  await expect(close).toBeHidden()

  await control(app, 'btnBack').click()
  await control(app, 'HomeStudent').click()
  await close.click()
  await expect(close).toBeHidden()

  await control(app, 'CourseStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await control(app, 'HomeStudent').click()
  await expect(control(app, 'keywordHomeSearch')).toBeVisible()
  await expect(close).toBeHidden()
})

test("a visitor's heart leads through the sign-in to the same list with the member's own hearts", async ({
  app,
  market,
}) => {
  await control(app, 'btnViewMore_Last places').click()
  const hearts = control(app, 'lstCourse').getByRole('checkbox')
  await hearts.nth(0).click()
  await signIn(app, 'alex@kelvora.example')
  await expect(text(app, 'Last places')).toBeVisible()
  await expect(hearts.nth(1)).toBeChecked()
  expect(market.sent('setFavourCourse')).toHaveLength(0)

  const release = market.hold('setFavourCourse')
  await hearts.nth(0).click()
  await expect(hearts.nth(0)).toBeChecked()
  release()
  await control(app, 'btnBack').click()
  await expect(app.getByRole('checkbox').filter({ visible: true }).first()).toBeChecked()
  await expect.poll(() => market.sent('setFavourCourse')).toMatchObject([{ course_id: '1' }])
})

test('star tutors lead to all of them, and on to the courses of each', async ({ app, market }) => {
  await control(app, 'btnViewMore_Star Tutor').click()
  await text(app, 'Joyce Lam').click()
  await expect(text(app, 'Joyce Lam Courses')).toBeVisible()
  await expect(control(app, 'btnTitle0')).toHaveText('Phonics with picture books')
  expect(market.sent('getCourseWithSection')).toMatchObject([
    { course_section_id: '-1', teacher_section_label: 'review_average_rating' },
  ])
  await control(app, 'btnBack').click()
  await expect(text(app, /^Harbour Arts Academy/)).toBeVisible()
})

test('a first start says that the page is on its way, or that there is none', async ({ app, market, page }) => {
  const startAnew = async () => {
    await page.evaluate(() => localStorage.clear())
    await page.reload()
    await control(app, 'btnBack').click()
  }
  const release = market.hold('getHomePage')
  await startAnew()
  await expect(control(app, 'comingPage')).toBeVisible()
  release()
  await expect(text(app, 'Last places')).toBeVisible()

  market.refuse('getHomePage', 'The marketplace rests')
  await startAnew()
  await expect(text(app, 'The marketplace rests')).toBeVisible()
})

test('the page that the phone holds can be used while it is asked for again', async ({ app, market }) => {
  await control(app, 'ProfileStudent').click()
  market.refuse('getHomePage')
  const refused = answered(app, 'getHomePage')
  await signIn(app, 'alex@kelvora.example')
  await refused
  market.restore('getHomePage')
  const release = market.hold('getHomePage')
  const again = market.next('getHomePage')
  await control(app, 'HomeStudent').click()
  await again
  // After half a minute the app gives up, and the page is free anyway.
  await control(app, 'btnViewMore_Last places').click({ timeout: 20_000 })
  await expect(control(app, 'lstCourse')).toBeVisible()
  release()
})

test("whoever starts on the tutors' side without a session finds the home page, too", async ({ app }) => {
  await control(app, 'ProfileStudent').click()
  await signIn(app, 'joyce@kelvora.example')
  await control(app, 'btnSwitch').click()
  await signIn(app, 'joyce@kelvora.example')
  await expect(control(app, 'ProfileTeacher')).toBeVisible()
  await app.evaluate(() => sessionStorage.clear()) // as with the tab
  await app.reload()
  await text(app, 'Login as Student').click()
  await control(app, 'btnBack').click()
  await expect(text(app, 'Last places')).toBeVisible()
})
