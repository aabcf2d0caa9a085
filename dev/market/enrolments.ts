import type { EnrolmentStatus } from '@/api/records'
import type { Course, CourseClass, Enrolment, Lesson, Review, Swap } from './types'
import { dayAt } from './values'

/** Student, class, status, days since the payment, and the lessons taken by position (all of them when left out). */
type Row = [student: string, classId: string, status: EnrolmentStatus, daysAgo: number, lessons?: number[]]
const rows: Row[] = [
  // Alex has one of every status.
  ['201', '1001', '3', 30],
  ['201', '1002', '7', 12, [0]],
  ['201', '1002', '3', 2, [1]],
  ['201', '1004', '1', 1],
  ['201', '1005', '3', 16, [1, 3]],
  ['201', '1006', '2', 0],
  ['201', '1011', '0', 4, [0]],
  ['201', '1016', '4', 6, [0]],
  ['201', '1013', '6', 8, [0]],
  ['201', '1010', '7', 80],
  ['201', '1012', '7', 70],
  ['201', '1015', '8', 5, [3]],
  ['202', '1001', '1', 1],
  ['202', '1005', '3', 9, [2, 4]],
  ['202', '1012', '7', 68],
  ['203', '1001', '3', 28],
  ['204', '1001', '3', 27],
  ['205', '1001', '3', 26],
  ['206', '1001', '3', 24],
  ['207', '1001', '3', 23],
  ['203', '1005', '3', 20, [0, 2, 3]],
  ['206', '1005', '3', 18, [2]],
  ['208', '1004', '3', 5],
  ['209', '1004', '3', 4],
  ['207', '1006', '3', 7],
  ['208', '1006', '3', 6],
  ['210', '1006', '3', 6],
  ['204', '1007', '3', 3, [0]],
  ['205', '1007', '3', 3, [0]],
  ['209', '1008', '3', 2, [0]],
  ['203', '1010', '7', 85],
  ['207', '1010', '7', 84],
  ['205', '1011', '3', 10, [1, 2, 3]],
  ['209', '1011', '3', 9, [2, 3]],
  ['204', '1012', '7', 69],
  ['206', '1012', '7', 69],
  ['210', '1012', '7', 66],
  ['208', '1013', '3', 7, [0]],
  ['203', '1015', '3', 8, [4]],
  ['204', '1015', '3', 7, [2]],
  ['210', '1016', '3', 3, [0]],
  ['201', '1013', '7', 9, [0]],
  ['202', '1013', '6', 7, [1]],
  ['202', '1016', '4', 4],
  ['202', '1020', '8', 11],
  ['204', '1020', '8', 10],
  ['207', '1016', '1', 1],
  ['208', '1018', '1', 1, [0]],
  ['203', '1019', '7', 50],
  ['205', '1019', '7', 49],
  ['209', '1022', '3', 2],
  ['206', '1023', '7', 55, [0, 1]],
  ['203', '1024', '8', 6, [0]],
  ['201', '1018', '3', 16, [2, 4]],
]

const methods = ['2', '4', '3'] as const
/** Declined, removed and cancelled. */
const refunded: EnrolmentStatus[] = ['4', '6', '8']

export const createEnrolments = (courses: Course[], classes: CourseClass[], lessons: Lesson[]): Enrolment[] =>
  rows.map(([studentId, classId, status, daysAgo, chosen], position) => {
    const { courseId, adjustedPrice } = classes.find(({ id }) => id === classId)!
    const { lessonPrice, stampPrice } = courses.find(({ id }) => id === courseId)!
    const all = lessons.filter(lesson => lesson.classId === classId)
    const taken = chosen ? chosen.map(index => all[index]) : all
    const price = (adjustedPrice ?? lessonPrice) * taken.length
    return {
      id: String(5001 + position),
      studentId,
      classId,
      lessonIds: taken.map(({ id }) => id),
      checkedInLessonIds: ['3', '7'].includes(status)
        ? taken.filter(({ end }) => end < dayAt(0, '00:00')).map(({ id }) => id)
        : [],
      status,
      method: stampPrice ? 'stamps' : methods[position % methods.length],
      price,
      credits: 0,
      stamps: stampPrice,
      created: dayAt(-daysAgo, '09:41'),
      // Tutors get their fees once a month.
      isPaidOut: status === '7' && price > 0 && daysAgo > 31,
      refunds:
        refunded.includes(status) && price ? [{ at: dayAt(1 - daysAgo, '15:20'), amount: price, credits: 0 }] : [],
    }
  })

/** Alex moved a Cantonese lesson, and one of the homework club, which has yet to begin. */
export const createSwaps = (enrolments: Enrolment[]): Swap[] =>
  ['100501', '101802'].map((fromLessonId, position) => {
    const { id, lessonIds } = enrolments.find(
      ({ studentId, classId }) => studentId === '201' && fromLessonId.startsWith(classId),
    )!
    return { id: String(position + 1), enrolmentId: id, fromLessonId, toLessonId: lessonIds[1], created: dayAt(-15) }
  })

type Opinion = [student: string, classId: string, stars: number, daysAgo: number, text: string, anonymous?: true]
const opinions: Opinion[] = [
  ['201', '1010', 5, 18, 'Passed with distinction. Thank you Miss Ho!'],
  ['203', '1010', 4, 17, '老師很有耐性，伴奏練習非常有用。'],
  ['207', '1010', 5, 16, '終於不再怕視奏了！'],
  ['202', '1012', 5, 20, 'My niece now sets puzzles for the whole family.'],
  ['204', '1012', 4, 19, '題目有趣，但兩小時對小朋友來說稍長。'],
  ['206', '1012', 5, 19, '小朋友每星期都期待上課。', true],
  ['210', '1012', 3, 18, 'Good teacher, noisy room.', true],
  ['203', '1001', 5, 6, '限時練習很有壓迫感，正是我需要的。'],
  ['204', '1001', 4, 5, 'Clear notes and honest feedback.'],
  ['206', '1005', 5, 3, 'I ordered milk tea without pointing!'],
  ['203', '1005', 4, 2, 'Friendly group, plenty of speaking.'],
  ['209', '1011', 5, 2, '女兒回家會自己讀故事了。'],
  ['208', '1013', 5, 1, '寫字兩小時，心很靜。'],
  ['204', '1015', 5, 1, 'Best start of a Monday.'],
  ['205', '1019', 4, 15, '導師會逐張相講解構圖。'],
]
export const createReviews = (): Review[] =>
  opinions.map(([studentId, classId, stars, daysAgo, text, anonymous = false], position) => ({
    id: String(position + 1),
    studentId,
    classId,
    stars,
    text,
    anonymous,
    created: dayAt(-daysAgo, '20:15'),
  }))
