import { apiClient, URL_GET_ALL_EVENT_CALENDAR_API, URL_SYNC_CALENDAR_API } from '@/api/client'
import { API_SUCCESS } from '@/api/codes'
import type { CalendarEvent, CalendarEvents } from '@/api/records'
import { requestFamily } from '@/state/request'

type Access = { accessToken: string }
const headers = (accessToken: string) => ({
  'Content-Type': 'application/json',
  Accept: 'application/json',
  Authorization: `Bearer ${accessToken}`,
})

/** Google's replies have no envelope: whatever has content is a success. */
const inEnvelope = <Content>(content: Content | '') => (content ? { status: API_SUCCESS, params: content } : undefined)

/** Google hands a calendar out in pages. */
async function allEvents(accessToken: string, page = ''): Promise<CalendarEvents | ''> {
  const address = URL_GET_ALL_EVENT_CALENDAR_API + (page && `&pageToken=${encodeURIComponent(page)}`)
  const events = await apiClient.getAllEventCalendar(undefined, headers(accessToken), 'GET', address)
  if (!events || !events.nextPageToken) return events
  const further = await allEvents(accessToken, events.nextPageToken)
  return further && { ...further, items: [...(events.items ?? []), ...(further.items ?? [])] }
}

export const getAllEventCalendar = requestFamily('reads', 'GET_ALL_EVENT_CALENDAR', async ({ accessToken }: Access) =>
  inEnvelope(await allEvents(accessToken)),
)

/** Google may refuse one event and take the next. Once it doesn't answer, the rest waits for the next copy. */
async function insertAll({ accessToken, events }: Access & { events: CalendarEvent[] }) {
  const passOver = (failure: unknown) => {
    if (typeof failure === 'string') throw failure
    return '' as const
  }
  let isRefused = false
  let inserted: CalendarEvent | '' = ''
  for (const event of events) {
    const request = apiClient.syncEventCalendar(event, headers(accessToken), 'POST', URL_SYNC_CALENDAR_API)
    inserted = await request.catch(passOver)
    isRefused ||= !inserted
  }
  return inEnvelope(isRefused ? '' : inserted)
}
export const syncEventCalendar = requestFamily('queued', 'SYNC_EVENT_CALENDAR', insertAll, {
  unanswered: 'service_not_available',
})
