import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import type { ChatDetail, ChatParties } from '@/api/records'
import { useBadges } from '@/screens/shared/useBadges'
import { useBaseRequest } from '@/state/baseRequest'
import { useRole } from '@/state/roles'
import { useRequest } from '@/state/useRequest'
import { updateReadStatus } from '@/tasks/classes'
import { sides } from './sides'

/** Keeps inbox and badges in step with a room. Returns what marks a message as read that has just come. */
export function useUnread(parties: ChatParties, loaded: ChatDetail | undefined) {
  const { name, type } = useRole()
  const base = useBaseRequest()
  const dispatch = useDispatch()
  const badges = useBadges()

  // The server takes the messages as read that it has sent.
  const count = useEffectEvent(badges.load)
  useEffect(() => {
    if (loaded) count()
  }, [loaded])

  const leave = useEffectEvent(() => {
    const request = { ...base(type), type }
    if (request.token) dispatch(sides[name].loadRooms(request, type))
  })
  useEffect(() => () => leave(), [])

  const mark = useRequest(updateReadStatus, { success: badges.load })
  return () => mark({ ...base(type), ...parties, type }, type)
}
