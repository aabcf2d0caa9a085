import { useDispatch, useStore } from 'react-redux'
import { useBaseRequest } from '@/state/baseRequest'
import { useRole } from '@/state/roles'
import type { RootState } from '@/state/slices'
import { useSlice } from '@/state/useSlice'
import {
  getBadgeNumberStudent,
  getBadgeNumberTeacher,
  updateBadgeInboxStudent,
  updateBadgeInboxTeacher,
  updateBadgeNotificationStudent,
  updateBadgeNotificationTeacher,
} from '@/tasks/classes'

const sides = {
  student: {
    load: getBadgeNumberStudent,
    unreadChat: updateBadgeInboxStudent,
    unreadNotification: updateBadgeNotificationStudent,
  },
  teacher: {
    load: getBadgeNumberTeacher,
    unreadChat: updateBadgeInboxTeacher,
    unreadNotification: updateBadgeNotificationTeacher,
  },
}

/** The unread counts of the screen's role, as the tab bar shows them. */
export function useBadges() {
  const role = useRole()
  const side = sides[role.name]
  const held = useSlice('getBadgeNumber')
  const store = useStore<RootState>()
  const dispatch = useDispatch()
  const base = useBaseRequest()
  return {
    unreadChat: held[role.unreadChat],
    unreadNotification: held[role.unreadNotification],
    load: () => void dispatch(side.load({ ...base(role.type), type: role.type }, role.type)),
    /** Takes off what has just been opened and was unread. */
    read(count: 'unreadChat' | 'unreadNotification', unread = 1) {
      const left = store.getState().getBadgeNumber[role[count]] - unread
      dispatch(side[count](Math.max(0, left)))
    },
  }
}
