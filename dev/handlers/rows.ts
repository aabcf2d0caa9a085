import type {
  ClassStatus,
  Course as CourseRow,
  CourseState,
  CourseWithClasses,
  CourseWithState,
  TeacherReview,
  Tutor,
} from '@/api/records'
import { IMAGE_16_9, IMAGE_4_3 } from '@/app/constants/codes'
import type { Picture } from '@/app/constants/pictures'
import type { Course, CourseClass, Resume, Teacher } from '../market/types'
import { text } from '../market/values'
import type { World } from '../market/world'
import type { Context } from './handler'
import { isAhead } from './lessons'
import { lessonCount, prices } from './prices'

/** Rows that replies of several operations share. */

const statusNames: Record<ClassStatus, ReturnType<typeof text>> = {
  0: text('Open for enrolment', '收生中'),
  1: text('Finished', '已完結'),
  2: text('Ongoing', '進行中'),
  3: text('Cancelled', '已取消'),
  4: text('Awaiting approval', '審批中'),
}

export const coursePictures = ({ pictures }: Course): Picture[] => [
  { image_type_id: IMAGE_4_3, path: pictures.standard, width: 1200, height: 900 },
  { image_type_id: IMAGE_16_9, path: pictures.wide, width: 1600, height: 900 },
]

function classState(courseClass: CourseClass, { world, say }: Context): CourseState {
  const status = world.statusOf(courseClass)
  return { status, status_name: say(statusNames[status]), num_of_lession: lessonCount(courseClass, world) }
}

const average = (stars: number[]) => stars.reduce((sum, star) => sum + star, 0) / (stars.length || 1)
/** Averages go out in half steps. */
export const halfStars = (reviews: { stars: number }[]) => Math.round(2 * average(reviews.map(row => row.stars))) / 2

/** The one rating of a tutor. Each class that was called off although it had students costs a point. */
export const teacherRating = ({ id }: Teacher, world: World): TeacherReview => {
  const reviews = world.reviews.filter(review => world.courseOf(review).teacherId === id)
  const calledOff = world.classes.filter(row => row.letStudentsDown && world.course(row.courseId).teacherId === id)
  return {
    teacher_review_total_stars: Math.max(0, halfStars(reviews) - calledOff.length),
    teacher_review_total_comments: reviews.length,
  }
}

const severalVenues = text('Multiple location', '多個地點')
/** A course as every list carries it, with the figures of its first class. */
export function courseRow(course: Course, context: Context, classes = context.world.classesOf(course)): CourseRow {
  const { world, say, visitor } = context
  const [courseClass, ...others] = classes
  const lessons = world.lessonsOf(courseClass)
  // The places of single lessons that are over can't be had any more.
  const ahead = lessons.filter(isAhead)
  const { vacancy, taken } = world.countPlaces(courseClass, ahead.length ? ahead : lessons)
  return {
    course_id: course.id,
    course_title: say(course.title),
    course_type_id: course.type,
    image: coursePictures(course),
    district_name: say(others.length ? severalVenues : world.district(courseClass.districtId).name),
    is_faviour: visitor?.favouriteCourseIds.includes(course.id) ?? false,
    ...prices(courseClass, world),
    vacancy,
    number_student_registration: taken,
    ...(course.catalogueSchool && { is_course_catalog: true }),
    teacher_review: teacherRating(world.teacher(course.teacherId), world),
  }
}
export const courseWithState = (course: Course, context: Context): CourseWithState => ({
  ...courseRow(course, context),
  ...classState(context.world.classesOf(course)[0], context),
})
export const courseWithClasses = (course: Course, context: Context): CourseWithClasses => ({
  ...courseRow(course, context),
  CourseClass: context.world.classesOf(course).map(row => classState(row, context)),
})
/** Courses that students can find. */
export const openCourses = (world: World) =>
  world.courses.filter(course => world.classesOf(course).some(row => world.takesStudents(row)))

export const tutorRow = (teacher: Teacher, resume: Resume | undefined, world: World): Tutor => ({
  Member: {
    id: teacher.id,
    MemberImage: [{ path: teacher.picture }],
    MemberRole: [{ first_name: teacher.firstName, last_name: teacher.lastName, teacher_type: teacher.kind }],
  },
  ...(resume && {
    MemberResume: { id: resume.id, type: teacher.kind, gender: resume.gender },
    MemberResumeImage: [{ path: resume.picture }],
  }),
  teacher_review: teacherRating(teacher, world),
})
