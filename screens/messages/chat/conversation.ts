import type { ChatMessage } from '@/api/records'
import { proposal } from '@/app/constants/chat'
import { removeSpace } from '@/app/constants/utils'
import { settleProposals } from '@/tasks'

export type RoomMessage = ChatMessage & {
  /** Of one's own message, until the server has it. */
  state?: 'sending' | 'failed'
  /** The picture is still drawn from the phone. */
  isLocal?: boolean
}
/** What was written or pushed since the room was last loaded, oldest first. */
export type News = RoomMessage & {
  /** The load that is under way will bring it. */
  isAskedFor?: boolean
}

/** Proposals, texts and pictures. */
const shapes = ['1', '2', '3']
const settling: string[] = [proposal.accepted, proposal.declined, proposal.withdrawn]
export const says = ({ is_json, content }: Pick<ChatMessage, 'is_json' | 'content'>, ...what: string[]) =>
  is_json === '1' && what.includes(removeSpace(content))
/** Answers and withdrawals are no messages of their own: they change the proposal that they are about. */
export const isSettling = (message: ChatMessage) => says(message, ...settling)

/** The room's messages, newest first. */
export const conversation = (loaded: RoomMessage[], news: News[]) =>
  news
    .reduce<RoomMessage[]>(
      (messages, next) => (isSettling(next) ? settleProposals(messages, next) : [next, ...messages]),
      loaded,
    )
    .filter(({ is_json, content }) => shapes.includes(is_json) && removeSpace(content) !== proposal.withdrawn)

/** The server answers in the order in which messages were written. */
export function answered(news: News[], succeeded: boolean): News[] {
  const oldest = news.find(({ state }) => state === 'sending')
  if (!oldest) return news
  // A proposal whose answer has failed waits again; a failed text or picture stays, to be sent once more.
  if (!succeeded && oldest.is_json === '1') return news.filter(message => message !== oldest)
  return news.map(message => (message === oldest ? { ...message, state: succeeded ? undefined : 'failed' } : message))
}

export const askedFor = (news: News[]): News[] =>
  news.map(message => (message.state ? message : { ...message, isAskedFor: true }))

const mark = ({ position, is_json, content, start_time }: ChatMessage) =>
  [position, is_json, is_json === '1' ? start_time : is_json === '2' && content].join()

/** What a load leaves to be shown beside it. What was under way while it ran may have come with it or not. */
export function notIn(loaded: ChatMessage[], news: News[]): News[] {
  const newest = loaded.slice(0, news.length).map(mark)
  return news.filter(message => {
    if (message.state === 'failed' || isSettling(message)) return !message.isAskedFor
    const place = newest.indexOf(mark(message))
    if (place !== -1) newest.splice(place, 1)
    return !message.isAskedFor && place === -1
  })
}
