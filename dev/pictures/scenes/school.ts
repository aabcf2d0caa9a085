/*
 * Composes the school subjects as strings of SVG markup, painted from back to front on a canvas of
 * 1600 by 900. Desk scenes start with the surface, add a sheet in a tilted group and lay loose
 * objects on top. What belongs to a sheet is written in upright coordinates inside its group, so
 * shadow, ruling and writing tilt together. Handwriting in the essay is a wavy stroke of ten arcs
 * of 44, except at index 3 and 7, where five arcs make a short line like the end of a paragraph.
 */
import { blend, box, dot, faded, glow, group, oval, ring, shape, stroke, tag, times, words } from '../svg'

/**
 * The rectangle fills the canvas with solid colours, so this must come first and only once in a
 * scene: a second call would hide everything before it and repeat the gradient's id.
 */
const desk = (...colours: string[]) => blend('desk', colours, 60) + box(0, 0, 1600, 900, 'url(#desk)')
/**
 * Takes the same position and size as the object it belongs to and adds the offset itself: the
 * maths sheet at 320, 70 gets its shadow at 330, 92. Call it just before drawing the object, which
 * then covers all but the right and lower edges.
 */
const shadow = (x: number, y: number, width: number, height: number, rx = 12) =>
  faded(0.22, box(x + 10, y + 22, width, height, '#1a1410', rx))

/**
 * The pencil lies along positive x with its origin at a corner of the barrel, the rubber at
 * negative x and the point at 380, 14. The angle turns it about that corner, not about the point,
 * so changing it moves the point as well: at 880, 800 and -20 degrees the point lands near 1242,
 * 683. The metal band is painted after barrel and rubber because it covers their joint.
 */
const pencil = (x: number, y: number, angle: number, colour: string) =>
  group(
    `translate(${x} ${y}) rotate(${angle})`,
    faded(0.2, box(6, 16, 380, 26, '#000', 6)),
    box(0, 0, 320, 28, colour),
    box(0, 9, 320, 10, '#ffffff55'),
    box(-44, 0, 46, 28, '#d9a3a3', 8),
    box(-10, 0, 18, 28, '#c9ccd0'),
    shape('M320 0 L380 14 L320 28Z', '#f0d2a4'),
    shape('M362 10 L380 14 L362 18Z', '#333'),
  )
/**
 * Seen from above as discs of shrinking radius, so their order matters: 112 for the china, 92 for
 * its shaded inside and 84 for the drink, which leaves a rim of 20 and a thin ring of 8. The
 * handle is a ring centred level with the cup's right edge and painted before the china, which
 * hides its inner part.
 */
const cup = (x: number, y: number, drink: string) =>
  oval(x + 14, y + 26, 118, 112, '#0000002e') +
  ring(x + 112, y + 40, 42, '#f6f2ea', 20) +
  dot(x, y, 112, '#fbf8f1') +
  dot(x, y, 92, '#e9e2d4') +
  dot(x, y, 84, drink) +
  faded(0.25, oval(x - 26, y - 30, 30, 16, '#fff'))

/** A worksheet on squared paper: a parabola, a circle and its theorem. */
export const maths = () =>
  desk('#c98b57', '#a8673a') +
  times(6, at => faded(0.12, box(0, 40 + at * 160, 1600, 5, '#5a2e12'))) +
  group(
    'rotate(-4 800 450)',
    shadow(320, 70, 880, 800),
    box(320, 70, 880, 800, '#fdfcf7', 6),
    times(21, at => box(320 + at * 42, 70, 1.5, 800, '#b9d5e4')),
    times(19, at => box(320, 88 + at * 42, 880, 1.5, '#b9d5e4')),
    stroke('M420 640 H860 M620 300 V760', '#38424c', 5),
    stroke('M470 330 Q620 940 770 330', '#d8572c', 9),
    dot(545, 536, 11, '#d8572c') + dot(695, 536, 11, '#d8572c'),
    ring(1020, 330, 130, '#2b6f8f', 7),
    stroke('M900 380 L1030 200 L1128 402 Z', '#2b6f8f', 6),
    stroke('M900 380 L1020 330 L1128 402', '#e0a12e', 6),
    words(400, 180, 54, '#38424c', 'y = ax² + bx + c', { font: 'book', weight: 400 }),
    words(840, 590, 42, '#38424c', '∠AOB = 2∠ACB', { font: 'book', weight: 400 }),
    words(840, 672, 42, '#38424c', 'Δ = b² − 4ac', { font: 'book', weight: 400 }),
    stroke('M850 700 Q980 714 1090 694', '#d8572c', 6),
    words(420, 830, 96, '#d8572c', '5**', { font: 'book' }),
  ) +
  pencil(880, 800, -20, '#e8b430') +
  cup(190, 520, '#7a4a2a')

/** An essay being corrected by an evening lamp. */
export const writing = () =>
  desk('#35545c', '#1f343c') +
  glow('lamp', '#ffdf9e') +
  oval(1120, 120, 900, 720, 'url(#lamp)') +
  group(
    'rotate(5 800 450)',
    shadow(430, 90, 660, 820),
    box(430, 90, 660, 820, '#fffaf0', 8),
    box(510, 90, 3, 820, '#e58a7c'),
    times(15, at => box(450, 178 + at * 50, 620, 2, '#bfd0d8')),
    words(532, 168, 50, '#26343b', 'Dear Editor,', { font: 'book' }),
    times(11, at =>
      stroke(
        `M536 ${214 + at * 50} q22 -14 44 0 t44 0 t44 0 t44 0 t44 0 ${at % 4 === 3 ? '' : 't44 0 t44 0 t44 0 t44 0 t44 0'}`,
        '#3d4e57',
        5,
      ),
    ),
    ring(900, 300, 58, '#d8452c', 6),
    stroke('M620 424 h170 M640 576 l26 -22 l26 22', '#d8452c', 6),
    words(856, 590, 54, '#d8452c', 'Lovely!', { font: 'book' }),
  ) +
  pencil(920, 760, -38, '#d8452c') +
  cup(330, 650, '#c49a5a')

/** Building blocks of a puzzle. */
export const puzzle = () => {
  // Here x and y are the highest corner of the top face, not the centre. The top is a diamond 208
  // wide and 120 high and the side faces drop another 120, so a cube takes up 208 by 240.
  // Neighbours in the pile differ by 104 across and 60 down, and a cube straight above another by
  // 120. Faces have no depth of their own: the order of the list decides what hides what, and the
  // last cube, at 800, 500, is seen whole.
  const cube = (x: number, y: number, [top, left, right]: string[]) =>
    shape(`M${x} ${y} l104 60 l-104 60 l-104 -60Z`, top) +
    shape(`M${x - 104} ${y + 60} l104 60 v120 l-104 -60Z`, left) +
    shape(`M${x + 104} ${y + 60} l-104 60 v120 l104 -60Z`, right)
  // Each palette runs from light to dark in the order top, left, right, which is how cube unpacks
  // it. Keeping that order in a new colour makes the light fall from the same side on the whole
  // pile.
  const red = ['#f28a6a', '#d9603f', '#b94a2c']
  const blue = ['#7cc7d8', '#3f9db5', '#2c7f96']
  const yellow = ['#ffd978', '#edb73a', '#cf9a20']
  return (
    desk('#fbe7c8', '#f4cfa0') +
    faded(0.18, oval(810, 760, 520, 90, '#6b3d10')) +
    [
      cube(592, 500, blue),
      cube(1008, 500, red),
      cube(800, 380, yellow),
      cube(800, 620, red),
      cube(696, 440, red),
      cube(904, 440, blue),
      cube(800, 260, blue),
      cube(696, 560, yellow),
      cube(904, 560, yellow),
      cube(800, 500, blue),
    ].join('') +
    words(260, 330, 190, '#e0764c', '7', { font: 'book' }) +
    words(1190, 300, 150, '#3f9db5', '12', { font: 'book' }) +
    words(1210, 740, 170, '#cf9a20', '?', { font: 'book' }) +
    words(330, 720, 130, '#3f9db5', '×', { font: 'book' })
  )
}

/** Steel balls on strings, and the wave they set off. */
export const physics = () =>
  blend('night', ['#26355f', '#5b4a86', '#d98a73'], 75) +
  box(0, 0, 1600, 900, 'url(#night)') +
  times(5, at =>
    faded(
      0.3 - at * 0.05,
      stroke(
        `M0 ${690 + at * 40} q100 -${70 - at * 8} 200 0 t200 0 t200 0 t200 0 t200 0 t200 0 t200 0 t200 0`,
        '#ffd7a8',
        6,
      ),
    ),
  ) +
  stroke('M480 640 V150 H1120 V640 M420 640 H1180', '#f3e9df', 18) +
  blend('steel', ['#ffffff', '#aeb6c8', '#5e6784'], 70) +
  times(4, at => stroke(`M${704 + at * 84} 160 V470`, '#f3e9df', 4) + dot(704 + at * 84, 500, 42, 'url(#steel)')) +
  stroke('M620 160 L452 414', '#f3e9df', 4) +
  dot(430, 440, 42, 'url(#steel)') +
  words(1210, 330, 76, '#ffe3c4', 'p = mv', { font: 'book', weight: 400 })

/** The area under a curve, on a blackboard. */
const curve = 'M590 640 Q700 250 960 360 T1250 240'
/**
 * The shaded area reuses the curve of the outline, closed down to the axis at y 690, so the two
 * cannot drift apart. That shape runs from x 590 to 1250, but the clip shows only 690 to 1150,
 * above the letters a and b. Eight thin bars in the board's colour, 66 apart from 688 to 1150,
 * then cut the area into seven strips. To move a limit, change the clip box, the bars and the
 * letter together.
 */
export const calculus = () =>
  desk('#24453f', '#17302c') +
  tag('clipPath', { id: 'part' }, box(690, 0, 460, 900, '')) +
  tag('g', { 'clip-path': 'url(#part)' }, shape(`${curve} V690 H590Z`, '#f2b84b66')) +
  stroke('M500 690 H1300 M560 760 V190', '#eef3ea', 7) +
  stroke(curve, '#f4c65e', 10) +
  times(8, at => box(688 + at * 66, 180, 3, 510, '#24453f66')) +
  words(300, 560, 330, '#f6f8f2', '∫', { font: 'book', weight: 400 }) +
  words(680, 180, 92, '#f6f8f2', 'f(x) dx', { font: 'book', weight: 400 }) +
  words(676, 750, 46, '#f6f8f2', 'a', { font: 'book', weight: 400 }) +
  words(1136, 750, 46, '#f6f8f2', 'b', { font: 'book', weight: 400 }) +
  box(0, 850, 1600, 50, '#9b6a3f') +
  box(1120, 832, 120, 20, '#f6f8f2', 8) +
  box(1260, 834, 70, 18, '#f4c65e', 8)

/** A picture book whose letters climb out. */
export const phonics = () =>
  blend('sky', ['#9fdcea', '#fdf0c9']) +
  box(0, 0, 1600, 900, 'url(#sky)') +
  dot(1180, 210, 96, '#ffd257') +
  times(12, at => group(`rotate(${at * 30} 1180 210)`, box(1174, 66, 12, 34, '#ffd257', 6))) +
  shape('M0 700 Q400 560 800 690 T1600 660 V900 H0Z', '#8cc76b') +
  shape('M0 780 Q500 680 900 770 T1600 740 V900 H0Z', '#6fb054') +
  faded(0.2, oval(800, 806, 430, 40, '#123')) +
  shape('M800 560 Q620 480 400 540 V790 Q620 730 800 800 Q980 730 1200 790 V540 Q980 480 800 560Z', '#e5703a') +
  shape('M800 540 Q620 460 420 520 V760 Q620 700 800 776Z', '#fffdf5') +
  shape('M800 540 Q980 460 1180 520 V760 Q980 700 800 776Z', '#fbf3e0') +
  times(4, at => stroke(`M860 ${590 + at * 40} q120 -46 260 -26`, '#c9bfa8', 6)) +
  shape('M500 700 l70 -110 l50 60 l40 -40 l70 100Z', '#7cc7d8') +
  group('rotate(-12 560 330)', words(480, 430, 260, '#e5573a', 'A', { weight: 800 })) +
  group('rotate(6 800 300)', words(700, 390, 260, '#3f8fb5', 'b', { weight: 800 })) +
  group('rotate(-5 1000 400)', words(900, 470, 220, '#f0a828', 'c', { weight: 800 }))
