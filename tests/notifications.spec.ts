import type { Page } from '@playwright/test'
import { API_LOST_SESSION } from '@/api/codes'
import { expect, test } from './app'
import { acceptSignUp, control, openPushedChat, screen, signIn, signInKaren, text } from './steps'

const unread = (phone: Page) => control(phone, 'notification_unread')
const badge = (phone: Page, side: string) => phone.getByTestId(`badge-unread_notification_${side}`)
async function openNotifications(phone: Page) {
  await control(phone, 'btnNotification').click()
  await expect(control(phone, 'btnReadAll')).toBeVisible()
}

test("a tutor answers enrolments in their notifications, and the student's open list tells of it", async ({
  app: karen,
  other: joyce,
  market,
}) => {
  await joyce.getByTestId('ProfileStudent').click()
  await signIn(joyce, 'joyce@kelvora.example')
  await openNotifications(joyce)
  await expect(unread(joyce)).toHaveCount(1)

  await signInKaren(karen)
  await expect(badge(karen, 'teacher')).toHaveText('3')
  await expect(control(karen, 'ProfileTeacher')).toHaveAccessibleName('My Profile (3)')
  await openNotifications(karen)
  await unread(karen).first().click()
  await expect(text(karen, 'Joyce Lam')).toBeVisible()
  market.refuse('acceptDeclineStudent', 'Not now')
  await control(karen, 'btnAccept').click()
  await text(karen, 'Not now').waitFor()
  await text(karen, 'Ok').click()
  market.restore('acceptDeclineStudent')
  await control(karen, 'btnAccept').click()
  await expect(screen(karen, 'AcceptStudentSuccess')).toBeVisible()
  await control(karen, 'btnExit').click()
  await expect(unread(karen)).toHaveCount(2)

  await expect(unread(joyce)).toHaveCount(2)
  await unread(joyce).first().click()
  await expect(text(joyce, 'DSE Maths: exam sprint').first()).toBeVisible()
  await control(joyce, 'btnBack').click()
  await expect(unread(joyce)).toHaveCount(1)
  await control(joyce, 'btnReadAll').click()
  await joyce.getByRole('button', { name: 'Ok' }).click()
  await expect(unread(joyce)).toHaveCount(0)
  await expect(control(joyce, 'btnReadAll')).toBeDisabled()
  await control(joyce, 'btnBack').click()
  await expect(badge(joyce, 'student')).toBeHidden()

  await unread(karen).first().click()
  await control(karen, 'btnDecline').click()
  await control(karen, 'sltReason').click()
  await text(karen, 'The class is full').click()
  await control(karen, 'btnSubmit').click()
  await expect(screen(karen, 'CourseTeacher')).toBeVisible()
  await expect(badge(karen, 'teacher')).toHaveText('1')
})

test('a student declined after the tutor has gone on takes no page away, and no way leads back to the form', async ({
  app,
  market,
}) => {
  await signInKaren(app)
  await openNotifications(app)
  await unread(app).first().click()
  await control(app, 'btnDecline').click()
  await control(app, 'sltReason').click()
  await text(app, 'The class is full').click()
  const answer = market.hold('acceptDeclineStudent')
  await control(app, 'btnSubmit').click()
  await openPushedChat(app, market)
  answer()
  await expect(app.getByTestId('screen-DeclineSignUpRequestTeacher')).toHaveCount(0)
  await control(app, 'btnBack').click()
  await expect(screen(app, 'NotifyTeacher')).toBeVisible()
})

test('an answer that meets a lost session thanks nobody', async ({ app, market }) => {
  await signInKaren(app)
  await openNotifications(app)
  await unread(app).first().click()
  market.refuse('acceptDeclineStudent', '', API_LOST_SESSION)
  await control(app, 'btnAccept').click()
  await expect(screen(app, 'LoginTeacher')).toBeVisible()
  await expect(app.getByTestId('screen-AcceptStudentSuccess')).toHaveCount(0)
})

test('push settings are saved as they were loaded and changed, never before they are known', async ({
  app,
  market,
}) => {
  await signInKaren(app)
  market.refuse('getNotificationSetting', 'Not now')
  await control(app, 'btnSetting').click()
  await control(app, 'btnNotification').click()
  await text(app, 'Not now').waitFor()
  await text(app, 'Ok').click()
  market.reply('getNotificationSetting', { MemberRoleNotification: { push_payment: '0' } })
  await control(app, 'btnUpdate').click()
  const courses = app.getByRole('switch', { name: 'Class Notifications' })
  await expect(courses).toBeChecked()
  expect(market.sent('updateNotificationSetting')).toEqual([])
  market.refuse('getNotificationSetting', 'Not now')
  await acceptSignUp(app, market)
  await expect(courses).toBeChecked()

  await courses.uncheck({ force: true })
  await control(app, 'btnUpdate').click()
  await text(app, 'Your notification settings are saved.').waitFor()
  await text(app, 'Ok').click()
  await expect(screen(app, 'ProfileTeacher')).toBeVisible()
  expect(market.sent('updateNotificationSetting').map(({ notification }) => notification)).toEqual([
    '[{"push_course_information":"0","push_payment":"0","push_marketing_promotions":"1","push_system_maintenance_kelvora_notice":"1"}]',
  ])
})

test("a tutor's notice reaches the students of the chosen courses once", async ({
  app: karen,
  other: alex,
  market,
}) => {
  await alex.getByTestId('ProfileStudent').click()
  await signIn(alex, 'alex@kelvora.example')
  await expect(badge(alex, 'student')).toHaveText('3')

  await signInKaren(karen)
  await control(karen, 'btnBoardcast').click()
  await control(karen, 'btnCreate').click()
  await expect(control(karen, 'btnNext')).toBeHidden()
  for (const course of ['Homework club', 'DSE Maths: exam sprint', 'Homework club'])
    await karen.getByRole('checkbox', { name: course }).click()
  await control(karen, 'txtTitle').fill('  ')
  await control(karen, 'btnNext').click()
  await expect(text(karen, 'Please input title')).toBeVisible()
  await control(karen, 'txtTitle').fill('New room')
  await control(karen, 'txtContent').fill('We meet on the second floor.')
  await control(karen, 'btnNext').click()
  // No header stands above the cross.
  expect((await control(karen, 'btnExit').boundingBox())?.y).toBeLessThan(44)
  await control(karen, 'btnSuccess').click()
  await control(karen, 'notice').first().click()
  await expect(text(karen, 'We meet on the second floor.')).toBeVisible()
  expect(market.sent('getBoardcastNotificationCreate')).toMatchObject([{ course_id: ['1'], title: 'New room' }])

  await expect(badge(alex, 'student')).toHaveText('4')
  await openNotifications(alex)
  await unread(alex).first().click()
  await expect(text(alex, 'DSE Maths: exam sprint: We meet on the second floor.')).toBeVisible()
  await control(alex, 'btnBack').click()
  await control(alex, 'btnBack').click()
  await expect(badge(alex, 'student')).toHaveText('3')
})
