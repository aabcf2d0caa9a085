import { expect, test } from './app'
import { control, openPlan, screen, signIn, text } from './steps'

test("Android's back button closes page after page, then leads to the home tab", async ({ app, market }) => {
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await control(app, 'btnSetting').click()
  await control(app, 'btnMyProfile').click()
  await expect(screen(app, 'EditProfile').getByPlaceholder('Mobile')).toBeVisible()
  for (const page of ['SettingStudent', 'ProfileStudent', 'HomeStudent'] as const) {
    await expect(app.locator('[aria-modal=true]')).toHaveCount(0) // the spinner holds the button
    market.send('back', {})
    await expect(screen(app, page)).toBeVisible()
  }
})

test("a notification opens above a course's form, and the button asks before it leaves that, as the arrow does", async ({
  app,
  market,
}) => {
  await control(app, 'ProfileStudent').click()
  await text(app, 'Login as Tutor').click()
  await signIn(app, 'karen@kelvora.example')
  await app.getByTestId('CourseTeacher').click()
  await openPlan(app)
  const title = screen(app, 'CreateCourseFillDetail').getByRole('textbox').first()
  await title.fill('Sketching')
  const { id } = market.world.notifications.find(({ role }) => role === '2')!
  const data = { is_type_notification: '1', type: '2', inbox_id: id, push_history_id: id }
  market.send('push', { phase: 'opened', data })
  await expect(text(app, 'Statement ready')).toBeVisible()
  market.send('back', {})
  await expect(title).toHaveValue('Sketching')
  market.send('back', {})
  await text(app, 'No').click()
  await expect(screen(app, 'CreateCourseFillDetail')).toBeVisible()
  market.send('back', {})
  await text(app, 'Yes').click()
  await expect(screen(app, 'CourseTeacher')).toBeVisible()
})
