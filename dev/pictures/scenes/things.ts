/*
 * Composes the remaining scenes of objects and people as strings of SVG markup on a canvas of 1600
 * by 900. Each starts from a background that fills the canvas and paints forward from there, so
 * moving a piece in the chain changes what hides it. Tilted things are groups with their own
 * coordinates, which keeps their parts aligned when the group moves. Several lists of colours or
 * sizes are read by loop index, so such a list and the count of its loop have to change together.
 */
import { blend, box, dot, faded, glow, group, oval, ring, shape, stroke, tag, times, words } from '../svg'

/**
 * Solid over the whole canvas, so it goes before everything it should sit behind. The gradient's
 * id is fixed, which allows one call in a picture.
 */
const backdrop = (...colours: string[]) => blend('backdrop', colours, 55) + box(0, 0, 1600, 900, 'url(#backdrop)')
/**
 * A flat shadow centred on x and y. Its height follows from its width, so it keeps the same slant
 * of view at any size: a radius of 150 gives about 17 down, 320 gives about 36.
 */
const floor = (x: number, y: number, rx: number) => faded(0.2, oval(x, y, rx, rx / 9, '#2a1c10'))

/** A dancer in the spotlight. */
export const dance = () =>
  backdrop('#7a2450', '#2b1440') +
  tag('polygon', { points: '700,0 900,0 1180,790 420,790', fill: '#ffd7b3', opacity: 0.28 }) +
  times(9, at => faded(0.25, box(at * 190 - 20, 0, 70, 900, '#1a0a28'))) +
  box(0, 780, 1600, 120, '#3a1c3a') +
  faded(0.5, oval(800, 800, 380, 44, '#ffd7b3')) +
  group(
    'translate(800 0)',
    stroke('M10 560 L40 790 M-10 560 Q-170 600 -300 520', '#f3c4a0', 26),
    shape('M-30 340 Q0 320 30 340 L34 470 Q250 560 210 610 Q0 520 -220 600 Q-190 520 -34 470Z', '#ff7f9c'),
    stroke('M-22 356 Q-150 300 -210 190 M22 356 Q160 330 230 220', '#f3c4a0', 20),
    dot(0, 274, 40, '#f3c4a0'),
    shape('M-42 270 Q-40 224 0 226 Q40 224 42 270 Q0 240 -42 270Z', '#2a1420'),
    dot(0, 214, 20, '#2a1420'),
  )

/** A camera among its prints. */
export const photography = () => {
  // The origin is the upper left corner of the paper, and the angle turns the print about that
  // corner. The image is 256 by 236 on paper of 300 by 340, which leaves 22 at the top and sides
  // and 82 below, as on an instant photo. Nothing clips the hill, so its points must stay between
  // x 22 and 278 and above y 258.
  const print = (x: number, y: number, angle: number, sky: string, hill: string) =>
    group(
      `translate(${x} ${y}) rotate(${angle})`,
      faded(0.22, box(10, 16, 300, 340, '#000')),
      box(0, 0, 300, 340, '#fff', 4),
      box(22, 22, 256, 236, sky),
      dot(196, 92, 30, '#fff3c4'),
      shape('M22 258 V190 L110 110 L180 180 L222 144 L278 200 V258Z', hill),
    )
  // The prints come first so that the camera can lie over their edges. The lens is a stack around
  // 780, 490, from the dark disc of 160 through the silver ring at 140 to the glass of 108, with
  // the highlight last. The centre is written out in each of them, so moving the lens means
  // changing them all, and the highlight with them.
  return (
    backdrop('#e9dccb', '#cdb79c') +
    print(250, 130, -12, '#f2a38c', '#7a4f72') +
    print(1060, 90, 10, '#8fd0e4', '#3c8c5a') +
    print(1090, 470, -6, '#ffd98a', '#c9603a') +
    faded(0.28, box(520, 330, 560, 380, '#3a2a18', 50)) +
    box(500, 300, 560, 370, '#2c3036', 50) +
    box(500, 400, 560, 190, '#6b4a38') +
    box(660, 250, 200, 70, '#2c3036', 16) +
    box(560, 274, 70, 36, '#c8ccd2', 8) +
    dot(780, 490, 160, '#1b1e22') +
    ring(780, 490, 140, '#c8ccd2', 12) +
    blend('lens', ['#5c86c4', '#20264a', '#7b4a86'], 60) +
    dot(780, 490, 108, 'url(#lens)') +
    faded(0.5, oval(744, 450, 36, 22, '#fff')) +
    dot(1000, 350, 16, '#e5573a')
  )
}

/** A class in front of its tutor. */
export const classroom = () =>
  backdrop('#fbe9cf', '#f3cfa6') +
  box(330, 110, 940, 440, '#9b6a3f', 14) +
  box(352, 132, 896, 396, '#2d5c54', 6) +
  words(680, 290, 100, '#f6f8f2', '一齊學', { anchor: 'middle', font: 'book' }) +
  stroke('M530 344 Q680 368 830 340', '#f4c65e', 8) +
  faded(
    0.7,
    stroke('M470 500 L525 405 L580 500Z M640 410 H730 V500 H640Z', '#f6f8f2', 6),
    ring(840, 455, 46, '#f6f8f2', 6),
  ) +
  group(
    'translate(1075 20)',
    shape('M-80 330 Q-92 214 0 210 Q92 214 80 330 Q92 420 74 440 H-74 Q-92 420 -80 330Z', '#3a2419'),
    shape('M-120 880 V600 Q-120 440 -34 420 H34 Q120 440 120 600 V880Z', '#39af9b'),
    shape('M-22 380 H22 V424 Q0 452 -22 424Z', '#dca27a'),
    shape('M-62 306 Q-62 246 0 246 Q62 246 62 306 Q62 398 0 400 Q-62 398 -62 306Z', '#f0c39c'),
    faded(0.35, oval(-36, 350, 14, 8, '#ea8a78'), oval(36, 350, 14, 8, '#ea8a78')),
    dot(-24, 322, 6, '#2a1f1c') + dot(24, 322, 6, '#2a1f1c'),
    stroke('M-20 362 Q0 380 20 362', '#b9503f', 5),
    shape('M-64 312 Q-64 236 4 236 Q66 240 64 312 Q44 286 18 262 Q-10 298 -64 312Z', '#3a2419'),
    stroke('M-92 500 Q-168 470 -186 372', '#f0c39c', 30),
    stroke('M-188 366 L-200 330', '#f6f8f2', 10),
  ) +
  times(5, at => {
    // Centres run from 200 to 1400, which leaves the same 200 at both sides. Shoulders are 260
    // wide, so 40 stays free between neighbours.
    const x = 200 + at * 300
    // One colour for each of the five learners; a sixth would read past the end and get undefined
    // as its fill.
    const shirt = ['#df662b', '#3f8fb5', '#edbc32', '#9b5fa8', '#4fae72'][at]
    // The three colours start again from the fourth learner: index 3 gives 0 and index 4 gives 1.
    const hair = ['#2b1d18', '#4a2f20', '#1d1a22'][at % 3]
    // The learners are seen from behind, so the head is a plain disc of hair. It ends at y 718 and
    // the shirt begins at 716; the neck, from 690 to 740, is painted last to cover that joint. The
    // whole row follows the tutor in the chain and so stands in front.
    return (
      shape(`M${x - 130} 900 Q${x - 120} 720 ${x} 716 Q${x + 120} 720 ${x + 130} 900Z`, shirt) +
      dot(x, 640, 78, hair) +
      box(x - 22, 690, 44, 50, '#e9b68c', 18)
    )
  })

/** Learners around a map. */
export const nearby = () => {
  // The tip is at the origin, so x and y are the spot on the map and a larger size grows upwards
  // from it without moving the tip. The head is a half circle of radius 80 around y -150, which
  // makes the pin 230 high, or 184 at size 0.8. The small dot and the shape below it repeat the
  // pin's colour on the white disc and form a head and shoulders.
  const pin = (x: number, y: number, size: number, colour: string) =>
    group(
      `translate(${x} ${y}) scale(${size})`,
      faded(0.25, oval(0, 4, 40, 12, '#123')),
      shape('M0 0 Q-80 -96 -80 -150 A80 80 0 0 1 80 -150 Q80 -96 0 0Z', colour),
      dot(0, -150, 46, '#fff'),
      dot(0, -160, 17, colour),
      shape('M-30 -122 Q0 -160 30 -122 Q0 -106 -30 -122Z', colour),
    )
  // Land, water, parks and roads are laid in that order, so roads run over the parks. The circle
  // is see-through to keep the streets readable, and the pins come last so that no road crosses
  // them. Only the large pin has its tip inside the circle of 250 around 800, 470.
  return (
    box(0, 0, 1600, 900, '#eef2e6') +
    shape('M0 560 Q360 470 700 600 T1600 500 V900 H0Z', '#a9d9e6') +
    shape('M90 120 H420 V330 H90Z M1080 90 H1500 V260 H1080Z', '#c4dfb0') +
    times(7, at => stroke(`M${at * 260} 0 L${at * 260 + 120} 560`, '#fff', 22)) +
    stroke('M0 210 L1600 130 M0 400 L1600 330', '#fff', 26) +
    stroke('M0 300 Q500 250 800 380 T1600 400', '#ffd98a', 22) +
    faded(0.4, ring(800, 470, 250, '#df662b', 6), dot(800, 470, 250, '#df662b33')) +
    pin(800, 500, 1.5, '#df662b') +
    pin(430, 390, 0.9, '#39af9b') +
    pin(1130, 330, 1, '#39af9b') +
    pin(1290, 560, 0.8, '#edbc32') +
    pin(560, 700, 0.85, '#3f8fb5')
  )
}

/** A statement and its coins. */
export const income = () => {
  // Builds the stack from the bottom, 34 higher per coin, so that each new coin covers the back of
  // the one below. A coin is a dark oval with a light one 10 above it, and the strip left over
  // reads as its edge. Four coins put the top face at 750 - 102 = 648; going from top to bottom
  // would show the wrong faces.
  const coins = (x: number, count: number) =>
    times(
      count,
      at =>
        oval(x, 760 - at * 34, 86, 30, '#c98a1f') +
        oval(x, 750 - at * 34, 86, 30, '#ffd25a') +
        oval(x, 750 - at * 34, 60, 19, '#f0b638'),
    )
  // The bars stand on y 650, so each starts at 650 minus its height: the last is 210 high and
  // starts at 440. The heights are listed twice, once for the start and once for the size, and the
  // two lists must stay equal or bars will float or sink. Index 4 is the one picked out in orange,
  // so it has to move if a bar is added after it.
  return (
    backdrop('#d8efe9', '#9fd3c7') +
    faded(0.2, box(536, 126, 460, 620, '#12433b', 24)) +
    box(516, 96, 460, 620, '#fff', 24) +
    words(556, 176, 44, '#2d7769', 'HK$ 8,640') +
    times(
      4,
      at =>
        box(556, 230 + at * 44, 240 - (at % 2) * 60, 14, '#d7e3df', 7) + box(860, 230 + at * 44, 76, 14, '#9fd3c7', 7),
    ) +
    times(5, at =>
      box(
        566 + at * 76,
        650 - [70, 110, 96, 160, 210][at],
        48,
        [70, 110, 96, 160, 210][at],
        at === 4 ? '#df662b' : '#39af9b',
        8,
      ),
    ) +
    coins(1090, 4) +
    coins(1270, 7) +
    coins(400, 2) +
    floor(1180, 800, 320)
  )
}

/**
 * The orange stub covers the card from x 960 to its right edge and rounds only the outer corners,
 * by the same 24 as the card, so no cream shows there. Nine dots along the seam look like
 * perforation: 44 apart from y 274 to 626, they stay 24 clear of both ends. Everything turns
 * together about the middle of the canvas, so positions can be worked out as if the card were
 * upright.
 */
export const voucher = () =>
  backdrop('#f7d9c4', '#eeb48f') +
  group(
    'rotate(-7 800 450)',
    faded(0.2, box(410, 270, 800, 400, '#5a2810', 24)),
    box(400, 250, 800, 400, '#fffaf0', 24),
    shape('M960 250 H1176 Q1200 250 1200 274 V626 Q1200 650 1176 650 H960Z', '#df662b'),
    times(9, at => dot(960, 274 + at * 44, 8, '#f1c3a3')),
    words(450, 420, 130, '#df662b', '$50'),
    words(456, 510, 44, '#5a3a28', '書券 Book voucher'),
    shape('M1080 400 q-50 -24 -84 -6 v120 q34 -18 84 6 q50 -24 84 -6 v-120 q-34 -18 -84 6Z', '#fff'),
    stroke('M1080 402 V518', '#df662b', 6),
  )

/**
 * Only the centre can be chosen; the rim at 320 and the foot at 770 are fixed. The drink starts 80
 * below the rim and keeps 6 from the wall at the top and 4 at the foot, so the pale glass shows
 * around it. The three ice cubes turn by -20, 4 and 28 degrees, each about a point near its own
 * middle, so they tilt without wandering. The straw comes last and leaves over the rim, up to y
 * 210.
 */
const glass = (x: number) =>
  floor(x, 770, 150) +
  shape(`M${x - 110} 320 H${x + 110} L${x + 84} 770 H${x - 84}Z`, '#ffffff99') +
  shape(`M${x - 104} 400 H${x + 104} L${x + 80} 758 H${x - 80}Z`, '#c8874e') +
  times(3, at =>
    group(`rotate(${at * 24 - 20} ${x - 50 + at * 50} 430)`, box(x - 80 + at * 52, 404, 56, 56, '#ffffff77', 8)),
  ) +
  stroke(`M${x + 20} 560 L${x + 84} 210`, '#e5573a', 18)
/**
 * A side view about a point near the middle, with its shadow 116 lower. The brown shape is the
 * whole bun, and the yellow crust over it stops near y + 20 at the sides, so a brown base stays
 * visible. Each pass of the scoring adds a line and its mirror image: for x 1000 and y 650, pass 1
 * starts at 950 and at 1050 and both lines meet at 1000, 648.
 */
const bun = (x: number, y: number) =>
  floor(x, y + 116, 190) +
  shape(
    `M${x - 180} ${y + 90} Q${x - 170} ${y - 110} ${x} ${y - 114} Q${x + 170} ${y - 110} ${x + 180} ${y + 90} Q${x} ${y + 136} ${x - 180} ${y + 90}Z`,
    '#d8924a',
  ) +
  shape(
    `M${x - 160} ${y + 20} Q${x - 140} ${y - 112} ${x} ${y - 116} Q${x + 140} ${y - 112} ${x + 160} ${y + 20} Q${x} ${y - 10} ${x - 160} ${y + 20}Z`,
    '#f6cd62',
  ) +
  times(4, at => stroke(`M${x - 110 + at * 60} ${y - 76} l50 74 M${x + 110 - at * 60} ${y - 76} l-50 74`, '#d49a35', 6))

/**
 * The two shadows lie at y 770 and 766, so glass and bun seem to share a table. The butter follows
 * the bun in the chain because it lies across its front.
 */
export const milkTea = () =>
  backdrop('#cfe5df', '#8cc0b4') + glass(620) + bun(1000, 650) + box(880, 604, 240, 26, '#fff2b0', 10)
/**
 * Each row of the list is a tier: the plate's left end, the height where food stands, and the
 * number of pieces. Plates are centred on 801, the middle of the rod, so their radius is 801 minus
 * the left end: 241 for the top tier and 441 for the bottom one. The rod is painted before the
 * tiers and so passes behind them.
 */
export const afternoonTea = () =>
  backdrop('#f3d3da', '#dc9fb0') +
  box(794, 170, 14, 560, '#c9a24a') +
  ring(801, 150, 26, '#c9a24a', 10) +
  [
    [560, 260, 3],
    [460, 460, 4],
    [360, 660, 5],
  ]
    .map(
      ([x, y, count]) =>
        times(count, at => {
          // Spreads the pieces evenly between 90 inside the left end of the plate and the same
          // distance inside the right. For the top tier the first is at 650 and the span is 302,
          // so three pieces stand at 650, 801 and 952. A tier needs at least two pieces, because
          // the span is divided by one less than the count.
          const middle = x + 90 + at * ((1602 - 2 * x - 180) / (count - 1))
          // Odd places hold a sandwich and even ones a small cake, so an odd count begins and ends
          // with cake. Both rest on y, and the plate, painted after them, covers their lower edges
          // so that they seem to stand in it.
          return at % 2
            ? box(middle - 46, y - 58, 92, 58, '#fbe3b8', 8) + box(middle - 46, y - 40, 92, 12, '#7bb661')
            : shape(`M${middle - 50} ${y} l10 -46 h80 l10 46Z`, '#d8924a') +
                dot(middle, y - 56, 34, '#fff4ec') +
                dot(middle, y - 88, 12, '#d8452c')
        }) +
        oval(801, y + 6, 801 - x, 20, '#fff') +
        oval(801, y + 14, 760 - x, 12, '#e9dfd6'),
    )
    .join('') +
  floor(801, 760, 260)

/**
 * The fourteen rings run down x 450, the middle of the dark binding, every 44 from y 166 to 738.
 * The pencils are 34 wide and 52 apart, and every second one sits 26 lower. Their colours are
 * listed twice, for the point and for the barrel, so both lists need the same order and one entry
 * for each of the six.
 */
export const sketchbook = () =>
  backdrop('#dfe4ee', '#aab8d0') +
  group(
    'rotate(-6 800 450)',
    faded(0.22, box(440, 160, 560, 640, '#1c2740', 16)),
    box(420, 130, 560, 640, '#fffdf6', 16),
    box(420, 130, 60, 640, '#2d3d5c', 16),
    times(14, at => ring(450, 166 + at * 44, 13, '#c8ccd2', 5)),
    stroke(
      'M560 640 Q620 420 720 470 T900 300 M560 640 H910 M640 640 V540 H700 V640 M760 640 V480 H840 V640',
      '#4a5568',
      7,
    ),
    dot(860, 250, 34, '#f4c65e'),
  ) +
  times(6, at =>
    group(
      `translate(${1060 + at * 52} ${250 + (at % 2) * 26}) rotate(4)`,
      shape('M0 50 L17 0 L34 50Z', '#f0d2a4'),
      shape('M11 18 L17 0 L23 18Z', ['#df662b', '#3f8fb5', '#4fae72', '#edbc32', '#9b5fa8', '#333'][at]),
      box(0, 50, 34, 380, ['#df662b', '#3f8fb5', '#4fae72', '#edbc32', '#9b5fa8', '#333'][at], 4),
    ),
  )

/**
 * The handle is painted before the bag and ends at y 360, 30 below the bag's upper edge, so the
 * solid cloth hides both ends. The hem is 4 wider on each side at its lower edge to follow the
 * slant of the bag: 40 over a height of 460 comes to about 4 over 42. Changing that slant means
 * changing the hem too.
 */
export const toteBag = () =>
  backdrop('#f4e3b8', '#e2bd6b') +
  glow('spot', '#fff7df') +
  oval(800, 420, 560, 420, 'url(#spot)') +
  floor(800, 810, 330) +
  stroke('M660 360 Q660 130 800 130 Q940 130 940 360', '#e5d8bd', 30) +
  shape('M520 330 H1080 L1120 790 Q800 826 480 790Z', '#f7efdd') +
  shape('M520 330 H1080 L1084 372 H516Z', '#e5d8bd') +
  words(800, 590, 110, '#df662b', '學無止境', { anchor: 'middle', font: 'book' }) +
  stroke('M640 640 Q800 664 960 636', '#39af9b', 10)
