import type { HomeSection } from '@/api/records'
import { banners, teacherHomePictures, teacherSlides } from '../market/pages'
import type { Course, Text } from '../market/types'
import { text } from '../market/values'
import type { World } from '../market/world'
import type { Context, Handlers } from './handler'
import { courseWithClasses, openCourses, tutorRow } from './rows'

/** A course whose teacher has lowered the price is featured for free. */
const isLowered = (course: Course, world: World) => world.classesOf(course).some(row => row.adjustedPrice !== undefined)

const isFillingUp = (course: Course, world: World) => {
  const [first] = world.classesOf(course)
  const left = first.vacancy - world.countTaken(first)
  return left > 0 && left <= 5
}

/** Home sections in order; the first is the featured one. */
const sections: { id: string; name: Text; holds: (course: Course, world: World) => boolean }[] = [
  {
    id: '1',
    name: text('Featured', '精選課程'),
    holds: (course, world) => ['1', '14', '3', '5'].includes(course.id) || isLowered(course, world),
  },
  {
    id: '2',
    name: text('Last places', '最後名額'),
    holds: (course, world) => ['1', '3'].includes(course.type) && isFillingUp(course, world),
  },
  { id: '3', name: text('Join any lesson', '自選堂數'), holds: ({ type }) => type === '4' },
  { id: '4', name: text('Private tutoring', '私人預約'), holds: ({ type }) => type === '2' },
]
export const sectionCourses = (sectionId: string, context: Context) =>
  openCourses(context.world).filter(course => sections.find(({ id }) => id === sectionId)?.holds(course, context.world))

const homeSection =
  (context: Context) =>
  ({ id, name }: (typeof sections)[number]): HomeSection => ({
    course_section_id: id,
    name: context.say(name),
    params: sectionCourses(id, context).map(course => ({
      ...courseWithClasses(course, context),
      course_section_id: id,
      course_section_label: `section_${id}`,
      course_section_name: context.say(name),
    })),
  })

export const starTutors = ({ world }: Context) =>
  world.teachers
    .map(teacher => tutorRow(teacher, undefined, world))
    .sort(
      (one, other) =>
        (other.teacher_review?.teacher_review_total_stars ?? 0) - (one.teacher_review?.teacher_review_total_stars ?? 0),
    )
/** Each with the newest CV. */
export const newTutors = ({ world }: Context) =>
  [...new Map(world.resumes.map(resume => [resume.teacherId, resume])).values()]
    .toReversed()
    .map(resume => tutorRow(world.teacher(resume.teacherId), resume, world))

export const home: Handlers = {
  getListBanner: (_, { language }) =>
    banners.map(({ picture, link, courseId }) => ({ path: `${picture}-${language}.jpg`, link, course_id: courseId })),
  getHomePage: (_, context) => ({
    sections: sections.map(homeSection(context)),
    category: context.world.categories.map(({ id, name, picture, colour }) => ({
      id,
      name: context.say(name),
      path: picture,
      background_color: colour,
    })),
    teachers: { resume: newTutors(context), review_average_rating: starTutors(context) },
  }),
  getFlowIntroduceTeacherHomes: (_, { say }) =>
    teacherSlides.map(slide => ({
      title: say(slide.title),
      content: say(slide.text),
      link: slide.link,
      image: { path: slide.picture, width: 1200, height: 900 },
    })),
  getTeacherHomePageImage: () => teacherHomePictures.map(path => ({ path })),
}
