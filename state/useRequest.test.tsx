import { useEffect } from 'react'
import { Provider } from 'react-redux'
import { act, create } from 'react-test-renderer'
import { apiClient } from '@/api/client'
import { strings } from '@/app/i18n'
import { requestFamily } from './request'
import type { Kind } from './tasks'
import { base, startPhone } from './testPhone'
import { useRequest } from './useRequest'

test.each<[string, Kind, string[], string[]]>([
  ['queued ones all go out and tell how each ended', 'queued', ['1', '2', '3'], ['1', 'No', '3']],
  ['of those that read, the newest wins', 'reads', ['1', '2', '3'], ['3']],
  ['of those that act, the first alone goes out', 'acts', ['1'], ['1']],
])('three presses: %s', async (_, does, asked, ends) => {
  const mark = requestFamily(does, 'SET_FAVOUR_COURSE', apiClient.setFavourCourse)
  const phone = startPhone({ tasks: [mark.task] }, ({ fields: { course_id } }) => ({
    status: course_id === '2' ? 300 : 200,
    message: 'No',
    params: course_id,
  }))
  const heard: unknown[] = []
  function Screen() {
    const send = useRequest(mark, { success: params => heard.push(params), failure: cause => heard.push(cause) })
    useEffect(() => ['1', '2', '3'].forEach(course_id => send({ ...base, course_id }, '1')), [send])
    return null
  }
  const screen = (
    <Provider store={phone.store}>
      <Screen />
    </Provider>
  )
  await act(async () => void create(screen))
  await phone.settled()
  expect(phone.calls.map(({ fields }) => fields.course_id)).toEqual(asked)
  expect(heard).toEqual(ends)
})

test('a second touch after a quick answer takes that answer, a refused press is sent again', async () => {
  const mark = requestFamily('acts', 'SET_FAVOUR_COURSE', apiClient.setFavourCourse)
  const answers = [300, 200, 200]
  const phone = startPhone({ tasks: [mark.task] }, () => ({ status: answers.shift() }))
  let press = (_: string) => {}
  const success = jest.fn()
  function Screen() {
    const send = useRequest(mark, { success })
    useEffect(() => void (press = course_id => send({ ...base, course_id }, '1')), [send])
    return null
  }
  const screen = (
    <Provider store={phone.store}>
      <Screen />
    </Provider>
  )
  await act(async () => void create(screen))
  for (const course_id of ['1', '1', '1', '2']) {
    press(course_id)
    await phone.settled()
  }
  expect(phone.calls.map(({ fields }) => fields.course_id)).toEqual(['1', '1', '2'])
  expect(success).toHaveBeenCalledTimes(3)
})

test('what another screen does meanwhile counts only for who wanted the same', async () => {
  const mark = requestFamily('acts', 'SET_FAVOUR_COURSE', apiClient.setFavourCourse)
  const phone = startPhone({ tasks: [mark.task] }, ({ fields }) => ({ status: 200, params: fields.course_id }))
  const heard: unknown[] = []
  function Screen({ course_id }: { course_id: string }) {
    const hear = (outcome: unknown) => heard.push([course_id, outcome])
    const send = useRequest(mark, { success: hear, failure: hear })
    useEffect(() => send({ ...base, course_id }, '1'), [send, course_id])
    return null
  }
  const screens = (
    <Provider store={phone.store}>
      {['1', '1', '2'].map((course_id, key) => (
        <Screen key={key} course_id={course_id} />
      ))}
    </Provider>
  )
  await act(async () => void create(screens))
  await phone.settled()
  expect(phone.calls).toHaveLength(1)
  expect(heard).toEqual([['1', '1'], ['1', '1'], ['2', strings.errorProcessing]]) // prettier-ignore
})
