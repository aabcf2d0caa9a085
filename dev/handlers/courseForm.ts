import dayjs from 'dayjs'
import type { CourseType, LessonFields, VenueFields } from '@/api/records'
import { CourseTypeCode, IMAGE_16_9, IMAGE_4_3, PRIVATE_COURSE } from '@/app/constants/codes'
import { classCode } from '../market/classes'
import type { Course, CourseClass, Lesson, Text } from '../market/types'
import { text } from '../market/values'
import { nextId } from '../market/world'
import { refuse, type Context, type Handlers, type RequestOf } from './handler'
import { lessonCount, prices } from './prices'
import { idList } from './signIn'

type Form = RequestOf<'createCourse'>
const AT_ONCE = '1'
const usedPlan = text('This plan has been used for another class already.', '此計劃已用於另一課程。')
const promised = text(
  'Students have joined this class, so its times, place and fee stay as they are.',
  '已有學生報讀此課程，時間、地點及收費不能更改。',
)
const isCourseType = (code: string): code is CourseType => Object.values<string>(CourseTypeCode).includes(code)
const rowsOf = <Row>(list: string): Row[] => (list ? JSON.parse(list) : [])

function pictures({ image_type }: Form, { pictures: sent }: Context, held?: Course['pictures']) {
  const shapes = idList(image_type)
  const wide = sent[shapes.indexOf(IMAGE_16_9)] ?? held?.wide ?? ''
  return { wide, standard: sent[shapes.indexOf(IMAGE_4_3)] ?? held?.standard ?? wide }
}

/** The form has one text for both languages; one that it sends back as it was read keeps its translation. */
const written = (sent: string, held?: Text) => (held && [held.eng, held.zho].includes(sent) ? held : text(sent))

/** What the form says of the course itself, but for its fee. */
function describe(form: Form, context: Context, held?: Course) {
  const type = isCourseType(form.course_type_id) ? form.course_type_id : refuse('Unknown course type')
  return {
    type,
    title: text(form.course_title_eng, form.course_title_zho),
    description: written(form.course_description, held?.description),
    remark: written(form.course_remark, held?.remark),
    terms: written(form.course_term_and_condition, held?.terms),
    certificate: written(form.course_certification, held?.certificate),
    categoryId: form.course_category_id,
    languageIds: idList(form.course_lang_id),
    ageGroupIds: idList(form.age_group_id),
    resumeId: form.member_resume_id,
    pictures: pictures(form, context, held?.pictures),
    approvesAtOnce: form.approve_method === AT_ONCE,
    allowsSwaps: form.is_swap_class === '1',
  }
}

/**
 * The rows that the form still has replace the held ones; a row whose id the market doesn't know is new. One that the
 * form has dropped goes, unless it is taken.
 */
function merge<Row extends { id: string }, Sent extends { id: string }>(
  table: Row[],
  held: Row[],
  sent: Sent[],
  write: (row: Sent, id: string, known?: Row) => Row,
  isTaken: (row: Row) => boolean,
) {
  const kept = sent.map(row => {
    const known = held.find(({ id }) => id === String(row.id))
    if (known) return Object.assign(known, write(row, known.id, known))
    const added = write(row, nextId(table))
    table.push(added)
    return added
  })
  for (const row of held) if (!kept.includes(row) && !isTaken(row)) table.splice(table.indexOf(row), 1)
  return kept
}

type Venue = VenueFields & Partial<Record<'min_number' | 'min_number_each_lesson', string>>
function writeClasses(form: Form, course: Course, { world }: Context) {
  const write = (venue: Venue, id: string, known?: CourseClass): CourseClass => ({
    code: classCode(id),
    views: 0,
    shares: 0,
    ...known,
    id,
    courseId: course.id,
    districtId: String(venue.district_id),
    address: written(venue.address, known?.address),
    position: world.district(String(venue.district_id)).position,
    vacancy: Number(venue.vacancy) || 1,
    minimum: Number(venue.min_number) || 1,
  })
  const isTaken = ({ id }: CourseClass) =>
    [...world.enrolments, ...world.rooms, ...world.notifications].some(({ classId }) => classId === id)
  const classes = merge(world.classes, world.classesOf(course), rowsOf<Venue>(form.class), write, isTaken)
  world.lessons = world.lessons.filter(({ classId }) => world.classes.some(({ id }) => id === classId))
  return classes
}
function writeLessons(form: Form, courseClass: CourseClass, { world }: Context) {
  const [venue] = rowsOf<Venue>(form.class)
  const write = (lesson: LessonFields, id: string, known?: Lesson): Lesson => ({
    cancelled: false,
    ...known,
    id,
    classId: courseClass.id,
    start: dayjs(lesson.start_time).toDate(),
    end: dayjs(lesson.end_time).toDate(),
    vacancy: Number(venue.vacancy_each_lession) || courseClass.vacancy,
    minimum: Number(venue.min_number_each_lesson) || courseClass.minimum,
    swapLimit: Number(lesson.max_lesson_can_swap) || 0,
  })
  // The form still has those that were called off.
  const held = world.allLessonsOf(courseClass).filter(({ isExtra }) => !isExtra)
  const isTaken = ({ id }: Lesson) => world.enrolmentsIn(courseClass).some(({ lessonIds }) => lessonIds.includes(id))
  merge(world.lessons, held, rowsOf<LessonFields>(form.lession), write, isTaken)
}
/** The fee is for one enrolment. A lowered price was less than the fee that has been, not than a new one. */
function writeFee(form: Form, course: Course, classes: CourseClass[], { world }: Context) {
  const lessonPrice = Number(form.price) / lessonCount(classes[0], world)
  if (course.lessonPrice !== lessonPrice) for (const row of classes) row.adjustedPrice = undefined
  course.lessonPrice = lessonPrice
}
function writeDates(form: Form, course: Course, context: Context) {
  const classes = writeClasses(form, course, context)
  if (course.type !== PRIVATE_COURSE) writeLessons(form, classes[0], context)
  writeFee(form, course, classes, context)
}

/** Students rely on when, where and for how much they have signed up. */
function keepsPromises(form: Form, course: Course, { world }: Context) {
  const classes = world.classesOf(course)
  if (!classes.some(row => world.placesTaken(row).length)) return true
  const lessons = classes.flatMap(row => world.allLessonsOf(row))
  const isAt = (moment: string, held: Date) => dayjs(moment).isSame(held, 'minute')
  return (
    Number(form.price) === prices(classes[0], world).price &&
    rowsOf<LessonFields>(form.lession).every(({ id, start_time, end_time }) => {
      const held = lessons.find(lesson => lesson.id === id)
      return !held || (isAt(start_time, held.start) && isAt(end_time, held.end))
    }) &&
    rowsOf<Venue>(form.class).every(({ id, address }) => {
      const held = classes.find(row => row.id === id)?.address
      return !held || [held.eng, held.zho].includes(address)
    })
  )
}

const planOf = ({ teacher_purchase_plan_transaction_id: planId }: Form, { world, teacher }: Context) =>
  world.plans.find(({ id, teacherId }) => id === String(planId) && teacherId === teacher.id)
/** The plan for which the form was opened isn't offered again. */
function takeUp(form: Form, course: Course, context: Context) {
  const plan = planOf(form, context)
  if (plan) plan.courseId = course.id
}

export const courseForm: Handlers = {
  /** The course is open to students at once. */
  createCourse(form, context) {
    const { world, teacher } = context
    if (planOf(form, context)?.courseId) refuse(context.say(usedPlan))
    const course: Course = {
      ...describe(form, context),
      id: nextId(world.courses),
      teacherId: teacher.id,
      lessonPrice: 0,
      stampPrice: 0,
      published: new Date(),
      teacherNote: '',
    }
    world.courses.push(course)
    writeDates(form, course, context)
    takeUp(form, course, context)
    return {}
  },
  updateCourseDetails(form, context) {
    const course = context.world.course(form.course_id)
    if (course.teacherId !== context.teacher.id) refuse('This course belongs to somebody else.')
    if (!keepsPromises(form, course, context)) refuse(context.say(promised))
    Object.assign(course, describe(form, context, course))
    writeDates(form, course, context)
    takeUp(form, course, context)
    return {}
  },
}
