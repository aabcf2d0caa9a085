import dayjs from 'dayjs'
import { useEffect, useState } from 'react'

const today = () => dayjs().format('D/M/YYYY')

/** The phone's own date, also past midnight. */
export function useToday() {
  const [shown, setShown] = useState(today)
  useEffect(() => {
    const clock = setInterval(() => setShown(today()), 1000)
    return () => clearInterval(clock)
  }, [])
  return shown
}
