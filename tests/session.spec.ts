import { API_LOST_SESSION } from '@/api/codes'
import { expect, test } from './app'
import { control, screen, signIn, text } from './steps'

test('after a lost session the next student finds nothing of the last one', async ({ app, market }) => {
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await app.getByTestId('CourseFavoriteStudent').click()
  await expect(text(app, /^Favourite Class\([1-9]/)).toBeVisible()

  market.refuse('getFavourCourse', '', 201)
  await app.getByTestId('ProfileStudent').click()
  await app.getByTestId('CourseFavoriteStudent').click()
  await expect(screen(app, 'LoginStudent')).toBeVisible()
  market.refuse('getFavourCourse', 'The favourites are being mended')
  await signIn(app, 'joyce@kelvora.example')
  await text(app, 'Ok').click()
  await expect(text(app, 'Favourite Class')).toBeVisible()
})

test("a student who comes from the tutors' sign-in is on the student's side, and never goes back to a form", async ({
  app,
  market,
}) => {
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await control(app, 'btnSwitch').click()
  await text(app, 'Login as Student').click()
  await expect(screen(app, 'StudentNavigator')).toBeVisible()
  await expect(app.getByTestId('screen-LoginTeacher')).toHaveCount(0)
  expect(market.sent('login')).toHaveLength(1)
  await app.reload()
  await expect(screen(app, 'StudentNavigator')).toBeVisible()
})

test('a link that is opened while a slow sign-in runs stays in front of the member', async ({ app, market }) => {
  await app.getByTestId('ProfileStudent').click()
  const release = market.hold('login')
  await signIn(app, 'alex@kelvora.example')
  const opened = market.next('getCourseDetail')
  market.send('link', { url: 'kelvoraapp://share?q=detail&id=7' })
  await opened
  await expect(screen(app, 'CourseDetailStudent')).toBeVisible()
  const asked = market.next('getCourseDetail')
  release()
  expect((await asked).token).toBeTruthy()
  await control(app, 'btnBack').click()
  await expect(control(app, 'HomeStudent')).toBeVisible()
  await expect(app.getByTestId('screen-LoginStudent')).toHaveCount(0)
})

test('a new session waits for the farewell to the last one, which would end it too', async ({ app, market }) => {
  await control(app, 'ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await expect(control(app, 'btnLogout')).toBeVisible()
  const release = market.hold('forceLogout')
  const asked = market.next('forceLogout')
  market.refuse('getMyReviewStudent', '', API_LOST_SESSION)
  await control(app, 'btnReview').click()
  await text(app, 'View all my review').click()
  await asked
  await signIn(app, 'alex@kelvora.example')
  release()
  await control(app, 'ProfileStudent').click()
  await control(app, 'btnMyStamp').click()
  await expect(control(app, 'txtStamps')).toHaveText('26')
})

test('a page that one odd reply has closed works again at the next try', async ({ app, market }) => {
  market.reply('getProfile', JSON.parse('{"MemberRole":{"1":{}}}'))
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await expect(control(app, 'screenFailed')).toBeVisible()
  market.restore('getProfile')
  await control(app, 'btnLeaveFailed').click()
  await expect(text(app, 'Alex Wong (Student)')).toBeVisible()
  await control(app, 'HomeStudent').click()
  await expect(text(app, 'Last places')).toBeVisible()
})

test('what somebody is typing stays beneath a notification of either side, the sign-in for it, and a link', async ({
  app,
  market,
}) => {
  await app.getByTestId('ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await control(app, 'btnSetting').click()
  await control(app, 'btnMyProfile').click()
  const phone = screen(app, 'EditProfile').getByPlaceholder('Mobile')
  await phone.fill('99991111')
  const open = (type: '1' | '2') => {
    const { id } = market.world.notifications.find(({ role }) => role === type)!
    market.send('push', {
      phase: 'opened',
      data: { is_type_notification: '1', type, inbox_id: id, push_history_id: id },
    })
  }
  const goBack = async () => {
    await control(app, 'btnBack').click()
    await expect(phone).toHaveValue('99991111')
  }

  open('2')
  await expect(screen(app, 'LoginTeacher')).toBeVisible()
  await goBack()
  open('2')
  await signIn(app, 'karen@kelvora.example')
  await expect(text(app, 'Statement ready')).toBeVisible()
  await goBack()
  open('1')
  await expect(screen(app, 'NotifyDetailStudent')).toBeVisible()
  await goBack()
  market.send('link', { url: 'kelvoraapp://share?q=detail&id=7' })
  await expect(screen(app, 'CourseDetailStudent')).toBeVisible()
  await goBack()
})
