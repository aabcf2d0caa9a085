import type { ReactTestInstance } from 'react-test-renderer'
import { device } from '@/app/platform/device'
import { everyRoute } from './routes'
import { startApp } from './startApp'

const complaints: string[] = []
jest.spyOn(console, 'error').mockImplementation((...parts) => {
  complaints.push(parts.map(part => (part instanceof Error ? part.stack : String(part))).join(' '))
})

/** What a screen reader says. */
const spoken = (part: ReactTestInstance | string): string =>
  typeof part === 'string'
    ? part
    : (part.props.accessibilityLabel ?? part.props['aria-label'] ?? part.children.map(spoken).join(''))
const isControl = ({ type, props }: ReactTestInstance) =>
  /TextInput$/.test(String(type)) || (props.accessible && props.onClick)

/** An iPhone's screen reader finds nothing within an element, only that element's own actions. */
function isHidden(control: ReactTestInstance) {
  let around = control.parent
  while (around && !(typeof around.type === 'string' && around.props.accessible)) around = around.parent
  const actions: { label: string }[] = around?.props.accessibilityActions ?? []
  return !!around && !actions.some(({ label }) => label === spoken(control))
}

/** These lead on at once: no payment was begun, the student is signed in, and the tutor has a CV. */
const leadOn = [
  'CreateCourseIntroduceYourself',
  'PaymentPaymeStudent',
  'PaymentPaypal',
  'PaymentPaypalStudent',
  'RegisterCourseStudentPrivate',
]

test('every screen opens and closes with the phone’s own files', async () => {
  const app = await startApp()
  await app.signIn('joyce@kelvora.example')
  await app.until(() => app.store.getState().auth.student, 'The student')
  await app.open('LoginTeacher')
  await app.signIn('joyce@kelvora.example')
  await app.until(() => app.store.getState().auth.teacher, 'The tutor')

  /** The course form asks first. */
  const closes = async () => {
    const isOpen = () => app.pages().length > 1
    if (device.isIos || !isOpen()) return true
    const isHeard = await app.back()
    if (app.pages().at(-1) === 'CreateCourseFillDetail') await app.agree('are you sure to exit?')
    return isHeard && !isOpen()
  }
  const routes = await everyRoute()
  // The page that asks for proof shows only to a tutor who has brought none.
  app.market.reply('checkExistPaymentMethod', { is_exist_br_image: false, is_exist_payment_method: false })

  const faults: Record<string, object> = {}
  for (const [screen, params] of routes) {
    await app.open(screen, params)
    const shown = app.drawn()
    const found = {
      missing: !leadOn.includes(screen) && !shown.some(({ props }) => props.testID === `screen-${screen}`),
      failed: shown.some(({ props }) => props.testID === 'screenFailed'),
      /** A phone fails at text that no text element holds. */
      loose: shown
        .filter(({ type }) => !/Text$/.test(String(type)))
        .flatMap(({ children }) => children.filter(child => typeof child === 'string')),
      silent: shown.filter(part => isControl(part) && !spoken(part).trim()).map(({ props }) => props.testID ?? props),
      hidden: shown.filter(part => isControl(part) && isHidden(part)).map(spoken),
      staysOpen: !(await closes()),
      complaints: complaints.splice(0),
    }
    if (Object.values(found).some(fault => (Array.isArray(fault) ? fault.length : fault))) faults[screen] = found
  }
  expect(faults).toEqual({})
})
