import { useState } from 'react'
import { useStrings } from '@/app/i18n'
import { amountToPay } from '@/app/rules/course'
import type { OrderedCourse } from '@/screens/shared/coursePage/enrolment'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { showAlert } from '@/state/alerts'
import { getWallet } from '@/tasks'
import { spendCredits } from './credits'

/**
 * The student's credits, and how many of them go into a place: all that fit, until the student chooses. None do until the
 * server has told how many there are.
 */
export function useCredits(course: OrderedCourse, needCourse: () => Promise<OrderedCourse | undefined>) {
  const t = useStrings()
  const { answer: balance, need } = useAnswer(getWallet, {}, { quiet: true })
  const [choice, choose] = useState<Parameters<typeof spendCredits>[0]>('all')
  const credits = spendCredits(choice, { balance: balance ?? 0, price: amountToPay(course) ?? 0 })
  return {
    balance,
    credits,
    choose,
    /** What is paid is what is shown: other figures show first, and wait for the next press. */
    async areRight() {
      const [newest, held] = await Promise.all([needCourse(), need('anew')])
      if (!newest || held === undefined) return false
      const { amount, due } = spendCredits(choice, { balance: held, price: amountToPay(newest) ?? NaN })
      const isSame = amount === credits.amount && due === credits.due
      if (!isSame) showAlert(balance === undefined ? t.check_total : t.price_changed)
      return isSame
    },
  }
}
