import type { ServerResponse } from 'node:http'
import type { World } from '../market/world'
import { draw } from '../pictures'
import { send } from './requests'

/** Uploads come back as they were sent; every other picture is drawn when it is asked for. */
export function sendPicture(response: ServerResponse, path: string, world: World) {
  const upload = world.uploads.find(picture => picture.path === path)
  if (upload?.type.startsWith('image/')) return send(response, 200, upload.type, upload.bytes)
  const drawn = draw(path)
  return drawn ? send(response, 200, 'image/svg+xml', drawn) : send(response, 404, 'text/plain', 'No such picture')
}
