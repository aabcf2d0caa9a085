import type { Page } from '@playwright/test'
import type { ScreenName } from '@/app/navigation/routeNames'
import { PASSWORD } from '@/dev/market/members'

/** Screens beneath the top one stay mounted, so a step always means what can be seen. */
export const control = (app: Page, id: string) => app.getByTestId(id).filter({ visible: true })
export const text = (app: Page, words: string | RegExp) =>
  app.getByText(words, { exact: true }).filter({ visible: true })

/**
 * On the teacher's classes: the first paid plan's way to its course. A press while the spinner still covers the page would
 * be tried again with the pages pushed aside.
 */
export async function openPlan(app: Page) {
  await control(app, 'PENDING').click()
  await text(app, 'Create Course').first().waitFor()
  await app.locator('[aria-modal=true]').waitFor({ state: 'detached' })
  await text(app, 'Create Course').first().click()
}

/** The page of a route. */
export const screen = (app: Page, name: ScreenName) => control(app, `screen-${name}`)

/** Fills in the sign-in screen that is open. */
export async function signIn(app: Page, email: string, password = PASSWORD) {
  await control(app, 'txtEmail').fill(email)
  await control(app, 'txtPassword').fill(password)
  await control(app, 'btLogin').click()
}

/** On the students' home page. */
export async function signInKaren(tutor: Page) {
  await control(tutor, 'ProfileStudent').click()
  await text(tutor, 'Login as Tutor').click()
  await signIn(tutor, 'karen@kelvora.example')
}
