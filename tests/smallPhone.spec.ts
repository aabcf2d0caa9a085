import { expect, test } from './app'
import { choose, control, openSwap, signIn, signInKaren, text } from './steps'

test.use({ viewport: { width: 320, height: 548 } })

test('a student sees the districts of a region, every shortcut, and what a payment lacks', async ({ app, market }) => {
  await control(app, 'btSearchBar').click()
  await control(app, 'advanceSearchButton').click()
  await control(app, 'lstRegion_New_Territories').click()
  await expect(control(app, 'lstDistrict_Sai_Kung')).toBeInViewport({ ratio: 1 })

  await control(app, 'btnBack').click()
  await control(app, 'btnBack').click()
  await control(app, 'ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await control(app, 'HomeStudent').click()
  await control(app, 'HomeStudent').click()
  await control(app, 'btCloseStudentHome').click({ trial: true }) // the shortcuts have come to rest
  await expect(control(app, 'btSwapLesson')).toBeInViewport({ ratio: 1 })

  market.send('link', { url: 'kelvoraapp://share?q=detail&id=6' })
  await control(app, 'btnSignup').click()
  await control(app, 'txtRedeemAmount').fill('')
  await control(app, 'btnSignUpNow').click()
  await expect(text(app, 'Please input redeem amount')).toBeInViewport({ ratio: 1 })
})

test('a double touch on the lowest lesson chooses it, and swaps nothing yet', async ({ app, market }) => {
  await control(app, 'ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await openSwap(app)
  const lesson = app.getByRole('checkbox').last()
  await lesson.evaluate(row => row.scrollIntoView({ block: 'end' }))
  await lesson.click()
  const { x, y } = (await lesson.boundingBox())!
  await expect(control(app, 'btnNext')).toBeInViewport({ ratio: 1 })
  await app.mouse.click(x + 50, y + 20)
  await expect(lesson).toBeInViewport({ ratio: 1 })
  expect(market.sent('swapLesson')).toEqual([])
})

test('a tutor sees the button that creates a class, what a search has found, and the one that takes it', async ({
  app,
  market,
}) => {
  await signInKaren(app)
  await control(app, 'CreateCourse').click()
  await control(app, 'radCourseTypesItem0').click()
  await choose(app, 'sltTimeSlots', '4')
  await expect(control(app, 'btnCreateNow')).toBeInViewport({ ratio: 1 })

  await control(app, 'CourseTeacher').click()
  await text(app, 'DSE Maths: exam sprint').click()
  await control(app, 'btnLesson').nth(4).click()
  await control(app, 'btnSwap').nth(2).click()
  for (const course of market.world.courses) course.teacherId = '101'
  await text(app, 'Search Lesson').click()
  await control(app, 'btnSearch').click()
  const found = app.getByRole('checkbox').first()
  await expect(found).toBeInViewport({ ratio: 1 })
  await found.click()
  await expect(control(app, 'btnConfirm')).toBeInViewport({ ratio: 1 })
  await expect(found).toBeInViewport({ ratio: 1 })
})

test('a tutor who ticks one of many courses for a notice still sees it, and the button that sends it', async ({
  app,
  market,
}) => {
  for (const course of market.world.courses) course.teacherId = '101'
  await signInKaren(app)
  await control(app, 'btnBoardcast').click()
  await control(app, 'btnCreate').click()
  const target = app.getByRole('checkbox').nth(8)
  // At the lower edge, where the button might cover it.
  await target.evaluate(row => row.scrollIntoView({ block: 'end' }))
  await target.click()
  await expect(control(app, 'btnNext')).toBeInViewport({ ratio: 1 })
  await expect(target).toBeInViewport({ ratio: 1 })
})
