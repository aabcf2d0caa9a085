import { useRef } from 'react'
import type { CourseCalendarMonth } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { useWaiting } from '@/screens/shared/page/useWaiting'
import { showAlert } from '@/state/alerts'
import { useQuestion } from '@/state/useQuestion'
import { useRequest } from '@/state/useRequest'
import { getAllEventCalendar, syncEventCalendar } from '@/tasks'
import { calendarAccess } from './calendarAccess'
import { missingEvents } from './googleEvents'

/** Copies a month's lessons into the user's Google calendar, and then tells how that went. */
export function useGoogleCopy() {
  const t = useStrings()
  const isUnderWay = useRef(false)
  const end = (message?: string) => {
    isUnderWay.current = false
    if (message) showAlert(message)
  }
  const askEvents = useQuestion(getAllEventCalendar, end)
  const [wait, isAsking] = useWaiting()
  const [insert, isInserting] = useRequest(syncEventCalendar, { success: () => end(t.updated), failure: end })

  async function copy(month: CourseCalendarMonth) {
    if (isUnderWay.current) return
    isUnderWay.current = true
    try {
      const accessToken = await calendarAccess()
      if (accessToken === undefined) return end()
      const held = await wait(askEvents({ accessToken }))
      if (!held) return
      const events = missingEvents(month, held)
      if (events.length) insert({ accessToken, events })
      else end(t.updated)
    } catch {
      end(t.errorProcessing)
    }
  }
  return { copy, copying: isAsking || isInserting }
}
