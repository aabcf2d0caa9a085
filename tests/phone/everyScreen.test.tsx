import { device } from '@/app/platform/device'
import { everyRoute } from './routes'
import { startApp } from './startApp'

const complaints: string[] = []
jest.spyOn(console, 'error').mockImplementation((...parts) => {
  complaints.push(parts.map(part => (part instanceof Error ? part.stack : String(part))).join(' '))
})

test('every screen opens and closes with the phone’s own files', async () => {
  const app = await startApp()
  await app.signIn('joyce@kelvora.example')
  await app.until(() => app.store.getState().auth.student, 'The student')
  await app.open('LoginTeacher')
  await app.signIn('joyce@kelvora.example')
  await app.until(() => app.store.getState().auth.teacher, 'The tutor')

  /** The course form asks first, and the search for a lesson leads to the page that it was for. */
  const closes = async (screen: string) => {
    const isOpen = () => app.pages().length > 1
    if (device.isIos || !isOpen()) return true
    const isHeard = await app.back()
    if (app.pages().at(-1) === 'CreateCourseFillDetail') await app.agree('are you sure to exit?')
    else if (screen === 'SearchSwapLesson') await app.back()
    return isHeard && !isOpen()
  }
  const faults: Record<string, object> = {}
  for (const [screen, params] of await everyRoute()) {
    await app.open(screen, params)
    const shown = app.drawn()
    const found = {
      failed: shown.some(({ props }) => props.testID === 'screenFailed'),
      /** A phone fails at text that no text element holds. */
      loose: shown
        .filter(({ type }) => !/Text$/.test(String(type)))
        .flatMap(({ children }) => children.filter(child => typeof child === 'string')),
      staysOpen: !(await closes(screen)),
      complaints: complaints.splice(0),
    }
    if (found.failed || found.loose.length || found.staysOpen || found.complaints.length) faults[screen] = found
  }
  expect(faults).toEqual({})
})
