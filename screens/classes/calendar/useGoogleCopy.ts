import { useRef } from 'react'
import type { CourseCalendarMonth } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { showAlert } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { getAllEventCalendar, syncEventCalendar } from '@/tasks'
import { calendarAccess } from './calendarAccess'
import { missingEvents } from './googleEvents'

/** Copies a month's lessons into the user's Google calendar, and then tells how that went. */
export function useGoogleCopy(month: CourseCalendarMonth | undefined) {
  const t = useStrings()
  /** Undefined while nothing is copied, empty until Google has let the user in. */
  const accessToken = useRef<string>(undefined)
  const end = (message?: string) => {
    accessToken.current = undefined
    if (message) showAlert(message)
  }
  const [insert, isInserting] = useRequest(syncEventCalendar, { success: () => end(t.updated), failure: end })
  const [askEvents, isAsking] = useRequest(getAllEventCalendar, {
    success(held) {
      const events = month ? missingEvents(month, held) : []
      if (events.length) insert({ accessToken: accessToken.current ?? '', events })
      else end(t.updated)
    },
    failure: end,
  })

  async function copy() {
    if (accessToken.current !== undefined) return
    accessToken.current = ''
    try {
      const access = await calendarAccess()
      if (!access) return end(access === undefined ? undefined : t.errorProcessing)
      accessToken.current = access
      askEvents({ accessToken: access })
    } catch {
      end(t.errorProcessing)
    }
  }
  return { copy, copying: isAsking || isInserting }
}
