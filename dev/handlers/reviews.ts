import { API_SUCCESS_AND_SHOW_MESSSAGE } from '@/api/codes'
import type { Review as ReviewRow } from '@/api/records'
import type { Enrolment, Review } from '../market/types'
import { momentText, text } from '../market/values'
import { nextId } from '../market/world'
import { Answer, done, refuse, type Context, type Handlers } from './handler'
import { ownPlaces } from './lessons'
import { coursePictures, halfStars, teacherRating } from './rows'

const texts = {
  notYet: text('You can review a class once, after your first lesson.', '上過第一堂後可評分一次。'),
  saved: text('Thank you for your review.', '多謝你的評分。'),
  twice: text('You have already reported this class. We are looking into it.', '你已舉報此課程，我們正在跟進。'),
}

const newestFirst = (reviews: Review[]) => reviews.toSorted((one, other) => +other.created - +one.created)

/** The writer's name stands under another key among a tutor's reviews, and is kept back where it was asked for. */
function reviewRow(review: Review, nameKey: 'name' | 'student_name', { world, say }: Context): ReviewRow {
  const course = world.courseOf(review)
  return {
    course_class_review_id: review.id,
    course_id: course.id,
    course_class_id: review.classId,
    course_title: say(course.title),
    code: world.courseClass(review.classId).code,
    image: coursePictures(course),
    star: review.stars,
    content: review.text,
    time: momentText(review.created),
    anonymous: review.anonymous,
    [nameKey]: review.anonymous ? '' : world.nameOf(review),
  }
}

/** Shares in percent, from one star to five. */
const shares = (reviews: Review[]) =>
  [1, 2, 3, 4, 5].map(star =>
    Math.round((100 * reviews.filter(row => row.stars === star).length) / (reviews.length || 1)),
  )

/** Whoever has been to a lesson, or has finished, may review the class, once. */
const canReview = ({ studentId, classId, lessonIds, status }: Enrolment, { world }: Context) =>
  (status === '7' || (status === '3' && lessonIds.some(id => world.lesson(id).end < new Date()))) &&
  !world.reviews.some(review => review.studentId === studentId && review.classId === classId)

const ownReviews = ({ world, student }: Context) =>
  newestFirst(world.reviews.filter(({ studentId }) => studentId === student.id))

export const reviews: Handlers = {
  studentReviewClass({ course_class_id: classId, star, content, anonymous }, context) {
    const { world, student, say } = context
    const places = ownPlaces(world.courseClass(classId), context)
    if (!places.some(place => canReview(place, context))) refuse(say(texts.notYet))
    world.reviews.push({
      id: nextId(world.reviews),
      studentId: student.id,
      classId: world.courseClass(classId).id,
      stars: star,
      text: content,
      anonymous: anonymous === 1,
      created: new Date(),
    })
    return done(say(texts.saved))
  },
  editReview({ course_class_review_id: id, star, content, anonymous }, context) {
    const review = ownReviews(context).find(row => row.id === id) ?? refuse('This review is not yours.')
    Object.assign(review, { stars: star, text: content, anonymous: anonymous === 1 })
    return done(context.say(texts.saved))
  },
  studentFeedbackClass({ course_class_id: classId }, { world, student, say }) {
    const report = { studentId: student.id, classId: classId ?? '' }
    const isKnown = world.reports.some(row => row.studentId === report.studentId && row.classId === report.classId)
    if (isKnown) return new Answer(API_SUCCESS_AND_SHOW_MESSSAGE, say(texts.twice))
    world.reports.push(report)
    return done()
  },

  getListCourseCanReview(_, context) {
    const { world, student, say } = context
    const waiting = world.enrolments.filter(row => row.studentId === student.id && canReview(row, context))
    const classIds = [...new Set(waiting.map(({ classId }) => classId))]
    return classIds.map(classId => {
      const course = world.courseOf({ classId })
      return {
        course_id: course.id,
        course_class_id: classId,
        course_title: say(course.title),
        code: world.courseClass(classId).code,
        image: coursePictures(course),
        is_redeem: waiting.some(row => row.classId === classId && row.method === 'stamps'),
      }
    })
  },
  getMyReviewStudent: (_, context) => ownReviews(context).map(row => reviewRow(row, 'name', context)),
  getCourseCommentReviews: ({ course_class_id: classId }, context) =>
    ownReviews(context)
      .filter(row => row.classId === classId)
      .map(row => reviewRow(row, 'name', context)),

  getReviewOfCourse: ({ course_id: id, limit }, context) =>
    newestFirst(context.world.reviewsOf(context.world.course(id)))
      .slice(0, limit)
      .map(row => reviewRow(row, 'name', context)),
  getStarOfCourse({ course_id: id }, { world }) {
    const found = world.reviewsOf(world.course(id))
    return {
      draw_star: halfStars(found),
      total_rater: found.length,
      detail: shares(found).map(share => ({ draw_precent_rater: share })),
    }
  },
  getTeacherReview({ teacher_id: id }, context) {
    const { world } = context
    const found = newestFirst(world.reviews.filter(review => world.courseOf(review).teacherId === id))
    return {
      draw_star: teacherRating(world.teacher(id), world).teacher_review_total_stars,
      total_reviewer: found.length,
      draw_precent_rater: shares(found),
      detail: found.map(row => reviewRow(row, 'student_name', context)),
    }
  },
}
