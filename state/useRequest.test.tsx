import { useEffect } from 'react'
import { Provider } from 'react-redux'
import { act, create } from 'react-test-renderer'
import { apiClient } from '@/api/client'
import type { Reply } from '@/api/endpoint'
import { strings } from '@/app/i18n'
import { actsSoFar } from './acts'
import { requestFamily } from './request'
import { loginStudent } from './session/signIn'
import { startPhone, type Call } from './testPhone'
import { useRequest } from './useRequest'

type Does = 'acts' | 'queued'
type Answer = (call: Call) => unknown

/** Screens side by side that each send to one operation, and what each hears. */
async function open(does: Does, names: string[], answer: Answer) {
  const mark = requestFamily(does, 'UPDATE_SHARE_CLASS', apiClient.finishClass, { shape: params => params as Reply })
  const held: (() => void)[] = []
  const phone = startPhone({ tasks: [mark.task] }, async call => {
    await new Promise<void>(reply => held.push(reply))
    return answer(call)
  })
  const heard: string[] = []
  const press: Record<string, (course_class_id: string) => void> = {}
  const busy: Record<string, boolean> = {}
  function Screen({ name }: { name: string }) {
    const hear = (what: unknown) => void heard.push(`${name}: ${String(what)}`)
    const [send, isUnderWay] = useRequest(mark, { success: hear, failure: hear, lost: () => hear('lost') })
    useEffect(() => {
      press[name] = course_class_id => send({ course_class_id })
      busy[name] = isUnderWay
    })
    return null
  }
  const draw = (shown: string[]) => (
    <Provider store={phone.store}>
      {shown.map(name => (
        <Screen key={name} name={name} />
      ))}
    </Provider>
  )
  let drawn!: ReturnType<typeof create>
  await act(async () => void (drawn = create(draw(names))))
  return {
    ...phone,
    heard,
    busy,
    asked: () => phone.calls.map(({ fields }) => fields.course_class_id).join(''),
    press: (name: string, ...ids: string[]) => act(async () => ids.forEach(id => press[name](id))),
    show: (...shown: string[]) => act(async () => drawn.update(draw(shown))),
    /** The server answers, the newest question first. */
    settle: () =>
      act(async () => {
        for (await phone.turn(); held.length; await phone.turn()) held.pop()?.()
      }),
  }
}
const echo: Answer = ({ fields: { course_class_id } }) => ({
  status: course_class_id === '2' ? 300 : 200,
  message: 'No',
  params: course_class_id,
})

test.each<[Does, asked: string, heard: string[]]>([
  ['queued', '1233', ['a: 1', 'a: 3', 'a: No', 'b: 3']],
  ['acts', '1', ['a: 1', `b: ${strings.errorProcessing}`]],
])('of three presses on a page and one beside it: %s', async (does, asked, heard) => {
  const phone = await open(does, ['a', 'b'], echo)
  await phone.press('a', '1', '2', '3')
  expect(phone.busy.a).toBe(true)
  await phone.press('b', '3')
  await phone.settle()
  expect(phone.asked()).toBe(asked)
  expect([...phone.heard].sort()).toEqual(heard)
  expect(phone.busy).toEqual({ a: false, b: false })
})

test('the same order from two pages goes out once, and both hear its end', async () => {
  const phone = await open('acts', ['a', 'b'], echo)
  await phone.press('a', '1')
  await phone.press('b', '1')
  await phone.settle()
  expect([phone.asked(), phone.heard]).toEqual(['1', ['a: 1', 'b: 1']])
})

test('a second touch after a quick answer sends nothing, a refused press is sent again', async () => {
  const phone = await open('acts', ['a'], echo)
  for (const id of ['2', '2', '1', '1', '3']) {
    await phone.press('a', id)
    await phone.settle()
  }
  expect([phone.asked(), phone.heard]).toEqual(['2213', ['a: No', 'a: No', 'a: 1', 'a: 3']])
})

test("a former member's request keeps nobody waiting", async () => {
  const phone = await open('acts', ['a', 'b'], echo)
  const signIn = (id: string) => act(async () => void phone.dispatch(loginStudent.success({ id, token: id } as never)))
  await signIn('7')
  await phone.press('a', '1')
  await signIn('8')
  await phone.press('b', '3')
  await phone.settle()
  expect(phone.heard.sort()).toEqual(['a: lost', 'b: 3'])
})

test('a refusal reaches whoever has left the page', async () => {
  const phone = await open('queued', ['a'], echo)
  await phone.press('a', '1', '2')
  await phone.show()
  await phone.settle()
  await phone.pass(200)
  expect([phone.heard, phone.shown]).toEqual([[], [[strings.kelvora, 'No']]])
})

test.each<[Does, string, Answer, acts: number, lookAgain: boolean]>([
  ['acts', 'was done', echo, 1, false],
  ['acts', 'got no reply', () => Promise.reject(new Error('offline')), 1, false],
  ['acts', 'was refused', () => ({ status: 300, message: 'No' }), 0, true],
  ['queued', 'was done', echo, 0, false],
  ['queued', 'got no reply', () => Promise.reject(new Error('offline')), 0, true],
])('what %s and %s makes older answers old, or only looks again', async (does, _, answer, acts, lookAgain) => {
  const phone = await open(does, ['a'], answer)
  const before = actsSoFar()
  await phone.press('a', '1')
  await phone.settle()
  expect(actsSoFar() - before).toBe(acts)
  expect(phone.actions.at(-1)).toMatchObject({ lookAgain })
})

test('no reply is neither a yes nor a no', async () => {
  const phone = await open('acts', ['a'], () => {
    throw new Error('offline')
  })
  await phone.press('a', '1')
  await phone.settle()
  expect(phone.heard).toEqual([`a: ${strings.unanswered}`])
  expect(phone.actions.at(-1)).toMatchObject({ isUnanswered: true })
})
