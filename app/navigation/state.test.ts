import { closeIn, navigateIn, prepareIn, pushIn, replaceIn, replacePagesIn, type Route, type Stack } from './state'

/** "Splash>StudentNavigator:HomeStudent>EditProfile" is a stack, with a bar's selected tab behind the colon. */
const stack = (text: string): Stack => {
  const routes = text.split('>').map((entry, position): Route => {
    const [name, tab] = entry.split(':')
    return {
      name,
      key: `${name}-${position}`,
      params: { from: 'before' },
      ...(tab && { state: { index: 0, routes: [{ name: tab, key: tab }] } }),
    }
  })
  return { routes, index: routes.length - 1 }
}
const told = ({ routes, index }: Stack) => {
  expect(index).toBe(routes.length - 1)
  return routes.map(({ name, state }) => (state ? `${name}:${state.routes[state.index ?? 0].name}` : name)).join('>')
}

test.each([
  [
    'a tab of an open bar is selected and what lies above closes',
    'StudentNavigator:HomeStudent>EditProfile',
    'HomeStudent',
    'StudentNavigator:HomeStudent',
  ],
  [
    'a bar that was never drawn gets its tab too',
    'StudentNavigator>EditProfile',
    'ProfileStudent',
    'StudentNavigator:ProfileStudent',
  ],
  ['without a bar a tab opens as a route of its own', 'LoginTeacher', 'HomeStudent', 'LoginTeacher>HomeStudent'],
  [
    'or in a new bar when it is no route',
    'LoginTeacher',
    'ProfileStudent',
    'LoginTeacher>StudentNavigator:ProfileStudent',
  ],
  [
    'an open route is returned to',
    'Splash>SearchStudent>FilterSearchStudent>EditProfile',
    'SearchStudent',
    'Splash>SearchStudent',
  ],
  ['the topmost of several', 'ViewCV>EditCv>ViewCV>Language', 'ViewCV', 'ViewCV>EditCv>ViewCV'],
  ['anything else is pushed', 'Splash', 'Language', 'Splash>Language'],
])('navigate: %s', (_, before, name, after) => {
  expect(told(navigateIn(stack(before), name, { id: 1 }))).toBe(after)
})

test('navigate keeps mounted routes, merges params, and changes nothing without a reason', () => {
  const open = stack('Splash>SearchStudent')
  expect(navigateIn(open, 'SearchStudent')).toBe(open)
  const { routes } = navigateIn(open, 'SearchStudent', { id: 1 })
  expect(routes[0]).toBe(open.routes[0])
  expect(routes[1]).toMatchObject({ key: 'SearchStudent-1', params: { from: 'before', id: 1 } })
})

test('push opens a page over one of its name, but not the very same twice', () => {
  const opened = pushIn(stack('ViewCV'), 'ViewCV', { id: 1 })
  expect(told(opened)).toBe('ViewCV>ViewCV')
  expect(pushIn(opened, 'ViewCV', { id: 1 })).toBe(opened)
})

test('a route replaces and closes itself, and nothing once it has gone', () => {
  const open = stack('Splash>LoginTeacher>Language')
  expect(told(replaceIn(open, 'Splash-0', 'StudentNavigator'))).toBe('StudentNavigator>LoginTeacher>Language')
  expect(told(closeIn(open, 'LoginTeacher-1'))).toBe('Splash')
  expect(told(replaceIn(stack('StudentNavigator>TeacherNavigator'), 'TeacherNavigator-1', 'StudentNavigator'))).toBe(
    'StudentNavigator',
  )
  expect(replaceIn(open, 'gone', 'StudentNavigator')).toBe(open)
  expect(closeIn(open, 'gone')).toBe(open)
  expect(closeIn(open, 'Splash-0')).toBe(open)
})

test.each([
  ['the page in front gives way', 'StudentNavigator>SettingStudent>EditProfile', 'StudentNavigator>LoginStudent'],
  ['or the tab bar', 'TeacherNavigator>StudentNavigator', 'TeacherNavigator>LoginStudent'],
  ['an open sign-in stays', 'StudentNavigator>SettingStudent>LoginStudent', 'StudentNavigator>LoginStudent'],
  [
    'and what the other member is writing',
    'StudentNavigator>EditProfile>TeacherNavigator>AddAndEditCV>NotifyDetailStudent',
    'StudentNavigator>TeacherNavigator>AddAndEditCV>LoginStudent',
  ],
])('when a member has gone, only tab bars stay beneath the sign-in: %s', (_, before, after) => {
  expect(told(replacePagesIn(stack(before), 'LoginStudent', 'StudentNavigator'))).toBe(after)
})

test('a route drawn ahead takes its place with all that it has drawn', () => {
  const ahead = prepareIn(stack('Splash'), 'Splash-0', 'StudentNavigator')
  expect(told(ahead)).toBe('Splash')
  const { routes, preloadedRoutes } = replaceIn(ahead, 'Splash-0', 'StudentNavigator')
  expect(routes).toMatchObject([ahead.preloadedRoutes?.[0]])
  expect(preloadedRoutes).toEqual([])
  const gone = stack('TeacherNavigator')
  expect(prepareIn(gone, 'Splash-0', 'StudentNavigator')).toBe(gone)
})
