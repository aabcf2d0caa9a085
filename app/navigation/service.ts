import type { ScreenName, TabBarName } from './routeNames'
import {
  closeIn,
  navigateIn,
  openAboveIn,
  prepareIn,
  pushIn,
  replaceIn,
  replacePagesIn,
  tellIn,
  withoutIn,
  type Route,
  type Stack,
} from './state'

type Routes = ReactNavigation.RootParamList
/** The params record that a route takes; left out where the screen can do without. */
type ParamsOf<Name extends keyof Routes> = undefined extends Routes[Name]
  ? [params?: Routes[Name]]
  : [params: Routes[Name]]

/** What the service needs of the navigator that the root container draws. */
export type Container = { getRootState: () => Stack | undefined; resetRoot: (state: Stack) => void }

let container: Container | null = null

function change(next: (stack: Stack) => Stack) {
  const stack = container?.getRootState()
  if (!container || !stack) return
  const changed = next(stack)
  if (changed !== stack) container.resetRoot(changed)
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
  /** The same, above any page that somebody may be writing in. */
  openAbove(name: ScreenName, params?: object) {
    change(stack => openAboveIn(stack, name, params))
  },
  /** Opens one route after the other, the outermost first. */
  navigateDeep(steps: { routeName: keyof Routes; params?: object }[]) {
    change(stack => steps.reduce((opened, step) => navigateIn(opened, step.routeName, step.params), stack))
  },
  push<Name extends keyof Routes>(name: Name, ...[params]: ParamsOf<Name>) {
    change(stack => pushIn(stack, name, params))
  },
  /** Replaces the top route. */
  replace<Name extends keyof Routes>(name: Name, ...[params]: ParamsOf<Name>) {
    change(stack => replaceIn(stack, top(stack), name, params))
  },
  /** For a member who has gone: the page in front gives way, and nobody goes back to the others of that side. */
  replacePages(name: ScreenName, ownBar: TabBarName) {
    change(stack => replacePagesIn(stack, name, ownBar))
  },
  /** The stack then holds that one route. */
  reset<Name extends keyof Routes>(name: Name, ...[params]: ParamsOf<Name>) {
    change(stack => ({ ...stack, routes: [{ name, params }], index: 0, preloadedRoutes: [] }))
  },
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
  getRoutes: () => container?.getRootState()?.routes.map(record) ?? null,
  getCurrentRoute() {
    const route = container?.getRootState()?.routes.at(-1)
    return route ? record(route) : null
  },
}
