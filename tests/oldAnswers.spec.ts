import type { Page } from '@playwright/test'
import type { Control } from '@/dev/control'
import { classCode } from '@/dev/market/classes'
import { expect, test } from './app'
import { acceptSignUp, answered, choose, control, openSwap, screen, signIn, signInKaren, text } from './steps'

const openClasses = async (app: Page) => {
  await control(app, 'CourseStudent').click()
  await signIn(app, 'alex@kelvora.example')
}
/** Alex has two private lessons in a class, one held and one to come; only the first can be finished. */
function twoPrivateLessons({ world }: Control) {
  const places = world.enrolments.filter(({ studentId, classId }) => studentId === '201' && classId === '1002')
  for (const place of places) place.status = '3'
  return () => places.map(({ status }) => status).join(' ')
}
const finish = (app: Page) =>
  control(app, 'courseList')
    .getByRole('link')
    .filter({ hasText: classCode('1002') })
    .getByText('Finish class')

test('a lesson is finished once, on a slow line and on two phones, and never the one to come', async ({
  app,
  other,
  market,
}) => {
  const statuses = twoPrivateLessons(market)
  await openClasses(app)
  await openClasses(other)
  await expect(finish(other)).toBeVisible()
  const answer = market.hold('finishClass')
  const sent = market.next('finishClass')
  await finish(app).click()
  await text(app, 'Yes').click()
  await sent
  const letGo = market.hold('getListCourseClassWithStatus')
  answer()
  await expect(finish(app)).toBeDisabled()
  // A row that only leads on doesn't wait.
  await control(app, 'txtTitle_0').click()
  await expect(screen(app, 'CourseSwapDetailStudent')).toBeVisible()
  await control(app, 'btnBack').click()
  letGo()
  await expect(finish(app)).toHaveCount(0)

  await finish(other).click()
  await text(other, 'Yes').click()
  await expect(finish(other)).toHaveCount(0)
  expect(statuses()).toBe('7 3')
})

test('a review that has just been changed opens with its new words', async ({ app, market }) => {
  await control(app, 'ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await control(app, 'btnReview').click()
  await text(app, 'View all my review').click()
  await control(app, 'txtName0').click()
  await control(app, 'txtComment').fill('My new words')
  await control(app, 'btnSubmit').click()
  const letGo = market.hold('getMyReviewStudent')
  const asked = market.next('getMyReviewStudent')
  await control(app, 'btnExit').click()
  await asked
  const press = control(app, 'txtName0').click()
  letGo()
  await press
  await expect(control(app, 'txtComment')).toHaveValue('My new words')
})

test('a list in front follows the notification of its change', async ({ app, market }) => {
  await openClasses(app)
  await control(app, 'PENDING').click()
  const waiting = control(app, 'courseList').getByText(classCode('1004'))
  await expect(waiting).toHaveCount(1)
  const request = market.world.enrolments.find(({ studentId, classId }) => studentId === '201' && classId === '1004')
  request!.status = '3'
  market.send('push', { phase: 'foreground', data: { is_type_notification: '1', type: '1', inbox_id: '1' } })
  await expect(waiting).toHaveCount(0)
})

test('a heart is the same wherever its course stands, also when it is refused after its page was left', async ({
  app,
  market,
}) => {
  await control(app, 'CourseFavoriteStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await control(app, 'HomeStudent').click()
  const hearts = app.getByRole('checkbox').filter({ visible: true })
  await control(app, 'keywordHomeSearch').fill('Phonics')
  await control(app, 'keywordHomeSearch').press('Enter')
  await control(app, 'btnTitle0').click()
  const isKept = answered(app, 'setFavourCourse')
  await control(app, 'btnFavourite').click()
  await control(app, 'btnBack').click()
  await expect(hearts).toBeChecked()
  await isKept

  const letGo = market.hold('setFavourCourse')
  market.refuse('setFavourCourse', 'Hearts are being mended')
  await control(app, 'btnTitle0').click()
  await control(app, 'btnFavourite').click()
  await control(app, 'btnBack').click()
  await expect(hearts).not.toBeChecked()
  letGo()
  await text(app, 'Ok').click()
  await expect(hearts).toBeChecked()
})

test('a page that still waits for its answer while something is done on another can be used at the return', async ({
  app,
  market,
}) => {
  await openClasses(app)
  const letGo = market.hold('getEnrolCourseDetail')
  const asked = market.next('getEnrolCourseDetail')
  await control(app, 'txtTitle_1').click()
  await asked
  market.send('link', { url: 'kelvoraapp://share?q=freeGift&id=5' })
  await choose(app, 'sltPlace', /./)
  await control(app, 'btnRedeem').click()
  await text(app, 'Ok').click()
  await expect(screen(app, 'RedeemSuccessStudent')).toBeVisible()
  for (const page of ['GiftDetailsStudent', 'CourseSwapDetailStudent'] as const) {
    market.send('back', {})
    await expect(screen(app, page)).toBeVisible()
  }
  letGo()
  await control(app, 'btnContact').click()
  await expect(screen(app, 'InstanceChatStudent')).toBeVisible()
})

test('a class can be read until its page has come anew, and then says if that failed', async ({ app, market }) => {
  await signInKaren(app)
  await control(app, 'CourseTeacher').click()
  await text(app, 'Homework club').click()
  await control(app, 'btnPromote').click()
  market.refuse('getTeacherClassDetail', 'Gone for lunch')
  const failed = answered(app, 'getTeacherClassDetail')
  await control(app, 'btnBack').click()
  await failed

  await control(app, 'btnNote').click()
  await app.getByRole('dialog').getByRole('textbox').fill('Bring chalk')
  const letGo = market.hold('getTeacherClassDetail')
  await text(app, 'Submit').click()
  await text(app, 'Ok').click()
  await expect(control(app, 'btnNote')).toBeVisible()
  await expect(text(app, 'Gone for lunch')).toHaveCount(0)
  letGo()
  await expect(text(app, 'Gone for lunch')).toBeVisible()
})

test("a class that can't be asked for anew can still be read, and a note that is being typed stays", async ({
  app,
  market,
}) => {
  await signInKaren(app)
  await control(app, 'CourseTeacher').click()
  await text(app, 'Homework club').click()
  await control(app, 'btnNote').click()
  const note = app.getByRole('dialog').getByRole('textbox')
  await note.fill('Bring chalk')
  market.refuse('getTeacherClassDetail', 'Gone for lunch')
  await acceptSignUp(app, market)
  await expect(text(app, 'Gone for lunch')).toBeVisible()
  await expect(control(app, 'btnNote')).toBeDisabled()
  await expect(note).toHaveValue('Bring chalk')
  await text(app, 'Cancel').click()
  market.restore('getTeacherClassDetail')
  await control(app, 'btnAskAgain').click()
  await expect(control(app, 'btnNote')).toBeEnabled()
})

test('a note that is being typed stays when it is changed on another phone', async ({ app, market }) => {
  await signInKaren(app)
  await control(app, 'CourseTeacher').click()
  await text(app, 'Homework club').click()
  await control(app, 'btnNote').click()
  const note = app.getByRole('dialog').getByRole('textbox')
  await note.fill('Bring chalk')
  for (const course of market.world.courses) course.teacherNote = 'Bring books'
  await acceptSignUp(app, market)
  await expect(control(app, 'btnNote')).toHaveText('Bring books')
  market.refuse('updateTeacherNote')
  await text(app, 'Submit').click()
  await text(app, 'Ok').click()
  market.restore('updateTeacherNote')
  await control(app, 'btnNote').click()
  await expect(note).toHaveValue('Bring chalk')
  await text(app, 'Submit').click()
  await text(app, 'Ok').click()
  await expect(control(app, 'btnNote')).toHaveText('Bring chalk')
  // One that was deleted there doesn't come back.
  for (const course of market.world.courses) course.teacherNote = ''
  await control(app, 'btnCourseTitle').click()
  await control(app, 'btnBack').click()
  await expect(control(app, 'btnNote')).toHaveText('Add note')
  await control(app, 'btnNote').click()
  await expect(note).toHaveValue('')
})

test('asking again asks for all that the page shows, and what is still old is not told as a fact', async ({
  app,
  market,
}) => {
  await signInKaren(app)
  await control(app, 'CourseTeacher').click()
  await text(app, classCode('1002')).click()
  const listed = answered(app, 'getTeacherClassDetail')
  await control(app, 'btnStudent').last().click()
  await listed
  for (const name of ['getStudentEnrolClass', 'getTeacherClassDetail'] as const) market.refuse(name, 'Gone for lunch')
  await acceptSignUp(app, market)
  await expect(text(app, 'Gone for lunch')).toBeVisible()
  market.restore('getStudentEnrolClass')
  const failed = answered(app, 'getTeacherClassDetail')
  await control(app, 'btnAskAgain').click()
  await failed
  await control(app, 'btnCancel').click()
  // The student may have got a second place.
  await expect(app.getByRole('dialog').last()).toHaveText(/^Alex WongPlease/)
})

test('a lesson whose swap got no reply is not swapped again before the page knows', async ({ app, market }) => {
  await control(app, 'ProfileStudent').click()
  await signIn(app, 'alex@kelvora.example')
  await openSwap(app)
  await app.getByRole('checkbox').filter({ visible: true }).last().click()
  market.lose('swapLesson')
  const letGo = market.hold('lessonSearch')
  await control(app, 'btnNext').click()
  await text(app, 'Ok').click()
  await expect(control(app, 'btnNext')).toBeDisabled()
  letGo()
  await expect(control(app, 'btnNext')).toBeHidden()
})

test('the chats can still be read when the line breaks after something was done', async ({ app, market }) => {
  await openClasses(app)
  await expect(text(app, 'Cancel class')).toHaveCount(2)
  await control(app, 'InboxStudent').click()
  const rooms = control(app, 'listRooms').getByText(/Paid. See you then!/)
  await expect(rooms).toBeVisible()
  await control(app, 'CourseStudent').click()
  await text(app, 'Cancel class').first().click()
  await text(app, 'Yes').click()
  await text(app, 'Ok').click()
  market.refuse('getListChat')
  await control(app, 'InboxStudent').click()
  await text(app, 'Ok').click()
  await rooms.click()
  await expect(screen(app, 'InstanceChatStudent')).toBeVisible()
})

test('an empty inbox can be left when the line breaks after something was done', async ({ app, market }) => {
  market.reply('getListChat', { detail: [], total: 0 })
  await openClasses(app)
  await expect(text(app, 'Cancel class')).toHaveCount(2)
  const listed = answered(app, 'getListChat')
  await control(app, 'InboxStudent').click()
  await listed
  await control(app, 'CourseStudent').click()
  await text(app, 'Cancel class').first().click()
  await text(app, 'Yes').click()
  await text(app, 'Ok').click()
  market.refuse('getListChat')
  await control(app, 'InboxStudent').click()
  await text(app, 'Ok').click()
  await control(app, 'CourseStudent').click()
  await expect(screen(app, 'CourseStudent')).toBeVisible()
})

test("an earlier rating or number of plans isn't told as today's when it can't be had anew", async ({
  app,
  market,
}) => {
  await signInKaren(app)
  await control(app, 'CreateCourse').click()
  const plans = control(app, 'btnPurchasedCourse')
  await expect(plans).toHaveText(/2$/)
  await control(app, 'CourseTeacher').click()
  await control(app, 'CANCEL').click()
  const rating = text(app, /^Your current tutor rating/)
  await expect(rating).toHaveText(/4.5$/)
  await control(app, 'ALL').click()
  await expect(rating).toBeHidden()
  // The pages beside it may still be sliding away.
  await text(app, 'Homework club').first().click()
  await control(app, 'btnCancelClass').click()
  await app.getByRole('dialog').getByRole('textbox').fill('No classroom')
  for (const name of ['getTeacherCancelNumberLate', 'getListTeacherPurchasePlan'] as const) market.refuse(name)
  await text(app, 'Submit').click()
  await text(app, 'Ok').click()
  await control(app, 'CANCEL').click()
  await expect(rating).toHaveText(/–$/)
  await control(app, 'CreateCourse').click()
  await expect(plans).toHaveText(/published$/)
})
