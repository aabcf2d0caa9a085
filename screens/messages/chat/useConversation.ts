import { useMemo } from 'react'
import { useStore } from 'react-redux'
import type { ChatMessage } from '@/api/records'
import { isOpenOffer, POSITION_CHAT_RIGHT } from '@/app/constants/chat'
import { useStrings } from '@/app/i18n'
import { showDialog } from '@/app/platform/dialog'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useInFront } from '@/screens/shared/page/useInFront'
import { useWaiting } from '@/screens/shared/page/useWaiting'
import { isOwn, isUnsent, mark, roomOf, type News, type Outgoing } from '@/state/chatNews'
import type { Outcome } from '@/state/request'
import { useRole } from '@/state/roles'
import type { RootState } from '@/state/slices'
import { discardChat, receiveChat } from '@/state/slices/outbox'
import { useSlice } from '@/state/useSlice'
import { messagesOf, postChat, sendChat } from '@/tasks'
import { conversation, type RoomMessage } from './conversation'

const newsOf = (room: string, news: News[]) => news.filter(one => one.room === room)

type Key = Parameters<typeof messagesOf.student.loadRoom>[0]

/** A room's messages: what its last load said, what has been pushed since, and the member's outbox. */
export function useConversation(key: Key, portrait = '') {
  const t = useStrings()
  const role = useRole()
  const { dispatch, getState } = useStore<RootState>()
  const chat = useAnswer(messagesOf[role.name].loadRoom, key)
  const { answer: loaded, loading, reload } = chat
  const room = roomOf(key)
  const { news } = useSlice('outbox')[role.name]
  const messages = useMemo(() => {
    const rows = loaded?.detail ?? []
    const own = rows.find(({ position }) => position === POSITION_CHAT_RIGHT)
    return conversation(rows, newsOf(room, news), own?.avatar || portrait)
  }, [loaded, news, room, portrait])
  const newsNow = () => newsOf(room, getState().outbox[role.name].news)

  const [wait, isAsking] = useWaiting()
  const isInFront = useInFront()
  /** For a press that must know what the server has. Whoever has gone on meanwhile isn't called back. */
  const askFirst = async () => {
    const asked = await wait(chat.need('anew'))
    return isInFront() ? asked : undefined
  }

  return {
    loaded,
    loading,
    /** A press waits for what the server has. */
    isAsking,
    isInFront,
    reload,
    messages,
    send: (message: Outgoing) => void dispatch(postChat(message, role.type, key)),
    /** One without a reply may have arrived, so the room is asked first. */
    async sendAgain({ id, state }: RoomMessage) {
      if (state === 'unanswered' && !(await askFirst())) return
      const unsent = newsNow().find(one => one.id === id && isUnsent(one))
      if (!unsent || !isOwn(unsent.message)) return
      const remove = () => dispatch(discardChat(unsent.id))
      dispatch({
        ...postChat(unsent.message, role.type, key, id),
        // What can't be sent at all needn't stand there for ever.
        onEnd({ type, response }: Outcome) {
          if (type === sendChat.types.FAILURE && response)
            showDialog('', String(response), [{ text: t.remove, onPress: remove }, { text: t.ok }])
        },
      })
    },
    /**
     * Acts on a proposal that still waits. The server is asked first while nobody knows what has become of it, and before it
     * is taken.
     */
    async settle(proposal: RoomMessage, act: (proposal: RoomMessage) => void, anew?: 'anew') {
      const isUnknown = newsNow().some(({ state, message }) => state === 'unanswered' && message.is_json === '1')
      if (!anew && !isUnknown && !chat.isOld) return act(proposal)
      const asked = await askFirst()
      if (!asked) return
      const now = conversation(asked.detail ?? [], newsNow()).find(
        message => isOpenOffer(message) && mark(message) === mark(proposal),
      )
      if (now) act(now)
    },
    /** The pushed copy stands until a load has come, whose list counts. Whoever comes back to the room loads it. */
    receive(message: ChatMessage) {
      dispatch(receiveChat({ role: role.name, room, message }))
      if (isInFront()) chat.refresh()
    },
  }
}
