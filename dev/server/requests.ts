import type { IncomingMessage, ServerResponse } from 'node:http'

async function readBody(request: IncomingMessage) {
  const parts: Buffer[] = []
  for await (const part of request) parts.push(part)
  return Buffer.concat(parts)
}

/** The phone's types know a form that can only be written. */
const isForm = (value: unknown): value is Iterable<[string, string | File]> => value instanceof FormData

/** A JSON record, or a form: its texts, and its files in their order. */
export async function readFields(request: IncomingMessage) {
  const body = await readBody(request)
  const type = request.headers['content-type'] ?? ''
  const fields: Record<string, unknown> = {}
  const files: File[] = []
  if (type.startsWith('multipart/form-data')) {
    const form: unknown = await new Response(new Uint8Array(body), { headers: { 'content-type': type } }).formData()
    for (const [name, value] of isForm(form) ? form : []) {
      if (value instanceof File) files.push(value)
      else fields[name] = value
    }
  } else if (body.length) {
    const record: unknown = JSON.parse(body.toString())
    if (record && typeof record === 'object') Object.assign(fields, record)
  }
  const uploads = files.map(async file => ({ type: file.type, bytes: Buffer.from(await file.arrayBuffer()) }))
  return { fields, files: await Promise.all(uploads) }
}

export function send(response: ServerResponse, status: number, type: string, body: string | Buffer) {
  response.writeHead(status, { 'Content-Type': type, 'Cache-Control': 'no-cache' })
  response.end(body)
}
export const sendJson = (response: ServerResponse, value: unknown, status = 200) =>
  send(response, status, 'application/json; charset=utf-8', JSON.stringify(value))
/** After the first bytes: a browser sends a request again that hears nothing at all. */
export function breakOff(response: ServerResponse) {
  response.writeHead(200, { 'Content-Length': 1 })
  response.flushHeaders()
  setImmediate(() => response.destroy())
}
