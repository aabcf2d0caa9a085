import { TextInput } from 'react-native'
import { act, create, type ReactTestRenderer } from 'react-test-renderer'
import { keyboard } from '@/app/platform/keyboard'
import { TypedTime } from './TypedTime'

test('closing the keyboard rounds a time that was typed, and no other', () => {
  const closings: (() => void)[] = []
  jest.spyOn(keyboard, 'onHide').mockImplementation(handler => {
    closings.push(handler)
    return () => {}
  })
  const close = () => act(() => closings.forEach(handler => handler()))
  const settled = jest.fn()
  const drawn: ReactTestRenderer[] = []
  act(() => void drawn.push(create(<TypedTime time="09:07" onType={() => {}} onSettle={settled} />)))
  close()
  expect(settled).not.toHaveBeenCalled()

  act(() => drawn[0].root.findAllByType(TextInput)[1].props.onChangeText('58'))
  close()
  close()
  expect(settled.mock.calls).toEqual([['09:55']])
})
