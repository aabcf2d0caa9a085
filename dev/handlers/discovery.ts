import type { FavouriteCourse } from '@/api/records'
import { keywords } from '../market/catalogue'
import type { Course } from '../market/types'
import { momentText } from '../market/values'
import type { Context, Handlers } from './handler'
import { newTutors, sectionCourses, starTutors } from './home'
import { courseRow, courseWithClasses, courseWithState, openCourses } from './rows'
import { distance, lessonsAhead, middle, search, studentSearch } from './search'

/** Favourites are asked for without a position. */
function favourite(course: Course, context: Context): FavouriteCourse {
  const { world } = context
  const { CourseClass } = courseWithClasses(course, context)
  return {
    ...courseRow(course, context),
    course_lang_id: course.languageIds,
    CourseClass: world.classesOf(course).map((row, position) => ({
      ...CourseClass[position],
      distance: distance(middle, row.position).toFixed(2),
      class_lession: lessonsAhead(row, world).map(({ start }) => ({ start_time: momentText(start) })),
    })),
  }
}

export const discovery: Handlers = {
  studentSearch,
  getCourseCategoryDetail: ({ course_category_id: id, geo_lat, geo_lng }, context) =>
    search({ category_id: JSON.stringify([id]), geo_lat: `${geo_lat}`, geo_lng: `${geo_lng}` }, context),
  getPopularKeywordSearches: (_, { say }) => [
    { type: 1, content: say(keywords[1]) },
    { type: 2, content: say(keywords[2]) },
  ],
  getCourseMaxPrice: (_, { world }) =>
    Math.ceil(Math.max(...openCourses(world).map(course => world.lessonPriceOf(world.classesOf(course)[0])))),

  getCourseWithSection({ course_section_id: id, teacher_section_label: tutors }, context) {
    if (tutors) return tutors === 'resume' ? newTutors(context) : starTutors(context)
    return sectionCourses(id, context).map(course => courseWithClasses(course, context))
  },
  getMoreCourseTeacher: ({ teacher_id: id }, context) =>
    openCourses(context.world)
      .filter(({ teacherId }) => teacherId === id)
      .map(course => courseWithState(course, context)),

  getFavourCourse: (_, context) =>
    context.student.favouriteCourseIds.map(id => favourite(context.world.course(id), context)),
  setFavourCourse({ course_id: id }, { student, world }) {
    const held = student.favouriteCourseIds
    const others = held.filter(favouriteId => favouriteId !== id)
    student.favouriteCourseIds = others.length < held.length ? others : [world.course(id).id, ...held]
    return {}
  },
}
