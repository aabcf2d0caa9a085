import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http'
import { setTimeout as wait } from 'node:timers/promises'
import { API_BAD_REQUEST_ERROR } from '@/api/codes'
import { Control } from '../control'
import { Answer } from '../handlers/handler'
import { serveApp, serveDesk, tunnel, type AppSource } from './app'
import { checkout } from './checkout'
import { callsAt, Market } from './market'
import { servePhone } from './phoneCalls'
import { sendPicture } from './pictures'
import { breakOff, readFields, send, sendJson } from './requests'

export type ServerSettings = {
  /** Where the app's page comes from: a folder with a finished build, or the port of its development server. */
  app?: AppSource
  /** Shows the app on a phone beside the tools of a tester; else the address leads to the app itself. */
  hasDesk?: boolean
  /** Milliseconds that every reply of the marketplace takes. */
  delay?: number
}

/** A page from elsewhere may use the marketplace and the phone, but not read the app. */
const forAll = ['api', 'pictures', 'uploads', 'phone']
const cors = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Headers': '*',
  'Access-Control-Allow-Methods': 'GET, POST, OPTIONS',
}

const sendReply = (response: ServerResponse, { status, message, params }: Answer) => {
  const isError = status >= 400 && status < 600
  sendJson(response, { status, message, params, ...(isError && { code: status }) }, isError ? status : 200)
}

const portOf = (server: Server) => {
  const address = server.address()
  return address && typeof address === 'object' ? address.port : 0
}
/** False when the port is taken. */
const opened = (server: Server, port: number) =>
  new Promise<boolean>((resolve, reject) => {
    const refused = (failure: NodeJS.ErrnoException) =>
      failure.code === 'EADDRINUSE' ? resolve(false) : reject(failure)
    server.once('error', refused)
    server.listen(port, 'localhost', () => {
      server.off('error', refused)
      resolve(true)
    })
  })

/** A port that nobody listens on. */
export async function freePort() {
  const probe = createServer()
  await opened(probe, 0)
  const port = portOf(probe)
  await new Promise(resolve => probe.close(resolve))
  return port
}

/** One marketplace; every port that it listens on is a phone of its own to the browser. */
export function createMarketServer({ app, hasDesk = false, delay = 0 }: ServerSettings = {}) {
  const market = new Market()

  async function callOperation(request: IncomingMessage, response: ServerResponse, url: URL, address: string) {
    const { fields, files } = await readFields(request)
    const pictures = files.map(({ type, bytes }) => {
      const path = `uploads/${market.world.uploads.length + 1}`
      market.world.uploads.push({ path, type, bytes })
      return path
    })
    const query = Object.fromEntries(url.searchParams)
    const [reply] = await Promise.all([
      market.answer({ path: url.pathname, fields: { ...query, ...fields }, pictures, address }),
      wait(delay),
    ])
    if (callsAt(url.pathname).some(name => market.silent.has(name))) return breakOff(response)
    sendReply(response, reply)
  }

  async function route(request: IncomingMessage, response: ServerResponse) {
    const address = `http://${request.headers.host}/`
    const url = new URL((request.url ?? '/').replace(/^\/+/, ''), address)
    const [area, call] = url.pathname.split('/').filter(Boolean)
    if (forAll.includes(area)) for (const [name, value] of Object.entries(cors)) response.setHeader(name, value)
    if (request.method === 'OPTIONS') return send(response, 204, 'text/plain', '')

    if (area === 'api') return callOperation(request, response, url, address)
    if (area === 'pictures' || area === 'uploads') return sendPicture(response, url.pathname.slice(1), market.world)
    if (area === 'checkout') return checkout(request, response, url, market)
    if (area === 'phone' && call) return servePhone(request, response, call, market.phones)
    if (area === 'desk') return sendJson(response, servers.map(portOf))
    if (!area && hasDesk) return serveDesk(request, response)
    return serveApp(request, response, url, app)
  }

  const servers: Server[] = []
  return {
    control: new Control(market),
    /** Takes the port, or the next free one. Answers the address. */
    async listen(port = 0): Promise<string> {
      const server = createServer((request, response) => {
        route(request, response).catch(failure => {
          console.error(`${request.url}:`, failure)
          if (response.headersSent) response.end()
          else sendReply(response, new Answer(API_BAD_REQUEST_ERROR, 'The request could not be read'))
        })
      })
      server.on('upgrade', (request, socket, head) => tunnel(request, socket, head, app))
      while (!(await opened(server, port))) port++
      servers.push(server)
      return `http://localhost:${portOf(server)}`
    },
    async close() {
      await Promise.all(
        servers.map(server => {
          const closed = new Promise(resolve => server.close(resolve))
          server.closeAllConnections()
          return closed
        }),
      )
    },
  }
}
