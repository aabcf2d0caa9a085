import type { ScreenName, TabBarName } from './routeNames'
import {
  beginAnewIn,
  closeIn,
  startOfErrand,
  leaveIn,
  navigateIn,
  openAboveIn,
  prepareIn,
  pushIn,
  raiseIn,
  replaceIn,
  replacePagesIn,
  resetIn,
  returnToWorkIn,
  sideIn,
  tellIn,
  withoutIn,
  type Route,
  type Stack,
} from './rules'

type Routes = ReactNavigation.RootParamList
/** The params record that a route takes; left out where the screen can do without. */
type ParamsOf<Name extends keyof Routes> = undefined extends Routes[Name]
  ? [params?: Routes[Name]]
  : [params: Routes[Name]]

/** What the service needs of the navigator that the root container draws. */
export type Container = { getRootState: () => Stack | undefined; resetRoot: (state: Stack) => void }

let container: Container | null = null

/** True when the stack has changed. */
function change(next: (stack: Stack) => Stack) {
  const stack = container?.getRootState()
  const changed = stack && next(stack)
  if (!changed || changed === stack) return false
  container?.resetRoot(changed)
  return true
}

const top = (stack: Stack) => stack.routes.at(-1)?.key

/** Screens compare `index`, the selected tab's position in a tab bar, with the tab that they stand for. */
const record = ({ name, key, params, state }: Route) => ({
  routeName: name as ScreenName,
  key,
  params,
  index: state?.index,
})

/** Navigation from everywhere: screens, tasks and the handlers of links and push messages. */
export const NavigationService = {
  setContainer(next: Container | null) {
    container = next
  },
  navigate<Name extends keyof Routes>(name: Name, ...[params]: ParamsOf<Name>) {
    change(stack => navigateIn(stack, name, params))
  },
  /** For a target that was saved or came from outside, whose params no compiler can know. */
  open(name: ScreenName, params?: object) {
    change(stack => navigateIn(stack, name, params))
  },
  /** Takes the place of the top route; for a target that was saved or came from outside. */
  openInstead(name: ScreenName, params?: object) {
    change(stack => replaceIn(stack, top(stack), name, params))
  },
  /** For what comes from outside: `open`, but over something that is being written an errand begins. */
  openAbove(name: ScreenName, params?: object) {
    change(stack => openAboveIn(stack, name, params))
  },
  /** The first of these open pages comes to the front; the rest, which were read from there, close. */
  raise(keys: (string | undefined)[], params?: object) {
    change(stack => raiseIn(stack, keys, params))
  },
  /** Opens one route after the other, the outermost first. An errand may lead home to a page that somebody is writing on. */
  navigateDeep([home, ...steps]: { routeName: keyof Routes; params?: object }[]) {
    change(stack =>
      steps.reduce(
        (opened, { routeName, params }) => openAboveIn(opened, routeName, params),
        navigateIn(stack, home.routeName, home.params),
      ),
    )
  },
  push<Name extends keyof Routes>(name: Name, ...[params]: ParamsOf<Name>) {
    change(stack => pushIn(stack, name, params))
  },
  /** Replaces the top route. */
  replace<Name extends keyof Routes>(name: Name, ...[params]: ParamsOf<Name>) {
    change(stack => replaceIn(stack, top(stack), name, params))
  },
  /** For a member who has gone: the page in front gives way, and nobody goes back to the others of that side. */
  replacePages(name: ScreenName, side: TabBarName) {
    change(stack => replacePagesIn(stack, name, side))
  },
  /** For a member who has gone: nobody goes back to the pages of that side, but the one in front stays. */
  leaveSide(side: TabBarName) {
    change(stack => leaveIn(stack, side))
  },
  /** The stack then holds that one route. What is being written beneath an errand stays, here and below. */
  reset<Name extends keyof Routes>(name: Name, ...[params]: ParamsOf<Name>) {
    change(stack => resetIn(stack, name, params))
  },
  /** Back to a tab bar alone, then on to a route. */
  beginAnew(bar: TabBarName, name: ScreenName, params?: object) {
    change(stack => beginAnewIn(stack, bar, name, params))
  },
  isOnErrand() {
    const stack = container?.getRootState()
    return !!stack && startOfErrand(stack) > 0
  },
  /** From a sign-in back to what is being written beneath it; false when that is nothing. */
  returnToWork: () => change(returnToWorkIn),
  /** Draws ahead what will replace a route, so that it shows at once. */
  prepareRoute(key: string, name: ScreenName) {
    change(stack => prepareIn(stack, key, name))
  },
  replaceRoute<Name extends keyof Routes>(key: string, name: Name, ...[params]: ParamsOf<Name>) {
    change(stack => replaceIn(stack, key, name, params))
  },
  /** A page beneath hears something by its params, and stays where it is. */
  tell(key: string, params: object) {
    change(stack => tellIn(stack, key, params))
  },
  /** Closes the top route, or the one with that key and all above it. */
  back(key?: string) {
    change(stack => closeIn(stack, key ?? top(stack)))
  },
  /** Nobody goes back to these. */
  forget(...names: ScreenName[]) {
    change(stack => withoutIn(stack, names))
  },
  /** Nobody goes back to these, as far as they were opened on one errand with a page; the one in front, if left out. */
  forgetBeside(names: readonly ScreenName[], page?: string) {
    change(stack => withoutIn(stack, names, page ?? top(stack)))
  },
  /** The side that the page in front is on, named by its tab bar. */
  getSide() {
    const stack = container?.getRootState()
    return stack && sideIn(stack)
  },
  getRoutes: () => container?.getRootState()?.routes.map(record) ?? null,
  getCurrentRoute() {
    const route = container?.getRootState()?.routes.at(-1)
    return route ? record(route) : null
  },
}
