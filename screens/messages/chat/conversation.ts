import type { ChatMessage } from '@/api/records'
import { POSITION_CHAT_RIGHT, proposal, settles } from '@/app/constants/chat'
import { removeSpace } from '@/app/constants/utils'
import { isOwn, mark, type News } from '@/state/chatNews'
import { settleProposals } from '@/tasks'

export type RoomMessage = ChatMessage & Partial<Pick<News, 'id' | 'state'>>

function drawn({ id, state, message }: News, avatar: string): RoomMessage {
  if (!isOwn(message)) return message
  const { picture: [picture] = [], ...rest } = message
  return {
    ...rest,
    ...(picture && { content: picture.uri }),
    kind: String(message.kind),
    position: POSITION_CHAT_RIGHT,
    avatar,
    id,
    state,
  }
}

/** Proposals, texts and pictures. */
const shapes = ['1', '2', '3']

/** The room's messages, newest first: what its last load said, and its news on top. `avatar` is the member's own. */
export function conversation(loaded: ChatMessage[], news: News[], avatar = '') {
  const marks = new Set(loaded.map(mark))
  return news
    .reduce<RoomMessage[]>((messages, one) => {
      // Until it is known whether an answer was taken, the proposal stands as it was.
      if (settles(one.message)) return one.state === 'unanswered' ? messages : settleProposals(messages, one.message)
      // A push may come after the load that has brought its message.
      return !isOwn(one.message) && marks.has(mark(one.message)) ? messages : [drawn(one, avatar), ...messages]
    }, loaded)
    .filter(({ is_json, content }) => shapes.includes(is_json) && removeSpace(content) !== proposal.withdrawn)
}
