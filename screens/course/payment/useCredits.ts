import { useEffect, useEffectEvent, useState } from 'react'
import { parseStringToNum } from '@/app/constants/utils'
import { useRequest } from '@/state/useRequest'
import { getWallet } from '@/tasks'
import { spendCredits } from './credits'

/** The student's credits, and how many of them go into a place at this price: all that fit, until the student chooses. */
export function useCredits(price: number) {
  const [balance, setBalance] = useState(0)
  const [choice, choose] = useState<Parameters<typeof spendCredits>[0]>('all')
  const [read] = useRequest(getWallet, { success: held => setBalance(parseStringToNum(held ?? '') || 0) })
  const begin = useEffectEvent(() => read())
  useEffect(() => begin(), [])
  return { balance, credits: spendCredits(choice, { balance, price }), choose }
}
