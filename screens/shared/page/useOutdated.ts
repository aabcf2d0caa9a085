import { use, useEffect, useState } from 'react'
import { Outdated } from '@/app/platform/Touchable'
import { SOON } from '@/ui/KVLoading'
import type { From } from './useAnswer'

/** What `Outdated` says of all that is drawn from an answer. */
export function useOutdated(from?: From<unknown>) {
  const isOld = !!from?.isOld
  const [isLong, setLong] = useState(false)
  useEffect(() => {
    if (!isOld) return
    const timer = setTimeout(setLong, SOON, true)
    return () => {
      clearTimeout(timer)
      setLong(false)
    }
  }, [isOld])
  const around = use(Outdated)
  return isOld ? (isLong ? 'long' : 'briefly') : around
}
