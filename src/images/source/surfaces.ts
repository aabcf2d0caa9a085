/*
 * Draws the pieces that screens are built from: lines, shadows, raised buttons, paragraph icons,
 * stars and small arrows. A few helpers return either markup or a whole picture with its size, and
 * the table at the end calls them with the colours and measures of each name. Partly filled stars
 * are made by laying a clipped full layer over a complete empty one. The ids used inside the
 * helpers are fixed, so such a picture holds one fade, ring or clip.
 */
import { COLORS } from '@/app/constants/colors'
import { disc } from './badges'
import { glyph, gradient, type Pictures } from './svg'
import { TONES, type ToneName } from './tones'

const { WHITE, ORANGE, BLUE, YELLOW, YELLOW_DARK } = COLORS
/**
 * The same width as the full-screen backgrounds, 390.
 */
const WINDOW = 390

/** Hairlines and what isn't filled yet, on white. */
const FAINT = '#D5D6DA'
/**
 * White at about 35% opacity, so the empty part of a star takes on the colour it lies on.
 */
const FAINT_ON_COLOR = '#FFFFFF59'

/**
 * `paint` can be a colour or a reference to a gradient, which the caller then has to define in the
 * same body.
 */
function fill(width: number, height: number, paint: string, radius = 0) {
  return `<rect width="${width}" height="${height}" rx="${radius}" fill="${paint}"/>`
}

function plain(width: number, height: number, color: string) {
  return { width, height, body: fill(width, height, color) }
}

/** A strip as wide as the screen whose colour fades from `top` to `bottom`. */
function fade(height: number, color: string, top: number, bottom: number) {
  // The index doubles as the stop's offset, so the first opacity is at 0, the top, and the second
  // at 1, the bottom. Header shadows go from 0.32 to 0 and the upward one from 0 to 0.14.
  const stops = [top, bottom].map(
    (opacity, end) => `<stop offset="${end}" stop-color="${color}" stop-opacity="${opacity}"/>`,
  )
  // With x2 at 0 and y2 at 1 the gradient runs straight down; by default it would run from left to
  // right.
  const body = `<defs><linearGradient id="fade" x2="0" y2="1">${stops.join('')}</linearGradient></defs>`
  return { width: WINDOW, height, body: body + fill(WINDOW, height, 'url(#fade)') }
}

/** A round button in a white ring, raised over what lies under it. */
function raised(size: number, radius: number, tone: ToneName, content = '') {
  // The picture has to be larger than the ring to leave room for the shadow. A size of 100 with a
  // radius of 36 leaves 14 on each side.
  const middle = size / 2
  const shadow = '<filter id="raised"><feDropShadow dx="0" dy="2" stdDeviation="2.5" flood-opacity=".28"/></filter>'
  const ring = `<circle cx="${middle}" cy="${middle}" r="${radius}" fill="${WHITE}" filter="url(#raised)"/>`
  // The disc is 4 smaller in radius than the white circle under it, and that difference is the
  // ring. `content` comes last, in the coordinates of the whole picture.
  const body = shadow + ring + disc(tone, middle, middle, radius - 4) + content
  return { width: size, height: size, body }
}

/** The picture over a paragraph's title: an icon on a box 70 by 35, with 10 clear under it. */
function paragraph(outline: string) {
  return { width: 70, height: 45, body: fill(70, 35, '#D67320') + glyph(outline, WHITE, 35, 17.5, 29) }
}

/** A rating star, filled up to `part` of its width. */
function star(size: number, full: string, empty: string, part: number) {
  const shape = (color: string) => glyph('star', color, size / 2, size / 2, size * 1.1)
  // Cuts the full star off from the right. At 25 wide a part of 0.5 keeps the left 12.5, a part of
  // 1 keeps it whole, and a part of 0 leaves just the empty star to be seen.
  const clip = `<clipPath id="part"><rect width="${size * part}" height="${size}"/></clipPath>`
  return { width: size, height: size, body: `${clip}${shape(empty)}<g clip-path="url(#part)">${shape(full)}</g>` }
}

/**
 * From one star's left edge to the next: a star's box of 25 and a gap of 6.
 */
const STEP = 31

/** Five stars in one picture, `full` of them full. The app gives them their colour. */
function rating(full: number) {
  // Both layers are black and differ in opacity alone, so full and empty stars can still be told
  // apart after a tint has replaced the colour.
  const stars = (color: string) =>
    [0, 1, 2, 3, 4].map(place => glyph('star', color, place * STEP + 12.5, 12.5, 27.5)).join('')
  // Whole stars count with their gaps, and the remainder as a share of one star's 25. For 3.5 that
  // is 3 * 31 + 0.5 * 25 = 105.5, the middle of the fourth star. For 5 it is 155, past the
  // picture's right edge at 149.
  const clip = `<clipPath id="full"><rect width="${Math.floor(full) * STEP + (full % 1) * 25}" height="25"/></clipPath>`
  return {
    width: 4 * STEP + 25,
    height: 25,
    body: `${clip}${stars('#00000040')}<g clip-path="url(#full)">${stars('#000000')}</g>`,
  }
}

/**
 * The stroke reaches 0.8 beyond the line on each side, which the inset ends leave room for: from
 * 0.4 to 10.6 across a width of 11.
 */
const chevron = (color: string) => ({
  width: 11,
  height: 6,
  body: `<path d="M1.2 1L5.5 5L9.8 1" fill="none" stroke="${color}" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round"/>`,
})

const toolbar = (outline: string, color: string) => ({
  width: 30,
  height: 20,
  body: glyph(outline, color, 15, 10, 22, 'bold'),
})

/**
 * Colour is baked in, so a piece used in two colours has two names. The rating entries are
 * generated from 0 to 10 halves, which gives the keys `rating/0`, `rating/0.5` and so on up to
 * `rating/5`; whole numbers have no decimal part in the name.
 */
export const surfacePictures: Pictures = {
  line_orange: plain(2, 30, ORANGE),
  line_blue: plain(2, 30, BLUE),
  line_grey: plain(2, 30, FAINT),
  line_header_with_text_orange: plain(200, 2, ORANGE),
  line_header_with_text_blue: plain(200, 2, BLUE),
  line_full_width_student: {
    width: WINDOW,
    height: 3,
    body: `<defs>${gradient('line', 'right', ORANGE, YELLOW)}</defs>${fill(WINDOW, 3, 'url(#line)')}`,
  },
  shadow_header_student: fade(12, TONES.student[2], 0.32, 0),
  shadow_header_teacher: fade(12, TONES.teacher[2], 0.32, 0),
  line_shadow_creare_course_up: fade(10, '#000000', 0, 0.14),

  label_blue: {
    width: 135,
    height: 36,
    body: `<defs>${gradient('label', 'right', BLUE, COLORS.BLUE_DARK)}</defs><path fill="url(#label)" d="M0 0H135V14C135 28 126 36 113 36H0Z"/>`,
  },
  ic_step_progress_success: {
    width: 105,
    height: 50,
    body: `<defs>${gradient('step', 'slant', '#FFFFFF38', '#FFFFFF00')}</defs>${fill(105, 50, 'url(#step)', 4)}${glyph('check-circle', '#FFFFFFB3', 95, 10, 14)}`,
  },
  bg_image_add: {
    width: 175,
    height: 150,
    body: `<rect x=".5" y=".5" width="174" height="149" rx="8" fill="${COLORS.GREY}" stroke="${FAINT}"/>`,
  },
  ic_add_image: {
    width: 175,
    height: 150,
    body: `${fill(175, 150, TONES.teacher[2], 8)}<rect x="6" y="6" width="163" height="138" rx="5" fill="none" stroke="#FFFFFF80" stroke-width="1.5" stroke-dasharray="6 5"/>`,
  },
  ic_no_avater: {
    width: 140,
    height: 140,
    body: `${fill(140, 140, COLORS.GREY_CHAT)}<g fill="#B3BBCB"><circle cx="70" cy="56" r="25"/><path d="M20 140C20 108 42 92 70 92C98 92 120 108 120 140Z"/></g>`,
  },

  ic_home_student: raised(100, 36, 'student', glyph('house', WHITE, 50, 49, 36)),
  ic_home_teacher: raised(100, 36, 'teacher', glyph('house', WHITE, 50, 49, 36)),
  ic_float_button_empty: raised(135, 50, 'student'),
  ic_close_switch: raised(95, 32, 'grey', glyph('x', WHITE, 47.5, 47.5, 28, 'bold')),
  ic_bg_item_course_manage: { width: 80, height: 80, body: disc('teacher', 40, 40, 40) },
  ic_circle_with_white: {
    width: 80,
    height: 80,
    body: `<circle cx="40" cy="40" r="38" fill="${WHITE}" stroke="${BLUE}" stroke-width="3"/>`,
  },
  bt_facebook: {
    width: 50,
    height: 50,
    body: fill(50, 50, '#4267B2', 8) + glyph('facebook-logo', WHITE, 25, 25, 34),
  },

  ic_des_course_detail: paragraph('book-open-text'),
  ic_student_language: paragraph('translate'),
  ic_teacher_course_detail: paragraph('chalkboard-teacher'),
  ic_course_certificate_detail: paragraph('certificate'),
  ic_course_terms_detail: paragraph('scroll'),

  ic_star_select: star(25, YELLOW_DARK, FAINT, 1),
  ic_star_select_half: star(25, YELLOW_DARK, FAINT, 0.5),
  ic_star_unselect: star(25, YELLOW_DARK, FAINT, 0),
  ic_star_select_white: star(25, WHITE, FAINT_ON_COLOR, 1),
  ic_star_select_half_white: star(25, WHITE, FAINT_ON_COLOR, 0.5),
  ic_star_unselect_white: star(25, WHITE, FAINT_ON_COLOR, 0),
  ic_rating_select: star(20, YELLOW_DARK, FAINT_ON_COLOR, 1),
  ic_rating_select_half: star(20, YELLOW_DARK, FAINT_ON_COLOR, 0.5),
  ic_rating_unselect: star(20, YELLOW_DARK, FAINT_ON_COLOR, 0),

  ...Object.fromEntries(Array.from({ length: 11 }, (_, halves) => [`rating/${halves / 2}`, rating(halves / 2)])),

  ic_sort_active: toolbar('arrows-down-up', ORANGE),
  ic_filter_inactive: toolbar('funnel', COLORS.GREY_DANK),
  ic_arrow_down_black: chevron('#000000'),
  ic_arrow_down_white: chevron(WHITE),
  ic_arrow_l: {
    width: 100,
    height: 30,
    body: `<path d="M5 15H94M82 4L94 15L82 26" fill="none" stroke="${WHITE}" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>`,
  },
}
