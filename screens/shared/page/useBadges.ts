import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { useRole } from '@/state/roles'
import { useSlice } from '@/state/useSlice'
import { messagesOf } from '@/tasks'
import { useReturn } from './useInFront'

/** The unread counts of the screen's role, as the tab bar shows them. What is read is taken off by itself. */
export function useBadges() {
  const role = useRole()
  const held = useSlice('getBadgeNumber')
  const dispatch = useDispatch()
  return {
    unreadChat: held[role.unreadChat],
    unreadNotification: held[role.unreadNotification],
    load: () => void dispatch(messagesOf[role.name].count({}, role.type)),
  }
}

/** The unread counts, counted anew when a page opens and whenever the member comes back to it. */
export function useFreshBadges() {
  const badges = useBadges()
  const load = useEffectEvent(badges.load)
  useEffect(() => load(), [])
  useReturn(badges.load)
}
