/*
 * Draws the larger pictures: class types, outcomes, the feedback bubbles and the payment pictures.
 * They are put together from shared parts, namely people, books, discs and glyphs, with a tone
 * choosing the colours. Class types and outcomes both look through the same round porthole, while
 * the rest are laid out directly. Bodies are joined as strings in painting order, and ids have to
 * be unique within a picture wherever they stand for different things.
 */
import { COLORS } from '@/app/constants/colors'
import { disc } from './badges'
import { openBook, person, type PersonName } from './people'
import { glyph, gradient, group, type Pictures } from './svg'
import { TONES, type ToneName } from './tones'

const { WHITE, ORANGE, BLUE, GREEN, YELLOW } = COLORS

/** A pale disc that people look out of. */
function porthole(size: number, tone: ToneName, people: string) {
  const middle = size / 2
  // Left without its closing so that both uses can finish it: one ends at once as the clip's
  // shape, the other adds a fill.
  const circle = `<circle cx="${middle}" cy="${middle}" r="${middle}"`
  // The clip's id is fixed, so a picture can hold one porthole. A group around it moves the clip
  // and the people together.
  return `<clipPath id="porthole">${circle}/></clipPath><g clip-path="url(#porthole)">${circle} fill="${TONES[tone][0]}" fill-opacity=".28"/>${people}</g>`
}

const classes = {
  private: (cover: string) =>
    person('tutor', 31, 92, 0.7) + person('student', 70, 94, 0.66) + openBook(50, 95, 0.8, cover),
  // The tutor stands higher and is painted first, so the two pupils and the book come in front.
  group: (cover: string) =>
    person('tutor', 50, 72, 0.62) +
    person('student', 24, 96, 0.6) +
    person('girl', 76, 96, 0.6) +
    openBook(50, 97, 0.66, cover),
}

/** What a class type looks like; a type that isn't chosen loses its colours. */
function classType(type: keyof typeof classes, tone: ToneName) {
  const scene = porthole(100, tone, classes[type](TONES[tone][2]))
  // Saturation 0 leaves just greys, and the opacity then pales them.
  const faded = `<filter id="faded"><feColorMatrix type="saturate" values="0"/></filter><g filter="url(#faded)" opacity=".55">${scene}</g>`
  // The grey tone itself means "not chosen", so it can't be used for a chosen type.
  return { width: 100, height: 100, body: tone === 'grey' ? faded : scene }
}

/**
 * Place and turn of each scrap. They all lie outside the portrait, a circle of radius 76 around
 * (100, 102).
 */
const confettiSpots = [
  [14, 62, 20],
  [30, 30, -30],
  [62, 8, 50],
  [108, 4, -15],
  [146, 14, 35],
  [178, 40, -50],
  [190, 78, 15],
  [8, 104, -40],
  [194, 118, 60],
]

const confetti = confettiSpots
  .map(([x, y, turn], index) => {
    // Colours repeat every 4 and shapes every 3, so the pairings vary: the round scraps are those
    // at 1, 4 and 7, in yellow, orange and green.
    const color = [ORANGE, YELLOW, BLUE, GREEN][index % 4]
    const shape = index % 3 === 1 ? '<circle r="4"/>' : '<rect x="-5" y="-2.5" width="10" height="5" rx="1.5"/>'
    return group(`translate(${x} ${y}) rotate(${turn})`, shape, `fill="${color}"`)
  })
  .join('')

/** Somebody with a mark that tells how a matter ended. */
function outcome(who: PersonName, tone: ToneName, mark: string, markTone: ToneName) {
  // The mark alone decides the mood and the confetti. Both 'x' and 'question-mark' give the sorry
  // face and no confetti.
  const happy = mark === 'check'
  const somebody = person(who, 76, 152, 1.28, happy ? 'glad' : 'sorry')
  const portrait = group('translate(24 26)', porthole(152, tone, somebody))
  // The white circle of 28 under a disc of 23 leaves a rim of 5, which parts the mark from the
  // portrait.
  const badge = `<circle cx="154" cy="152" r="28" fill="${WHITE}"/>${disc(markTone, 154, 152, 23)}${glyph(mark, WHITE, 154, 152, 28, 'bold')}`
  return { width: 200, height: 190, body: (happy ? confetti : '') + portrait + badge }
}

function bankCard(x: number, y: number, turn: number, tone: ToneName) {
  // Four blocks, starting at 18, 58, 98 and 138. Dashes of 0.1 with round caps come out as dots as
  // wide as the stroke, 8.7 apart.
  const digits = [0, 1, 2, 3].map(block => `<path d="M${18 + block * 40} 78h26"/>`).join('')
  // The tone is part of the gradient's id, so two cards of different tones can lie in one picture.
  // The prefix keeps it apart from the id that disc uses.
  return group(
    `translate(${x} ${y}) rotate(${turn})`,
    `<defs>${gradient(`card-${tone}`, 'slant', TONES[tone][0], TONES[tone][2])}</defs>
    <rect width="192" height="118" rx="12" fill="url(#card-${tone})"/>
    <rect x="18" y="30" width="32" height="24" rx="5" fill="#FFE3A8"/><path d="M18 42h32M34 30v24" stroke="#C9962E" stroke-opacity=".6"/>
    ${glyph('contactless-payment', WHITE, 166, 30, 30, 'bold')}
    <g stroke="${WHITE}" stroke-width="5" stroke-linecap="round" stroke-dasharray=".1 8.6">${digits}</g>
    <path d="M18 98h64" stroke="#FFFFFF99" stroke-width="6" stroke-linecap="round"/>`,
  )
}

/** A speech bubble in a white rim, its tail under the left corner. */
function bubble(width: number, height: number, color: string) {
  const arc = (x: number, y: number) => `a11 11 0 0 1 ${x} ${y}`
  const upper = `M11 0H${width - 11}${arc(11, 11)}V${height - 11}${arc(-11, 11)}`
  // The tail hangs 12 below `height`, so the picture needs that much more room under the bubble.
  const lower = `H27l-13 12v-12H11${arc(-11, -11)}V11${arc(11, -11)}Z`
  // The stroke is painted before the fill, which then covers its inner half. A rim of 2.5 is left
  // outside the shape.
  return `<path d="${upper}${lower}" fill="${color}" stroke="${WHITE}" stroke-width="5" paint-order="stroke"/>`
}

/**
 * The second bubble starts at 62, inside the first, which ends at 70. Painted later, it lies on
 * top, and its white rim keeps the two apart.
 */
const feedback =
  group('translate(6 4)', bubble(64, 42, ORANGE)) +
  `<path d="M20 19h36M20 30h24" stroke="${WHITE}" stroke-width="4" stroke-linecap="round"/>` +
  group('translate(62 18)', bubble(50, 38, YELLOW)) +
  glyph('heart', WHITE, 87, 37, 26)

export const illustrationPictures: Pictures = {
  private_course_orange: classType('private', 'student'),
  ic_private_class_check: classType('private', 'student'),
  ic_private_class_uncheck: classType('private', 'grey'),
  ic_transaction_history_private_teacher: classType('private', 'teacher'),
  ic_normal_class_check: classType('group', 'green'),
  ic_normal_class_uncheck: classType('group', 'grey'),
  ic_transaction_history_regular_teacher: classType('group', 'teacher'),

  ic_create_success: outcome('student', 'student', 'check', 'green'),
  ic_create_success_blue: outcome('tutor', 'teacher', 'check', 'green'),
  ic_ignore: outcome('student', 'grey', 'x', 'red'),
  ic_question: outcome('tutor', 'teacher', 'question-mark', 'yellow'),

  ic_report_class_success: { width: 120, height: 70, body: feedback },
  ic_payme: {
    width: 150,
    height: 150,
    body: `<circle cx="75" cy="75" r="70" fill="${TONES.student[0]}" fill-opacity=".2"/>
      <rect x="44" y="18" width="62" height="114" rx="11" fill="#3B3A45"/><rect x="49" y="26" width="52" height="94" rx="4" fill="${WHITE}"/>
      ${disc('teacher', 75, 60, 18)}${glyph('arrows-clockwise', WHITE, 75, 60, 24, 'bold')}
      <path d="M60 92h30M66 103h18" stroke="#D5D6DA" stroke-width="5" stroke-linecap="round"/>
      ${disc('yellow', 112, 106, 20)}${glyph('currency-dollar', WHITE, 112, 106, 26, 'bold')}
      ${disc('student', 38, 52, 14)}${glyph('wallet', WHITE, 38, 52, 17)}`,
  },
  ic_stripe: { width: 286, height: 165, body: bankCard(74, 6, 9, 'teacher') + bankCard(24, 36, -4, 'student') },
}
