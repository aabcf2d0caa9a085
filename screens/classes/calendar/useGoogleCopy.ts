import { useRef, useState } from 'react'
import type { CourseCalendarMonth } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { showAlert } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { getAllEventCalendar, syncEventCalendar } from '@/tasks'
import { calendarAccess } from './calendarAccess'
import { missingEvents } from './googleEvents'

/** Copies a month's lessons into the user's Google calendar, one after another, and then tells how that went. */
export function useGoogleCopy(month: CourseCalendarMonth | undefined) {
  const t = useStrings()
  const [copying, setCopying] = useState(false)
  const run = useRef({ isBusy: false, accessToken: '', left: 0, refusal: '' })

  const end = (message?: string) => {
    run.current.isBusy = false
    setCopying(false)
    if (message) showAlert(message)
  }
  const goOn = (refusal = '') => {
    const { current } = run
    current.left -= 1
    current.refusal ||= refusal
    if (!current.left) end(current.refusal || t.updated)
  }
  const [insert] = useRequest(syncEventCalendar, { success: () => goOn(), failure: goOn })
  const [askEvents] = useRequest(getAllEventCalendar, {
    success(events) {
      const missing = month ? missingEvents(month, events) : []
      if (!missing.length) return end(t.updated)
      run.current.left = missing.length
      for (const event of missing) insert({ accessToken: run.current.accessToken, event })
    },
    failure: end,
  })

  async function copy() {
    if (run.current.isBusy) return
    run.current = { isBusy: true, accessToken: '', left: 0, refusal: '' }
    try {
      const accessToken = await calendarAccess()
      if (!accessToken) return end(accessToken === undefined ? undefined : t.errorProcessing)
      run.current.accessToken = accessToken
      setCopying(true)
      askEvents({ accessToken })
    } catch {
      end(t.errorProcessing)
    }
  }
  return { copy, copying }
}
