import { combineReducers, legacy_createStore as createStore } from 'redux'
import { actionTypes } from '../actionTypes'
import { hideLoading } from '../actions/hideLoading'
import { persistedSlices, reducers, slices, type SliceName } from './index'

const start = () => createStore(combineReducers(reducers))

test('the store holds every slice, and the phone keeps 23 of them', () => {
  expect(Object.keys(slices)).toHaveLength(157)
  expect(persistedSlices).toHaveLength(23)
  expect(Object.keys(actionTypes)).toHaveLength(201)
})

test('a sign-out returns the slices of its role, or their fields, and leaves the rest', () => {
  const names = Object.keys(slices) as SliceName[]
  const filled = Object.fromEntries(
    names.map(name => [
      name,
      Object.fromEntries(Object.keys(slices[name].reducer(undefined, { type: '' })).map(field => [field, 'kept'])),
    ]),
  )
  const resetBy = (type: string) => {
    const after = combineReducers(reducers)(filled as never, { type })
    const whole = names.filter(name => !Object.values(after[name]).includes('kept'))
    const parts = names.filter(name => after[name] !== filled[name] && !whole.includes(name) && name !== 'auth')
    return [whole.length, parts]
  }
  const shared = [
    'getProfile',
    'getListChat',
    'getChatDetail',
    'getCourseCalendarDetail',
    'getBadgeNumber',
    'getSwapClassHistory',
  ]
  const [student, studentParts] = resetBy(actionTypes.AUTH_LOGOUT_STUDENT.SUCCESS)
  const [teacher, teacherParts] = resetBy(actionTypes.AUTH_LOGOUT_TEACHER.SUCCESS)
  expect([...(studentParts as string[])].sort()).toEqual([...shared, 'getListNotificationStudent'].sort())
  expect([...(teacherParts as string[])].sort()).toEqual([...shared, 'getListNotificationTeacher'].sort())
  // 44 of the student's alone, 49 of the teacher's and 30 of both, less those reset in part and `auth`
  expect([student, teacher]).toEqual([44 + 30 - 7 - 1, 49 + 30 - 7 - 1])
})

test('HIDE_LOADING stops every spinner; what is on its way still lands', () => {
  const store = start()
  store.dispatch({ type: actionTypes.GET_WALLET.REQUEST })
  store.dispatch(hideLoading())
  expect(store.getState().getWallet).toMatchObject({ loading: false, myWallet: 0 })
  store.dispatch({ type: actionTypes.GET_WALLET.SUCCESS, response: '12' })
  expect(store.getState().getWallet).toMatchObject({ loading: false, myWallet: '12' })
})

test('slices with two lists fill, empty and count each role apart', () => {
  const store = start()
  const teacherDay = [{ key: '09:00:00', value: [] }]
  store.dispatch({ type: actionTypes.GET_COURSE_CALENDAR_DETAIL_TEACHER.SUCCESS, response: teacherDay })
  store.dispatch({ type: actionTypes.GET_COURSE_CALENDAR_DETAIL_STUDENT.REQUEST })
  expect(store.getState().getCourseCalendarDetail.courseCalendarDetailTeacher).toBe(teacherDay)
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
