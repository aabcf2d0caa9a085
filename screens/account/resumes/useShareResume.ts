import { shareLink } from '@/app/constants/config'
import { useStrings } from '@/app/i18n'
import { tutorName } from '@/app/rules/tutorName'
import { useSlice } from '@/state/useSlice'
import { share } from '@/ui/share'
import { useProfile } from '../profile/useProfile'

/** Hands the link of a tutor's own CV to another app. */
export function useShareResume() {
  const t = useStrings()
  const { teacher } = useSlice('auth')
  const { member } = useProfile()
  return (id: string) => {
    const message = `${tutorName({ ...(teacher || {}), teacher_type: member?.teacher_type ?? '0' })} ${t.cv}`
    void share({ title: message, message, url: shareLink('cv', id) })
  }
}
