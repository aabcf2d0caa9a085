import { useEffect, useState } from 'react'
import { keyValueStore } from '@/app/platform/storage'
import { useSlice } from '@/state/useSlice'

const KEY = 'checkoutMember'

/**
 * Whether the sessions that checkouts have left on this phone are another member's. The first student to pay here keeps
 * them; everybody else begins without. Undefined until the phone has told.
 */
export function useCookiesOfOthers() {
  const { idStudent } = useSlice('auth')
  const [areOfOthers, setOfOthers] = useState<boolean>()
  useEffect(() => {
    async function look() {
      const owner = await keyValueStore.read(KEY)
      if (!owner) await keyValueStore.write(KEY, idStudent)
      setOfOthers(!!owner && owner !== idStudent)
    }
    look().catch(() => setOfOthers(true))
  }, [idStudent])
  return areOfOthers
}
