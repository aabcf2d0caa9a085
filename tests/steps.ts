import { expect, type Page } from '@playwright/test'
import { operations, type OperationName } from '@/api/operations'
import type { ScreenName } from '@/app/stack/routeNames'
import type { Control } from '@/dev/control'
import { PASSWORD } from '@/dev/market/members'
import type { Answers } from '@/dev/phone/answers'

/** Screens beneath the top one stay mounted, so a step always means what can be seen. */
export const control = (app: Page, id: string) => app.getByTestId(id).filter({ visible: true })
export const text = (app: Page, words: string | RegExp) =>
  app.getByText(words, { exact: true }).filter({ visible: true })

/**
 * On the teacher's classes: the way from a paid plan to its course. A press while the pages still move would push them
 * aside.
 */
export async function openPlan(app: Page, which: 'first' | 'last' = 'first') {
  await control(app, 'PENDING').click()
  const plan = text(app, 'Create Course')[which]()
  await expect(plan).toBeInViewport({ ratio: 1 })
  await plan.click()
}

/** The page of a route. */
export const screen = (app: Page, name: ScreenName) => control(app, `screen-${name}`)

/**
 * The next reply to an operation has reached the app: nothing that a test changes from then on can alter it. To be called
 * before the press that asks, and only where no page shows the reply. `about` is the id of what was asked for.
 */
export const answered = (app: Page, name: OperationName, about?: string) =>
  app.waitForResponse(
    reply =>
      new URL(reply.url()).pathname.endsWith(operations[name].path) &&
      (!about || !!reply.request().postData()?.includes(`"${about}"`)),
  )

/** The same for a question that the app asks its phone, such as 'card.open'. */
export const phoneAnswered = (app: Page, question: keyof Answers) =>
  app.waitForResponse(reply => {
    if (!reply.url().endsWith('/phone/ask')) return false
    const { facility, operation } = reply.request().postDataJSON()
    return question === `${facility}.${operation}`
  })

/** Fills in the sign-in screen that is open. */
export async function signIn(app: Page, email: string, password = PASSWORD) {
  // The page that is being left may have such a field, too.
  await expect(() => control(app, 'txtEmail').fill(email, { timeout: 2000 })).toPass()
  await control(app, 'txtPassword').fill(password)
  await control(app, 'btLogin').click()
}

/** On the students' home page. */
export async function signInKaren(tutor: Page) {
  await control(tutor, 'ProfileStudent').click()
  await text(tutor, 'Login as Tutor').click()
  await signIn(tutor, 'karen@kelvora.example')
}

/** A tutor taps the notification of a student's chat message, wherever the app is. */
export async function openPushedChat(tutor: Page, market: Control) {
  const room = { room_id: '1', student_id: '201', course_class_id: '1001' }
  market.send('push', { phase: 'opened', data: { ...room, is_type_notification: '2', type: '1' } })
  await expect(screen(tutor, 'InstanceChatTeacher')).toBeVisible()
}

/** Karen takes a student into a class by a notification that she taps, and comes back to where she was. */
export async function acceptSignUp(karen: Page, market: Control) {
  const { id } = market.world.notifications.find(({ memberId, enrolmentId }) => memberId === '101' && !!enrolmentId)!
  const data = { is_type_notification: '1', type: '2', inbox_id: id, push_history_id: id }
  market.send('push', { phase: 'opened', data })
  await control(karen, 'btnAccept').click()
  await control(karen, 'btnExit').click()
  await expect(screen(karen, 'NotifyTeacher')).toBeVisible()
  await control(karen, 'btnBack').click()
}

/** Moves a finger over the screen. */
export async function drag(app: Page, from: [x: number, y: number], to: [x: number, y: number]) {
  await app.mouse.move(...from)
  await app.mouse.down()
  await app.mouse.move(...to, { steps: 8 })
  await app.mouse.up()
}

/** Takes an entry of a list. */
export async function choose(app: Page, picker: string, entry: string | RegExp) {
  await control(app, picker).click()
  await app.getByRole('radio', { name: entry }).last().click()
}

/** Alex is about to swap a lesson of the homework club. */
export async function openSwap(alex: Page) {
  await control(alex, 'HomeStudent').click()
  await control(alex, 'HomeStudent').click()
  await control(alex, 'btSwapLesson').click()
  await choose(alex, 'sltCourse', 'Homework club')
  await choose(alex, 'sltLesson', /17:00/)
}
