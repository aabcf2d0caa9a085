import { isToRead, TAB_BARS, type TabBarName, type TabName } from './routeNames'

/** The part of the navigator's state that the app's rules read. */
export type Route = { name: string; key?: string; params?: object; state?: Stack }
/** `preloadedRoutes` are drawn ahead, out of sight. */
export type Stack = { index?: number; routes: Route[]; preloadedRoutes?: Route[] }

const isTabBar = (name: string): name is TabBarName => name in TAB_BARS
const hasTab = (bar: string, tab: string) => isTabBar(bar) && (TAB_BARS[bar] as readonly string[]).includes(tab)

const withParams = (route: Route, params?: object): Route =>
  params ? { ...route, params: { ...route.params, ...params } } : route

/** Selects a tab of a bar, which may not have been drawn yet; its mounted tabs stay as they are. */
function selectTab(bar: Route, tab: string, params?: object): Route {
  const tabs = isTabBar(bar.name) ? TAB_BARS[bar.name] : []
  const state = bar.state ?? { routes: tabs.map((name): Route => ({ name })) }
  const routes = state.routes.map(route => (route.name === tab ? withParams(route, params) : route))
  return { ...bar, state: { ...state, routes, index: routes.findIndex(route => route.name === tab) } }
}

const onTop = (stack: Stack, position: number, route: Route): Stack => ({
  ...stack,
  routes: [...stack.routes.slice(0, position), route],
  index: position,
})

/** Names that only a tab bar holds; the other tabs are also routes of their own. */
const tabsOnly: Partial<Record<string, TabBarName>> = {
  ProfileStudent: 'StudentNavigator',
  CourseFavoriteStudent: 'StudentNavigator',
  InboxTeacher: 'TeacherNavigator',
} satisfies Partial<Record<TabName, TabBarName>>

/**
 * What `navigate` means in this app. The open tab bars are asked first, from the top down: one that holds the name
 * becomes current with that tab. Otherwise an open route of that name is returned to. Both close what lies above and
 * merge the params. Only then is a route pushed.
 */
export function navigateIn(stack: Stack, name: string, params?: object): Stack {
  const bar = stack.routes.findLastIndex(route => hasTab(route.name, name))
  if (bar !== -1) return onTop(stack, bar, selectTab(stack.routes[bar], name, params))
  const open = stack.routes.findLastIndex(route => route.name === name)
  if (open === stack.routes.length - 1 && !params) return stack
  if (open !== -1) return onTop(stack, open, withParams(stack.routes[open], params))
  const owner = tabsOnly[name]
  return onTop(stack, stack.routes.length, owner ? selectTab({ name: owner }, name, params) : { name, params })
}

/** A new route on top, also over one of its name. A second touch doesn't open the very same page again. */
export function pushIn(stack: Stack, name: string, params?: object): Stack {
  const top = stack.routes.at(-1)
  const isOpen = top?.name === name && JSON.stringify(top.params) === JSON.stringify(params)
  return isOpen ? stack : onTop(stack, stack.routes.length, { name, params })
}

/** For what comes from outside: `navigate`, unless that closed or changed a page that may hold somebody's work. */
export function openAboveIn(stack: Stack, name: string, params?: object): Stack {
  const opened = navigateIn(stack, name, params)
  const touched = stack.routes.slice(opened.routes.length - 1)
  return touched.every(route => isToRead(route.name)) ? opened : pushIn(stack, name, params)
}

const positionOf = (stack: Stack, key: string | undefined) =>
  stack.routes.findIndex(route => route.key === key || route.state?.routes.some(tab => tab.key === key))

/** Draws ahead, out of sight, what will take the place of the route with that key. */
export const prepareIn = (stack: Stack, key: string, name: string): Stack =>
  positionOf(stack, key) === -1 ? stack : { ...stack, preloadedRoutes: [{ name, key: `${name}-ahead` }] }

/**
 * Puts a route in the place of the one with that key; nothing happens when that one has gone. Each side has one tab bar: one
 * that lies beneath is returned to.
 */
export function replaceIn(stack: Stack, key: string | undefined, name: string, params?: object): Stack {
  const position = positionOf(stack, key)
  if (position === -1) return stack
  const beneath = stack.routes.slice(0, position).findLastIndex(route => route.name === name)
  if (isTabBar(name) && beneath !== -1) return onTop(stack, beneath, withParams(stack.routes[beneath], params))
  const ahead = stack.preloadedRoutes?.find(route => route.name === name)
  const routes = stack.routes.map((route, at) => (at === position ? { ...ahead, name, params } : route))
  return { ...stack, routes, preloadedRoutes: [] }
}

/**
 * Puts a route in the place of the top one, and closes the pages beneath. The tab bars there stay, and what somebody may be
 * writing above another one than `ownBar`.
 */
export function replacePagesIn(stack: Stack, name: string, ownBar: TabBarName): Stack {
  const top = stack.routes.at(-1)
  let bar = ownBar
  const staying = stack.routes.slice(0, -1).filter(route => {
    if (!isTabBar(route.name)) return bar !== ownBar && !isToRead(route.name)
    bar = route.name
    return true
  })
  return onTop({ ...stack, routes: staying }, staying.length, top?.name === name ? top : { name })
}

/** Takes routes of these names out of the stack, wherever they lie; the top one stays. */
export function withoutIn(stack: Stack, names: readonly string[]): Stack {
  const routes = stack.routes.filter(({ name }, place) => place === stack.routes.length - 1 || !names.includes(name))
  return routes.length === stack.routes.length ? stack : { ...stack, routes, index: routes.length - 1 }
}

/** Gives an open route further params, wherever it lies. */
export const tellIn = (stack: Stack, key: string, params: object): Stack =>
  positionOf(stack, key) === -1
    ? stack
    : { ...stack, routes: stack.routes.map(route => (route.key === key ? withParams(route, params) : route)) }

/** Closes the route with that key and those above it; the last route stays. */
export function closeIn(stack: Stack, key: string | undefined): Stack {
  const position = positionOf(stack, key)
  return position < 1 ? stack : onTop(stack, position - 1, stack.routes[position - 1])
}
