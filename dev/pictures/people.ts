import { blend, box, dot, faded, oval, picture, ring, shape, stroke, words } from './svg'

type Hair = 'long' | 'bob' | 'short' | 'bun' | 'side'
type Face = { hair: Hair; glasses?: true; colour?: string; wall: [string, string]; shirt: string }

const black = '#2a1f1c'
const faces: Record<string, Face> = {
  101: { hair: 'long', wall: ['#f7c9a8', '#e98a5c'], shirt: '#2d7769' },
  103: { hair: 'short', wall: ['#a7e0ea', '#3f9db5'], shirt: '#f4f1ea' },
  104: { hair: 'bun', glasses: true, wall: ['#cbbcf0', '#7f68c4'], shirt: '#edbc32' },
  105: { hair: 'short', colour: '#a7a39f', glasses: true, wall: ['#e4d7bd', '#b5986a'], shirt: '#3a3f4a' },
  106: { hair: 'bob', colour: '#5a3626', wall: ['#f4c6d0', '#cf7f95'], shirt: '#2b2f45' },
  201: { hair: 'side', wall: ['#bfe3c6', '#5eaa74'], shirt: '#df662b' },
  202: { hair: 'bob', wall: ['#fde3a6', '#eab54a'], shirt: '#5f7fb8' },
  203: { hair: 'bob', glasses: true, wall: ['#c6dff5', '#6f9fd0'], shirt: '#c94f63' },
  204: { hair: 'short', wall: ['#f3d0b8', '#cf8a62'], shirt: '#3f8fb5' },
  205: { hair: 'long', colour: '#4a2f20', wall: ['#d7ecd9', '#83b98a'], shirt: '#9b5fa8' },
  206: { hair: 'side', glasses: true, wall: ['#d5d9e2', '#8f99ad'], shirt: '#4fae72' },
  207: { hair: 'bun', wall: ['#fbd5c9', '#ea927a'], shirt: '#2f7f93' },
  208: { hair: 'short', colour: '#4a2f20', wall: ['#d3e7ee', '#77aebf'], shirt: '#edbc32' },
  209: { hair: 'long', wall: ['#e7d3f0', '#ac86c4'], shirt: '#f4f1ea' },
  210: { hair: 'side', wall: ['#f5e3b5', '#d3ac57'], shirt: '#35545c' },
}

/** What lies behind the head, and what falls over the forehead. */
const styles: Record<Hair, (colour: string) => [string, string]> = {
  long: colour => [
    shape('M172 270 Q164 120 300 116 Q436 120 428 270 Q452 440 424 520 H176 Q148 440 172 270Z', colour),
    shape('M196 268 Q196 150 316 150 Q408 160 404 268 Q372 236 330 178 Q286 244 196 268Z', colour),
  ],
  bob: colour => [
    shape('M176 270 Q168 118 300 116 Q432 118 424 270 Q432 372 400 396 H200 Q168 372 176 270Z', colour),
    shape('M192 264 Q192 146 300 146 Q408 146 408 264 Q300 214 192 264Z', colour),
  ],
  bun: colour => [
    dot(300, 106, 50, colour) + shape('M190 280 Q176 130 300 126 Q424 130 410 280Z', colour),
    shape('M194 250 Q206 148 300 148 Q394 148 406 250 Q352 190 300 186 Q248 190 194 250Z', colour),
  ],
  short: colour => [
    shape('M188 286 Q168 118 300 118 Q432 118 412 286Z', colour),
    shape('M194 258 Q184 140 300 136 Q416 140 406 258 Q384 204 340 196 Q250 204 194 258Z', colour),
  ],
  side: colour => [
    shape('M186 286 Q170 122 296 112 Q440 112 414 286Z', colour),
    shape('M192 250 Q196 130 320 124 Q424 136 408 256 Q398 210 356 186 Q270 222 192 250Z', colour),
  ],
}

function portrait({ hair, glasses, colour = black, wall, shirt }: Face) {
  const [behind, front] = styles[hair](colour)
  return picture(
    '0 0 600 600',
    blend('wall', wall, 60),
    box(0, 0, 600, 600, 'url(#wall)'),
    behind,
    shape('M60 600 Q70 456 230 440 H370 Q530 456 540 600Z', shirt),
    shape('M246 380 H354 V446 Q300 506 246 446Z', '#dca27a'),
    shape('M196 260 Q196 160 300 160 Q404 160 404 260 Q404 420 300 424 Q196 420 196 260Z', '#f2c6a0'),
    dot(194, 290, 22, '#f2c6a0'),
    dot(406, 290, 22, '#f2c6a0'),
    faded(0.35, oval(234, 334, 24, 14, '#ea8a78'), oval(366, 334, 24, 14, '#ea8a78')),
    dot(254, 286, 10, black),
    dot(346, 286, 10, black),
    stroke('M232 256 q22 -14 44 0 M324 256 q22 -14 44 0', colour, 7),
    stroke('M300 296 q-12 26 4 28', '#d99a76', 6),
    stroke('M262 358 Q300 392 338 358', '#b9503f', 8),
    glasses
      ? ring(252, 288, 36, '#3a3f4a', 6) + ring(348, 288, 36, '#3a3f4a', 6) + box(286, 284, 28, 6, '#3a3f4a')
      : '',
    front,
  )
}

const academy = () =>
  picture(
    '0 0 600 600',
    blend('wall', ['#39af9b', '#2d7769'], 60),
    box(0, 0, 600, 600, 'url(#wall)'),
    shape('M300 110 Q420 230 414 356 H186 Q180 230 300 110Z', '#fff'),
    shape('M300 150 Q360 250 356 356 H300Z', '#9ec9c1'),
    stroke('M130 392 q42 -30 85 0 t85 0 t85 0 t85 0', '#fff', 16),
    words(300, 500, 64, '#fff', '海港藝術', { anchor: 'middle' }),
  )

/** Everybody's portrait, by the member's id. */
export const people = (): [id: string, portrait: string][] => [
  ['102', academy()],
  ...Object.entries(faces).map(([id, face]): [string, string] => [id, portrait(face)]),
]
