import { createReadStream, existsSync, statSync } from 'node:fs'
import { request as httpRequest, type IncomingMessage, type ServerResponse } from 'node:http'
import { connect } from 'node:net'
import path from 'node:path'
import type { Duplex } from 'node:stream'
import { phoneKey } from './phoneCalls'
import { send } from './requests'

export type AppSource = { folder: string } | { port: number }

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
}

export function sendFile(response: ServerResponse, folder: string, name: string) {
  const file = path.join(folder, name)
  if (!file.startsWith(folder + path.sep) || !existsSync(file) || !statSync(file).isFile())
    return send(response, 404, 'text/plain', 'Not found')
  const isHashed = name.includes('/_expo/') || name.includes('/assets/')
  response.writeHead(200, {
    'Content-Type': types[path.extname(file)] ?? 'application/octet-stream',
    'Cache-Control': isHashed ? 'max-age=31536000, immutable' : 'no-cache',
  })
  createReadStream(file).pipe(response)
}

/** The page that shows the phone on a wide screen. */
export function serveDesk(request: IncomingMessage, response: ServerResponse) {
  phoneKey(request, response)
  sendFile(response, path.join(__dirname, '../desk'), 'index.html')
}

/** The development server opens files in the editor and gives the source away: it is there for its own page alone. */
const isForeign = ({ headers }: IncomingMessage) => !!headers.origin && headers.origin !== `http://${headers.host}`

/** What belongs to the app's page; the page itself stands at "/phone", and at "/" when no desk does. */
export async function serveApp(request: IncomingMessage, response: ServerResponse, url: URL, app?: AppSource) {
  if (!app) return send(response, 404, 'text/plain', 'This server has no app to show')
  const isPage = url.pathname === '/phone' || url.pathname === '/'
  if (isPage) phoneKey(request, response)
  const target = isPage ? `/${url.search}` : (request.url ?? '/')
  if ('folder' in app)
    return sendFile(response, path.resolve(app.folder), isPage ? 'index.html' : decodeURI(url.pathname))
  if (isForeign(request)) return send(response, 403, 'text/plain', 'The app is for its own page')
  const { method, headers } = request
  const forwarded = httpRequest({ host: 'localhost', port: app.port, method, path: target, headers }, reply => {
    response.writeHead(reply.statusCode ?? 502, reply.headers)
    reply.pipe(response)
  })
  forwarded.on('error', () => send(response, 502, 'text/plain', 'The app is still starting'))
  request.pipe(forwarded)
}

/** Carries the development server's web sockets, by which a saved file reaches the page. */
export function tunnel(request: IncomingMessage, socket: Duplex, head: Buffer, app?: AppSource) {
  if (!app || !('port' in app) || isForeign(request)) return socket.destroy()
  const upstream = connect(app.port, 'localhost', () => {
    const lines = Object.entries(request.headers).map(([name, value]) => `${name}: ${String(value)}`)
    upstream.write(`${[`GET ${request.url} HTTP/1.1`, ...lines].join('\r\n')}\r\n\r\n`)
    upstream.write(head)
    upstream.pipe(socket).pipe(upstream)
  })
  upstream.on('error', () => socket.destroy())
  socket.on('error', () => upstream.destroy())
}
