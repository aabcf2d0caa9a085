import { config, GOOGLE_API_KEY, PHONE_HELPER } from '@/app/constants/config'
import { appendFile } from '@/app/platform/upload'
import { paymentReturnPaths, type PaymentReturn } from './codes'
import type { Added, Endpoint, Reply, Upload } from './endpoint'
import { operations, type Operations } from './operations'
import type { CalendarEvent, CalendarEvents, PlanTransaction } from './records'

export const TIME_OUT = 30000

/** Whoever signs the user in to Google keeps the calendar as well. */
const calendar = PHONE_HELPER
  ? `${PHONE_HELPER}/calendar`
  : 'https://www.googleapis.com/calendar/v3/calendars/primary/events'
export const URL_GET_ALL_EVENT_CALENDAR_API = `${calendar}?singleEvents=true`
export const URL_SYNC_CALENDAR_API = `${calendar}?Authorization=${GOOGLE_API_KEY}`

const jsonHeaders = { 'Content-Type': 'application/json', Accept: 'application/json' }
const fieldsRequired = () => new Error('fields required')

const secrets = new Set([
  'token',
  'facebook_token',
  'apple_token',
  'password',
  'confirm_password',
  'current_password',
  'new_password',
])
const log = (...content: unknown[]) => config.DEBUG && console.log(...content)
const logRequest = (address: string, body?: unknown) => {
  log(GOOGLE_API_KEY ? address.replace(GOOGLE_API_KEY, '') : address)
  if (body !== undefined) log(JSON.stringify(body, (key, value: unknown) => (secrets.has(key) ? undefined : value)))
}

const serverAddress = (path: string) => (/^https?:\/\//i.test(config.BASE_URL + path) ? config.BASE_URL + path : '')

/**
 * Completes with the decoded body of a reply in the 200s. Fails with the decoded body of any other reply, or with
 * the text that tells why there was none.
 */
async function request(address: string, init: RequestInit): Promise<unknown> {
  if (!address) throw 'Url cannot be empty'
  const timeOut = new AbortController()
  const timer = setTimeout(() => timeOut.abort(), TIME_OUT)
  try {
    const response = await fetch(address, { ...init, signal: timeOut.signal })
    const text = await response.text()
    const body = decode(text)
    if (!response.ok) throw new ErrorReply(body)
    return body
  } catch (failure) {
    throw failure instanceof ErrorReply ? failure.body : String(failure)
  } finally {
    clearTimeout(timer)
  }
}
class ErrorReply {
  constructor(readonly body: unknown) {}
}
/** Lists that a record may have. An empty one may come as an empty text. */
const lists = new Set([
  'CourseClass',
  'ClassLession',
  'ClassLessionSwapHistory',
  'class_lession',
  'courses',
  'pushes',
  'detail',
  'education',
  'teacher_experience',
  'award',
  'certification',
  'course_info',
])
/** A row that is missing costs its own place, not the whole page. A field that is null is none, so that defaults apply. */
function withoutGaps(name: string, value: unknown) {
  if (value === '' && lists.has(name)) return []
  return Array.isArray(value) ? value.filter(item => item !== undefined) : (value ?? undefined)
}
function decode(text: string): unknown {
  try {
    return JSON.parse(text, withoutGaps)
  } catch {
    return text
  }
}

async function requestUrl(path: string, body: object) {
  const address = serverAddress(path)
  logRequest(address, body)
  return request(address, { method: 'POST', headers: jsonHeaders, body: JSON.stringify(body) })
}

async function requestUrlAttachFile(path: string, { picture, ...fields }: { picture?: Upload[] }) {
  const address = serverAddress(path)
  logRequest(address, fields)
  const form = new FormData()
  for (const [position, { uri, type }] of (picture ?? []).entries())
    await appendFile(form, `picture${position}`, { uri, type: type || 'image/jpeg', name: 'image.jpg' })
  for (const [name, value] of Object.entries(fields)) form.append(name, value ? String(value) : '')
  try {
    return await request(address, { method: 'POST', headers: { Accept: jsonHeaders.Accept }, body: form })
  } catch (failure) {
    console.log(failure)
    throw failure
  }
}

async function requestUrlGet(path: string) {
  const address = serverAddress(path)
  logRequest(address)
  return request(address, { method: 'GET', headers: jsonHeaders })
}

async function customRequestUrl(
  body: object | undefined,
  headers: Record<string, string>,
  method: string,
  address: string,
) {
  logRequest(address, body)
  return request(address, { method, headers, body: method === 'GET' ? undefined : JSON.stringify(body) })
}

type Carried<E> = E extends Endpoint<infer Params, infer Request> ? { request: Request; params: Params } : never
type Methods = {
  [Name in keyof Operations]: {
    (request: Carried<Operations[Name]>['request']): Promise<Reply<Carried<Operations[Name]>['params']>>
    adds: readonly Added[]
  }
}

async function send(endpoint: Endpoint<unknown, never>, body: object | undefined) {
  if (!body) throw fieldsRequired()
  const reply = await (endpoint.transport === 'json' ? requestUrl : requestUrlAttachFile)(endpoint.path, body)
  return endpoint.givesList ? withList(reply) : reply
}

/** A list has records only; anything else is no row that a screen could draw. */
const withList = (reply: unknown) => {
  if (!isRecord(reply)) return reply
  const { params } = reply
  return { ...reply, params: Array.isArray(params) ? params.filter(isRecord) : [] }
}
const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null

/** One method for each row of the operations table, and the three calls that depart from it. */
export const apiClient = {
  ...(Object.fromEntries(
    Object.entries(operations).map(([name, endpoint]) => [
      name,
      Object.assign((body: object | undefined) => send(endpoint, body), { adds: endpoint.adds }),
    ]),
  ) as Methods),

  /** Reports a payment-return link; its text can only add a query to the marker's path. */
  async updatePaymentStatus(body: { params?: string }, marker: PaymentReturn) {
    const query = body?.params ?? ''
    if (!body || !Object.hasOwn(paymentReturnPaths, marker) || (query !== '' && !query.startsWith('?')))
      throw fieldsRequired()
    return requestUrlGet(paymentReturnPaths[marker] + query) as Promise<Reply<PlanTransaction>>
  },

  async getAllEventCalendar(
    body: object | undefined,
    headers: Record<string, string>,
    method: string,
    address: string,
  ) {
    if (method === 'POST' && !body) throw fieldsRequired()
    return customRequestUrl(body, headers, method, address) as Promise<CalendarEvents | ''>
  },

  async syncEventCalendar(body: object | undefined, headers: Record<string, string>, method: string, address: string) {
    if (!body) throw fieldsRequired()
    return customRequestUrl(body, headers, method, address) as Promise<CalendarEvent | ''>
  },
}
