/*
 * Composes four scenes, each as one string of SVG markup on a canvas of 1600 by 900. Pieces are
 * joined in painting order, so a later piece covers an earlier one, and backgrounds and shadows
 * come before what stands on them. A gradient is named in blend and used through url(#name), so
 * both spellings must agree. The violin's body outline is written twice, once black as the shadow
 * and once varnished and shifted by -16 -22, so a change of shape belongs in both.
 */
import { blend, box, dot, faded, glow, group, oval, ring, shape, stroke, times, words } from '../svg'

/**
 * The head is centred on the origin and the stem runs up its right side from 0 to -84, so x and y
 * place the head and size grows the note away from it: at 1.2 the stem is about 101 high. The
 * translate has to precede the scale, or the position would be scaled too. The violin's music
 * moves notes in steps of 8, half the 16 between stave lines; note 0 on stave 1 lands at 212 + 150
 * + 24 = 386.
 */
const note = (x: number, y: number, size: number, colour: string) =>
  group(
    `translate(${x} ${y}) scale(${size})`,
    oval(0, 0, 17, 12, colour),
    box(12, -84, 6, 84, colour),
    shape('M18 -84 q6 26 30 34 q-4 -22 -30 -34Z', colour),
  )

/** The keys of a grand piano under a warm light. */
export const piano = () => {
  // Drives the key width and both passes over the keyboard. The octave pattern starts again at key
  // 7, so key 11 reads entry 4, which has a black key; that key is centred on x 1600, the right
  // edge of the background, and only its left half falls inside.
  const whites = 12
  // About 133.3 for twelve keys. Each white key starts 2 in and is 4 narrower than its share, so
  // the dark wood shows as a line between neighbours: key 3 runs from 402 to about 531.
  const width = 1600 / whites
  // Tells whether a black key follows each white key of an octave counted from C; the two false
  // entries are E and B. The black key is centred on the border with the next white key, so key 0
  // puts one at about 133. They are drawn in a second pass, after all the white keys, because they
  // overlap two of them and would otherwise be half covered by the right-hand one.
  const hasBlack = [true, true, false, true, true, true, false]
  return (
    blend('wood', ['#2b1a17', '#5c2f22', '#2a1614'], 8) +
    box(0, 0, 1600, 900, 'url(#wood)') +
    glow('light', '#ffcf8f') +
    faded(0.6, oval(1150, 130, 760, 360, 'url(#light)')) +
    stroke('M220 240 C520 150 820 330 1380 170', '#f2d9a877', 4) +
    stroke('M220 268 C520 178 820 358 1380 198', '#f2d9a877', 4) +
    stroke('M220 296 C520 206 820 386 1380 226', '#f2d9a877', 4) +
    note(470, 236, 1, '#ffe7b8') +
    note(700, 262, 1.2, '#ffe7b8') +
    note(960, 262, 1, '#ffe7b8') +
    note(1190, 206, 1.25, '#ffe7b8') +
    box(0, 408, 1600, 14, '#a4322b') +
    blend('ivory', ['#d9cfbf', '#fffdf7', '#f4ecdd']) +
    times(whites, at => box(at * width + 2, 422, width - 4, 478, 'url(#ivory)', 10)) +
    blend('ebony', ['#0d0c0f', '#3a363d', '#141216']) +
    times(whites, at =>
      hasBlack[at % 7]
        ? faded(0.25, box((at + 1) * width - 30, 426, 76, 300, '#000', 8)) +
          box((at + 1) * width - 38, 420, 76, 290, 'url(#ebony)', 8) +
          box((at + 1) * width - 26, 420, 52, 268, '#4a454e', 6)
        : '',
    )
  )
}

/** A violin on its music. */
export const violin = () =>
  blend('cloth', ['#7f9b8c', '#4b6a62'], 50) +
  box(0, 0, 1600, 900, 'url(#cloth)') +
  group(
    'rotate(-8 800 450)',
    faded(0.2, box(290, 130, 980, 700, '#000', 6)),
    box(270, 110, 980, 700, '#fbf5e6', 6),
    times(
      4,
      stave =>
        times(5, line => box(320, 190 + stave * 150 + line * 16, 880, 2.5, '#5a5148')) +
        times(10, at => note(390 + at * 84, 212 + stave * 150 + ((at * 7 + stave * 3) % 5) * 8, 0.62, '#3b342d')),
    ),
  ) +
  blend('varnish', ['#f0a04b', '#c3592a', '#8b3418'], 30) +
  group(
    'translate(800 470) rotate(38)',
    faded(
      0.28,
      shape(
        'M-130 -110 C-150 -260 150 -260 130 -110 C100 -60 100 -10 140 40 C200 230 -200 230 -140 40 C-100 -10 -100 -60 -130 -110Z',
        '#000',
      ),
    ),
    group(
      'translate(-16 -22)',
      box(-20, -560, 40, 400, '#2c1d17', 8),
      ring(0, -580, 24, '#8b3418', 16),
      times(4, at => box(at % 2 ? 18 : -52, -550 + at * 26, 34, 11, '#2c1d17', 5)),
      shape(
        'M-130 -110 C-150 -260 150 -260 130 -110 C100 -60 100 -10 140 40 C200 230 -200 230 -140 40 C-100 -10 -100 -60 -130 -110Z',
        'url(#varnish)',
      ),
      stroke('M-64 -40 q-26 50 8 96 M64 -40 q26 50 -8 96', '#3a170b', 9),
      shape('M-26 -190 h52 l10 190 h-72Z', '#2c1d17'),
      box(-44, 46, 88, 12, '#f0d2a4', 4),
      shape('M-24 80 h48 l-12 96 h-24Z', '#2c1d17'),
      times(4, at => box(-15 + at * 9, -560, 2, 660, '#f4efe6')),
    ),
  ) +
  stroke('M350 760 L1330 560', '#5b2b18', 14) +
  stroke('M362 784 L1322 586', '#f7f0e2', 7)

/** The harbour at dusk in washes of colour. */
export const harbour = () => {
  // Heights above the waterline at y 560. As y grows downwards, a tower's top is 560 minus its
  // height: the first starts at 440 and is 120 high. Towers stand 78 apart and the last ends at
  // 1496, just inside the sky, so a longer list needs a smaller step. The windows repeat the 18
  // and the 78 as plain numbers and must follow such a change. Their scatter comes from products
  // and remainders, so each drawing is the same: window 20 goes to column 2, at x 124 + 156 + 20 =
  // 300 and y 540 - 100 = 440.
  const towers = [120, 210, 170, 290, 240, 360, 200, 320, 430, 260, 380, 300, 230, 340, 190, 270, 150, 220]
  return (
    blend('dusk', ['#4f5d9b', '#c7698a', '#f6a96c', '#fbd9a0']) +
    box(0, 0, 1600, 900, '#fbf6ea') +
    shape('M70 90 Q300 40 620 76 T1180 60 T1540 96 L1520 560 Q1000 590 560 566 T86 560Z', 'url(#dusk)') +
    faded(0.35, oval(420, 190, 300, 50, '#fff'), oval(1080, 250, 340, 44, '#fff')) +
    dot(1080, 400, 66, '#ffedb5') +
    faded(0.55, shape('M80 500 L300 330 L470 430 L720 270 L960 420 L1180 320 L1530 500 V560 H80Z', '#5a5a94')) +
    times(towers.length, at =>
      faded(0.78, box(110 + at * 78, 560 - towers[at], 60, towers[at], at % 2 ? '#3f4a7c' : '#54578f', 4)),
    ) +
    times(60, at => box(124 + (at % 18) * 78 + ((at * 13) % 30), 540 - ((at * 53) % 160), 7, 10, '#ffe59a')) +
    blend('water', ['#e99a74', '#7268a6', '#3d5a94']) +
    shape('M84 560 H1524 Q1560 720 1500 820 Q1100 860 700 826 T110 830 Q50 700 84 560Z', 'url(#water)') +
    times(13, at => faded(0.5, box(150 + ((at * 191) % 1200), 590 + at * 17, 190, 6, '#ffe2b4', 3))) +
    shape('M560 700 h220 l-30 46 h-160Z', '#7a2f2a') +
    shape('M650 690 q-90 -90 -20 -210 q70 70 40 210Z M690 690 q-10 -130 60 -190 q60 90 -10 190Z', '#c9463a') +
    group(
      'translate(1260 770) rotate(-32)',
      faded(0.2, box(10, 18, 380, 26, '#000', 12)),
      box(60, 0, 330, 24, '#8a5a34', 12),
      box(10, -2, 60, 28, '#c9ccd0', 4),
      shape('M10 -4 Q-70 0 -96 14 Q-60 32 10 28Z', '#3d5a94'),
    )
  )
}

/** One large character, ink stone and seal. */
export const calligraphy = () =>
  blend('table', ['#8a5a3a', '#5d3822'], 40) +
  box(0, 0, 1600, 900, 'url(#table)') +
  faded(0.3, box(436, 26, 640, 880, '#000')) +
  box(420, 0, 640, 900, '#c9a66b') +
  box(460, 0, 560, 900, '#fbf6e9') +
  faded(0.35, stroke('M480 450 H1000 M740 180 V720 M500 190 L980 710 M980 190 L500 710', '#dd8a78', 3)) +
  words(740, 640, 500, '#1d1a19', '永', { font: 'book', anchor: 'middle', weight: 900 }) +
  box(900, 760, 84, 84, '#c2352b', 8) +
  words(942, 822, 62, '#fbf6e9', '研', { font: 'book', anchor: 'middle', weight: 900 }) +
  faded(0.3, box(1150, 520, 260, 300, '#000', 30)) +
  box(1136, 500, 260, 300, '#35383d', 30) +
  oval(1266, 680, 92, 84, '#0f1114') +
  faded(0.3, oval(1236, 650, 34, 16, '#fff')) +
  group(
    'translate(250 110) rotate(78)',
    faded(0.3, box(14, -34, 620, 30, '#000', 14)),
    box(120, 0, 500, 30, '#c08a45', 14),
    box(96, -2, 34, 34, '#7b2a22', 6),
    shape('M100 -6 Q30 -10 -40 15 Q30 40 100 36Z', '#1d1a19'),
  )
