import { useEffect } from 'react'
import { Provider } from 'react-redux'
import { act, create } from 'react-test-renderer'
import { apiClient } from '@/api/client'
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
