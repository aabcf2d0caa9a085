import { useEffect, useEffectEvent, useState } from 'react'
import type { SearchCriteria } from '@/api/records'
import { useQuestion } from '@/state/useQuestion'
import { getCourseMaxPrice } from '@/tasks'
import type { Prices } from './prices'

/** A price range that reaches up to the dearest course, unless an upper price was saved or typed. */
export function usePrices(saved: Pick<SearchCriteria, 'price_from' | 'price_to'>) {
  const [prices, setPrices] = useState<Prices>({ price_from: saved.price_from || 0, price_to: saved.price_to || 0 })
  const askHighest = useQuestion(getCourseMaxPrice, () => {})
  const ask = useEffectEvent(() => askHighest())
  useEffect(() => {
    void ask().then((highest = 0) => setPrices(held => ({ ...held, price_to: held.price_to || Math.floor(highest) })))
  }, [])
  return [prices, setPrices] as const
}
