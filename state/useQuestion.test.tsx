import { useEffect } from 'react'
import { Provider } from 'react-redux'
import { act, create } from 'react-test-renderer'
import { apiClient } from '@/api/client'
import { API_LOST_SESSION, API_SUCCESS } from '@/api/codes'
import { actsSoFar } from './acts'
import { requestFamily } from './request'
import { loginStudent } from './session/signIn'
import { startPhone } from './testPhone'
import { useQuestion } from './useQuestion'

const read = requestFamily('reads', 'GET_PAYME_STATUS', apiClient.getPaymeStatus)
const statuses: Record<string, number> = { refused: 300, lost: API_LOST_SESSION }

/** A member's pages side by side that ask one operation, and what each hears: a failure's text, and how a call has ended. */
async function open(...pages: string[]) {
  const held: (() => void)[] = []
  const phone = startPhone({ tasks: [read.task] }, async ({ fields: { payment_receipt: params } }) => {
    await new Promise<void>(reply => held.push(reply))
    return { status: statuses[String(params)] ?? API_SUCCESS, message: 'No', params }
  })
  phone.dispatch(loginStudent.success({ id: '7', token: 't' } as never))
  const heard: string[] = []
  const press: Record<string, (payment_receipt: string) => void> = {}
  function Page({ name }: { name: string }) {
    const ask = useQuestion(read, cause => heard.push(`${name} fails: ${cause}`))
    useEffect(() => {
      press[name] = payment_receipt =>
        void ask({ payment_receipt }).then(answer => heard.push(`${name}: ${String(answer)}`))
    })
    return null
  }
  const draw = (shown: string[]) => (
    <Provider store={phone.store}>
      {shown.map(name => (
        <Page key={name} name={name} />
      ))}
    </Provider>
  )
  let drawn!: ReturnType<typeof create>
  await act(async () => void (drawn = create(draw(pages))))
  return {
    ...phone,
    heard,
    ask: (name: string, ...questions: string[]) =>
      act(async () => questions.forEach(question => press[name](question))),
    show: (...shown: string[]) => act(async () => drawn.update(draw(shown))),
    /** The server answers, the newest question first. */
    settle: () =>
      act(async () => {
        for (await phone.turn(); held.length; await phone.turn()) held.pop()?.()
      }),
  }
}

test('a page hears its newest question alone, whichever is answered last; the newest of all fills the store', async () => {
  const phone = await open('a', 'b')
  await phone.ask('a', 'refused', '1', '2')
  await phone.ask('b', '3')
  await phone.settle()
  expect(phone.heard.sort()).toEqual(['a: 2', 'b: 3'])
  expect(phone.getState().getPaymeStatus.result).toBe('3')
})

test('a refusal is told and makes no answer old; a lost session and a page that has gone tell nothing', async () => {
  const phone = await open('a', 'b')
  const before = actsSoFar()
  await phone.ask('a', 'refused')
  await phone.settle()
  expect(phone.heard.splice(0)).toEqual(['a fails: No', 'a: undefined'])
  expect([actsSoFar(), phone.actions.at(-1)]).toMatchObject([before, { lookAgain: false }])

  await phone.ask('b', 'refused')
  await phone.show('a')
  await phone.settle()
  await phone.ask('a', 'lost')
  await phone.settle()
  expect([phone.heard, phone.getState().auth.student]).toEqual([['a: undefined'], ''])
})
