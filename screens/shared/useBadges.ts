import { useDispatch } from 'react-redux'
import { useBaseRequest } from '@/state/baseRequest'
import { useRole } from '@/state/roles'
import { useSlice } from '@/state/useSlice'
import { getBadgeNumberStudent, getBadgeNumberTeacher } from '@/tasks/classes'

const loads = { student: getBadgeNumberStudent, teacher: getBadgeNumberTeacher }

/** The unread counts of the screen's role, as the tab bar shows them. What is read is taken off by itself. */
export function useBadges() {
  const role = useRole()
  const held = useSlice('getBadgeNumber')
  const dispatch = useDispatch()
  const base = useBaseRequest()
  return {
    unreadChat: held[role.unreadChat],
    unreadNotification: held[role.unreadNotification],
    load: () => void dispatch(loads[role.name]({ ...base(role.type), type: role.type }, role.type)),
  }
}
