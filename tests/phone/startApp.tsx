import { Alert, BackHandler, DeviceEventEmitter, Linking, type AlertButton } from 'react-native'
import { act, create, type ReactTestInstance, type ReactTestRenderer } from 'react-test-renderer'
import { App } from '@/app/App'
import { device } from '@/app/platform/device'
import type { ScreenName } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'
import { store } from '@/app/store'
import { Control } from '@/dev/control'
import { dayThatLasts } from '@/dev/market/values'
import { Market } from '@/dev/server/market'
import { setLanguage } from '@/state/slices/local'
import { phone } from './phone'
import { isDrawn, isReached, touch } from './touch'

const market = new Market()
let underWay = 0

/** The line between the app and the marketplace, which runs in the same process. */
global.fetch = async (address, { body } = {}) => {
  underWay++
  try {
    const { origin, pathname: path } = new URL(String(address))
    const fields = typeof body === 'string' ? JSON.parse(body) : Object.fromEntries(Object(body ?? []))
    const pictures = Object.keys(fields).filter(name => /^picture/.test(name))
    const { status, message, params } = await market.answer({ path, fields, pictures, address: `${origin}/` })
    return new Response(JSON.stringify({ status, message, params }))
  } finally {
    underWay--
  }
}

const onBack: (() => unknown)[] = []
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
  const listener = () => handler(new Event('hardwareBackPress'))
  onBack.push(listener)
  return { remove: () => void onBack.splice(onBack.indexOf(listener), 1) }
})
jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(null)
// An iPhone tells only of the apps that this one has named.
jest.spyOn(Linking, 'canOpenURL').mockImplementation(async address => /^https?:/.test(address))
jest.spyOn(Linking, 'openURL').mockImplementation(async address => void phone.opened.push(address))
const alerts: { text: string; buttons: AlertButton[] }[] = []
jest
  .spyOn(Alert, 'alert')
  .mockImplementation((title, message = '', buttons = []) => void alerts.push({ text: title + message, buttons }))

const pass = (time: number) => act(() => new Promise(done => setTimeout(done, time)))

let tree: ReactTestRenderer
afterAll(() => act(async () => tree.unmount()))

/** The whole app as it starts on a phone, and the hand that holds it. */
export async function startApp() {
  await dayThatLasts(120_000)
  market.reset()
  store.dispatch(setLanguage('eng')) // whatever this machine speaks
  await act(async () => {
    tree = create(<App DEBUG="false" />)
  })
  /** What the phone draws. */
  const drawn = (within = tree.root) => within.findAll(isDrawn)

  const laidOut = new WeakSet<object>()
  /** A phone tells each view its size. */
  const layOut = () =>
    act(async () => {
      for (const { props } of drawn()) {
        if (!props.onLayout || laidOut.has(props.onLayout)) continue
        laidOut.add(props.onLayout)
        props.onLayout({ nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 600 } }, persist() {} })
      }
    })
  /** Waits for the answers to all that the app has asked. */
  async function settle() {
    do {
      await pass(5)
      await layOut()
    } while (underWay)
    await pass(5)
  }
  async function until<Found>(look: () => Found, what: string): Promise<NonNullable<Found>> {
    for (let tries = 0; tries < 400; tries++) {
      const found = look()
      if (found) return found
      await pass(25)
      await layOut()
    }
    throw new Error(`${what} never came`)
  }

  /** The page that the user sees, or what is open over it. */
  const front = () =>
    drawn().findLast(
      ({ type, props }) =>
        /Modal|Overlay/.test(String(type)) ||
        props.testID === `screen-${NavigationService.getCurrentRoute()?.routeName}`,
    ) ?? tree.root
  /** What a finger can reach, by its id, its name or its words. */
  const find = (what: string) =>
    drawn(front()).find(part => {
      const { props, children } = part
      const names = [props.testID, props.accessibilityLabel, children.length === 1 && children[0]]
      return names.includes(what) && isReached(part)
    })
  const reach = (what: string) => until(() => find(what), what)

  const app = {
    market: new Control(market),
    store,
    drawn,
    find,
    until,
    /** What the page in front says. */
    words: () =>
      drawn(front())
        .flatMap(({ type, children }) => (/Text$/.test(String(type)) ? children : []))
        .filter(child => typeof child === 'string')
        .join(' '),
    async press(what: string) {
      await touch(await reach(what))
      await settle()
    },
    /** Letter by letter, in place of what stands there. The keyboard stays up. */
    async type(what: string, text: string) {
      const { props } = await reach(what)
      await act(async () => props.onFocus({ nativeEvent: {} }))
      DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500, height: 300 } })
      for (const length of [...text].keys())
        await act(async () => find(what)?.props.onChange({ nativeEvent: { text: text.slice(0, length + 1) } }))
    },
    /** An entry of Android's own list, or of an iPhone's wheel. */
    async choose(field: string, label: string) {
      if (device.isIos) await app.press(field)
      const isList = ({ props }: ReactTestInstance) => props.items && (device.isIos || props.testID === field)
      const { props } = await until(() => drawn(front()).find(isList), field)
      const position = props.items.findIndex((item: { label: string }) => item.label === label)
      await act(async () => {
        if (device.isIos) props.onChange({ nativeEvent: { newValue: props.items[position].value, newIndex: position } })
        else props.onSelect({ nativeEvent: { position } })
      })
      await settle()
      if (device.isIos) await app.press('btnDone')
    },
    async signIn(email: string) {
      await app.type('txtEmail', email)
      await app.type('txtPassword', 'kelvora1')
      await app.press('btLogin')
    },
    /** What the phone's own view reports to the app, such as the camera a code: by the name of its event. */
    async report(event: string, nativeEvent: object) {
      const { props } = await until(() => drawn(front()).findLast(({ props }) => props[event]), `A view with ${event}`)
      await act(async () => props[event]({ nativeEvent }))
      await settle()
    },
    /** Opens one page above the tab bar. */
    async open(screen: ScreenName, params?: object) {
      if (app.pages().length > 1) await act(async () => NavigationService.reset('StudentNavigator'))
      await act(async () => NavigationService.open(screen, params))
      await settle()
    },
    pages: () => NavigationService.getRoutes()?.map(({ routeName }) => routeName) ?? [],
    /** Android's back button: a sheet gets it first, then the newest listener that deals with it. False closes the app. */
    async back() {
      const sheet = drawn().findLast(({ props }) => props.onRequestClose)
      let isDealtWith = !!sheet
      await act(async () => {
        if (sheet) sheet.props.onRequestClose()
        else isDealtWith = onBack.toReversed().some(listener => listener())
      })
      await settle()
      return isDealtWith
    },
    /** Says yes to the alert that asks this, now or soon; mostly that is its first button. */
    async agree(question: string, yes?: string) {
      const { buttons } = await until(() => alerts.find(({ text }) => text.includes(question)), question)
      alerts.splice(0)
      await act(async () => (buttons.find(({ text }) => text === yes) ?? buttons[0])?.onPress?.())
      await settle()
    },
  }
  return app
}
export type StartedApp = Awaited<ReturnType<typeof startApp>>
