import { apiClient } from '@/api/client'
import { strings } from '@/app/i18n'
import { requestFamily } from './request'
import { loginTeacher } from './session/signIn'
import { onEvery } from './tasks'
import { base as request, startPhone } from './testPhone'

const getWallet = requestFamily('reads', 'GET_WALLET', apiClient.getWallet)

/** Replies wait until a test gives them, so that calls can overlap. */
function start(signedIn = true) {
  const calls: { url: string; reply: (status: number, body: unknown) => Promise<unknown> }[] = []
  const phone = startPhone(
    { tasks: [getWallet.task] },
    ({ path: url }) =>
      new Promise(resolve => {
        const reply = (status: number, body: unknown) => {
          resolve(new Response(typeof body === 'string' ? body : JSON.stringify(body), { status }))
          return phone.turn()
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
  ['a text for a message that is none', 200, { status: 300, message: { email: ['Taken'] } }, strings.errorProcessing],
  ['a text status is no success', 200, { status: '200', params: '12' }, undefined],
  ["the message of the server's own error", 404, { code: 404, message: 'Unknown path' }, 'Unknown path'],
  ['a text for a record there, too', 400, { code: 400, message: { email: ['Taken'] } }, strings.errorProcessing],
  ['no such text where the server broke down', 500, { code: 500, message: { sql: 'Gone' } }, undefined],
  ['not that of another error', 401, { code: 401, message: 'Who?' }, undefined],
  ['an error page', 502, '<html>Bad gateway</html>', undefined],
])('an outcome carries %s', async (_, httpStatus, body, expected) => {
  const { calls, store, outcome } = start()
  store.dispatch(getWallet(request, '2'))
  expect(store.getState().getWallet.loading).toBe(true)
  await calls[0].reply(httpStatus, body)
  expect(outcome()).toEqual([expect.objectContaining({ response: expected ?? strings.service_not_available })])
  expect(store.getState().getWallet.loading).toBe(false)
})

test('a newer question takes the place of an older one; STOP drops the outcome', async () => {
  const { calls, store, outcome } = start()
  store.dispatch(getWallet(request, '2'))
  store.dispatch(getWallet({ ...request, language: 'zho' }, '2'))
  await calls[0].reply(200, { status: 200, params: 'older' })
  await calls[1].reply(200, { status: 200, params: '5' })
  expect(outcome()).toMatchObject([{ response: '5' }])
  store.dispatch(getWallet(request, '2'))
  store.dispatch(getWallet.stop())
  await calls[2].reply(200, { status: 200, params: 'dropped' })
  expect(store.getState().getWallet.myWallet).toBe('5')
})

test('an error in a follow-up ends no task', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation(() => {})
  const broken = onEvery(getWallet.types.SUCCESS, () => {
    throw new Error('No such screen')
  })
  const phone = startPhone({ tasks: [getWallet.task, broken] }, () => ({ status: 200, params: '5' }))
  await phone.send(getWallet(request, '2'))
  await phone.send(getWallet(request, '2'))
  expect(phone.calls).toHaveLength(2)
  expect(error).toHaveBeenCalledTimes(2)
})

describe('a lost session', () => {
  const lost = { status: 201, message: 'Please sign in' }
  const own = { ...request, token: 't' }
  const signIn = (id: string, token: string) => ({ type: loginTeacher.types.SUCCESS, response: { id, token } })

  test('drops the user, shows the sign-in screen and logs the device out; the operation is free at once', async () => {
    const { calls, store, outcome, visited } = start()
    store.dispatch(getWallet(own)) // without a role the token tells whose session it was
    await calls[0].reply(200, lost)
    expect(outcome()[0]).toMatchObject({ type: getWallet.types.FAILURE, response: '' })
    expect(store.getState().auth).toMatchObject({ teacher: '', idTeacher: '' })
    expect(visited).toEqual(['LoginTeacher'])
    expect(calls[1].url).toMatch('force_logout')
    store.dispatch(signIn('7', 'new'))
    store.dispatch(getWallet({ ...own, token: 'new' }, '2'))
    await calls[2].reply(200, { status: 200, params: '5' })
    expect(store.getState().getWallet).toMatchObject({ loading: false, myWallet: '5' })
  })

  test.each([
    ['a stranger is told why', { ...own, token: '' }, () => {}, lost.message],
    ['whoever has a new session keeps it', own, signIn('7', 'new'), lost.message],
    ["a former member's answer is dropped", own, signIn('8', 'other'), ''],
  ])('%s', async (_, sent, meanwhile, cause) => {
    const { calls, store, outcome, visited } = start()
    store.dispatch(getWallet(sent, '2'))
    if ('type' in meanwhile) store.dispatch(meanwhile)
    const user = store.getState().auth.teacher
    await calls[0].reply(200, lost)
    expect(outcome().at(-1)).toMatchObject({ type: getWallet.types.FAILURE, response: cause })
    expect([store.getState().auth.teacher, calls.length, visited]).toEqual([user, 1, []])
  })

  test('ends what was queued behind it without a word, too', async () => {
    const sendChat = requestFamily('queued', 'GET_WALLET', apiClient.getWallet)
    const phone = startPhone({ tasks: [sendChat.task] }, () => lost)
    phone.dispatch(signIn('7', 't'))
    await phone.send(...Array(3).fill(sendChat(own, '2')))
    const failures = phone.actions.filter(({ type }) => type === sendChat.types.FAILURE)
    expect(failures.map(({ response }) => response)).toEqual(['', '', ''])
  })
})
