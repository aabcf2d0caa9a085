import { apiClient } from '@/api/client'
import type { CourseDetail, FullCourse } from '@/api/records'
import { PRIVATE_COURSE, TYPE_STUDENT } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { lessonLabel } from '@/app/rules/lessonLabel'
import type { Fact } from '@/state/facts'
import { requestFamily } from '@/state/request'

/** A private course is chosen by its venue; any other by its class and lessons, which the calendar marks. */
function parseCourseDetail(course: FullCourse): CourseDetail | null {
  if (!course) return null
  const classes = (course.CourseClass || []).map(row => ({ ...row, ClassLession: row.ClassLession || [] }))
  if (!classes.length) return { ...course, CourseClass: [] }
  if (course.course_type_id === PRIVATE_COURSE)
    return {
      ...course,
      no_of_lesson: classes.reduce((count, { ClassLession }) => count + ClassLession.length, 0),
      CourseClass: classes.map(row => ({
        ...row,
        isSelect: false,
        value: row.course_class_id,
        label: [row.region_name, row.district_name, row.address].filter(Boolean).join(' - '),
      })),
    }
  const mark = { selected: true, selectedColor: COLORS.ORANGE_CALENDAR } as const
  return {
    ...course,
    no_of_class: classes.length,
    calendarObj: Object.fromEntries(
      classes.flatMap(({ ClassLession }) =>
        ClassLession.flatMap(({ start_date }, index) => (start_date ? [[start_date, { ...mark, index }]] : [])),
      ),
    ),
    CourseClass: classes.map(row => ({
      ...row,
      isSelect: false,
      value: row.course_class_id,
      label: row.address,
      ClassLession: row.ClassLession.map(lesson => ({
        ...lesson,
        value: lesson.class_lession_id,
        label: lessonLabel(lesson),
      })),
    })),
  }
}

const onCards = [
  'course_title',
  'is_faviour',
  'price',
  'price_per_lession',
  'adjust_price',
  'adjust_price_per_lession',
  'vacancy',
  'number_student_registration',
] as const
/** What cards show of a course, as its own page knows it by now. */
const knownOf = ({ course_id, ...course }: FullCourse): Fact => ({
  course_id,
  ...Object.fromEntries(onCards.flatMap(field => (field in course ? [[field, course[field]]] : []))),
})

const shape = parseCourseDetail
export const getCourseDetail = requestFamily('reads', 'GET_COURSE_DETAIL', apiClient.getCourseDetail, {
  shape,
  // A tutor has no hearts.
  tells: (course, { type }) => (course && type === TYPE_STUDENT ? knownOf(course) : undefined),
})
/** A course's page for a student who is enrolled. */
export const getEnrolCourseDetail = requestFamily('reads', 'GET_ENROL_COURSE_DETAIL', apiClient.getEnrolCourseDetail, {
  shape,
})
