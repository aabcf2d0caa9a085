/*
 * Builds the flat, single-colour icons from one table of outline, colour, size and optional
 * weight. The mapping at the end turns each row into a square picture whose glyph is as large as
 * the picture itself. The table's keys become the names of the image files that render.ts writes,
 * so renaming a key renames a file. Colours come from the app's own palette and are baked into the
 * images, so a change there shows up once the pictures are drawn again.
 */
import { COLORS } from '@/app/constants/colors'
import { glyph, stamp, type Pictures, type Weight } from './svg'

const { ORANGE, BLUE, GREEN, WHITE, YELLOW_DARK } = COLORS
/**
 * For what is switched off. The inactive tabs and the unchecked circles pair this grey with the
 * 'regular' weight, so the state shows in the shape as well as in the colour.
 */
const QUIET = COLORS.GREY_DANK
/**
 * For the heart that isn't active and for the plain share icon.
 */
const TEXT = COLORS.GREY_COLOR_PROFILE

/**
 * Sizes are in picture units, and the default density of 3 in render.ts makes 25 into 75 pixels.
 * The active and inactive rows of a student tab share this size, so the icon doesn't jump when the
 * state changes.
 */
const TAB = 25
/**
 * Comes out as 96 pixels at the default density.
 */
const MENU = 32

/**
 * `drawnSize` serves as width, height and glyph size at once. Without a weight, glyph falls back
 * to its own choice.
 */
type Icon = [outline: string, color: string, drawnSize: number, weight?: Weight]

/**
 * Keys must also differ from those of the other picture tables: render.ts spreads them all into
 * one record, where the later table wins without any warning. The white icons are drawn with
 * nothing behind them, so they can be seen just on a coloured surface. An icon needed in two
 * colours has a row for each, as with the megaphone in blue and in white.
 */
const icons: Record<string, Icon> = {
  ic_inbox_student_active: ['chat-circle-dots', ORANGE, TAB],
  ic_inbox_student_inactive: ['chat-circle-dots', QUIET, TAB, 'regular'],
  ic_favorite_student_active: ['heart', ORANGE, TAB],
  ic_favorite_student_inactive: ['heart', QUIET, TAB, 'regular'],
  ic_course_student_active: ['book-open-text', ORANGE, TAB],
  ic_course_student_inactive: ['book-open-text', QUIET, TAB, 'regular'],
  ic_profile_student_active: ['user', ORANGE, TAB],
  ic_profile_student_inactive: ['user', QUIET, TAB, 'regular'],
  ic_action_teacher_active: ['plus-circle', BLUE, MENU],
  ic_course_profile_teacher: ['chalkboard-teacher', BLUE, MENU],
  ic_course_profile_teacher_inactive: ['chalkboard-teacher', QUIET, TAB, 'regular'],
  ic_inbox_teacher_active: ['chat-circle-dots', BLUE, TAB],
  ic_inbox_teacher_inactive: ['chat-circle-dots', QUIET, TAB, 'regular'],
  ic_profile_teacher_active: ['user', BLUE, TAB],
  ic_profile_teacher_inactive: ['user', QUIET, TAB, 'regular'],

  ic_calendar_profile_student: ['calendar-dots', ORANGE, MENU],
  ic_notify_profile_student: ['bell', ORANGE, MENU],
  ic_course_profile_student: ['book-open-text', ORANGE, MENU],
  ic_review_profile_student: ['star', ORANGE, MENU],
  ic_swap_history_profile_student: ['swap', ORANGE, MENU, 'bold'],
  ic_transaction_history_profile_student: ['receipt', ORANGE, MENU],
  ic_dolla_orange: ['coins', ORANGE, MENU],
  ic_share_profile_student: ['share-network', ORANGE, MENU],
  ic_mail_profile_student: ['envelope-simple', ORANGE, MENU],
  ic_swap_student: ['user-switch', ORANGE, MENU],
  ic_language_setting_student: ['translate', ORANGE, MENU],
  ic_terms_and_conditions_setting_student: ['scroll', ORANGE, MENU],

  ic_calendar_profile_teacher: ['calendar-dots', BLUE, MENU],
  ic_notify_profile_teacher: ['bell', BLUE, MENU],
  ic_notify_setting_teacher: ['bell', BLUE, MENU],
  ic_swap_history_profile_teacher: ['swap', BLUE, MENU, 'bold'],
  ic_loud_speaker: ['megaphone', BLUE, MENU],
  ic_cv_setting_profile_teacher: ['identification-card', BLUE, MENU],
  ic_mail_profile_teacher: ['envelope-simple', BLUE, MENU],
  ic_share_profile_teacher: ['share-network', BLUE, MENU],
  ic_swap_teacher: ['user-switch', BLUE, MENU],
  ic_payment_method_setting_teacher: ['bank', BLUE, MENU],
  ic_language_setting_teacher: ['translate', BLUE, MENU],
  ic_terms_and_conditions_setting_teacher: ['scroll', BLUE, MENU],

  ic_login: ['sign-in', WHITE, 30, 'bold'],
  ic_mail_login: ['envelope-simple', WHITE, 40],
  ic_key_login: ['key', WHITE, 30],
  ic_setting: ['gear', WHITE, 30],
  ic_phone: ['phone', WHITE, 20],
  ic_message: ['chat-circle-dots', WHITE, 20],
  ic_contact_student: ['chat-circle-dots', WHITE, 35],
  ic_report: ['flag', WHITE, 50],
  ic_certificate: ['certificate', WHITE, 45],
  ic_eye_create_course: ['eye', WHITE, 30],
  ic_calendar_create_course: ['calendar-dots', WHITE, 40],
  ic_loud_speaker_white: ['megaphone', WHITE, 25],
  ic_swap_class_white: ['swap', WHITE, 35, 'bold'],
  ic_swap_checkin_white: ['user-circle-plus', WHITE, 35],
  ic_swap_ischeckin_white: ['user-circle-check', WHITE, 35],
  ic_time_hite: ['clock', WHITE, 20],
  ic_plus: ['plus', WHITE, 20, 'bold'],

  ic_chat_create_course: ['chat-circle-dots', BLUE, MENU],
  ic_phone_create_course: ['phone', BLUE, MENU],
  ic_location_create_course: ['map-pin', BLUE, MENU],
  ic_money_create_course: ['coins', BLUE, MENU],
  ic_swap_create_course: ['swap', BLUE, MENU, 'bold'],
  ic_share_create_course: ['share-network', BLUE, MENU],
  ic_student_create_course: ['student', BLUE, MENU],
  ic_notification_create_course: ['bell', BLUE, MENU],
  ic_time_blue: ['clock', BLUE, 25],

  ic_heart_active: ['heart', ORANGE, 25],
  ic_heart: ['heart', TEXT, 25, 'regular'],
  ic_share: ['share-network', TEXT, 30],
  ic_location: ['map-pin', ORANGE, 30],
  ic_search: ['magnifying-glass', ORANGE, 25, 'bold'],
  ic_student_search: ['sliders-horizontal', COLORS.COLOR_TITLE_SEARCH_PAGE, 25, 'bold'],
  ic_see_view: ['eye', QUIET, 25],
  'lock-icon': ['lock-key', GREEN, 20],
  ic_question_create_course_grey: ['question', QUIET, 25],
  ic_close_green: ['x-circle', GREEN, 25],

  ic_checked_orange: ['check-circle', ORANGE, 25],
  ic_unchecked_orange: ['circle', QUIET, 25, 'regular'],
  ic_check_blue_create_course: ['check-circle', BLUE, 25],
  ic_uncheck_blue_create_course: ['circle', QUIET, 25, 'regular'],
  ic_plus_ogange: ['plus-circle', ORANGE, 30],
  ic_minus_orange: ['minus-circle', ORANGE, 30],
  ic_check_green: ['check-circle', GREEN, 35],
  ic_on_going: ['clock', YELLOW_DARK, 35],
  ic_non_start: ['minus-circle', QUIET, 35],

  ic_arrow_right_gray: ['caret-right', QUIET, 10, 'bold'],
  ic_green_arrow_right: ['caret-right', GREEN, 15, 'bold'],
  ic_down_arrow: ['arrow-fat-down', ORANGE, 40],
  ic_down_arrow_white: ['arrow-fat-down', WHITE, 30],
}

/**
 * The glyph is centred by halving the size: ic_search, at 25, is drawn 25 large around (12.5,
 * 12.5) in bold. The stamp is added by hand since it is drawn by another function and takes two
 * colours; the white one is for its inner mark.
 */
export const iconPictures: Pictures = {
  ...Object.fromEntries(
    Object.entries(icons).map(([name, [outline, color, size, weight]]) => [
      name,
      { width: size, height: size, body: glyph(outline, color, size / 2, size / 2, size, weight) },
    ]),
  ),
  ic_my_stamp_profile_student: { width: 50, height: 50, body: stamp(ORANGE, WHITE, 25, 25, 50) },
}
