import type { EnrolledStudent, RosterStudent, SwapCourse, TaughtClass, TeacherClassDetail } from '@/api/records'
import { CourseTypeCode } from '@/app/constants/codes'
import type { Course, CourseClass, Enrolment, Lesson } from '../market/types'
import { momentText, text } from '../market/values'
import type { World } from '../market/world'
import { done, refuse, type Context, type Handlers } from './handler'
import { attending, isHeld, lessonsHeld, slotText, swapMarks, swapsOf } from './lessons'
import { prices } from './prices'
import { coursePictures } from './rows'

const texts = {
  notYours: text('This class belongs to somebody else.', '此課堂不屬於你。'),
  notEnrolled: text('This student is not enrolled in the lesson.', '該學生並未報讀此堂。'),
  unknownLesson: text('This code belongs to no lesson.', '此二維碼不屬於任何課堂。'),
  noted: text('The note is saved.', '備註已儲存。'),
}

/** A class of the asking teacher. */
export function taughtClass(id: string, { world, teacher, say }: Context) {
  const courseClass = world.courseClass(id)
  return world.course(courseClass.courseId).teacherId === teacher.id ? courseClass : refuse(say(texts.notYours))
}

const person = (studentId: string, world: World) => {
  const { firstName, lastName, picture } = world.student(studentId)
  return { student_id: studentId, first_name: firstName, last_name: lastName, avatar: picture }
}
const enrolledStudent = (enrolment: Enrolment, world: World): EnrolledStudent => ({
  ...person(enrolment.studentId, world),
  course_class_id: enrolment.classId,
  student_course_payment_transaction_id: enrolment.id,
  student_course_payment_transaction_id_status: enrolment.status,
})

function taughtClassRow(courseClass: CourseClass, { world, say, language }: Context): TaughtClass {
  const lessons = world.lessonsOf(courseClass)
  return {
    id: courseClass.id,
    code: courseClass.code,
    district: say(world.district(courseClass.districtId).name),
    address: say(courseClass.address),
    region_id: world.regionOf(courseClass.districtId).id,
    district_id: courseClass.districtId,
    vacancy: courseClass.vacancy,
    vacancy_each_lession: lessons[0]?.vacancy ?? courseClass.vacancy,
    min_number: courseClass.minimum,
    min_number_each_lesson: lessons[0]?.minimum ?? courseClass.minimum,
    registered_number: world.countTaken(courseClass),
    can_adjust_price: world.statusOf(courseClass) === '0' && courseClass.adjustedPrice === undefined,
    class_lession: world
      .allLessonsOf(courseClass)
      .filter(lesson => lesson.cancelled || isHeld(lesson, world))
      .map(lesson => ({
        id: lesson.id,
        class_lession_id: lesson.id,
        course_class_id: courseClass.id,
        status: lesson.cancelled ? '0' : '1',
        display_all: slotText(lesson, language),
        start_time: momentText(lesson.start),
        end_time: momentText(lesson.end),
        max_lesson_can_swap: lesson.swapLimit,
        is_class_lesson: !lesson.isExtra,
        is_swap_lesson: !!lesson.isExtra,
        ...swapMarks(lesson, world),
      })),
  }
}

function classDetail(course: Course, classes: CourseClass[], context: Context): TeacherClassDetail {
  const { world, say } = context
  return {
    Course: {
      id: course.id,
      course_title: say(course.title),
      course_title_eng: course.title.eng,
      course_title_zho: course.title.zho,
      course_type_id: course.type,
      status: world.statusOf(classes[0]),
      teacher_note: course.teacherNote,
      price: prices(classes[0], world).price,
      course_category_id: course.categoryId,
      approve_method: course.approvesAtOnce ? '1' : '2',
      is_swap_class: course.allowsSwaps ? '1' : '0',
      member_resume_id: course.resumeId,
      course_lang_id: course.languageIds,
      age_group_id: course.ageGroupIds,
      image: coursePictures(course),
      course_language: [
        {
          course_description: say(course.description),
          course_remark: say(course.remark),
          course_term_and_condition: say(course.terms),
          course_certification: say(course.certificate),
        },
      ],
    },
    CourseClass: classes.map(row => taughtClassRow(row, context)),
    student: classes
      .flatMap(row => world.enrolmentsIn(row))
      .filter(({ status }) => ['3', '6', '7', '8'].includes(status))
      .map(row => enrolledStudent(row, world)),
  }
}

/** A time that was made for a swap goes by the swap's id alone. */
const findLesson = (
  { class_lession_id: lessonId, lession_swap_id: swapId }: { class_lession_id: string; lession_swap_id?: string },
  { lessons, swaps }: World,
) => {
  const id = lessonId || swaps.find(swap => swap.id === swapId)?.toLessonId
  return lessons.find(lesson => lesson.id === id)
}

/** The students of a lesson, then those who moved to another. */
function roster(lesson: Lesson, { world, say, language }: Context): RosterStudent[] {
  const row = (enrolment: Enrolment) => ({
    ...person(enrolment.studentId, world),
    status: enrolment.status,
    is_checkin: enrolment.checkedInLessonIds.includes(lesson.id),
  })
  const present = attending(lesson, world).filter(({ status }) => status === '3' || status === '7')
  const moved = world.swaps.filter(({ fromLessonId }) => fromLessonId === lesson.id)
  return [
    ...present.map(enrolment => ({
      ...row(enrolment),
      is_swap: swapsOf(enrolment, world).some(({ toLessonId }) => toLessonId === lesson.id),
    })),
    ...moved.map(swap => {
      const to = world.lesson(swap.toLessonId)
      return {
        ...row(world.enrolment(swap.enrolmentId)),
        swap_to: to.id,
        swap_course_title: say(world.courseOf(to).title),
        swap_time: slotText(to, language),
      }
    }),
  ]
}

/** The asking teacher's lessons to come, course by course. */
const swapCourses = ({ world, teacher, say, language }: Context): SwapCourse[] =>
  world.courses
    .filter(({ teacherId }) => teacherId === teacher.id)
    .map(course => ({
      course_id: course.id,
      value: course.id,
      label: say(course.title),
      class_lession: world
        .classesOf(course)
        .flatMap(courseClass => world.lessonsOf(courseClass))
        .filter(({ start, cancelled }) => !cancelled && start > new Date())
        .map(lesson => ({
          id: lesson.id,
          value: lesson.id,
          label: slotText(lesson, language),
          course_id: course.id,
          course_title: say(course.title),
          course_type_id: course.type,
          course_class_id: lesson.classId,
          course_class_timeslot_id: lesson.id,
          start_time: momentText(lesson.start),
          end_time: momentText(lesson.end),
        })),
    }))
    .filter(({ class_lession }) => class_lession.length)

export const rosters: Handlers = {
  getTeacherClassDetail({ course_class_id: classId }, context) {
    const courseClass = taughtClass(classId, context)
    const course = context.world.course(courseClass.courseId)
    const isPrivate = course.type === CourseTypeCode.PRIVATE_COURSE
    return classDetail(course, isPrivate ? context.world.classesOf(course) : [courseClass], context)
  },
  getStudentEnrolClassLessionDetail({ course_class_id: classId, ...key }, context) {
    const courseClass = taughtClass(classId, context)
    const lesson = findLesson(key, context.world)
    return {
      student: lesson?.classId === classId ? roster(lesson, context) : [],
      is_swap_class: context.world.course(courseClass.courseId).allowsSwaps,
      course_class: courseClass.code,
      courses: swapCourses(context),
    }
  },
  getStudentEnrolClass({ student_id: studentId, course_id: courseId }, { world, say, language }) {
    const course = world.course(courseId)
    const places = world
      .classesOf(course)
      .flatMap(row => world.placesTaken(row).filter(place => place.studentId === studentId))
    return {
      Course: { course_title: say(course.title), image: course.pictures.standard, is_swap_class: course.allowsSwaps },
      CourseClass: places.map(place => {
        const courseClass = world.courseClass(place.classId)
        return {
          code: courseClass.code,
          status: world.statusOf(courseClass),
          district: say(world.district(courseClass.districtId).name),
          class_lession: lessonsHeld(place, world).map(lesson => ({
            id: lesson.id,
            display_all: slotText(lesson, language),
            end_time: momentText(lesson.end),
          })),
        }
      }),
    }
  },

  /** From a student's scanner or from the teacher's roster. */
  checkInStatus({ student_id: studentId, status, ...key }, { world, session, say }) {
    const lesson = findLesson(key, world) ?? refuse(say(texts.unknownLesson))
    const course = world.courseOf(lesson)
    if (![studentId, course.teacherId].includes(session?.memberId ?? '')) refuse(say(texts.notYours))
    const place = attending(lesson, world).find(enrolment => enrolment.studentId === studentId)
    if (!place) return refuse(say(texts.notEnrolled))
    const others = place.checkedInLessonIds.filter(id => id !== lesson.id)
    place.checkedInLessonIds = status === '0' ? others : [...others, lesson.id]
    return {
      CourseClass: {
        Course: { CourseImage: coursePictures(course), CourseLanguage: [{ course_title: say(course.title) }] },
      },
      ClassLession: { start_time: momentText(lesson.start), end_time: momentText(lesson.end) },
    }
  },
  updateTeacherNote({ course_class_id: classId, teacher_note: note }, context) {
    context.world.course(taughtClass(classId, context).courseId).teacherNote = note
    return done(context.say(texts.noted))
  },
}
