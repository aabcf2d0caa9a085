import {
  beginAnewIn,
  closeIn,
  leaveIn,
  navigateIn,
  openAboveIn,
  prepareIn,
  pushIn,
  replaceIn,
  replacePagesIn,
  resetIn,
  returnToWorkIn,
  sideIn,
  withoutIn,
  type Route,
  type Stack,
} from './rules'

/**
 * "Splash>StudentNavigator:HomeStudent>EditProfile" is a stack, with a bar's selected tab behind the colon. An errand begins
 * with "|" in place of ">".
 */
const stack = (text: string): Stack => {
  const routes = text.split('|').flatMap((pages, errand) =>
    pages.split('>').map((entry): Route => {
      const [name, tab] = entry.split(':')
      return {
        name,
        params: { from: 'before' },
        errand,
        ...(tab && { state: { index: 0, routes: [{ name: tab, key: tab }] } }),
      }
    }),
  )
  return {
    routes: routes.map((route, place) => ({ ...route, key: `${route.name}-${place}` })),
    index: routes.length - 1,
  }
}
const told = ({ routes, index }: Stack) => {
  expect(index).toBe(routes.length - 1)
  return routes
    .map(({ name, state, errand = 0 }, place) => {
      const before = place && (errand === (routes[place - 1].errand ?? 0) ? '>' : '|')
      return `${before || ''}${name}${state ? `:${state.routes[state.index ?? 0].name}` : ''}`
    })
    .join('')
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
  [
    "but not the other side's",
    'TeacherNavigator>SettingTeacher>Language>StudentNavigator',
    'Language',
    'TeacherNavigator>SettingTeacher>Language>StudentNavigator>Language',
  ],
  ['anything else is pushed', 'Splash', 'Language', 'Splash>Language'],
])('navigate: %s', (_, before, name, after) => {
  expect(told(navigateIn(stack(before), name, { id: 1 }))).toBe(after)
})

describe('an errand reaches no further down than to the work beneath it', () => {
  const [edit, form] = ['TeacherNavigator>CreateCourseFillDetail', 'StudentNavigator>EditProfile']
  const open = (name: string) => (before: Stack) => navigateIn(before, name)
  const tap = (name: string) => (before: Stack) => openAboveIn(before, name)
  const replace = (name: string) => (before: Stack) => replaceIn(before, before.routes.at(-1)?.key, name)
  const finish = (bar: 'StudentNavigator' | 'TeacherNavigator', name: string) => (before: Stack) =>
    beginAnewIn(before, bar, name)

  test.each<[string, before: string, act: (before: Stack) => Stack, after: string]>([
    ['a message begins one over work', edit, tap('InstanceChatTeacher'), `${edit}|InstanceChatTeacher`],
    ['and none elsewhere', 'TeacherNavigator', tap('NotifyDetailTeacher'), 'TeacherNavigator>NotifyDetailTeacher'],
    ['a second one over a chat', `${edit}|InstanceChatTeacher`, tap('ViewCV'), `${edit}|InstanceChatTeacher|ViewCV`],
    ['a page of its own is returned to', `${edit}|ViewCV>Language`, tap('ViewCV'), `${edit}|ViewCV`],
    ['no page beneath', `${form}|CourseDetailStudent`, open('EditProfile'), `${form}|CourseDetailStudent>EditProfile`],
    [
      'but a registration that was begun',
      'StudentNavigator>RegisterStudent|CourseDetailStudent>LoginStudent',
      open('RegisterStudent'),
      'StudentNavigator>RegisterStudent',
    ],
    ['home is the work', `${edit}|ViewCV>CourseDetailStudent`, open('TeacherNavigator'), edit],
    ['by any tab', `${edit}|ViewCV>CourseDetailStudent`, open('HomeStudent'), edit],
    [
      'until the work is done',
      'TeacherNavigator>CreateCourseTeacherSuccess|ViewCV',
      open('CourseTeacher'),
      'TeacherNavigator:CourseTeacher',
    ],
    [
      'what begins anew takes its place',
      `${edit}|NotifyDetailTeacher>AcceptStudentSuccess`,
      finish('TeacherNavigator', 'NotifyTeacher'),
      `${edit}|NotifyTeacher`,
    ],
    ['or ends it', `${edit}|RedeemCourseSuccess`, finish('StudentNavigator', 'ProfileStudent'), edit],
    [
      'the sign-in that is left ends it',
      'StudentNavigator>RegisterStudent|ViewCV>LoginStudent',
      returnToWorkIn,
      'StudentNavigator>RegisterStudent',
    ],
    [
      'nobody returns to a list of courses',
      'StudentNavigator>ViewMoreCourseHome>LoginStudent',
      returnToWorkIn,
      'StudentNavigator>ViewMoreCourseHome>LoginStudent',
    ],
    [
      'a registration beneath a sign-in is work, too',
      `${form}|LoginTeacher>RegisterTeacher>LoginTeacher`,
      returnToWorkIn,
      `${form}|LoginTeacher>RegisterTeacher`,
    ],
    [
      'also on the errand beneath',
      `${form}|LoginTeacher>RegisterTeacher|LoginStudent`,
      returnToWorkIn,
      `${form}|LoginTeacher>RegisterTeacher`,
    ],
    [
      'a member who signs in has a home there',
      `${edit}|RegisterStudent`,
      replace('StudentNavigator'),
      `${edit}|StudentNavigator`,
    ],
    [
      'also with an older one beneath',
      `StudentNavigator>${edit}|RegisterStudent`,
      replace('StudentNavigator'),
      `StudentNavigator>${edit}|StudentNavigator`,
    ],
    [
      'and goes home to that',
      `${edit}|StudentNavigator>MySTAMPStudent`,
      finish('StudentNavigator', 'ProfileStudent'),
      `${edit}|StudentNavigator:ProfileStudent`,
    ],
    [
      'and signs out there',
      `${edit}|StudentNavigator:ProfileStudent`,
      before => resetIn(before, 'StudentNavigator'),
      `${edit}|StudentNavigator`,
    ],
    ['the other side is where it was written on', `${edit}|StudentNavigator`, replace('TeacherNavigator'), edit],
    ['also from its sign-in', `${form}|LoginTeacher`, replace('StudentNavigator'), form],
    [
      'a side that opens over work is one',
      'StudentNavigator>ReportACourseStudent>LoginStudent',
      replace('TeacherNavigator'),
      'StudentNavigator>ReportACourseStudent|TeacherNavigator',
    ],
    [
      'pages that are done with go from their own',
      'StudentNavigator>CourseDetailStudent>RegisterCourseStudent|CourseDetailStudent>RegisterCourseStudent>PaymentStudentSuccess',
      before => withoutIn(before, ['CourseDetailStudent', 'RegisterCourseStudent'], 'PaymentStudentSuccess-5'),
      'StudentNavigator>CourseDetailStudent>RegisterCourseStudent|PaymentStudentSuccess',
    ],
    [
      'what ends beneath closes none above',
      `${form}|ViewCV`,
      before => closeIn(before, 'EditProfile-1'),
      'StudentNavigator|ViewCV',
    ],
  ])('%s: %s', (_, before, act, after) => {
    expect(told(act(stack(before)))).toBe(after)
  })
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
  expect(told(replaceIn(stack('Splash>LoginTeacher'), 'Splash-0', 'LoginTeacher'))).toBe('LoginTeacher')
  expect(replaceIn(open, 'gone', 'StudentNavigator')).toBe(open)
  expect(closeIn(open, 'gone')).toBe(open)
  expect(closeIn(open, 'Splash-0')).toBe(open)
  expect(told(closeIn(stack('NotifyTeacher'), 'NotifyTeacher-0'))).toBe('TeacherNavigator')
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

test('who is in front notices nothing when the other member has gone', () => {
  const open = stack('StudentNavigator>EditProfile|TeacherNavigator>ViewCV>CourseDetailStudent')
  expect(told(leaveIn(open, 'StudentNavigator'))).toBe('StudentNavigator|TeacherNavigator>ViewCV>CourseDetailStudent')
})

test('what takes the place of a page is on the same side', () => {
  const open = stack('TeacherNavigator>CreateCourseFillDetail|RegisterCourseStudent')
  expect(sideIn(replaceIn(open, 'RegisterCourseStudent-2', 'PaymentStudentSuccess'))).toBe('StudentNavigator')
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
