import { useNavigation } from '@/app/stack/useNavigation'
import { useTellThen } from '@/screens/shared/page/useTellThen'
import { useRole } from '@/state/roles'

/** Tells the server's word that a change is saved; its "Ok" leads back to the profile. */
export function useSaved() {
  const tellThen = useTellThen()
  const navigation = useNavigation()
  const { profile } = useRole()
  return ({ message = '' }: { message?: string }) => tellThen(message, () => navigation.navigate(profile))
}
