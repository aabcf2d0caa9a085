import { legacy_createStore as createStore } from 'redux'
import { actionTypes } from '../actionTypes'
import { rootReducer } from '../rootReducer'
import { hideLoading } from '../slice'
import { slices, type RootState, type SliceName } from './index'

const start = () => createStore(rootReducer)

describe('what belongs to a member leaves with the member', () => {
  const member = { id: '7', token: 't' }
  const { AUTH_LOGIN_STUDENT, AUTH_LOGOUT_STUDENT, AUTH_STUDENT_CLEAR } = actionTypes
  const { AUTH_LOGIN_TEACHER, AUTH_LOGOUT_TEACHER, AUTH_TEACHER_CLEAR } = actionTypes
  /** A phone on which one person with both accounts has filled every slice. */
  const filled = () => {
    const state = rootReducer(undefined, { type: '' })
    const slicesOf = Object.entries(state).map(([name, slice]) => [
      name,
      Object.fromEntries(Object.keys(slice).map(field => [field, `${name} of 7`])),
    ])
    const auth = { ...state.auth, student: member, idStudent: '7', teacher: member, idTeacher: '7' }
    return { ...state, ...Object.fromEntries(slicesOf), auth }
  }
  const keptAfter = (...actions: { type: string; response?: unknown; request?: object }[]) => {
    const left = actions.reduce(rootReducer, filled() as RootState)
    return Object.keys(slices).filter(name => JSON.stringify(left[name as SliceName]).includes('of 7'))
  }
  const searches = ['saveValueSearch', 'saveValueFavour', 'saveKeywordSearchHistory']

  test.each([
    ['a sign-out', { type: AUTH_LOGOUT_STUDENT.SUCCESS }, false],
    ['a lost session, which leaves the words and choices of a search', { type: AUTH_STUDENT_CLEAR.CLEAR }, true],
    ["somebody else's sign-in", { type: AUTH_LOGIN_STUDENT.SUCCESS, response: { id: '8' } }, false],
  ])('by %s', (_, action, keepsSearches) => {
    const kept = keptAfter(action)
    for (const name of ['getFavourCourse', 'getWallet', 'getFreeGiftRedeem', 'getInterest', 'getHomePage'])
      expect(kept).not.toContain(name)
    for (const name of ['i18n', 'getListRegion', 'getVersion', 'saveValue', 'saveLastScreen', 'getListStatement'])
      expect(kept).toContain(name)
    expect(searches.filter(name => kept.includes(name))).toEqual(keepsSearches ? searches : [])
  })

  test('after a lost session the words stay for the same member alone', () => {
    const signIns = ['7', '8'].map(id => ({ type: AUTH_LOGIN_STUDENT.SUCCESS, response: { id } }))
    const kept = signIns.map(signIn => keptAfter({ type: AUTH_STUDENT_CLEAR.CLEAR }, signIn))
    expect(kept.map(names => searches.filter(name => names.includes(name)))).toEqual([searches, []])
  })

  test("a tutor's unfinished courses go with a sign-out, and wait after a lost session or a friend's link", () => {
    const byLink = { type: AUTH_LOGOUT_TEACHER.SUCCESS, request: { token: 't', is_redirect: true } }
    expect(keptAfter({ type: AUTH_LOGOUT_TEACHER.SUCCESS })).not.toContain('saveValue')
    expect(keptAfter({ type: AUTH_TEACHER_CLEAR.CLEAR })).toContain('saveValue')
    expect(keptAfter(byLink)).toContain('saveValue')
    expect(keptAfter(byLink, { type: AUTH_LOGIN_TEACHER.SUCCESS, response: { id: '8' } })).not.toContain('saveValue')
  })

  test('and not after a sign-out that ends when the session is lost already', () => {
    const leave = { type: AUTH_LOGOUT_STUDENT.SUCCESS, request: { token: 't' } }
    expect(keptAfter({ type: AUTH_STUDENT_CLEAR.CLEAR }, leave)).not.toContain('saveKeywordSearchHistory')
  })

  test('and stays when a slow sign-out ends that was sent before the member came', () => {
    expect(keptAfter({ type: AUTH_LOGOUT_STUDENT.SUCCESS, request: { token: '' } })).toContain('getWallet')
  })

  test('and stays while the member stays, also with a new token', () => {
    const renewed = { type: AUTH_LOGIN_STUDENT.SUCCESS, response: { ...member, token: 'new' } }
    expect(keptAfter(renewed)).toContain('getWallet')
  })
})

test('HIDE_LOADING stops every spinner; what is on its way still lands', () => {
  const store = start()
  store.dispatch({ type: actionTypes.GET_WALLET.REQUEST })
  store.dispatch(hideLoading())
  expect(store.getState().getWallet).toMatchObject({ loading: false, myWallet: 0 })
  store.dispatch({ type: actionTypes.GET_WALLET.SUCCESS, response: '12' })
  expect(store.getState().getWallet).toMatchObject({ loading: false, myWallet: '12' })
})

test('a reply changes only what it says anew', () => {
  const store = start()
  const load = (...prices: (string | undefined)[]) => {
    const response = prices.map((price, id) => ({ id, price, tags: [price] }))
    store.dispatch({ type: actionTypes.GET_LIST_BANNER.SUCCESS, response })
    return store.getState().getListBanner
  }
  const held = load('10', '20')
  expect(load('10', '20')).toBe(held)
  expect(load('10', '25').banners[0]).toBe(held.banners[0])
  expect(load('10', '25').banners[1]).toMatchObject({ price: '25' })
  expect(load('10').banners).toHaveLength(1)
})

test('slices with two lists fill, empty and count each role apart', () => {
  const store = start()
  const teacherDay = [{ key: '09:00:00', value: [] }]
  store.dispatch({ type: actionTypes.GET_COURSE_CALENDAR_DETAIL_TEACHER.SUCCESS, response: teacherDay })
  store.dispatch({ type: actionTypes.GET_COURSE_CALENDAR_DETAIL_STUDENT.REQUEST })
  expect(store.getState().getCourseCalendarDetail.courseCalendarDetailTeacher).toEqual(teacherDay)
  store.dispatch({ type: actionTypes.GET_COURSE_CALENDAR_DETAIL_TEACHER.REQUEST })
  expect(store.getState().getCourseCalendarDetail.courseCalendarDetailTeacher).toEqual([])

  store.dispatch({
    type: actionTypes.GET_BADGE_NUMBER_STUDENT.SUCCESS,
    response: { unread_chat: 3, unread_notification: 2 },
  })
  store.dispatch({ type: actionTypes.GET_BADGE_NUMBER_STUDENT.UPDATE_INBOX })
  expect(store.getState().getBadgeNumber).toMatchObject({
    unread_chat_student: 0,
    unread_notification_student: 2,
    unread_chat_teacher: 0,
  })
})
