import type { ServerResponse } from 'node:http'
import path from 'node:path'
import type { World } from '../market/world'
import { sendFile } from './app'
import { send } from './requests'

/** Uploads come back as they were sent; every other picture has been drawn. */
export function sendPicture(response: ServerResponse, name: string, world: World) {
  const upload = world.uploads.find(picture => picture.path === name)
  if (upload?.type.startsWith('image/')) return send(response, 200, upload.type, upload.bytes)
  return sendFile(response, path.join(__dirname, '../pictures/drawn'), name.replace(/^pictures\//, ''))
}
