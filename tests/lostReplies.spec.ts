import type { Page } from '@playwright/test'
import type { CallName } from '@/dev/handlers/handler'
import { classCode } from '@/dev/market/classes'
import { expect, test } from './app'
import { choose, control, openSwap, screen, signIn, text } from './steps'

type Case = {
  operation: CallName
  as: 'alex' | 'karen'
  /** From the home page to the control that is pressed. */
  open: (app: Page) => Promise<void>
  press: (app: Page) => Promise<void>
  /** The page tells what the server has, so that nobody does the same again. */
  truth: (app: Page) => Promise<void>
}
const inList = (app: Page, code: string) => control(app, 'courseList').getByRole('link').filter({ hasText: code })
const editProfile = (app: Page) => app.getByRole('button', { name: 'My Profile' }).filter({ visible: true }).click()
const yes = (app: Page) => text(app, 'Yes').click()

const cases: Record<string, Case> = {
  'a finished class': {
    operation: 'finishClass',
    as: 'alex',
    open: app => control(app, 'CourseStudent').click(),
    async press(app) {
      await inList(app, classCode('1005')).getByText('Finish class').click()
      await yes(app)
    },
    truth: app => expect(inList(app, classCode('1005')).getByText('Finish class')).toHaveCount(0),
  },
  'a place given back': {
    operation: 'studentCancelClass',
    as: 'alex',
    open: app => control(app, 'CourseStudent').click(),
    async press(app) {
      await expect(text(app, 'Cancel class')).toHaveCount(2)
      await text(app, 'Cancel class').first().click()
      await yes(app)
    },
    truth: app => expect(text(app, 'Cancel class')).toHaveCount(1),
  },
  'a review': {
    operation: 'studentReviewClass',
    as: 'alex',
    async open(app) {
      await control(app, 'ProfileStudent').click()
      await control(app, 'btnReview').click()
      await control(app, 'lstMyReview').getByText('DSE Maths: exam sprint').click()
      await control(app, 'btnRating').getByRole('radio').nth(3).click()
    },
    press: app => control(app, 'btnSubmit').click(),
    async truth(app) {
      await control(app, 'btnBack').click()
      await expect(control(app, 'lstMyReview')).toBeVisible()
      await expect(control(app, 'lstMyReview').getByText('DSE Maths: exam sprint')).toHaveCount(0)
    },
  },
  'a gift': {
    operation: 'getFreeGiftRedeem',
    as: 'alex',
    async open(app) {
      await control(app, 'btnMyStamp').click()
      await app.getByRole('tab', { name: 'Free Gift' }).click()
      await app.getByRole('link', { name: 'Redeem Now: Sketchbook and pencils' }).click()
      await control(app, 'sltPlace').click()
      await app.getByRole('radio').last().click()
    },
    async press(app) {
      await control(app, 'btnRedeem').click()
      await text(app, 'Ok').click()
    },
    truth: app => expect(control(app, 'txtCoupon')).toBeVisible(),
  },
  'a profile': {
    operation: 'updateProfile',
    as: 'alex',
    async open(app) {
      await editProfile(app)
      await control(app, 'screen-EditProfile').getByPlaceholder('Mobile').fill('98765432')
    },
    press: app => control(app, 'btnUpdate').click(),
    async truth(app) {
      await control(app, 'btnBack').click()
      await editProfile(app)
      await expect(control(app, 'screen-EditProfile').getByPlaceholder('Mobile')).toHaveValue('98765432')
    },
  },
  'a CV': {
    operation: 'updateCv',
    as: 'karen',
    async open(app) {
      await control(app, 'btnManageMyCV').click()
      await control(app, 'btnDetailCV0').click()
      await control(app, 'btnEditCV').click()
      await control(app, 'txtCVName').fill('Maths for everybody')
    },
    press: app => control(app, 'btnSubmit').click(),
    async truth(app) {
      await control(app, 'btnBack').click()
      await control(app, 'btnEditCV').click()
      await expect(control(app, 'txtCVName')).toHaveValue('Maths for everybody')
    },
  },
  'an accepted student': {
    operation: 'acceptDeclineStudent',
    as: 'karen',
    async open(app) {
      await control(app, 'btnNotification').click()
      await control(app, 'notification_unread').first().click()
    },
    press: app => control(app, 'btnAccept').click(),
    truth: app => expect(control(app, 'btnAccept')).toBeHidden(),
  },
  'another lesson': {
    operation: 'swapLesson',
    as: 'alex',
    async open(app) {
      await openSwap(app)
      await app.getByRole('checkbox').filter({ visible: true }).last().click()
    },
    press: app => control(app, 'btnNext').click(),
    truth: app => expect(control(app, 'btnNext')).toBeHidden(),
  },
  'a declined student': {
    operation: 'acceptDeclineStudent',
    as: 'karen',
    async open(app) {
      await control(app, 'btnNotification').click()
      await control(app, 'notification_unread').first().click()
      await control(app, 'btnDecline').click()
      await choose(app, 'sltReason', 'The class is full')
    },
    press: app => control(app, 'btnSubmit').click(),
    async truth(app) {
      await control(app, 'btnBack').click()
      await expect(screen(app, 'NotifyDetailTeacher')).toBeVisible()
      await expect(control(app, 'btnDecline')).toHaveCount(0)
    },
  },
  'a place taken away': {
    operation: 'teacherCancelStudent',
    as: 'karen',
    async open(app) {
      await control(app, 'CourseTeacher').click()
      await text(app, 'Homework club').click()
      await control(app, 'btnStudent').click()
      await control(app, 'btnCancel').click()
      await app.getByRole('dialog').getByRole('textbox').fill('Moved away')
    },
    press: app => text(app, 'Determine').click(),
    truth: app => expect(control(app, 'btnCancel')).toBeHidden(),
  },
  'a class called off': {
    operation: 'teacherCancelClass',
    as: 'karen',
    async open(app) {
      await control(app, 'CourseTeacher').click()
      await text(app, 'Homework club').click()
      await control(app, 'btnCancelClass').click()
      await app.getByRole('dialog').getByRole('textbox').fill('No classroom')
    },
    press: app => text(app, 'Submit').click(),
    async truth(app) {
      await expect(control(app, 'btnCancelClass')).toBeHidden()
      await expect(control(app, 'btnRepost')).toBeVisible()
    },
  },
  'notifications marked as read': {
    operation: 'readAllNotification',
    as: 'alex',
    async open(app) {
      await control(app, 'btnNotification').click()
      await control(app, 'btnReadAll').click()
    },
    press: app => text(app, 'Ok').click(),
    truth: app => expect(control(app, 'notification_unread')).toHaveCount(0),
  },
  'a notice': {
    operation: 'getBoardcastNotificationCreate',
    as: 'karen',
    async open(app) {
      await control(app, 'btnBoardcast').click()
      await control(app, 'btnCreate').click()
      await app.getByRole('checkbox', { name: 'Homework club' }).click()
      await control(app, 'txtTitle').fill('New room')
      await control(app, 'txtContent').fill('We meet on the second floor.')
    },
    press: app => control(app, 'btnNext').click(),
    async truth(app) {
      await control(app, 'btnBack').click()
      await expect(control(app, 'notice').first()).toContainText('New room')
    },
  },
}

for (const [name, { operation, as, open, press, truth }] of Object.entries(cases))
  test(`${name} whose reply is lost may have been done: the user reads so, and the page shows it`, async ({
    app,
    market,
  }) => {
    await control(app, 'ProfileStudent').click()
    if (as === 'karen') await text(app, 'Login as Tutor').click()
    await signIn(app, `${as}@kelvora.example`)
    await open(app)
    market.lose(operation)
    await press(app)
    await expect(text(app, /may (not )?have been/)).toBeVisible()
    await text(app, 'Ok').click()
    await truth(app)
    expect(market.sent(operation)).toHaveLength(1)
  })
