import { proposal } from '@/app/constants/chat'
import { clearUser } from '@/state/session/lostSession'
import { loginTeacher } from '@/state/session/signIn'
import type { RootState } from '@/state/slices'
import { tasksOf } from '@/state/tasks'
import { ofLesson as base, startPhone, type Call } from '@/state/testPhone'
import * as tasks from '..'

const { buildChatMessage, getListChatTeacher, updateLastMessageChatTeacher, sendChat } = tasks
const start = (answer: (call: Call) => unknown) => startPhone({ tasks: tasksOf(tasks) }, answer)

const room = {
  student_id: 's',
  teacher_id: 't',
  course_id: '1',
  course_title: 'Piano',
  course_class_id: '11',
  class_lession_id: '111',
  swap_course_id: '2',
}
const loaded = { student_id: 's2', course_class_id: '12', class_lession_id: '121' }
const offer = {
  content: proposal.waiting,
  is_json: '1',
  position: 1,
  avatar: '',
  kind: '2',
  course_class_id: '13',
  class_lession_id: '131',
  start_time: '2027-01-02 09:00:00',
} as const

test.each([
  ['studentText', '1', { receiver_id: 't', kind: 3, class_lession_id: '111', swap_course_id: '' }],
  [
    'studentAnswer',
    '1',
    { receiver_id: 't', kind: 1, class_lession_id: '131', start_time: offer.start_time, swap_course_id: '' },
  ],
  ['teacherText', '1', { receiver_id: 's2', kind: 3, class_lession_id: '121', course_class_id: '11' }],
  ['swapProposal', '1', { kind: 1, content: '{"action":3}', class_lession_id: '111', swap_course_id: '2' }],
  ['scheduleProposal', '2', { kind: 2, content: '{"action":3}', class_lession_id: '121', course_class_id: '12' }],
  ['withdrawal', '1', { kind: '2', content: '{"action":4}', class_lession_id: '121', course_class_id: '13' }],
  ['withdrawal', '2', { kind: '2', content: '{"action":4}', class_lession_id: '131', course_class_id: '13' }],
] as const)('a %s of course type %s goes out with its own fields', (variant, course_type_id, expected) => {
  const source = { sender_id: 'me', room: { ...room, course_type_id }, loaded, proposal: offer }
  expect(buildChatMessage(variant, source)).toMatchObject({ ...expected, sender_id: 'me', course_type_id })
})

test('an answer settles every waiting proposal for its time', () => {
  const at = (start_time: string, content = '{ "action" : 3 }') => ({ content, start_time, end_time: 'b' })
  const messages = [at(' a '), at('a', '{"action":0}'), at('c'), { content: '{"action":3}' }, at('a')]
  const settled = tasks.settleProposals(messages, at('a', '{"action": 1}'))
  expect(settled.map(({ content }) => content)).toEqual([
    '{"action":1}',
    '{"action":0}',
    '{ "action" : 3 }',
    '{"action":3}',
    '{"action":1}',
  ])
})

test('an odd message costs its own place, not the room', async () => {
  const text = { content: 'Hi', is_json: '2', start_time: null }
  const detail = [text, { ...text, content: 7 }, { ...offer, end_time: null }, { ...offer, end_time: offer.start_time }]
  const phone = start(() => ({ status: 200, params: { detail } }))
  const state = await phone.send(tasks.getChatDetailTeacher({ ...base, ...loaded, teacher_id: 't' }, '2'))
  expect(state.getChatDetail.chatDetailsTeacher.detail).toEqual([{ ...text, start_time: undefined }, detail[3]])
})

test('messages written while another is on its way all go out, in order', async () => {
  const phone = start(() => ({ status: 200 }))
  const say = (content: string) =>
    sendChat({ ...base, ...buildChatMessage('studentText', { sender_id: 'me', room }, { content }) }, '1')
  phone.dispatch(say('one'))
  phone.dispatch(say('two'))
  phone.dispatch(say('three'))
  await phone.settled()
  expect(phone.calls.map(({ fields }) => fields.content)).toEqual(['one', 'two', 'three'])
})

test('a room over which another is opened still learns what has arrived', async () => {
  const { student_id, teacher_id, course_class_id } = room
  const text = { ...buildChatMessage('studentText', { sender_id: 's', room }, { content: 'Hi' }), ...base }
  const detail = [{ content: 'Hi', is_json: '2', position: 2 }]
  const phone = start(({ fields }) => ({ status: 200, params: fields.course_class_id === '11' ? { detail } : {} }))
  const open = (id: string) =>
    tasks.getChatDetailStudent({ ...base, student_id, teacher_id, course_class_id: id, kind: '3' }, '1')
  phone.dispatch(tasks.postChat(text, '1', { student_id, course_class_id }))
  const { outbox } = await phone.send(open('11'), open('12'))
  expect(outbox.student).toEqual({ news: [], loaded: { '11/s': 1, '12/s': 0 } })
})

describe('a pushed message', () => {
  const rooms = {
    total: 3,
    // They may come as numbers.
    detail: [1, 2, 3].map(id => ({
      room_chat_id: id,
      last_content: '',
      unread: 0,
      chat_time: '2027-01-02 08:00:00',
    })),
  }
  const push = (room_id: string, chat_time = '2027-01-02 09:00:00') =>
    updateLastMessageChatTeacher({ ...base, room_id, last_content: 'Hi', unread_chat: '2', chat_time })
  const order = ({ getListChat: { listChatsTeacher: list } }: RootState) =>
    list.detail.map(({ room_chat_id, last_content }) => room_chat_id + last_content)

  test('moves its room to the top, without a call', async () => {
    const phone = start(() => ({ status: 200, params: rooms }))
    await phone.send(getListChatTeacher(base, '2'))
    const state = await phone.send(push('2'))
    expect(order(state)).toEqual(['2Hi', '1', '3'])
    expect(state.getListChat.listChatsTeacher.total).toBe(3)
    expect(phone.calls).toHaveLength(1)
  })

  test('loads the list that lacks its room, and again when it comes during a load', async () => {
    const withNew = { detail: [{ ...rooms.detail[0], room_chat_id: 'new' }, ...rooms.detail] }
    const replies = [{ detail: [] }, rooms, withNew]
    const phone = start(() => ({ status: 200, params: replies.shift() }))
    await phone.send(getListChatTeacher(base, '2'))
    expect(order(await phone.send(push('1'), push('new')))).toEqual(['new', '1', '2', '3'])
    expect(phone.calls).toHaveLength(3)
  })

  test("leaves the list when that can't be loaded", async () => {
    const replies: object[] = [
      { status: 200, params: rooms },
      { status: 300, message: 'No' },
    ]
    const phone = start(() => replies.shift())
    await phone.send(getListChatTeacher(base, '2'))
    const state = await phone.send(push('new'))
    expect(order(state)).toEqual(['1', '2', '3'])
    expect(state.getListChat).toMatchObject({ cause: 'No', loading: false })
  })
})

const answer = {
  ...base,
  action: '1',
  student_course_payment_transaction_id: '5',
  inbox_id: '1',
  student_id: 's',
} as const
describe('what has been read is taken off once, in its list and in the tab bar, while the server', () => {
  const room = { room_chat_id: '1', course_class_id: '11', student_id: 's', unread: 2 }
  const inbox = ['1', '2'].map(inbox_id => ({ inbox_id, unread: 1 }))
  const parties = { course_class_id: '11', student_id: 's', teacher_id: 't' }
  const open = (inbox_id: string) =>
    tasks.getPushDetail({ ...base, type: '2', inbox_id, push_history_id: inbox_id }, '2')

  /** Notification 2 is a sign-up request. */
  async function startReader(counts: object[]) {
    const phone = start(({ path, fields }) => {
      if (path.includes('get_unread')) return counts.shift() ?? { status: 300 }
      if (path.includes('get_detail_inbox'))
        return { status: 200, params: { is_accept_message: fields.inbox_id === '2' } }
      return { status: 200, params: path.includes('members_pushes') ? inbox : { detail: [room] } }
    })
    await phone.send(
      tasks.getBadgeNumberTeacher(base, '2'),
      getListChatTeacher(base, '2'),
      tasks.getListNotificationTeacher(base, '2'),
    )
    const read = async (...actions: { type: string }[]) => {
      for (const action of actions) await phone.send(action)
      const { getBadgeNumber, getListChat, getListNotificationTeacher } = phone.getState()
      const rows = [...getListChat.listChatsTeacher.detail, ...getListNotificationTeacher.notificationsTeacher]
      return [
        getBadgeNumber.unread_chat_teacher,
        getBadgeNumber.unread_notification_teacher,
        rows.map(({ unread }) => unread).join(''),
      ]
    }
    return read
  }
  const held = { status: 200, params: { unread_chat: 1, unread_notification: 5 } }

  test("can't be asked", async () => {
    const read = await startReader([held])
    expect(await read(open('1'), open('1'))).toEqual([1, 4, '201'])
    expect(await read(open('2'))).toEqual([1, 4, '201'])
    expect(await read(tasks.acceptDeclineStudent({ ...answer, inbox_id: '2' }, '2'))).toEqual([1, 3, '200'])
    expect(await read(tasks.getChatDetailTeacher({ ...base, ...parties, type: '2' }, '2'))).toEqual([0, 3, '000'])
    expect(await read(tasks.readAllNotification({ ...base, type: '2', device_type: '1' }, '2'))).toEqual([0, 0, '000'])
  })

  test('counts otherwise', async () => {
    const read = await startReader([held, { status: 200, params: { unread_chat: 7, unread_notification: 8 } }])
    expect(await read(open('1'))).toEqual([7, 8, '201'])
  })
})

test('notifications are marked read where the phone holds them', async () => {
  const phone = start(({ path }) => ({ status: 200, params: path.includes('detail') ? inbox[0] : inbox }))
  const inbox = ['1', '2', '2', '3'].map(inbox_id => ({ inbox_id, unread: 1 }))
  const unread = async (action: { type: string }) =>
    (await phone.send(action)).getListNotificationStudent.notificationsStudent.map(row => row.unread).join('')
  expect(await unread(tasks.updateReadAllNotificationStudent())).toBe('')
  await phone.send(tasks.getListNotificationStudent(base, '1'))
  expect(await unread(tasks.updateItemNotificationReadStudent('2'))).toBe('1011')
  expect(await unread(tasks.updateItemNotificationReadStudent('9'))).toBe('1011')
  expect(await unread(tasks.updateReadAllNotificationStudent())).toBe('0000')

  await phone.send(tasks.getPushDetail({ ...base, inbox_id: '1', push_history_id: '1' }, '2'))
  const other = await phone.send(tasks.updateStatusPush('2'))
  expect(other.getPushDetail.pushDetail).toEqual(inbox[0])
  const cancelled = await phone.send(tasks.updateStatusPush('1'))
  expect(cancelled.getPushDetail.pushDetail).toEqual({ ...inbox[0], status: '3' })
})

const cancellation = { ...base, remarks: 'Typhoon' }
test('a lost session leads to the sign-in screen, without an alert that says nothing', async () => {
  const phone = start(() => ({ status: 201 }))
  const signedIn = { type: loginTeacher.types.SUCCESS, response: { id: 't', token: 'x' } }
  await phone.send(signedIn, tasks.cancelClass({ ...cancellation, token: 'x' }, '2'))
  await phone.pass(200)
  expect([phone.visited, phone.shown]).toEqual([['LoginTeacher'], []])
})

test('a message whose reply comes after its member has gone may have arrived', async () => {
  let reply = (_: object) => {}
  const phone = start(() => new Promise<object>(send => (reply = send)))
  phone.dispatch({ type: loginTeacher.types.SUCCESS, response: { id: 't', token: 'x' } })
  const source = { sender_id: 't', room: { ...room, course_type_id: '1' } } as const
  phone.dispatch(tasks.postChat(buildChatMessage('teacherText', source, { content: 'See you' }), '2', room))
  await phone.turn()
  phone.dispatch(clearUser.teacher())
  reply({ status: 200 })
  await phone.settled()
  expect(phone.getState().outbox.teacher.news).toMatchObject([{ state: 'unanswered' }])
})
