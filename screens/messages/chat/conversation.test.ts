import type { ChatMessage } from '@/api/records'
import { POSITION_CHAT_LEFT, POSITION_CHAT_RIGHT, proposal } from '@/app/constants/chat'
import { TYPE_TEACHER } from '@/app/constants/codes'
import { rootReducer } from '@/state/rootReducer'
import { interruptChats, receiveChat } from '@/state/slices/outbox'
import { getChatDetailTeacher, postChat, sendChat } from '@/tasks'
import { conversation } from './conversation'

const { waiting, accepted, declined, withdrawn } = proposal
const room = { course_class_id: '1001', student_id: '201', teacher_id: '101' }
const own = { sender_id: '101', receiver_id: '201', class_lession_id: '', course_type_id: '1', kind: 3, ...room }
/** "9:" before a content makes it that of an offer for nine o'clock. */
function wire(words: string) {
  const [, hour, content] = /^(\d+):(.*)$/.exec(words) ?? [, , words]
  const times = { start_time: `2027-03-05 ${hour}:00`, end_time: `2027-03-05 ${hour}:59` }
  return hour ? ({ content, is_json: '1', ...times } as const) : ({ content, is_json: '2' } as const)
}
const row = (words: string, position: ChatMessage['position']): ChatMessage => ({
  ...wire(words),
  ...{ position, avatar: '', kind: '3' },
})

/** What a tutor's room shows, newest first, after all that has happened. */
function shownAfter(steps: string[]) {
  let state = rootReducer(undefined, { type: '' })
  let loaded: ChatMessage[] = []
  const end = (id: string, outcome: { type: string; isUnanswered?: boolean }) => ({ ...outcome, id })
  const happen: Record<string, (words: string) => { type: string }> = {
    write: words => postChat({ ...own, ...wire(words) }, TYPE_TEACHER, room, words),
    stored: words => end(words, sendChat.success('')),
    refused: words => end(words, sendChat.fail('No')),
    unanswered: words => end(words, { ...sendChat.fail(''), isUnanswered: true }),
    pushed: words => receiveChat({ role: 'teacher', room: '1001/201', message: row(words, POSITION_CHAT_LEFT) }),
    ask: () => getChatDetailTeacher(room, TYPE_TEACHER),
    /** The whole room, oldest first; "-" before the student's own. */
    load(words) {
      loaded = words
        .split(' ')
        .filter(Boolean)
        .map(text => (text.startsWith('-') ? row(text.slice(1), POSITION_CHAT_LEFT) : row(text, POSITION_CHAT_RIGHT)))
        .reverse()
      return { ...getChatDetailTeacher.success({ detail: loaded }), request: room }
    },
    restart: interruptChats,
  }
  for (const step of steps) {
    const [event, ...words] = step.split(' ')
    state = rootReducer(state, happen[event](words.join(' ')))
  }
  return conversation(loaded, state.outbox.teacher.news).map(({ content, state: how }) =>
    ['refused', 'unanswered'].includes(how ?? '') ? `${content} marked` : content,
  )
}

test.each<[string, string[], string[]]>([
  ['what was written and pushed, at once', ['load a', 'write b', 'pushed c'], ['c', 'b', 'a']],
  [
    'what is on its way once, though a load has come with it',
    ['load a', 'write b', 'ask', 'load a b', 'stored b'],
    ['b', 'a'],
  ],
  ['what the server has, as the server has it', ['load a', 'write b', 'stored b', 'ask', 'load a B'], ['B', 'a']],
  ['what arrived without a reply', ['load a', 'write b', 'unanswered b', 'ask', 'load a b -c'], ['c', 'b', 'a']],
  ['it in a room that is seen for the first time', ['write b', 'unanswered b', 'ask', 'load a b -c'], ['c', 'b', 'a']],
  ['it there before its reply has come', ['write b', 'ask', 'load a b -c', 'stored b'], ['c', 'b', 'a']],
  ['a mark on what did not', ['load a', 'write b', 'unanswered b', 'ask', 'load a -c'], ['b marked', 'c', 'a']],
  [
    'a mark on a text that stood there before',
    ['load a', 'write a', 'unanswered a', 'ask', 'load a'],
    ['a marked', 'a'],
  ],
  [
    'a mark on the refused one',
    ['load', 'write b', 'ask', 'write c', 'refused c', 'load b', 'stored b'],
    ['c marked', 'b'],
  ],
  ['a mark on what a restart broke off', ['load a', 'write b', 'restart'], ['b marked', 'a']],
  ['what is sent again, as the newest', ['load', 'write b', 'refused b', 'write c', 'write b', 'stored b'], ['b', 'c']],
  ['a message once whose push is late', ['load a -b', 'pushed b'], ['b', 'a']],
  ['an answer at once', [`load 9:${waiting} 10:${waiting}`, `pushed 9:${accepted}`], [waiting, accepted]],
  [
    'an offer without its withdrawn twin',
    [`load 9:${waiting}`, `write 9:${withdrawn}`, `write 10:${waiting}`],
    [waiting],
  ],
  [
    'an offer again whose withdrawal was refused',
    [`load 9:${waiting}`, `write 9:${withdrawn}`, `refused 9:${withdrawn}`],
    [waiting],
  ],
  ['or got no reply', [`load 9:${waiting}`, `write 9:${withdrawn}`, `unanswered 9:${withdrawn}`], [waiting]],
  ['words that look like an answer', [`load 9:${waiting}`, `write ${declined}`], [declined, waiting]],
])('a room shows %s', (_, steps, shown) => {
  expect(shownAfter(steps)).toEqual(shown)
})
