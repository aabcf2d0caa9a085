import dayjs from 'dayjs'
import type { ClassLesson } from '@/api/records'
import { ENG, PRIVATE_COURSE, type LanguageCode } from '@/app/constants/codes'
import type { Course, CourseClass, Enrolment, Lesson } from '../market/types'
import { dateText, timeText } from '../market/values'
import { hasPlace, type World } from '../market/world'
import type { Context } from './handler'

/** What rosters, calendars and course pages all need to know of a lesson. */

type Slot = { start: Date; end: Date }
export const dayText = ({ start }: Slot, language: LanguageCode) =>
  dayjs(start).format(language === ENG ? 'YYYY-MM-DD' : 'YYYY年MM月DD日')
export const hoursText = ({ start, end }: Slot, language: LanguageCode) =>
  [start, end].map(at => dayjs(at).format('HH:mm')).join(language === ENG ? ' - ' : '至')
export const slotText = (slot: Slot, language: LanguageCode) =>
  `${dayText(slot, language)} ${hoursText(slot, language)}`

export const isSameTime = (one: Slot, other: Slot) =>
  +one.start === +other.start || (one.start < other.end && other.start < one.end)

/** Also those whom a swap has brought from another class. */
export const attending = ({ id }: Lesson, world: World) =>
  world.enrolments.filter(enrolment => hasPlace(enrolment) && enrolment.lessonIds.includes(id))
export const isAhead = ({ start, cancelled }: Lesson) => !cancelled && start > new Date()
/** Somebody can still begin with this lesson. */
export const isOpen = (lesson: Lesson, world: World) =>
  isAhead(lesson) && attending(lesson, world).length < lesson.vacancy
/** The open lessons of a course. A private one belongs to whoever has booked it. */
export const lessonsToJoin = (course: Course, world: World) =>
  course.type === PRIVATE_COURSE
    ? []
    : world
        .classesOf(course)
        .filter(row => world.takesStudents(row))
        .flatMap(row => world.lessonsOf(row))
        .filter(lesson => isOpen(lesson, world))
/** A time that was made for one student is a lesson for as long as that student comes. */
export const isHeld = (lesson: Lesson, world: World) =>
  !lesson.cancelled &&
  ((!lesson.isExtra && world.courseOf(lesson).type !== PRIVATE_COURSE) || attending(lesson, world).length > 0)

/** The lessons that an enrolment holds in their order, called-off ones left out. */
export const lessonsHeld = ({ lessonIds }: Enrolment, world: World) =>
  world.lessons
    .filter(({ id, cancelled }) => !cancelled && lessonIds.includes(id))
    .sort((one, other) => +one.start - +other.start)

/** Paid for, and neither finished nor given back. */
export const isRunning = ({ status }: Enrolment) => status === '1' || status === '3'
/** A place can be given back until its first lesson begins, and for as long as the tutor hasn't answered. */
export const canLeave = (enrolment: Enrolment, world: World) =>
  enrolment.status === '1' || (enrolment.status === '3' && lessonsHeld(enrolment, world).every(isAhead))

/** What says that somebody comes by a swap; a time made for a swap goes by the swap's id. */
export function swapMarks(lesson: Lesson, world: World) {
  const swaps = attending(lesson, world).flatMap(place => swapsOf(place, world))
  const swap = swaps.findLast(({ toLessonId }) => toLessonId === lesson.id)
  return { is_swap_class: !!swap, ...(lesson.isExtra && { lession_swap_id: swap?.id }) }
}
export const swapsOf = ({ id }: Enrolment, world: World) => world.swaps.filter(({ enrolmentId }) => enrolmentId === id)

/** The reader's own places in a class; none for a visitor. */
export const ownPlaces = (courseClass: CourseClass, { world, visitor }: Context) =>
  world.placesTaken(courseClass).filter(({ studentId }) => studentId === visitor?.id)

export function lessonRow(lesson: Lesson, context: Context): ClassLesson {
  const { world, visitor } = context
  const coming = attending(lesson, world)
  const places = lesson.cancelled ? [] : coming.filter(({ studentId }) => studentId === visitor?.id)
  const swappedIn = places.some(place => swapsOf(place, world).some(({ toLessonId }) => toLessonId === lesson.id))
  return {
    id: lesson.id,
    class_lession_id: lesson.id,
    course_class_id: lesson.classId,
    start_date: dateText(lesson.start),
    start_time: timeText(lesson.start),
    end_time: timeText(lesson.end),
    min_number: lesson.minimum,
    registered_number: coming.length,
    is_checkin: places.some(({ checkedInLessonIds }) => checkedInLessonIds.includes(lesson.id)),
    registered: places.length > 0,
    ...(swappedIn && { swap_to: lesson.id }),
  }
}
