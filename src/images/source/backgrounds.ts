/*
 * Composes the SVG bodies of the large backgrounds, all built once when the module loads. The
 * harbour scene is drawn with one of three palettes, and for the splash picture the lesson scene
 * and the brand are laid over it; the course header gets a pattern of outlines instead. Within a
 * body, what comes later is painted over what comes earlier, so the order of the parts matters.
 */
import { brandMark, brandNames } from './brand'
import { harbour, type HarbourColors } from './harbour'
import { openBook, person } from './people'
import { glyph, group, type Pictures } from './svg'

const SCREEN = { width: 390, height: 844 }

const sunset: HarbourColors = {
  sky: ['#D95B22', '#E97B3B', '#F7AE6C', '#FFDDB0'],
  sun: '#FFF1D6',
  hills: ['#F0B384', '#C9A78A'],
  towers: ['#93BBA8', '#3B8B7F'],
  windows: '#FFE3A8',
  water: ['#4FAE9E', '#2D7769'],
  ripple: '#FFFFFF59',
  sail: '#D9502B',
  hull: '#5A2E22',
}

/** One hue each, dark enough for white text and for controls in the role's own colour. */
const dusk: Record<'student' | 'teacher', HarbourColors> = {
  student: {
    sky: ['#DF662B', '#BC4F20', '#AA4419', '#AA4419'],
    sun: '#B9562A',
    hills: ['#B04B1F', '#A54318'],
    towers: ['#983C14', '#88330F'],
    windows: '#A84E26',
    water: ['#7D300D', '#622407'],
    ripple: '#FFFFFF1A',
    sail: '#C25F30',
    hull: '#4F1B05',
  },
  teacher: {
    sky: ['#36A592', '#277B6D', '#216B5E', '#216B5E'],
    sun: '#2D7B6D',
    hills: ['#267265', '#21685B'],
    towers: ['#1D5E52', '#185146'],
    windows: '#2C7163',
    water: ['#15483E', '#0E362E'],
    ripple: '#FFFFFF1A',
    sail: '#348474',
    hull: '#0A2923',
  },
}

/**
 * Each outline turns about the same (x, y) it is placed at, so changing a turn doesn't shift it.
 */
const subjects: [outline: string, x: number, y: number, size: number, turn: number][] = [
  ['book-open', 40, 40, 44, -12],
  ['music-notes', 112, 92, 34, 10],
  ['globe-hemisphere-east', 168, 34, 40, 0],
  ['atom', 60, 158, 46, 15],
  ['pencil-ruler', 234, 84, 42, -8],
  ['translate', 296, 30, 38, 8],
  ['palette', 150, 164, 42, -10],
  ['math-operations', 352, 92, 42, 12],
  ['soccer-ball', 248, 168, 38, 0],
  ['flask', 332, 168, 42, -14],
]

/**
 * The places are fixed and don't follow the width and height. They are laid out for 390 by 200, so
 * a smaller picture would cut outlines off and a larger one would leave bare ground.
 */
function subjectPattern(width: number, height: number) {
  const outlines = subjects.map(([outline, x, y, size, turn]) =>
    group(`rotate(${turn} ${x} ${y})`, glyph(outline, '#FFFFFF1F', x, y, size, 'regular')),
  )
  return `<rect width="${width}" height="${height}" fill="#D4622A"/>${outlines.join('')}`
}

/**
 * The table is painted after the two people and from y 800 down, so it hides their lower ends at
 * 812 and 816. The book comes last to lie on top of it.
 */
const lesson = `<path d="M0 776C120 762 270 762 390 776V844H0Z" fill="#1F5A4E"/>
  ${person('tutor', 128, 812, 1.5)}${person('student', 262, 816, 1.36)}
  <path d="M0 800H390V844H0Z" fill="#7A3B22"/><path d="M0 800H390V806H0Z" fill="#9C5130"/>
  ${openBook(195, 815, 1.5, '#C95621')}`

/**
 * The third argument of harbour is the shore's y. At 318 it lies 78 beneath the edge of a picture
 * 240 high, so just what rises more than 78 above the shore shows: the near tower of 138 is seen
 * from its top down to 60.
 */
export const backgroundPictures: Pictures = {
  'bg_splash_screen_3.jpg': {
    ...SCREEN,
    body: `${harbour(SCREEN.width, SCREEN.height, 590, sunset)}${lesson}
      ${brandMark(151, 96, 88)}${brandNames(195, 244, 210)}`,
  },
  bg_login_student: { ...SCREEN, body: harbour(SCREEN.width, SCREEN.height, 724, dusk.student) },
  bg_login_teacher: { ...SCREEN, body: harbour(SCREEN.width, SCREEN.height, 724, dusk.teacher) },
  'bg_profile_student.jpg': { width: 390, height: 240, body: harbour(390, 240, 318, dusk.student) },
  'bg_profile_teacher.jpg': { width: 390, height: 240, body: harbour(390, 240, 318, dusk.teacher) },
  bg_teacher_course_detail: { width: 390, height: 200, body: subjectPattern(390, 200) },
}
