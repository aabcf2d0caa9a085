import { isToRead, sideOf, signInForms, TAB_BARS, type TabBarName, type TabName } from './routeNames'

/**
 * The open pages, one above the other. Every function here takes a stack of them and gives the next one.
 *
 * Why back leads where it leads: a message, a notification or a link that is tapped over a page that may hold somebody's
 * work, be it an empty form, begins an errand above it. With "|" where it begins, as the tests write it:
 *
 *     StudentNavigator > EditProfile | InstanceChatStudent > CourseDetailStudent
 *
 * What the errand's pages open, return to, replace or close reaches no further down than "|", and every way home ends the
 * errand: whoever was on it is back in `EditProfile`. Where something is being written on the errand itself, the next one
 * begins above that, and ends there.
 *
 * An errand has no tab bar of its own: what would lead there ends it. Only the other side opens with its tab bar; the switch
 * in its profile leads back.
 */
export type Stack = {
  index?: number
  routes: Route[]
  /** Drawn ahead, out of sight. */
  preloadedRoutes?: Route[]
}
/** The part of the navigator's state that the app's rules read. */
export type Route = {
  name: string
  key?: string
  params?: object
  state?: Stack
  /** How many "|" stand before it. */
  errand?: number
  /** Whose page it is, where what lies beneath doesn't tell. */
  side?: TabBarName
}

const isTabBar = (name: string): name is TabBarName => name in TAB_BARS
const hasTab = (bar: string, tab: string) => isTabBar(bar) && (TAB_BARS[bar] as readonly string[]).includes(tab)
const isTab = (name: string) => Object.keys(TAB_BARS).some(bar => hasTab(bar, name))
const isWork = ({ name }: Route) => !isToRead(name)
const errandOf = (route: Route | undefined) => route?.errand ?? 0

/**
 * The place of the first page on the errand in front; 0 while nothing is being written beneath. Errands without work between
 * them count as one.
 */
export function startOfErrand({ routes }: Stack) {
  const own = errandOf(routes.at(-1))
  const work = routes.findLast(route => errandOf(route) < own && isWork(route))
  return work ? routes.findIndex(route => errandOf(route) > errandOf(work)) : 0
}

const withParams = (route: Route, params?: object): Route =>
  params ? { ...route, params: { ...route.params, ...params } } : route

/** Selects a tab of a bar, which may not have been drawn yet; its mounted tabs stay as they are. */
function selectTab(bar: Route, tab: string, params?: object): Route {
  const tabs = isTabBar(bar.name) ? TAB_BARS[bar.name] : []
  const state = bar.state ?? { routes: tabs.map((name): Route => ({ name })) }
  const routes = state.routes.map(route => (route.name === tab ? withParams(route, params) : route))
  return { ...bar, state: { ...state, routes, index: routes.findIndex(route => route.name === tab) } }
}

/** The same stack with other pages. */
const holding = (stack: Stack, routes: Route[]): Stack => ({ ...stack, routes, index: routes.length - 1 })
/** A page at that place, and nothing above it. */
const onTop = (stack: Stack, position: number, route: Route) =>
  holding(stack, [...stack.routes.slice(0, position), route])
/** Closes what lies above the page at that place. */
const backTo = (stack: Stack, position: number, params?: object) =>
  position === stack.routes.length - 1 && !params
    ? stack
    : onTop(stack, position, withParams(stack.routes[position], params))
/** Back to the page that the errand began on. */
const endErrand = (stack: Stack) => backTo(stack, startOfErrand(stack) - 1)
/** Takes pages out from beneath the one in front. */
function takeOut(stack: Stack, isGone: (route: Route, place: number) => boolean) {
  const top = stack.routes.length - 1
  const routes = stack.routes.filter((route, place) => place === top || !isGone(route, place))
  return routes.length > top ? stack : holding(stack, routes)
}

/** Names that only a tab bar holds; the other tabs are also routes of their own. */
const tabsOnly: Partial<Record<string, TabBarName>> = {
  ProfileStudent: 'StudentNavigator',
  CourseFavoriteStudent: 'StudentNavigator',
  InboxTeacher: 'TeacherNavigator',
} satisfies Partial<Record<TabName, TabBarName>>

/** Where a registration was begun. An errand leads back to it, too, unless something is being written on the way. */
function begunIn({ routes }: Stack, name: string) {
  if (name !== 'RegisterStudent' && name !== 'RegisterTeacher') return -1
  const begun = routes.findLastIndex(route => route.name === name)
  const isFree = routes.slice(begun + 1).every(route => !isWork(route) || route.name.startsWith(name))
  return isFree ? begun : -1
}

/**
 * What `navigate` means in this app. The open tab bars are asked first, from the top down: one that holds the name
 * becomes current with that tab. Otherwise an open route of that name is returned to. Both close what lies above and
 * merge the params. Failing both, a tab or a tab bar ends the errand, if there is one; any other route is pushed.
 */
export function navigateIn(stack: Stack, name: string, params?: object): Stack {
  const { routes } = stack
  const begun = begunIn(stack, name)
  if (begun !== -1) return backTo(stack, begun, params)
  const first = startOfErrand(stack)
  const bar = routes.findLastIndex(route => hasTab(route.name, name))
  if (bar >= first) return onTop(stack, bar, selectTab(routes[bar], name, params))
  const open = routes.findLastIndex(route => route.name === name)
  // Beneath a tab bar lie the other side's pages, some of the same names.
  const isOthers = !isTabBar(name) && routes.slice(open + 1).some(route => isTabBar(route.name))
  if (open >= first && !isOthers) return backTo(stack, open, params)
  if (first && (isTabBar(name) || isTab(name))) return endErrand(stack)
  const owner = tabsOnly[name]
  const opened = owner ? selectTab({ name: owner }, name, params) : { name, params }
  return onTop(stack, routes.length, { ...opened, errand: errandOf(routes.at(-1)) })
}

/** A new route on top, also over one of its name. A second touch doesn't open the very same page again. */
export function pushIn(stack: Stack, name: string, params?: object, errand = errandOf(stack.routes.at(-1))): Stack {
  const top = stack.routes.at(-1)
  const isOpen = top?.name === name && JSON.stringify(top.params) === JSON.stringify(params)
  return isOpen ? stack : onTop(stack, stack.routes.length, { name, params, errand })
}

/** For what comes from outside: `navigate`, but over something that is being written an errand begins. */
export function openAboveIn(stack: Stack, name: string, params?: object): Stack {
  const isWriting = stack.routes.slice(startOfErrand(stack)).some(isWork)
  return isWriting ? pushIn(stack, name, params, errandOf(stack.routes.at(-1)) + 1) : navigateIn(stack, name, params)
}

/** The first of these open pages comes to the front, from beneath others as an errand of its own. The rest close. */
export function raiseIn(stack: Stack, [key, ...read]: Route['key'][], params?: object): Stack {
  const place = stack.routes.findIndex(route => route.key === key)
  if (place === -1) return stack
  const others = stack.routes.filter((route, at) => at !== place && !read.includes(route.key))
  if (place === others.length) return backTo(stack, place, params)
  const raised = withParams(stack.routes[place], params)
  return onTop(holding(stack, others), others.length, { ...raised, errand: errandOf(others.at(-1)) + 1 })
}

/** One route takes the place of all open pages; on an errand, only of the errand's. */
export function resetIn(stack: Stack, name: string, params?: object, side?: TabBarName): Stack {
  const errand = errandOf(stack.routes.at(-1))
  return { ...onTop(stack, startOfErrand(stack), { name, params, errand, side }), preloadedRoutes: [] }
}

/** A tab bar alone and on it the route. An errand without that tab bar is the route alone, from which back leads to the work. */
export function beginAnewIn(stack: Stack, bar: TabBarName, name: string, params?: object): Stack {
  const first = startOfErrand(stack)
  const hasBar = !first || stack.routes.slice(first).some(route => route.name === bar)
  if (hasBar) return navigateIn(resetIn(stack, bar), name, params)
  return isTabBar(name) || tabsOnly[name] ? endErrand(stack) : resetIn(stack, name, params, bar)
}

/**
 * Whoever leaves a sign-in is back in what was being written beneath it, on the same errand or beneath that. Nothing changes
 * when nothing was, or the errand has a tab bar to go home to.
 */
export function returnToWorkIn(stack: Stack): Stack {
  const { routes } = stack
  const first = startOfErrand(stack)
  const isSignIn = (route: Route) => !isWork(route) && signInForms.some(form => form === route.name)
  const beneath = routes.slice(0, -1).findLastIndex(route => !isSignIn(route))
  if (beneath >= first && isWork(routes[beneath])) return backTo(stack, beneath)
  return first && !routes.slice(first).some(route => isTabBar(route.name)) ? endErrand(stack) : stack
}

const positionOf = (stack: Stack, key: string | undefined) =>
  stack.routes.findIndex(route => route.key === key || route.state?.routes.some(tab => tab.key === key))

/** Draws ahead, out of sight, what will take the place of the route with that key. */
export const prepareIn = (stack: Stack, key: string, name: string): Stack =>
  positionOf(stack, key) === -1 ? stack : { ...stack, preloadedRoutes: [{ name, key: `${name}-ahead` }] }

/** The side that the page in front is on, or another page, named by its tab bar. */
export const sideIn = ({ routes }: Stack, place = routes.length - 1) =>
  routes
    .slice(0, place + 1)
    .map(({ name, side }) => side ?? sideOf(name))
    .findLast(side => side)

/**
 * Puts a route in the place of the one with that key; nothing happens when that one has gone. Each side has one tab bar: one
 * that lies beneath is returned to, or what is being written on that side.
 */
export function replaceIn(stack: Stack, key: string | undefined, name: string, params?: object): Stack {
  const { routes } = stack
  const position = positionOf(stack, key)
  if (position === -1) return stack
  let errand = errandOf(routes[position])
  if (isTabBar(name)) {
    const first = startOfErrand(stack)
    const beneath = routes.slice(0, position).findLastIndex(route => route.name === name)
    if (beneath >= first) return backTo(stack, beneath, params)
    if (first && sideIn(stack, first - 1) === name) return endErrand(stack)
    if (routes.slice(first, position).some(isWork)) errand++
  }
  const ahead = stack.preloadedRoutes?.find(route => route.name === name)
  const next = { ...ahead, name, params, errand, side: sideOf(name) ?? sideIn(stack, position) }
  // A message that has started the app may have opened the same page already.
  const above = routes[position + 1]
  const isOpen = above?.name === name && errandOf(above) === errand
  const changed = routes.flatMap((route, at) => (at !== position ? [route] : isOpen ? [] : [next]))
  return { ...holding(stack, changed), preloadedRoutes: [] }
}

/** What a member had open on a side goes with the member. The tab bars stay, and the page in front. */
export const leaveIn = (stack: Stack, side: TabBarName) =>
  takeOut(stack, ({ name }, place) => !isTabBar(name) && (sideIn(stack, place) ?? side) === side)

/** What a member had open on a side goes with the member, and another route takes the place of the page in front. */
export function replacePagesIn(stack: Stack, name: string, side: TabBarName): Stack {
  const left = leaveIn(stack, side)
  const top = left.routes.at(-1)
  return top?.name === name ? left : onTop(left, left.routes.length - 1, { name, errand: errandOf(top) })
}

/**
 * Takes routes of these names out of the stack; the top one stays. Given a page's key, only those go that belong to the same
 * errand.
 */
export function withoutIn(stack: Stack, names: readonly string[], page?: string): Stack {
  const { routes } = stack
  const errand = errandOf(routes.find(({ key }) => key === page) ?? routes.at(-1))
  return takeOut(stack, route => names.includes(route.name) && (!page || errandOf(route) === errand))
}

/** Gives an open route further params, wherever it lies. */
export const tellIn = (stack: Stack, key: string, params: object): Stack =>
  positionOf(stack, key) === -1
    ? stack
    : { ...stack, routes: stack.routes.map(route => (route.key === key ? withParams(route, params) : route)) }

/**
 * Closes the route with that key and those above it, but no errand that was begun there. The first route stays; a page that
 * stands alone gives way to its side's tab bar.
 */
export function closeIn(stack: Stack, key: string | undefined): Stack {
  const position = positionOf(stack, key)
  const isAlone = position === 0 && stack.routes.length === 1
  if (isAlone && !isTabBar(stack.routes[0].name)) return onTop(stack, 0, { name: sideIn(stack) ?? 'StudentNavigator' })
  if (position < 1) return stack
  const errand = errandOf(stack.routes[position])
  return holding(
    stack,
    stack.routes.filter((route, place) => place < position || errandOf(route) > errand),
  )
}
