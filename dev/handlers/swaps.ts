import dayjs from 'dayjs'
import type { LessonSearchRow, LessonSwap } from '@/api/records'
import { TYPE_STUDENT } from '@/app/constants/codes'
import type { Course, Enrolment, Lesson, Swap } from '../market/types'
import { dateText, momentText, text } from '../market/values'
import { nextId, type World } from '../market/world'
import { refuse, type Context, type Handlers } from './handler'
import { attending, hoursText, isAhead, isRunning, lessonsHeld, lessonsToJoin, slotText } from './lessons'
import { tellTeacher } from './news'
import { coursePictures } from './rows'

export const notPossible = text('This lesson can no longer be swapped.', '此堂不能再調堂。')
const hasSwapped = text('A student has swapped a lesson', '有學生已調堂')

/** Moves a student from one lesson to another. */
export function swapLesson(enrolment: Enrolment, from: Lesson, to: Lesson, { swaps }: World) {
  enrolment.lessonIds = enrolment.lessonIds.map(id => (id === from.id ? to.id : id))
  swaps.push({
    id: nextId(swaps),
    enrolmentId: enrolment.id,
    fromLessonId: from.id,
    toLessonId: to.id,
    created: new Date(),
  })
}

/** Lessons of the course that the student doesn't come to yet. */
const candidates = (course: Course, { world, student }: Context) =>
  course.allowsSwaps
    ? lessonsToJoin(course, world).filter(lesson =>
        attending(lesson, world).every(({ studentId }) => studentId !== student.id),
      )
    : []
const times = ({ id, start, end }: Lesson) => ({ id, start_time: momentText(start), end_time: momentText(end) })
const runningPlaces = ({ world, student }: Context) =>
  world.enrolments.filter(row => row.studentId === student.id && isRunning(row))
/** The student's place in a lesson, as long as the lesson lies ahead. */
const placeIn = (lessonId: string, context: Context) =>
  runningPlaces(context).find(
    ({ lessonIds }) => lessonIds.includes(lessonId) && isAhead(context.world.lesson(lessonId)),
  )

/** A course with the student's own lessons, whichever places they belong to, and those that can be had for them. */
function swappableCourse(course: Course, context: Context): LessonSearchRow[] {
  const { world, say, language } = context
  const places = runningPlaces(context).filter(place => world.courseOf(place) === course)
  const own = [...new Set(places.flatMap(place => lessonsHeld(place, world)).filter(isAhead))]
  const others = candidates(course, context)
  if (!own.length || !others.length) return []
  const title = say(course.title)
  return [
    {
      id: course.id,
      value: course.id,
      label: title,
      name: title,
      CourseImage: coursePictures(course),
      CourseClass: { code: world.classesOf(course)[0].code },
      ClassLession: [...own, ...others].map(lesson => ({
        ...times(lesson),
        value: lesson.id,
        label: slotText(lesson, language),
        registered: own.includes(lesson),
        course_id: course.id,
        course_class_id: lesson.classId,
      })),
    },
  ]
}

type Search = { course_title_keywords?: string; region_id?: string; week?: string; timer?: string }
type Hours = { start_time: string; end_time: string } | '' | null
/** The asking teacher's courses with a lesson that fits. */
function taughtCourses({ course_title_keywords: words = '', region_id, week, timer }: Search, context: Context) {
  const { world, teacher, say } = context
  const [hours]: Hours[] = JSON.parse(timer || '[null]')
  const hourOf = (time: string) => Number(time.split(':')[0])
  const fits = ({ start, classId }: Lesson) =>
    (!region_id || world.regionOf(world.courseClass(classId).districtId).id === region_id) &&
    (!week || (dayjs(start).day() || 7) === Number(week)) &&
    (!hours || (start.getHours() >= hourOf(hours.start_time) && start.getHours() < hourOf(hours.end_time)))
  return world.courses
    .filter(({ teacherId }) => teacherId === teacher.id)
    .filter(({ title }) => say(title).toLowerCase().includes(words.trim().toLowerCase()))
    .filter(course => lessonsToJoin(course, world).some(fits))
    .map(({ id, title }) => ({ course_id: id, course_title: say(title) }))
}

function historyRow({ fromLessonId, toLessonId, enrolmentId }: Swap, { world, say, language }: Context): LessonSwap {
  const [from, to] = [world.lesson(fromLessonId), world.lesson(toLessonId)]
  const enrolment = world.enrolment(enrolmentId)
  const course = world.courseOf(enrolment)
  const student = world.student(enrolment.studentId)
  return {
    course_title: say(course.title),
    code: world.courseClass(enrolment.classId).code,
    course_image: coursePictures(course),
    start_day_from: dateText(from.start),
    start_time: hoursText(from, language),
    start_day_to: dateText(to.start),
    end_time: hoursText(to, language),
    student: world.nameOf(enrolment),
    student_image: student.picture,
  }
}

export const swaps: Handlers = {
  lessonSearch(request, context) {
    if (context.role !== TYPE_STUDENT) return taughtCourses(request, context)
    const { class_lession_id: lessonId } = request
    if (lessonId) {
      const place = placeIn(lessonId, context)
      return [{ ClassLession: place ? candidates(context.world.courseOf(place), context).map(times) : [] }]
    }
    const courses = new Set(runningPlaces(context).map(place => context.world.courseOf(place)))
    return [...courses].flatMap(course => swappableCourse(course, context))
  },
  swapLesson({ class_lession_id: fromId, to_class_lession_id: toId }, context) {
    const { world, say } = context
    const place = placeIn(fromId, context)
    const to = place && candidates(world.courseOf(place), context).find(({ id }) => id === toId)
    if (!to) return refuse(say(notPossible))
    const from = world.lesson(fromId)
    swapLesson(place, from, to, world)
    tellTeacher(place, hasSwapped, context, { lessons: [from, to] })
    return { ClassLession: times(to) }
  },
  getSwapLessonDetail: () => ({}),
  getSwapClassHistory(_, context) {
    const { world, role, account } = context
    const isMine = ({ enrolmentId }: Swap) => {
      const enrolment = world.enrolment(enrolmentId)
      return (role === TYPE_STUDENT ? enrolment.studentId : world.courseOf(enrolment).teacherId) === account.id
    }
    return world.swaps
      .filter(isMine)
      .toReversed()
      .map(swap => historyRow(swap, context))
  },
}
