import { all, call } from 'redux-saga/effects'
import { apiClient } from '@/api/client'
import { strings } from '@/app/i18n'
import { requestFamily } from './request'
import { loginTeacher } from './session/signIn'
import { onEvery } from './tasks'
import { base as request, startPhone } from './testPhone'

const getWallet = requestFamily('GET_WALLET', apiClient.getWallet)

/** Replies wait until a test gives them, so that calls can overlap. */
function start(signedIn = true) {
  const calls: { url: string; reply: (status: number, body: unknown) => Promise<unknown> }[] = []
  const phone = startPhone(
    { tasks: [getWallet.task] },
    ({ path: url }) =>
      new Promise(resolve => {
        const reply = (status: number, body: unknown) => {
          resolve(new Response(typeof body === 'string' ? body : JSON.stringify(body), { status }))
          return phone.settled()
        }
        calls.push({ url, reply })
      }),
  )
  if (signedIn) phone.dispatch({ type: loginTeacher.types.SUCCESS, response: { id: '7', token: 't' } })
  phone.actions.length = 0
  const outcome = () =>
    phone.actions.filter(({ type }) => type !== getWallet.types.REQUEST && type !== getWallet.types.STOP)
  return { calls, store: phone, outcome, visited: phone.visited }
}

test.each([
  ['the params of a success', 200, { status: 200, params: '12' }, '12'],
  ["the server's message", 200, { status: 300, message: 'No wallet' }, 'No wallet'],
  ['the shared text without a message', 200, { status: 300 }, undefined],
  ['a text status is no success', 200, { status: '200', params: '12' }, undefined],
  ["the message of the server's own error", 404, { code: 404, message: 'Unknown path' }, 'Unknown path'],
  ['not that of another error', 401, { code: 401, message: 'Who?' }, undefined],
  ['an error page', 502, '<html>Bad gateway</html>', undefined],
])('an outcome carries %s', async (_, httpStatus, body, expected) => {
  const { calls, store, outcome } = start()
  store.dispatch(getWallet(request, '2'))
  expect(store.getState().getWallet.loading).toBe(true)
  await calls[0].reply(httpStatus, body)
  expect(outcome()).toEqual([expect.objectContaining({ response: expected ?? strings.service_not_available, request })])
  expect(store.getState().getWallet.loading).toBe(false)
})

test('one request is served at a time; STOP drops the outcome and serves the next', async () => {
  const { calls, store, outcome } = start()
  store.dispatch(getWallet(request, '2'))
  store.dispatch(getWallet({ ...request }, '2'))
  expect(calls).toHaveLength(1)
  store.dispatch(getWallet.stop())
  store.dispatch(getWallet(request, '2'))
  expect(calls).toHaveLength(2)
  await calls[0].reply(200, { status: 200, params: 'dropped' })
  expect(outcome()).toEqual([])
  await calls[1].reply(200, { status: 200, params: '5' })
  expect(store.getState().getWallet.myWallet).toBe('5')
})

test('an error in a follow-up ends no task', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation(() => {})
  const broken = onEvery(getWallet.types.SUCCESS, () => {
    throw new Error('No such screen')
  })
  function* root() {
    yield all([getWallet.task, broken].map(task => call(task)))
  }
  const phone = startPhone({ tasks: [root] }, () => ({ status: 200, params: '5' }))
  await phone.send(getWallet(request, '2'))
  await phone.send(getWallet(request, '2'))
  expect(phone.calls).toHaveLength(2)
  expect(error).toHaveBeenCalledTimes(2)
})

describe('a lost session', () => {
  const lost = { status: 201, message: 'Please sign in' }

  test('drops the user, logs the device out, then shows the sign-in screen', async () => {
    const { calls, store, outcome, visited } = start()
    store.dispatch(getWallet(request, '2'))
    await calls[0].reply(200, lost)
    expect(outcome()[0]).toMatchObject({ type: getWallet.types.FAILURE, response: '' })
    expect(store.getState().auth).toMatchObject({ teacher: '', idTeacher: '' })
    expect(calls[1].url).toMatch('force_logout')
    expect(visited).toEqual([])
    await calls[1].reply(500, 'down')
    expect(visited).toEqual(['LoginTeacher'])
  })

  test('leaves a user alone who has signed in again in the meantime', async () => {
    const { calls, store, visited } = start()
    store.dispatch(getWallet(request, '2'))
    await calls[0].reply(200, lost)
    store.dispatch({ type: loginTeacher.types.SUCCESS, response: { id: '7', token: 'new' } })
    await calls[1].reply(200, { status: 200 })
    expect(visited).toEqual([])
  })

  test('of a role without a user does nothing more', async () => {
    const { calls, store, visited } = start(false)
    store.dispatch(getWallet(request, '2'))
    await calls[0].reply(200, lost)
    expect(calls).toHaveLength(1)
    expect(visited).toEqual([])
  })
})
