import { useEffect } from 'react'
import { Provider } from 'react-redux'
import { act, create } from 'react-test-renderer'
import { apiClient } from '@/api/client'
import { requestFamily } from './request'
import { base, startPhone } from './testPhone'
import { useRequest } from './useRequest'

test.each([
  ['a queued operation takes every request once and tells how each ended', true, ['1', '2', '3'], ['yes', 'No', 'yes']],
  ['any other is asked again for the newest that it dropped', false, ['1', '3'], ['No']],
])('%s', async (_, queued, asked, ends) => {
  const mark = requestFamily('SET_FAVOUR_COURSE', apiClient.setFavourCourse, { queued })
  const replies = [200, 300, 200]
  const phone = startPhone({ tasks: [mark.task] }, async () => {
    await phone.settled(1)
    return { status: replies.shift(), message: 'No' }
  })
  const heard: string[] = []
  function Screen() {
    const send = useRequest(mark, { success: () => heard.push('yes'), failure: cause => heard.push(cause) })
    useEffect(() => ['1', '2', '3'].forEach(course_id => send({ ...base, course_id }, '1')), [send])
    return null
  }
  const screen = (
    <Provider store={phone.store}>
      <Screen />
    </Provider>
  )
  await act(async () => void create(screen))
  await phone.settled(60)
  expect(phone.calls.map(({ fields }) => fields.course_id)).toEqual(asked)
  expect(heard).toEqual(ends)
})
