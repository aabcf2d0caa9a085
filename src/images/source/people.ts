/*
 * Draws the figures and the open book that the scenes share. A person is a fixed set of paths in
 * local units, coloured by a row of looks, with the hair in two parts so that the head fits
 * between them. Both drawings have their origin at the foot and rise into negative y, so callers
 * place them by the point they stand on.
 */
import { COLORS } from '@/app/constants/colors'
import { group } from './svg'

type Look = { hair: keyof typeof hairs; hairColor: string; skin: string; top: string; glasses?: boolean }

/** Hair behind the head and over it. The head's middle is at (0, -66). */
const hairs = {
  short: {
    back: '',
    front:
      'M-18.5 -62C-23 -84 -12 -94 3 -93C18 -92 22 -80 18.5 -62C17.5 -70 15 -76 10 -79C2 -74 -8 -74 -13 -77C-16 -73 -18 -68 -18.5 -62Z',
  },
  bob: {
    back: 'M-23 -46C-30 -104 30 -104 23 -46C20 -41 -20 -41 -23 -46Z',
    front: 'M-18 -62C-19 -82 -9 -89 2 -89C14 -89 19 -80 18 -62C15 -72 8 -79 2 -80C-4 -76 -14 -72 -18 -62Z',
  },
  bun: {
    back: 'M-9 -95A9 9 0 1 1 9 -95A9 9 0 1 1 -9 -95Z',
    front: 'M-18.5 -64C-22 -84 -11 -92 0 -92C11 -92 22 -84 18.5 -64C16 -74 8 -80 0 -80C-8 -80 -16 -74 -18.5 -64Z',
  },
}

/**
 * Checked against Look by `satisfies`, which still keeps the exact keys, so PersonName follows
 * from the rows and a new person needs just a new row.
 */
const looks = {
  tutor: { hair: 'bun', hairColor: '#3A2A2A', skin: '#F6C9A4', top: COLORS.BLUE, glasses: true },
  student: { hair: 'short', hairColor: '#2B2430', skin: '#F3BE95', top: COLORS.ORANGE },
  girl: { hair: 'bob', hairColor: '#4A2F27', skin: '#F9D3B4', top: COLORS.YELLOW },
} satisfies Record<string, Look>

export type PersonName = keyof typeof looks

/**
 * As y grows downwards, control points at -53 under ends at -56 make a smile, and points at -56
 * over ends at -54 turn it down.
 */
const mouths = { glad: 'M-5 -56C-2 -53 2 -53 5 -56', sorry: 'M-4 -54C-2 -56 2 -56 4 -54' }

/** Head and shoulders, 76 wide and 100 high at scale 1, standing on the point (x, y). */
export function person(name: PersonName, x: number, y: number, scale: number, mood: keyof typeof mouths = 'glad') {
  // The annotation lets `glasses` be read for everyone, though the tutor's row is the one that has
  // it.
  const look: Look = looks[name]
  const { back, front } = hairs[look.hair]
  const glasses =
    '<g fill="none" stroke="#2B2430" stroke-width="1.6"><circle cx="-7" cy="-65" r="5.2"/><circle cx="7" cy="-65" r="5.2"/><path d="M-1.8 -65.5h3.6"/></g>'
  // The order is what builds the figure: back hair, body, collar, neck, head, front hair, then the
  // face. The body goes on 60 below the standing point, so a caller has to hide or crop its lower
  // end.
  return group(
    `translate(${x} ${y}) scale(${scale})`,
    `<path fill="${look.hairColor}" d="${back}"/>
    <path fill="${look.top}" d="M-38 0C-38 -25 -27 -34 -10 -38L10 -38C27 -34 38 -25 38 0V60H-38Z"/>
    <path fill="#FFFFFF" fill-opacity=".9" d="M-11 -38L0 -24L11 -38Z"/>
    <path fill="${look.skin}" d="M-8 -56H8V-38C8 -33 0 -28 0 -28C0 -28 -8 -33 -8 -38Z"/>
    <path fill="#000000" fill-opacity=".1" d="M-8 -50C-3 -44 3 -44 8 -50V-45C3 -40 -3 -40 -8 -45Z"/>
    <g fill="${look.skin}"><circle cx="-18" cy="-64" r="3.5"/><circle cx="18" cy="-64" r="3.5"/><ellipse cy="-66" rx="18" ry="20.5"/></g>
    <path fill="${look.hairColor}" d="${front}"/>
    <g fill="#2B2430"><circle cx="-7" cy="-65" r="1.7"/><circle cx="7" cy="-65" r="1.7"/></g>
    <path fill="none" stroke="#B4573A" stroke-width="1.8" stroke-linecap="round" d="${mouths[mood]}"/>
    ${look.glasses ? glasses : ''}`,
  )
}

/** An open book seen from its readers' far side, 64 wide, its spine's foot on the point (x, y). */
export function openBook(x: number, y: number, scale: number, cover: string) {
  // The white pages are painted over the cover, 4 higher and 3 narrower on each side, so the cover
  // shows as an edge. The last path adds the spine and the lines of text.
  return group(
    `translate(${x} ${y}) scale(${scale})`,
    `<path fill="${cover}" d="M0 0C-9 -6 -24 -7 -35 -3V-29C-24 -33 -9 -32 0 -26C9 -32 24 -33 35 -29V-3C24 -7 9 -6 0 0Z"/>
    <path fill="#FFFFFF" d="M0 -4C-9 -10 -22 -11 -32 -8V-32C-22 -35 -9 -34 0 -28C9 -34 22 -35 32 -32V-8C22 -11 9 -10 0 -4Z"/>
    <path fill="none" stroke="${cover}" stroke-opacity=".45" stroke-width="1.5" stroke-linecap="round" d="M0 -28V-4M-26 -27C-19 -29 -12 -28 -6 -25M-26 -20C-19 -22 -12 -21 -6 -18M26 -27C19 -29 12 -28 6 -25M26 -20C19 -22 12 -21 6 -18"/>`,
  )
}
