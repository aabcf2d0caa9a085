import type { IncomingMessage, ServerResponse } from 'node:http'
import type { CalendarEvents } from '@/api/records'
import { readFields, sendJson } from '../server/requests'
import type { Phone } from './phones'

const PAGE = 20

/** The user's Google calendar, in Google's own form: a GET lists a page of the events, a POST adds one. */
export async function serveCalendar(request: IncomingMessage, response: ServerResponse, { events }: Phone) {
  if (request.method === 'POST') {
    const { fields: event } = await readFields(request)
    events.push(event)
    return sendJson(response, event)
  }
  const start = Number(new URL(request.url ?? '/', 'http://phone').searchParams.get('pageToken'))
  const next = start + PAGE
  const page: CalendarEvents = {
    items: events.slice(start, next),
    ...(next < events.length && { nextPageToken: String(next) }),
  }
  return sendJson(response, page)
}
