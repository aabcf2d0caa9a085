import { refuse, type Handlers } from './handler'
import { lessonCount, stampsFor } from './prices'
import { teacherRating } from './rows'

type Venue = { region: string; district: string; address: string }

export const teaching: Handlers = {
  /** A venue stands in the middle of its district. The tutor's rating stands among the venues. */
  getInfoCoursePreview({ teacher_id: teacherId, price, locations }, { world, say }) {
    const venues: Record<string, Venue> = JSON.parse(locations || '{}')
    const districts = world.regions.flatMap(region => region.districts)
    const places = Object.entries(venues).map(([key, venue]) => {
      const { position } = districts.find(({ name }) => say(name) === venue.district) ?? districts[0]
      return [key, { geo_lat: position.latitude, geo_lng: position.longitude }]
    })
    return {
      stamps: stampsFor(Number(price)),
      locations: { ...Object.fromEntries(places), teacher_review: teacherRating(world.teacher(teacherId), world) },
    }
  },
  /** The price that the teacher lowers is the one for an enrolment: all lessons of a whole run, else one. */
  adjustPriceTeacher({ course_class_id: classId, adjust_price: price }, { world, teacher }) {
    const courseClass = world.courseClass(classId)
    const course = world.courseOf({ classId })
    if (course.teacherId !== teacher.id) refuse('This course belongs to somebody else.')
    courseClass.adjustedPrice = Number(price) / lessonCount(courseClass, world)
    return {}
  },
  getLessonWhenRegister: () => ({ class_lession_id: '' }),

  // Views of categories and classes are counted under one address and shown nowhere.
  updateViewCourseCategory: () => ({}),
  updateViewCourseClass: () => ({}),
}
