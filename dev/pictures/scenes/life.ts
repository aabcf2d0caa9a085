/*
 * Composes scenes of lessons and everyday life as strings of SVG markup, again on a canvas of 1600
 * by 900 and painted from back to front. The two pool scenes share the water and the swimmer and
 * differ in colours, angles and what is laid on top. Shapes that only one scene repeats, such as
 * its pastries or code blocks, are functions inside that scene. Regular patterns are computed from
 * the loop index, with a remainder to shift or recolour alternate items.
 */
import { blend, box, dot, faded, glow, group, oval, ring, shape, stroke, times, words } from '../svg'

/**
 * Drawn about its own origin with the head towards positive x, so the angle sets the direction of
 * swimming: -3 goes right and slightly up, while 196 turns the swimmer to face left. The six
 * bubbles trail behind the feet from x -230 to -340, cycling through three heights, and shrink
 * from radius 14 to 9. Since the radius is 14 minus the index, there can be at most fourteen
 * before it reaches zero.
 */
const swimmer = (x: number, y: number, angle: number, cap: string, suit: string) =>
  group(
    `translate(${x} ${y}) rotate(${angle})`,
    faded(0.25, oval(10, 60, 150, 30, '#03415c')),
    stroke('M-150 18 l-70 -16 M-150 -6 l-66 18', '#e9b48c', 24),
    shape('M-170 -22 Q-40 -48 60 -34 Q84 0 60 34 Q-40 48 -170 22Z', suit),
    stroke('M50 -28 Q120 -110 210 -92', '#e9b48c', 30),
    stroke('M50 28 Q0 96 -70 104', '#e9b48c', 28),
    dot(104, 0, 42, cap),
    faded(0.4, oval(94, -14, 18, 9, '#fff')),
    times(6, at => dot(-230 - at * 22, (at % 3) * 18 - 18, 14 - at, '#ffffffcc')),
  )
/**
 * Paints the whole canvas, so it has to be the first piece of a scene. One wave unit is 180 long,
 * a 90 wide crest and its mirrored trough, and ten of them make 1800. Odd rows start at -150
 * instead of -60, half a unit further left, so crests stand above troughs; even from there the
 * line reaches 1650, past the right edge, where nine units would stop at 1470.
 */
const pool = (colours: string[]) =>
  blend('pool', colours, 80) +
  box(0, 0, 1600, 900, 'url(#pool)') +
  times(9, row =>
    faded(0.22, stroke(`M${-60 - (row % 2) * 90} ${50 + row * 100} ${'q45 -38 90 0 t90 0 '.repeat(10)}`, '#fff', 7)),
  )
/**
 * Floats are 44 wide and 50 apart, which leaves 6 of water between them. The remainder by four
 * gives pairs of a colour: floats 0 and 1 take the first, 2 and 3 the second, and float 5 at x 250
 * the first again. The y is the top edge, so ropes at 150 and 450 leave a lane whose middle is
 * 310, where the first swimmer lies.
 */
const lane = (y: number, first: string, second: string) =>
  times(33, at => box(at * 50, y, 44, 20, at % 4 < 2 ? first : second, 9))

/** Two lanes from above. */
export const pool1 = () =>
  pool(['#35c0dc', '#1287b8']) +
  lane(150, '#e5573a', '#fff') +
  lane(450, '#ffd257', '#fff') +
  lane(750, '#e5573a', '#fff') +
  swimmer(860, 312, -3, '#ffd257', '#26355f') +
  swimmer(560, 612, 4, '#e5573a', '#3c8c5a')

/** A first lesson with a swimming ring, by the pool's edge. */
export const pool2 = () =>
  pool(['#5fd3d0', '#2199ad']) +
  box(0, 0, 1600, 170, '#f3e7d3') +
  times(16, at => box(at * 100, 0, 4, 170, '#dccbb0')) +
  box(0, 82, 1600, 4, '#dccbb0') +
  box(0, 158, 1600, 22, '#3a7f92') +
  faded(0.25, oval(710, 560, 190, 176, '#03415c')) +
  ring(690, 530, 146, '#fff', 74) +
  times(4, at => group(`rotate(${at * 90 + 20} 690 530)`, stroke('M640 390 Q690 372 740 390', '#e5573a', 74))) +
  dot(690, 530, 66, '#f0bd95') +
  shape('M624 524 Q690 420 756 524 Q690 494 624 524Z', '#33241d') +
  swimmer(1090, 470, 196, '#26355f', '#e5703a') +
  group(
    'translate(300 60) rotate(-8)',
    box(0, 0, 190, 70, '#e5703a', 14),
    times(4, at => box(20 + at * 44, 0, 14, 70, '#fff')),
  )

/** Milk tea, a neon sign and small talk. */
export const cantonese = () =>
  blend('wall', ['#17544f', '#0d3936']) +
  box(0, 0, 1600, 900, 'url(#wall)') +
  times(8, row => times(17, at => box(at * 100 - (row % 2) * 50, row * 78, 96, 74, '#ffffff0d', 6))) +
  glow('neon', '#ff6d5a') +
  oval(520, 250, 420, 260, 'url(#neon)') +
  stroke('M232 122 H808 V376 H232Z', '#ff8d7a', 10) +
  words(520, 310, 170, '#ffe2d6', '茶餐廳', { anchor: 'middle', weight: 800 }) +
  box(0, 660, 1600, 240, '#e8d9b8') +
  box(0, 660, 1600, 16, '#b99b63') +
  times(9, at => times(2, row => box(at * 200 + row * 100, 690 + row * 110, 100, 110, '#d8c59c'))) +
  faded(0.25, oval(560, 800, 210, 34, '#3a2a12')) +
  oval(550, 782, 190, 36, '#fff') +
  shape('M430 560 H670 L646 770 H454Z', '#fdfaf2') +
  oval(550, 560, 120, 26, '#fff') +
  oval(550, 562, 104, 20, '#b9733f') +
  ring(692, 650, 42, '#fdfaf2', 18) +
  times(3, at => faded(0.4, stroke(`M${500 + at * 50} 520 q-24 -34 0 -66 t0 -66`, '#fff', 8))) +
  shape(
    'M900 170 H1290 Q1330 170 1330 210 V350 Q1330 390 1290 390 H1040 L970 460 L980 390 H900 Q860 390 860 350 V210 Q860 170 900 170Z',
    '#fff',
  ) +
  words(1095, 310, 84, '#0d3936', '食咗飯未？', { anchor: 'middle' }) +
  shape(
    'M1010 490 H1330 Q1364 490 1364 524 V600 Q1364 634 1330 634 H1300 L1310 690 L1240 634 H1010 Q976 634 976 600 V524 Q976 490 1010 490Z',
    '#ffd257',
  ) +
  words(1170, 588, 66, '#0d3936', 'Not yet!', { anchor: 'middle' })

/** A stretch at first light. */
export const yoga = () =>
  blend('dawn', ['#5f7fb8', '#f2a38c', '#ffdc9c']) +
  box(0, 0, 1600, 900, 'url(#dawn)') +
  glow('sun', '#fff3c4') +
  oval(800, 520, 560, 480, 'url(#sun)') +
  dot(800, 520, 120, '#fff6d6') +
  shape(
    'M0 520 L220 400 L420 490 L600 430 L760 520Z M860 520 L1060 420 L1260 500 L1440 380 L1600 470 V520Z',
    '#7a6f9c',
  ) +
  blend('sea', ['#f3b18f', '#5c86ad']) +
  box(0, 520, 1600, 220, 'url(#sea)') +
  times(12, at =>
    faded(0.6, box(800 - 170 + ((at * 97) % 120) - at * 6, 536 + at * 16, 240 - at * 8, 5, '#fff3c4', 3)),
  ) +
  shape('M0 730 Q800 690 1600 730 V900 H0Z', '#a5785a') +
  shape('M0 730 Q800 690 1600 730 V748 Q800 708 0 748Z', '#c99a76') +
  shape('M470 800 H1130 L1180 850 H420Z', '#4d8d84') +
  group(
    'translate(800 0)',
    shape('M-34 440 Q0 424 34 440 L44 640 Q0 668 -44 640Z', '#2d3250'),
    dot(0, 392, 36, '#2d3250'),
    dot(0, 350, 17, '#2d3250'),
    stroke('M-26 452 Q-120 360 -10 232 M26 452 Q120 360 10 232', '#2d3250', 22),
    shape('M-44 630 Q-230 700 -250 790 Q-130 830 0 792 Q130 830 250 790 Q230 700 44 630Z', '#2d3250'),
  )

/** Buns and tarts fresh from the oven. */
export const baking = () => {
  // Here x and y are the centre. The crimped edge is one dot placed 80 above the centre and turned
  // in steps of 20 degrees, so eighteen of them close the circle; another count needs another
  // angle. They are painted before the disc of radius 84, which hides their inner parts and leaves
  // bumps standing out by 13.
  const tart = (x: number, y: number) =>
    faded(0.25, dot(x + 10, y + 18, 92, '#3a2410')) +
    times(18, at => group(`rotate(${at * 20} ${x} ${y})`, dot(x, y - 80, 17, '#d99a4c'))) +
    dot(x, y, 84, '#e8b264') +
    dot(x, y, 66, '#ffcf3f') +
    faded(0.5, oval(x - 20, y - 24, 24, 12, '#fff8d8'))
  // The golden top is smaller than the base and raised by 8, so the brown rim is 22 thick at the
  // bottom but only 6 at the top, which makes the bun look domed. Each pass adds a slanted score
  // and its mirror image: for the bun at 450, 290, pass 1 draws from 424, 214 to 468, 350 and from
  // 476, 214 to 432, 350.
  const bun = (x: number, y: number) =>
    faded(0.25, dot(x + 12, y + 22, 112, '#3a2410')) +
    dot(x, y, 112, '#c97f35') +
    dot(x, y - 8, 98, '#f2c25a') +
    times(4, at =>
      stroke(`M${x - 70 + at * 44} ${y - 76} l44 136 M${x + 70 - at * 44} ${y - 76} l-44 136`, '#c98a2f', 6),
    )
  // The cloth's stripes are see-through white, so squares where two cross come out brighter, like
  // gingham. Tray and paper follow, then the pastries, which are placed by hand: a bun is 224
  // across, so the ones at 450 and 720 have 46 between them. Nothing checks for overlap when one
  // is moved.
  return (
    blend('cloth', ['#dfe9e4', '#b9cfc8'], 40) +
    box(0, 0, 1600, 900, 'url(#cloth)') +
    times(11, at => box(at * 160, 0, 26, 900, '#ffffff66') + box(0, at * 160, 1600, 26, '#ffffff66')) +
    faded(0.25, box(276, 130, 1060, 700, '#1b2b28', 40)) +
    blend('tray', ['#7b858a', '#4a5358'], 60) +
    box(260, 100, 1060, 700, 'url(#tray)', 40) +
    box(290, 130, 1000, 640, '#f3ead9', 20) +
    bun(450, 290) +
    bun(720, 290) +
    tart(970, 280) +
    tart(1170, 280) +
    tart(440, 590) +
    tart(640, 600) +
    bun(880, 590) +
    bun(1140, 590)
  )
}

/**
 * A closed outline about the origin, 52 wide, so it shows in the right place only inside a
 * translating group. The game sets three of them 66 apart, which leaves 14 between their points.
 */
const star = 'M0 -26 L8 -8 L26 -8 L12 5 L17 24 L0 13 L-17 24 L-12 5 L-26 -8 L-8 -8Z'
/** A child's first game on a screen. */
export const coding = () => {
  // The tab below the block reaches 70 down while the body is 62 high. Blocks in a stack are
  // therefore set 70 apart, at 150, 220, 290 and so on, and each tab fills the gap of 8 above the
  // next. An x larger by 30 shows a step nested in the one above. The label is not measured, so
  // the width must be chosen to fit its text.
  const block = (x: number, y: number, width: number, colour: string, label: string) =>
    box(x, y, width, 62, colour, 12) + box(x + 26, y + 56, 54, 14, colour, 6) + words(x + 24, y + 42, 32, '#fff', label)
  // The screen is laid first, then the game, then the pale panel of code, which ends at x 720
  // where the grass begins. The player is a grid of text, one group of digits per row and a square
  // of 18 for each 1: row 0, 01110, fills x 788, 806 and 824 at y 510. Five rows take 90, so the
  // feet rest exactly on the grass at y 600; a taller figure must start higher.
  return (
    blend('room', ['#5a4fa3', '#2f2b66'], 60) +
    box(0, 0, 1600, 900, 'url(#room)') +
    dot(250, 200, 150, '#ffffff10') +
    dot(1420, 640, 220, '#ffffff10') +
    faded(0.3, oval(800, 800, 620, 50, '#000')) +
    box(300, 90, 1000, 640, '#20242c', 30) +
    box(330, 120, 940, 580, '#8fd8ee') +
    shape('M220 730 H1380 L1440 800 Q1440 816 1420 816 H180 Q160 816 160 800Z', '#c8ced8') +
    box(700, 744, 200, 22, '#a5adba', 8) +
    faded(0.8, oval(1080, 220, 80, 28, '#fff'), oval(1130, 200, 54, 26, '#fff')) +
    box(720, 600, 550, 100, '#5aa845') +
    times(11, at => box(720 + at * 50, 600, 48, 20, '#7ccf5f')) +
    box(860, 450, 230, 26, '#7ccf5f', 13) +
    times(3, at => group(`translate(${906 + at * 66} 396)`, shape(star, '#ffd23f'))) +
    box(1180, 400, 10, 200, '#fff', 5) +
    shape('M1190 404 L1262 432 L1190 460Z', '#9b5fd0') +
    times(5, row =>
      times(5, at =>
        '01110 11111 10101 11111 01010'.split(' ')[row][at] === '1'
          ? box(770 + at * 18, 510 + row * 18, 18, 18, '#e5573a')
          : '',
      ),
    ) +
    box(330, 120, 390, 580, '#f7f8fc') +
    block(356, 150, 300, '#f0a828', 'when ▶ clicked') +
    block(356, 220, 250, '#9b5fd0', 'repeat 10') +
    block(386, 290, 250, '#3f8fd8', 'move 10') +
    block(386, 360, 250, '#3f8fd8', 'jump ↑') +
    block(356, 430, 300, '#2fae8f', 'if touching ★') +
    block(386, 500, 250, '#e5573a', 'score + 1')
  )
}
