import { useState } from 'react'

/** For a press that asks something before it leads on: `const plans = await wait(askPlans())`. */
export function useWaiting() {
  const [isWaiting, setWaiting] = useState(false)
  const wait = <Result>(answer: Promise<Result>) => {
    setWaiting(true)
    return answer.finally(() => setWaiting(false))
  }
  return [wait, isWaiting] as const
}
