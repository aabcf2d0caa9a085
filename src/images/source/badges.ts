/*
 * Turns a table of names into round badges, each a white glyph on a disc in the colours of a tone.
 * The table's rows hold just what differs, and one mapping at the end works out size, centre and
 * body for them. The disc is exported because other pictures build on it too.
 */
import { glyph, gradient, stamp, type Pictures, type Weight } from './svg'
import { TONES, type ToneName } from './tones'

type Badge = [outline: string, tone: ToneName, drawnSize: number, weight?: Weight]

const SHORTCUT = 60
const SECTION = 35
const NOTICE = 90

const badges: Record<string, Badge> = {
  ic_swap_lesson: ['swap', 'student', SHORTCUT, 'bold'],
  ic_search_switch: ['magnifying-glass', 'student', SHORTCUT, 'bold'],
  ic_student_calendar: ['calendar-dots', 'student', SHORTCUT],
  ic_student_notify: ['bell', 'student', SHORTCUT],
  ic_scan_switch: ['qr-code', 'student', SHORTCUT],
  ic_student_enrolled_classes: ['book-open-text', 'student', SHORTCUT],
  ic_teacher_check_in: ['list-checks', 'teacher', SHORTCUT],
  ic_teacher_calendar: ['calendar-dots', 'teacher', SHORTCUT],
  ic_teacher_enrolled_classes: ['user-circle-check', 'teacher', SHORTCUT],
  ic_teacher_transaction_history: ['hand-coins', 'teacher', SHORTCUT],

  regular_course_section: ['books', 'student', SECTION],
  last_few_seats_left_section: ['hourglass-medium', 'red', SECTION],
  sign_up_now_section: ['pencil-simple-line', 'yellow', SECTION],
  private_course_section: ['chalkboard-teacher', 'teacher', SECTION],
  special_course_section: ['star', 'green', SECTION],

  system_maintennance: ['wrench', 'teacher', NOTICE],
  promotion: ['gift', 'teacher', NOTICE],
  course_infomation: ['book-open-text', 'teacher', NOTICE],
  payment_infomation: ['receipt', 'teacher', NOTICE],
  system_announment: ['megaphone', 'teacher', NOTICE],
  system_maintennance_student: ['wrench', 'student', NOTICE],
  promotion_student: ['gift', 'student', NOTICE],
  course_infomation_student: ['book-open-text', 'student', NOTICE],
  payment_infomation_student: ['receipt', 'student', NOTICE],
  system_announment_student: ['megaphone', 'student', NOTICE],
}

/** A disc in the tone's colours. */
export function disc(tone: ToneName, x: number, y: number, radius: number) {
  // Takes the first two colours of the tone; illustrations use the third for book covers.
  const [light, middle] = TONES[tone]
  // The gradient's id is the tone's name. Discs of different tones can therefore share a picture,
  // and a second disc of the same tone merely repeats an identical definition.
  return `<defs>${gradient(tone, 'slant', light, middle)}</defs><circle cx="${x}" cy="${y}" r="${radius}" fill="url(#${tone})"/>`
}

/**
 * The stamps badge is added by hand because its mark comes from stamp, which takes two colours,
 * and not from glyph.
 */
export const badgePictures: Pictures = {
  ...Object.fromEntries(
    Object.entries(badges).map(([name, [outline, tone, size, weight]]) => {
      const middle = size / 2
      // The disc must come first or it would cover the glyph. A size of 60 gives a disc of radius
      // 30 and a glyph of 33.6, both centred on (30, 30). A row without a weight passes undefined
      // and leaves the choice to glyph.
      const body = disc(tone, middle, middle, middle) + glyph(outline, '#FFFFFF', middle, middle, size * 0.56, weight)
      return [name, { width: size, height: size, body }]
    }),
  ),
  ic_student_stamps: {
    width: SHORTCUT,
    height: SHORTCUT,
    body: disc('student', 30, 30, 30) + stamp('#FFFFFF', TONES.student[1], 30, 30, 36),
  },
}
