import type { ChatDetail, ChatMessage } from '@/api/records'
import { POSITION_CHAT_RIGHT, settles } from '@/app/constants/chat'
import type { RoleCode } from '@/app/constants/codes'
import { actionTypes } from '../actionTypes'
import { mark, notIn, roomOf, type News, type Outgoing, type Room } from '../chatNews'
import { roleOf, type Role } from '../roles'
import { localSlice } from '../slice'

/** `loaded` is how many messages the last load of each room brought: what comes on top of them is new. */
type Box = { news: News[]; loaded: Record<string, number> }
type Outbox = Record<Role['name'], Box>
const empty: Box = { news: [], loaded: {} }

type Posted = { payload: { request: Outgoing; type?: RoleCode; id?: string; room?: string } }
type Ended = { id?: string; isUnanswered?: boolean }
type Asked = { payload: { request: Room } }
type Loaded = { request?: Room; response: ChatDetail }

const CHAT_RECEIVED = 'CHAT_RECEIVED'
const CHAT_DISCARDED = 'CHAT_DISCARDED'
const CHAT_INTERRUPTED = 'CHAT_INTERRUPTED'
type Received = { role: Role['name']; room: string; message: ChatMessage }
/** A message was pushed into a room. */
export const receiveChat = (received: Received) => ({ type: CHAT_RECEIVED, ...received })
/** The member does without a message that wasn't sent. */
export const discardChat = (id: string) => ({ type: CHAT_DISCARDED, id })
/** The app has started anew: what its last run was sending may have arrived or not. */
export const interruptChats = () => ({ type: CHAT_INTERRUPTED })

const change = ({ student, teacher }: Outbox, next: (one: News) => News | []): Outbox => ({
  student: { ...student, news: student.news.flatMap(next) },
  teacher: { ...teacher, news: teacher.news.flatMap(next) },
})
const add = (box: Box, added: News): Box => ({ ...box, news: [...box.news.filter(({ id }) => id !== added.id), added] })

const loads = (name: Role['name'], { REQUEST, SUCCESS }: { REQUEST: string; SUCCESS: string }) => ({
  [REQUEST]({ payload: { request } }: Asked, { [name]: box }: Outbox) {
    const room = roomOf(request)
    // Whether an answer without a reply was taken, the proposal itself will tell.
    const willCome = ({ state, message }: News) => state === 'stored' || (state === 'unanswered' && settles(message))
    const news = box.news.map(one => (one.room === room && willCome(one) ? { ...one, isAskedFor: true } : one))
    return { [name]: { ...box, news } }
  },
  [SUCCESS]({ request, response: { detail = [] } }: Loaded, { [name]: box }: Outbox) {
    if (!request) return {}
    const room = roomOf(request)
    const news = box.news.filter(one => one.room === room)
    const { [room]: before } = box.loaded
    // In a list that is seen for the first time only the member's newest rows can be news, whatever was answered since.
    const fresh =
      before === undefined
        ? detail.filter(({ position }) => position === POSITION_CHAT_RIGHT).slice(0, news.length)
        : detail.slice(0, Math.max(0, detail.length - before))
    const left = notIn(fresh, news)
    return {
      [name]: {
        news: box.news.filter(one => one.room !== room || left.includes(one)),
        loaded: { ...box.loaded, [room]: detail.length },
      },
    }
  },
})

const { SEND_CHAT, GET_CHAT_DETAIL_STUDENT, GET_CHAT_DETAIL_TEACHER } = actionTypes
export const outbox = localSlice<Outbox>(
  { student: empty, teacher: empty },
  {
    [SEND_CHAT.REQUEST]({ payload: { request: message, type, id, room } }: Posted, state) {
      const { name } = roleOf(type)
      return id && room ? { [name]: add(state[name], { id, room, message, state: 'sending' }) } : {}
    },
    [SEND_CHAT.SUCCESS]: ({ id }: Ended, state) =>
      change(state, one => (one.id === id ? { ...one, state: 'stored' } : one)),
    [SEND_CHAT.FAILURE]: ({ id, isUnanswered }: Ended, state) =>
      change(state, one => {
        if (one.id !== id) return one
        if (isUnanswered) return { ...one, state: 'unanswered' }
        // The proposal waits again.
        return settles(one.message) ? [] : { ...one, state: 'refused' }
      }),
    ...loads('student', GET_CHAT_DETAIL_STUDENT),
    ...loads('teacher', GET_CHAT_DETAIL_TEACHER),
    [CHAT_RECEIVED]({ role, room, message }: Received, state) {
      // A room that is open twice hears of it twice.
      const id = mark(message) + Math.round(Date.now() / 1000)
      return { [role]: add(state[role], { id, room, message, state: 'stored' }) }
    },
    [CHAT_DISCARDED]: ({ id }: { id: string }, state) => change(state, one => (one.id === id ? [] : one)),
    [CHAT_INTERRUPTED]: (_: unknown, state) =>
      change(state, one => (one.state === 'sending' ? { ...one, state: 'unanswered' } : one)),
  },
  { owner: { student: ['student'], teacher: ['teacher'] }, persisted: true, outlivesSession: true },
)

const CHAT_TYPED = 'CHAT_TYPED'
type Typed = Record<Role['name'], Record<string, string>>
type Typing = { role: Role['name']; room: string; text: string }
export const typeChat = (typing: Typing) => ({ type: CHAT_TYPED, ...typing })
/** What stands in the text box of each room, until it is sent or emptied. */
export const typedChats = localSlice<Typed>(
  { student: {}, teacher: {} },
  {
    [CHAT_TYPED]({ role, room, text }: Typing, { [role]: { [room]: _, ...others } }) {
      return { [role]: text ? { ...others, [room]: text } : others }
    },
  },
  { owner: { student: ['student'], teacher: ['teacher'] }, persisted: 'atLeisure', outlivesSession: true },
)
