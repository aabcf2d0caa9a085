import type { EnrolledStudent, TaughtClass, TeacherClassDetail } from '@/api/records'
import { PRIVATE_COURSE } from '@/app/constants/codes'
import type { Course, CourseClass, Enrolment } from '../market/types'
import { momentText, text } from '../market/values'
import type { World } from '../market/world'
import { done, refuse, type Context, type Handlers } from './handler'
import { isHeld, slotText, swapMarks } from './lessons'
import { canLowerPrice, prices } from './prices'
import { coursePictures } from './rows'

export const notYours = text('This class belongs to somebody else.', '此課堂不屬於你。')
const noted = text('The note is saved.', '備註已儲存。')

/** A class of the asking teacher. */
export function taughtClass(id: string, { world, teacher, say }: Context) {
  const courseClass = world.courseClass(id)
  return world.course(courseClass.courseId).teacherId === teacher.id ? courseClass : refuse(say(notYours))
}

export const person = (studentId: string, world: World) => {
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
  const { vacancy, taken } = world.countPlaces(courseClass)
  return {
    id: courseClass.id,
    code: courseClass.code,
    district: say(world.district(courseClass.districtId).name),
    address: say(courseClass.address),
    region_id: world.regionOf(courseClass.districtId).id,
    district_id: courseClass.districtId,
    vacancy,
    vacancy_each_lession: lessons[0]?.vacancy ?? courseClass.vacancy,
    min_number: courseClass.minimum,
    min_number_each_lesson: lessons[0]?.minimum ?? courseClass.minimum,
    registered_number: taken,
    can_adjust_price: canLowerPrice(courseClass, world),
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

export const taughtClasses: Handlers = {
  getTeacherClassDetail({ course_class_id: classId }, context) {
    const courseClass = taughtClass(classId, context)
    const course = context.world.course(courseClass.courseId)
    const isPrivate = course.type === PRIVATE_COURSE
    return classDetail(course, isPrivate ? context.world.classesOf(course) : [courseClass], context)
  },
  updateTeacherNote({ course_class_id: classId, teacher_note: note }, context) {
    context.world.course(taughtClass(classId, context).courseId).teacherNote = note
    return done(context.say(noted))
  },
}
