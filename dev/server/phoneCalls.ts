import { randomUUID } from 'node:crypto'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { serveCalendar } from '../phone/calendar'
import type { Phones } from '../phone/phones'
import { readFields, sendJson } from './requests'

/**
 * Each browser profile is a phone, and so is each port: browsers share cookies between ports, but not storage.
 * A page from elsewhere brings no cookie and counts by its origin.
 */
export function phoneKey({ headers, socket }: IncomingMessage, response: ServerResponse) {
  if (headers.origin && headers.origin !== `http://${headers.host}`) return headers.origin
  const name = `phone${socket.localPort}`
  const known = new RegExp(`(?:^|; )${name}=([\\w-]+)`).exec(headers.cookie ?? '')?.[1]
  if (known) return known
  const key = randomUUID()
  response.setHeader('Set-Cookie', `${name}=${key}; Path=/; SameSite=Lax; HttpOnly`)
  return key
}

/** What the browser app asks of its phone, and what the desk around the phone sends to the app. */
export async function servePhone(request: IncomingMessage, response: ServerResponse, call: string, phones: Phones) {
  const phone = phones.take(phoneKey(request, response))
  if (call === 'events') {
    response.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-cache' })
    response.write(':\n\n')
    request.on('close', phone.connect(response))
    return
  }
  if (call === 'calendar') return serveCalendar(request, response, phone)
  const { fields } = await readFields(request)
  if (call === 'ask') {
    const values = Array.isArray(fields.arguments) ? fields.arguments : []
    return sendJson(response, await phones.ask(phone, `${fields.facility}.${fields.operation}`, values))
  }
  if (call === 'link' && typeof fields.url === 'string') phone.send('link', { url: fields.url })
  if (call === 'scan' && typeof fields.text === 'string') phone.send('scan', { text: fields.text })
  if (call === 'push' && isTextRecord(fields)) phone.send('push', { phase: 'opened', data: fields })
  return sendJson(response, {})
}
const isTextRecord = (record: Record<string, unknown>): record is Record<string, string> =>
  Object.values(record).every(value => typeof value === 'string')
