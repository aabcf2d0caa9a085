import { SCREENS } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'
import { useNavigation } from '@/app/stack/useNavigation'
import { roomOf, type Room } from '@/state/chatNews'
import type { TeacherChat } from './courseChat'

const { InstanceChatTeacher } = SCREENS

/** Opens a tutor's chat with a student. The way back leads to one with somebody else. */
export function useTeacherChat() {
  const navigation = useNavigation()
  return (params: TeacherChat) => {
    const open = NavigationService.getRoutes()?.findLast(({ routeName }) => routeName === InstanceChatTeacher)
    const { params: room }: { params?: Partial<Room> } = open?.params ?? {}
    if (room && roomOf(room) === roomOf(params)) navigation.navigate(InstanceChatTeacher, { params })
    else navigation.push(InstanceChatTeacher, { params })
  }
}
