import { useState } from 'react'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getWallet } from '@/tasks'
import { spendCredits } from './credits'

/**
 * The student's credits, and how many of them go into a place at this price: all that fit, until the student chooses.
 * None do until the server has told how many there are.
 */
export function useCredits(price: number) {
  const { answer: balance, need } = useAnswer(getWallet, {}, { quiet: true })
  const [choice, choose] = useState<Parameters<typeof spendCredits>[0]>('all')
  return {
    balance,
    need,
    choose,
    credits: spendCredits(choice, { balance: balance ?? 0, price }),
    /** The same choice with other figures. */
    spend: (purse: { balance: number; price: number }) => spendCredits(choice, purse),
  }
}
