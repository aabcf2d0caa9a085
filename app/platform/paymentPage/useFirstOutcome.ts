import { useRef } from 'react'
import type { PaymentPageProps } from './types'

/** A page may be loaded again or fail after it has told the outcome. */
export function useFirstOutcome({ onResult, onError }: PaymentPageProps) {
  const isOver = useRef(false)
  const end = (tell: () => void) => {
    if (!isOver.current) tell()
    isOver.current = true
  }
  return { tellResult: (text: string) => end(() => onResult(text)), tellError: () => end(onError) }
}
