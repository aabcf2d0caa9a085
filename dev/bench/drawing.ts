import type { Browser, Page } from '@playwright/test'
import { control, signIn, signInKaren } from '@/tests/steps'
import { createMarketServer } from '../server'

type Fiber = { tag: number; flags: number; child?: Fiber; sibling?: Fiber; alternate?: Fiber }

/** In the page: React tells its developer tools of all that it draws. Here they only count the components. */
function countDrawn() {
  const COMPONENTS = [0, 1, 11, 14, 15]
  const PERFORMED_WORK = 1
  const tools = {
    drawn: 0,
    supportsFiber: true,
    inject() {
      return 1
    },
    count(fiber: Fiber, before?: Fiber) {
      if (COMPONENTS.includes(fiber.tag) && fiber.flags & PERFORMED_WORK) this.drawn++
      if (fiber.child === before?.child) return
      for (let child = fiber.child; child; child = child.sibling) this.count(child, child.alternate)
    },
    onCommitFiberRoot(_: number, { current }: { current: Fiber }) {
      tools.count(current, current.alternate)
    },
    onCommitFiberUnmount() {},
  }
  Object.assign(window, { __REACT_DEVTOOLS_GLOBAL_HOOK__: tools })
}

/** How many components have been drawn when the page has come to rest: for a second nothing more is. */
async function drawnAtRest(page: Page) {
  const count = () => page.evaluate(() => Reflect.get(window, '__REACT_DEVTOOLS_GLOBAL_HOOK__').drawn as number)
  for (let drawn = await count(); ;) {
    await page.waitForTimeout(1000)
    const now = await count()
    if (now === drawn) return now
    drawn = now
  }
}

/** How many components are drawn until the page has come to rest after `act`. */
async function drawnBy(page: Page, act: () => Promise<unknown>) {
  const before = await drawnAtRest(page)
  await act()
  return (await drawnAtRest(page)) - before
}

async function phoneWith(browser: Browser, folder: string) {
  const server = createMarketServer({ app: { folder } })
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  await page.addInitScript(countDrawn)
  await page.goto(await server.listen())
  return { page, close: () => Promise.all([page.close(), server.close()]) }
}

/** Components drawn where much stands on one page, and where nothing new does: the same on a busy machine. */
export async function countComponents(browser: Browser, folder: string) {
  const student = await phoneWith(browser, folder)
  await signIn(student.page, 'alex@kelvora.example')
  await control(student.page, 'CourseStudent').click()
  await drawnBy(student.page, () => control(student.page, 'HomeStudent').click())
  const tabAgain = await drawnBy(student.page, () => control(student.page, 'CourseStudent').click())
  await student.close()

  const tutor = await phoneWith(browser, folder)
  await control(tutor.page, 'btnBack').click()
  await signInKaren(tutor.page)
  await control(tutor.page, 'CreateCourse').click()
  await control(tutor.page, 'radCourseTypesItem2').click()
  await control(tutor.page, 'sltTimeSlots').click()
  await tutor.page.getByRole('radio', { name: '20', exact: true }).click()
  const courseForm = await drawnBy(tutor.page, () => control(tutor.page, 'btnCreateNow').click())
  await tutor.page.reload()
  await control(tutor.page, 'btnCourseCalendar').click()
  const days = tutor.page.getByTestId(/^day_.*-15$/)
  const calendarDay = await drawnBy(tutor.page, () => days.first().click())
  await tutor.close()
  return { tabAgain, courseForm, calendarDay }
}
