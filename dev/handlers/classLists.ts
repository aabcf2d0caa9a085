import dayjs from 'dayjs'
import { API_SUCCESS } from '@/api/codes'
import type { CalendarDays, CalendarLesson, OngoingClass, StudentClass, TeacherClass, TodayLesson } from '@/api/records'
import { CourseClassStatus, EnrolStatus, TYPE_STUDENT } from '@/app/constants/codes'
import type { CourseClass, Enrolment, Lesson } from '../market/types'
import { dateText, momentText, timeText } from '../market/values'
import { Answer, type Context, type Handlers } from './handler'
import { canLeave, dayText, hoursText, isHeld, lessonsHeld, swapMarks, swapsOf } from './lessons'
import { canLowerPrice, prices } from './prices'
import { coursePictures } from './rows'

const taughtClasses = ({ world, teacher }: Context) =>
  world.classes.filter(({ courseId }) => world.course(courseId).teacherId === teacher.id)

function teacherClass(courseClass: CourseClass, { world, say }: Context): TeacherClass {
  const course = world.course(courseClass.courseId)
  const status = world.statusOf(courseClass)
  const last = world.lessonsOf(courseClass).at(-1)
  const { vacancy, taken } = world.countPlaces(courseClass)
  return {
    course_class_id: courseClass.id,
    course_id: course.id,
    course_type_id: course.type,
    course_title: say(course.title),
    code: courseClass.code,
    image: coursePictures(course),
    course_status: status,
    status,
    ...prices(courseClass, world),
    can_adjust_price: canLowerPrice(courseClass, world),
    total_view: courseClass.views,
    end_day: last ? dateText(last.end) : '',
    number_student_registration: taken,
    vacancy,
  }
}
const ongoingClass = ({ image, ...row }: TeacherClass): OngoingClass => ({ ...row, path: image[0].path })

function studentClass(enrolment: Enrolment, { world, say }: Context): StudentClass {
  const courseClass = world.courseClass(enrolment.classId)
  const course = world.courseOf(enrolment)
  const listed = Math.round(course.lessonPrice)
  const paid = Math.round(enrolment.price / enrolment.lessonIds.length)
  return {
    course_class_id: courseClass.id,
    course_id: course.id,
    course_title: say(course.title),
    code: courseClass.code,
    image: coursePictures(course),
    class_lession_id: enrolment.lessonIds[0] ?? '',
    status: enrolment.status,
    // As it was paid: the tutor may have lowered it since.
    price: enrolment.price,
    price_per_lession: listed,
    ...(paid < listed && { adjust_price_per_lession: paid }),
    show_button_cancel_class: canLeave(enrolment, world),
    is_redeem: enrolment.method === 'stamps',
  }
}
/** Payments that failed or are still on their way make no class of the student's. */
const studentClasses = (context: Context) =>
  context.world.enrolments
    .filter(({ studentId, status }) => studentId === context.student.id && status !== '0' && status !== '2')
    .toReversed()
    .map(enrolment => studentClass(enrolment, context))

type Appointment = { lesson: Lesson; isSwapped: boolean; enrolment?: Enrolment }
/** The lessons that the asking side attends or gives, in their order. */
function appointments(context: Context): Appointment[] {
  const { world, role } = context
  const found: Appointment[] =
    role === TYPE_STUDENT
      ? world.enrolments
          .filter(({ studentId, status }) => studentId === context.student.id && (status === '3' || status === '7'))
          .flatMap(enrolment =>
            lessonsHeld(enrolment, world).map(lesson => ({
              lesson,
              enrolment,
              isSwapped: swapsOf(enrolment, world).some(({ toLessonId }) => toLessonId === lesson.id),
            })),
          )
      : taughtClasses(context)
          .flatMap(courseClass => world.allLessonsOf(courseClass))
          .filter(lesson => isHeld(lesson, world))
          .map(lesson => ({ lesson, isSwapped: swapMarks(lesson, world).is_swap_class }))
  return found.sort((one, other) => +one.lesson.start - +other.lesson.start)
}

function calendarLesson({ lesson, isSwapped, enrolment }: Appointment, { world, say }: Context): CalendarLesson {
  const courseClass = world.courseClass(lesson.classId)
  const course = world.courseOf(lesson)
  return {
    course_id: course.id,
    course_class_id: courseClass.id,
    course_type_id: course.type,
    course_title: say(course.title),
    code: courseClass.code,
    start_date: dateText(lesson.start),
    start_time: timeText(lesson.start),
    end_time: timeText(lesson.end),
    address: say(courseClass.address),
    course_status: world.statusOf(courseClass),
    is_swap: isSwapped ? 1 : 0,
    ...(enrolment?.attendee && {
      first_name_related: enrolment.attendee.firstName,
      last_name_related: enrolment.attendee.lastName,
    }),
  }
}

function todayLesson(lesson: Lesson, { world, say, language }: Context): TodayLesson {
  const courseClass = world.courseClass(lesson.classId)
  const course = world.courseOf(lesson)
  return {
    id: lesson.id,
    course_id: course.id,
    course_class_id: courseClass.id,
    course_lesson_id: lesson.isExtra ? '' : lesson.id,
    course_type_id: course.type,
    course_title: say(course.title),
    course_image: coursePictures(course),
    district: say(world.district(courseClass.districtId).name),
    start_time: momentText(lesson.start),
    end_time: momentText(lesson.end),
    display_date: dayText(lesson, language),
    display_time: hoursText(lesson, language),
    ...swapMarks(lesson, world),
  }
}

export const classLists: Handlers = {
  /** One address for both sides, whose rows differ. Only the finished classes are ever listed alone. */
  getListCourseClassWithStatus({ status: asked }, context) {
    const listed = <Row extends { status: string }>(rows: Row[], finished: string) =>
      asked === finished ? rows.filter(({ status }) => status === finished) : rows
    return context.role === TYPE_STUDENT
      ? new Answer(API_SUCCESS, '', listed(studentClasses(context), EnrolStatus.TYPE_COURSE_STUDENT_FINISH))
      : listed(
          taughtClasses(context).map(row => teacherClass(row, context)),
          CourseClassStatus.COURSE_STATUS_FINISH,
        )
  },
  getListCourseClassWith3Status: (_, context) =>
    taughtClasses(context)
      .map(row => teacherClass(row, context))
      .filter(({ status }) => ['0', '2', '4'].includes(status))
      .map(ongoingClass),
  getListClassWithSection: () => [],

  getCourseClassCalendar({ year, month }, context) {
    const days: CalendarDays = {}
    for (const appointment of appointments(context)) {
      const lesson = calendarLesson(appointment, context)
      if (lesson.start_date.startsWith(`${year}-${month}-`)) (days[lesson.start_date] ??= []).push(lesson)
    }
    return days
  },
  getCourseCalendarDetail({ year, month, day }, context) {
    const lessons = appointments(context)
      .filter(({ lesson }) => dateText(lesson.start) === `${year}-${month}-${day}`)
      .map(appointment => {
        const { course_title, code, start_date, start_time, end_time } = calendarLesson(appointment, context)
        const { districtId } = context.world.courseClass(appointment.lesson.classId)
        return {
          course_title,
          code,
          start_date,
          end_date: dateText(appointment.lesson.end),
          start_time,
          end_time,
          image: coursePictures(context.world.courseOf(appointment.lesson)),
          district_name: context.say(context.world.district(districtId).name),
        }
      })
    return lessons.length ? { CourseClass: lessons } : {}
  },
  getDaysListCourseClassStatus: (_, context) =>
    appointments(context)
      .filter(({ lesson }) => dayjs(lesson.start).isSame(new Date(), 'day'))
      .map(({ lesson }) => todayLesson(lesson, context)),
}
