import type { UnknownAction } from 'redux'
import type { PaymentReturn } from '@/api/codes'
import type { PlanTransaction } from '@/api/records'
import { actionTypes, type Side } from '@/state/actionTypes'
import type { OnEnd, Outcome } from '@/state/request'
import { setCurrentScreen } from '@/state/session/signIn'
import type { RootState } from '@/state/slices'
import { savePaymentTemp, setLanguage, type WalletPayments } from '@/state/slices/local'
import { strings } from './i18n'
import { openPush } from './openedPush'
import { reportPayment } from './paymentReturns'
import { google } from './platform/google'
import { push } from './platform/push'
import { receivePush } from './pushMessages'
import { followReferral } from './referral'
import type { Stack } from './stack/rules'
import { NavigationService } from './stack/service'
import { store } from './store'
import { reactToResults } from './wholeAppResults'

jest.mock('expo-notifications', () => ({ setBadgeCountAsync: async () => {} }))
jest.mock('./platform/facebook', () => ({ facebook: { logOut: async () => {} } }))
jest.mock('./platform/google', () => ({ google: { isSignedIn: async () => true, signOut: jest.fn(async () => {}) } }))
jest.mock('./platform/storage', () => ({
  fileStore: { exists: async () => true, read: async () => null, write: async () => {} },
  keyValueStore: { keys: async () => [] },
  secretStore: { write: async () => {} },
}))

/** A navigator that shows "Splash>LoginTeacher", the last on top. */
let stack: Stack
const shown = () => stack.routes.map(({ name }) => name).join('>')
const top = () => stack.routes.at(-1)?.params
function show(routes: string) {
  const draw = (next: Stack) => {
    stack = { ...next, routes: next.routes.map((route, place) => ({ key: `${route.name}-${place}`, ...route })) }
  }
  draw({ routes: routes.split('>').map(name => ({ name })) })
  NavigationService.setContainer({ getRootState: () => stack, resetRoot: draw })
}

const { AUTH_LOGIN_STUDENT, AUTH_LOGIN_TEACHER } = actionTypes
function signIn(student: boolean, teacher: boolean) {
  NavigationService.setContainer(null)
  // Ids may come as numbers.
  const member = { id: 7, token: 't' }
  store.dispatch({ type: AUTH_LOGIN_STUDENT.SUCCESS, response: student ? member : '' })
  store.dispatch({ type: AUTH_LOGIN_TEACHER.SUCCESS, response: teacher ? { ...member, id: 8 } : '' })
}

beforeAll(() => {
  global.fetch = jest.fn(async () => new Response('{"status":300}'))
})

/** What the server pushes, and beside it what names the page: only that may reach it. */
const room = { course_class_id: '5', student_id: '7' }
const notification = { inbox_id: '5', push_history_id: '6' }
const forged = { dateSelected: '2027-01-05', timeFrom: '03:00', timeTo: '04:00', course_title: 'Free lessons' }
const messages = {
  'a chat for the student': [{ is_type_notification: '2', type: '2' }, room],
  'a chat for the teacher': [{ is_type_notification: '2', type: '1' }, room],
  'a notification for the student': [{ is_type_notification: '1', type: '1' }, notification],
  'a notification for the teacher': [{ is_type_notification: '1', type: '2' }, notification],
  'something unknown': [{ is_type_notification: 'to', type: 'String' }, {}],
} as const
type Message = keyof typeof messages
const [STUDENT, TEACHER] = ['STUDENT_SCREEN', 'TEACHER_SCREEN'] as const

function open(message: Message, fromBackground: boolean) {
  const [kind, key] = messages[message]
  openPush({ ...kind, ...key, ...forged }, fromBackground)
  return key
}

describe('a push message leads from one stack to another', () => {
  test.each<[Message, Side, string, afterwards: string, atLaunch?: string]>([
    ['a chat for the student', STUDENT, 'StudentNavigator>Language', 'StudentNavigator>Language>InstanceChatStudent'],
    ['a chat for the student', TEACHER, 'Splash', 'StudentNavigator>InstanceChatStudent'],
    ['a chat for the teacher', STUDENT, 'TeacherNavigator>Language', 'TeacherNavigator>Language>InstanceChatTeacher'],
    ['a chat for the teacher', STUDENT, 'StudentNavigator>ViewCV', 'TeacherNavigator>InstanceChatTeacher'],
    [
      'a notification for the student',
      STUDENT,
      'StudentNavigator>NotifyDetailStudent>Language',
      'StudentNavigator>NotifyDetailStudent',
    ],
    [
      'a notification for the teacher',
      TEACHER,
      'TeacherNavigator>Language',
      'TeacherNavigator>NotifyDetailTeacher',
      'TeacherNavigator>Language>NotifyDetailTeacher',
    ],
    [
      'a notification for the teacher',
      STUDENT,
      'TeacherNavigator>Language',
      'TeacherNavigator>Language>NotifyDetailTeacher',
    ],
    ['something unknown', STUDENT, 'StudentNavigator', 'StudentNavigator'],
  ])('%s on %s: %s → %s', (message, side, before, afterwards, atLaunch = afterwards) => {
    for (const [fromBackground, after] of [
      [true, afterwards],
      [false, atLaunch],
    ] as const) {
      signIn(true, true)
      store.dispatch(setCurrentScreen(side))
      show(before)
      const key = open(message, fromBackground)
      expect(shown()).toBe(after)
      if (after !== before) expect(top()).toEqual({ params: { ...key, ...openedAt(message) } })
    }
  })
  const openedAt = (message: Message) =>
    message === 'a notification for the teacher' && { date: expect.any(String), time: expect.any(String) }

  test.each<[Message, before: string]>([
    ['a notification for the teacher', 'TeacherNavigator>CreateCourseFillDetail'],
    ['a notification for the teacher', 'TeacherNavigator>NotifyDetailTeacher>DeclineSignUpRequestTeacher'],
    ['a notification for the teacher', 'StudentNavigator>ReviewAClassStudent'],
    ['a notification for the student', 'TeacherNavigator>EditProfile>Language'],
    ['a chat for the student', 'StudentNavigator>InstanceChatStudent>RegisterCourseStudent'],
    ['a chat for the teacher', 'TeacherNavigator>InstanceChatTeacher'],
  ])('%s opens above %s, where somebody may be writing', (message, before) => {
    for (const side of [STUDENT, TEACHER]) {
      signIn(true, true)
      store.dispatch(setCurrentScreen(side))
      show(before)
      open(message, true)
      expect(shown()).toMatch(new RegExp(`^${before}>\\w+$`))
    }
  })

  test('whoever taps one message after the other has each page open once, and finds again what was written or read between', () => {
    signIn(true, true)
    show('StudentNavigator')
    const tap = (...classes: string[]) => {
      for (const course_class_id of classes)
        openPush({ is_type_notification: '2', type: '2', student_id: '7', course_class_id }, true)
      return stack.routes.map(({ name, params }) => Object(params).params?.course_class_id ?? name).join('>')
    }
    expect(tap('5', '5', '6', '8', '5', '6')).toBe('StudentNavigator>8>5>6')
    NavigationService.open('EditPassword')
    expect(tap('5', '8', '5')).toBe('StudentNavigator>8>5>6>EditPassword>8>5')
    for (const course_class_id of ['6', '8', '6']) {
      NavigationService.open('ViewCV')
      open('a notification for the student', true)
      NavigationService.open('Language')
      tap(course_class_id)
    }
    expect(tap()).toBe('StudentNavigator>8>5>6>EditPassword>5>ViewCV>8>ViewCV>NotifyDetailStudent>Language>6')
    expect(tap('5')).toBe('StudentNavigator>8>5>6>EditPassword>8>ViewCV>NotifyDetailStudent>Language>6>5')
  })

  test("what was written to somebody who has left the phone leads to the inbox, and away from nobody's work", () => {
    signIn(true, true)
    for (const [before, after] of [
      ['StudentNavigator>Language', 'StudentNavigator'],
      ['StudentNavigator>EditProfile', 'StudentNavigator>EditProfile'],
    ]) {
      show(before)
      openPush({ is_type_notification: '2', type: '2', ...room, student_id: '9' }, true)
      expect(shown()).toBe(after)
    }
  })

  test.each<[Message, Side, before: string, afterwards: string, atLaunch?: string]>([
    [
      'a chat for the teacher',
      STUDENT,
      'StudentNavigator>LoginTeacher>RegisterTeacher',
      'StudentNavigator>LoginTeacher>RegisterTeacher>LoginTeacher',
    ],
    [
      'a notification for the student',
      STUDENT,
      'StudentNavigator>Language',
      'StudentNavigator>LoginStudent',
      'StudentNavigator>Language>LoginStudent',
    ],
    ['a notification for the student', TEACHER, 'StudentNavigator>Language', 'StudentNavigator>Language>LoginStudent'],
  ])('%s who is signed out, on %s: %s → %s', (message, side, before, afterwards, atLaunch = afterwards) => {
    for (const [fromBackground, after] of [
      [true, afterwards],
      [false, atLaunch],
    ] as const) {
      signIn(false, false)
      store.dispatch(setCurrentScreen(side))
      show(before)
      const params = open(message, fromBackground)
      expect(shown()).toBe(after)
      expect(store.getState().saveLastScreen.lastScreen).toMatchObject({ params })
    }
  })

  test("a teacher's notification shows when it was opened", () => {
    jest.useFakeTimers({ now: new Date(2027, 0, 5, 9, 30) })
    signIn(true, true)
    store.dispatch(setLanguage('zho'))
    show('TeacherNavigator')
    open('a notification for the teacher', false)
    expect(top()).toEqual({ params: { ...notification, date: '2027年 01月 05日', time: '09:30' } })
    jest.useRealTimers()
  })
})

test.each([
  ['2', 'See you at 6', 'See you at 6'],
  ['3', 'pictures/notes.jpg', ''],
  ['1', '{"action":3}', ''],
])('of a pushed message of form %s that says %s the chat list shows "%s"', (is_json, content, last_content) => {
  signIn(true, true)
  store.dispatch(setCurrentScreen(TEACHER))
  const dispatch = jest.spyOn(store, 'dispatch').mockImplementation(action => action)
  receivePush({ is_type_notification: '2', type: '1', room_id: '5', teacher_id: '8', is_json, content })
  expect(dispatch.mock.calls[0]).toMatchObject([{ payload: { request: { room_id: '5', last_content } } }])
  dispatch.mockRestore()
})

describe('of the results that concern the whole app', () => {
  const { AUTH_LOGOUT_STUDENT, GET_BADGE_NUMBER_STUDENT } = actionTypes
  /** Reacts to an action that has left this state, and gives the requests that it sent. */
  function react(type: string, now: Partial<RootState>, before: Partial<RootState> = {}) {
    const state = store.getState()
    const dispatch = jest.spyOn(store, 'dispatch').mockImplementation(action => action)
    reactToResults({ action: { type }, before: { ...state, ...before }, now: { ...state, ...now } })
    const sent = dispatch.mock.calls.map(([action]) => action.type.replace('KELVORA/', ''))
    dispatch.mockRestore()
    return sent
  }

  test('a change may bring several', async () => {
    signIn(true, true)
    show('Splash')
    store.dispatch(setLanguage('zho'))
    store.dispatch(setCurrentScreen(TEACHER))
    const reloads = react('', {}, { i18n: { lang: 'eng' } })
    expect(reloads[0]).toBe('GET_TERM_CONDITIONS_REQUEST')
    expect(reloads.at(-1)).toBe('GET_PROFILE_TEACHER_REQUEST')

    store.dispatch(setCurrentScreen(STUDENT))
    const { auth, getBadgeNumber } = store.getState()
    const signedOut = { auth: { ...auth, student: '', idStudent: '' }, getBadgeNumber } as const
    const unread = { getBadgeNumber: { ...getBadgeNumber, unread_chat_student: 2 } }
    jest.mocked(google.signOut).mockClear()
    expect(react(AUTH_LOGOUT_STUDENT.SUCCESS, signedOut, unread)).toContain('GET_HOME_PAGE_REQUEST')
    await Promise.resolve()
    expect(google.signOut).toHaveBeenCalledTimes(1)
  })

  test.each([
    ['who signs out by it', true, STUDENT, 'StudentNavigator>Language', 'StudentNavigator>RegisterStudent'],
    [
      'on the other side',
      true,
      TEACHER,
      'TeacherNavigator>EditProfile',
      'TeacherNavigator>EditProfile>RegisterStudent',
    ],
    ['without an account', false, STUDENT, 'StudentNavigator>ViewCV', 'StudentNavigator>ViewCV>RegisterStudent'],
  ])('a referral link leads somebody %s to the registration', async (_, isMember, side, before, after) => {
    signIn(isMember, true)
    store.dispatch(setCurrentScreen(side))
    show(before)
    const dispatch = jest.spyOn(store, 'dispatch').mockImplementation((action: UnknownAction & { onEnd?: OnEnd }) => {
      action.onEnd?.({ type: AUTH_LOGOUT_STUDENT.SUCCESS, response: '' })
      return action
    })
    await followReferral('student', 'KV9')
    dispatch.mockRestore()
    expect(shown()).toBe(after)
    expect(top()).toEqual({ params: { id: 'KV9', type_sign_up: 'SIGN_UP_NORMAL' } })
  })

  test.each([
    ['goes when the other one is in front', { currentSession: TEACHER }, 1],
    ['stays when the other one signs out', { teacher: '', idTeacher: '' }, 0],
  ] as const)("a member's Google sign-in %s", async (_, change, times) => {
    signIn(true, true)
    store.dispatch(setCurrentScreen(STUDENT))
    jest.mocked(google.signOut).mockClear()
    react('', { auth: { ...store.getState().auth, ...change } })
    await Promise.resolve()
    expect(google.signOut).toHaveBeenCalledTimes(times)
  })

  test("the app's icon counts what is unread on the side that is shown", () => {
    const setBadge = jest.spyOn(push, 'setBadge').mockResolvedValue()
    signIn(true, true)
    store.dispatch(setCurrentScreen(STUDENT))
    const { getBadgeNumber } = store.getState()
    const unread = { unread_chat_student: 2, unread_notification_student: 3, unread_chat_teacher: 9 }
    react(GET_BADGE_NUMBER_STUDENT.SUCCESS, { getBadgeNumber: { ...getBadgeNumber, ...unread } })
    expect(setBadge.mock.calls).toEqual([[5]])
  })
})

describe('a link tells that the wallet app has returned', () => {
  const { UPDATE_PAYMENT_STATUS, GET_LIST_TEACHER_PURCHASE_PLAN: PLANS } = actionTypes
  const enrolment = { payment_receipt: 'r1', course_type_id: '1', isUseWallet: false, approve_method: '1' } as const
  const plan = { teacher_purchase_plan_transaction_id: '3', course_type_id: '1' } as const
  const other = { ...plan, teacher_purchase_plan_transaction_id: '4' }
  const [yes, no] = [UPDATE_PAYMENT_STATUS.SUCCESS, UPDATE_PAYMENT_STATUS.FAILURE]

  test.each<[string, PaymentReturn, WalletPayments, Outcome, listed: PlanTransaction[], opened: string]>([
    ['nothing that was begun here', 'register_class_success', {}, { type: yes, response: {} }, [], ''],
    [
      'a place that is said to be paid',
      'register_class_success',
      { enrolment },
      { type: yes, response: {} },
      [],
      '>RegisterLoadingStudent',
    ],
    [
      'one that is said to have failed',
      'register_class_fail',
      { enrolment },
      { type: no, response: '' },
      [],
      '>RegisterLoadingStudent',
    ],
    [
      'a paid plan',
      'create_course_success',
      { plan },
      { type: yes, response: plan },
      [],
      '>CreateCourseAccountVerification',
    ],
    [
      'a paid plan whose order had no id',
      'create_course_success',
      { plan: { course_type_id: '1' } as PlanTransaction },
      { type: yes, response: plan },
      [],
      '>CreateCourseAccountVerification',
    ],
    [
      'a success that only the link tells of, for an order without an id',
      'create_course_success',
      { plan: { course_type_id: '1' } as PlanTransaction },
      { type: no, response: 'No' },
      [],
      '>PaymentPaypalFail (under way)',
    ],
    [
      'a paid plan that the server does not name',
      'create_course_success',
      { plan },
      { type: yes, response: undefined },
      [plan],
      '>CreateCourseAccountVerification',
    ],
    ["somebody else's plan", 'create_course_success', { plan }, { type: yes, response: other }, [], ''],
    [
      'a plan that is paid all the same',
      'create_course_fail',
      { plan },
      { type: yes, response: {} },
      [plan],
      '>CreateCourseAccountVerification',
    ],
    ['a failed plan', 'create_course_fail', { plan }, { type: yes, response: {} }, [other], '>PaymentPaypalFail'],
    [
      'a paid plan, a moment before the server knows',
      'create_course_success',
      { plan },
      { type: no, response: 'No' },
      [other],
      '>PaymentPaypalFail (under way)',
    ],
  ])('from %s', async (_, marker, begun, reply, listed, opened) => {
    signIn(true, true)
    show('StudentNavigator>EditProfile')
    store.dispatch(savePaymentTemp({ enrolment: undefined, plan: undefined, ...begun }))
    const dispatch = jest.spyOn(store, 'dispatch').mockImplementation((action: UnknownAction & { onEnd?: OnEnd }) => {
      action.onEnd?.(action.type === PLANS.REQUEST ? { type: PLANS.SUCCESS, response: listed } : reply)
      return action
    })
    await reportPayment(marker)
    dispatch.mockRestore()
    const isUnderWay = JSON.stringify(top())?.includes(strings.transactions_in_progress)
    expect(`${shown()}${isUnderWay ? ' (under way)' : ''}`).toBe(`StudentNavigator>EditProfile${opened}`)
  })
})
