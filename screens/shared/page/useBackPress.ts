import { useEffect, useEffectEvent } from 'react'
import { onBackButton } from '@/app/platform/backButton'
import { useIsShown } from '@/app/stack/useIsShown'

/** What Android's own back button does on a screen, in place of closing it. */
export function useBackPress(onPress: (() => void) | undefined) {
  const isHeard = useIsShown() && !!onPress
  const press = useEffectEvent(() => {
    onPress?.()
    return true
  })
  useEffect(() => (isHeard ? onBackButton(() => press()) : undefined), [isHeard])
}
