import type { Upload } from '@/api/endpoint'
import type { ChatMessage, OutgoingMessage } from '@/api/records'
import { POSITION_CHAT_RIGHT, settles } from '@/app/constants/chat'
import { removeSpace } from '@/app/constants/utils'

export type Outgoing = OutgoingMessage & { picture?: Upload[] }

/** What a room shows beside its last load: the member's own messages until a load has brought them, and pushed ones. */
export type News = {
  id: string
  room: string
  message: Outgoing | ChatMessage
  /** `stored`: the server has it. `unanswered`: no reply came, so it may have it. */
  state: 'sending' | 'stored' | 'refused' | 'unanswered'
  /** A load has begun since the server had it, so that load's list counts. */
  isAskedFor?: boolean
}
/** It stands marked, and can be sent once more. */
export const isUnsent = ({ state }: Partial<News>) => state === 'refused' || state === 'unanswered'

/** A class has a room for each of its students. */
export type Room = { course_class_id: string; student_id: string }
export const roomOf = ({ course_class_id, student_id }: Partial<Room>) => `${course_class_id}/${student_id}`

export const isOwn = (message: News['message']): message is Outgoing => !('position' in message)
/** Messages have no id on the wire, and the server may tidy their blanks. */
export const mark = (message: News['message']) => {
  const { is_json, content, start_time, end_time } = message
  const position = isOwn(message) ? POSITION_CHAT_RIGHT : message.position
  return [
    position,
    is_json,
    ...(is_json === '1' ? [start_time, end_time] : [is_json === '2' && removeSpace(content)]),
  ].join()
}

/** What a load leaves in a room's news. `fresh` are the rows that the load before it hadn't. */
export function notIn(fresh: ChatMessage[], news: News[]) {
  const rows = fresh.map(mark)
  const isAmong = ({ message }: News) => {
    const place = settles(message) ? -1 : rows.lastIndexOf(mark(message))
    return place !== -1 && rows.splice(place, 1).length > 0
  }
  // Of two equal texts the one that the server is known to have has come first.
  const arrived = (['stored', 'sending', 'unanswered'] as const).flatMap(state =>
    news.filter(one => one.state === state && isAmong(one)),
  )
  return news.filter(one => !one.isAskedFor && !arrived.includes(one))
}
