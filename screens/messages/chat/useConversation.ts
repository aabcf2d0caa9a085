import { useMemo, useState } from 'react'
import type { Upload } from '@/api/endpoint'
import type { ChatDetail, ChatMessage, OutgoingMessage } from '@/api/records'
import { POSITION_CHAT_RIGHT } from '@/app/constants/chat'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { showAlert } from '@/state/alerts'
import { useRole } from '@/state/roles'
import { useRequest } from '@/state/useRequest'
import { sendChat } from '@/tasks'
import { answered, askedFor, conversation, notIn, type News } from './conversation'
import { sides } from './sides'

export type Outgoing = OutgoingMessage & { picture?: Upload[] }
type Written = News & { outgoing?: Outgoing }
type Key = Parameters<typeof sides.student.load>[0]

/** A room's messages: what a load brings, and at once all that is written and pushed since. */
export function useConversation(key: Omit<Key, 'language' | 'device_token' | 'token'>, portrait = '') {
  const role = useRole()
  const { answer: loaded, loading, reload, refresh } = useAnswer(sides[role.name].load, key)
  const [news, setNews] = useState<Written[]>([])
  const [held, hold] = useState<ChatDetail>()
  if (loaded && loaded !== held) {
    hold(loaded)
    setNews(notIn(loaded.detail ?? [], news))
  }

  const isOwn = ({ position }: ChatMessage) => position === POSITION_CHAT_RIGHT
  const avatar = loaded?.detail?.find(isOwn)?.avatar || portrait
  const settle = (succeeded: boolean) => setNews(all => answered(all, succeeded))
  const [post] = useRequest(sendChat, {
    success: () => settle(true),
    failure(cause) {
      settle(false)
      showAlert(cause)
    },
  })
  const send = (outgoing: Outgoing) => {
    const [picture] = outgoing.picture ?? []
    const message: Written = {
      ...outgoing,
      kind: String(outgoing.kind),
      position: POSITION_CHAT_RIGHT,
      avatar,
      ...(picture && { content: picture.uri, isLocal: true }),
      state: 'sending',
      outgoing,
    }
    setNews(all => [...all, message])
    post({ ...outgoing })
  }

  return {
    loaded,
    loading,
    messages: useMemo(() => conversation(loaded?.detail ?? [], news), [loaded, news]),
    send,
    sendAgain(failed: Written) {
      setNews(all => all.filter(message => message !== failed))
      if (failed.outgoing) send(failed.outgoing)
    },
    receive: (message: ChatMessage) => setNews(all => [...all, message]),
    reload() {
      setNews(askedFor)
      reload()
    },
    refresh() {
      setNews(askedFor)
      refresh()
    },
  }
}
