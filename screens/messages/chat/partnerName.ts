import type { ChatDetail, ChatRoom } from '@/api/records'
import { words } from '@/app/constants/utils'

type Names = Partial<Pick<ChatRoom, 'first_name' | 'last_name' | 'teacher_type'>>
const COMPANY = '1'

/** Of whoever a member writes to. What a room is opened with says of the tutor alone whether that is a company. */
export function partnerName(
  reader: 'student' | 'teacher',
  { first_name, last_name, teacher_type }: Names,
  loaded: ChatDetail = {},
) {
  const isCompany = reader === 'student' && teacher_type === COMPANY
  const known = isCompany ? last_name : words(first_name, last_name)
  return (loaded.teacher_type === COMPANY ? loaded.first_name : loaded.name) || known || ''
}
