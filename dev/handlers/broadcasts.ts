import type { BroadcastNotice } from '@/api/records'
import { TYPE_STUDENT } from '@/app/constants/codes'
import type { Broadcast } from '../market/types'
import { momentText, text } from '../market/values'
import { byId, nextId } from '../market/world'
import type { Context, Handlers } from './handler'
import { notify, saying } from './news'

const broadcastRow = ({ id, title, text: content, courseIds, created }: Broadcast): BroadcastNotice => ({
  Push: { id, created: momentText(created) },
  PushLanguage: [{ title, short_description: content, long_description: content }],
  course: { id: courseIds[0] },
})
const courseTitle = (courseId: string, { world, say }: Context) => ({
  Course: { id: courseId },
  CourseLanguage: [{ course_title: say(world.course(courseId).title) }],
})

export const broadcasts: Handlers = {
  getBoardcastNotification: (_, context) => {
    const { world, teacher } = context
    return {
      pushes: world.broadcasts.filter(({ teacherId }) => teacherId === teacher.id).map(broadcastRow),
      courses: world.courses
        .filter(({ teacherId }) => teacherId === teacher.id)
        .map(({ id }) => courseTitle(id, context)),
    }
  },
  getBoardcastNotificationDetail({ push_id: id }, context) {
    const { world, teacher } = context
    const own = world.broadcasts.filter(({ teacherId }) => teacherId === teacher.id)
    const broadcast = byId(own, id)
    return {
      push: broadcastRow(broadcast),
      courses: broadcast.courseIds.map(courseId => courseTitle(courseId, context)),
    }
  },
  getBoardcastNotificationCreate({ course_id: courseIds, title, description }, context) {
    const { world, teacher } = context
    const own = courseIds.filter(id => world.course(id).teacherId === teacher.id)
    const broadcast = { teacherId: teacher.id, courseIds: own, title, text: description, created: new Date() }
    world.broadcasts.unshift({ id: nextId(world.broadcasts), ...broadcast })
    const students = world.enrolments.filter(row => row.status === '3' && own.includes(world.courseOf(row).id))
    for (const memberId of new Set(students.map(({ studentId }) => studentId))) {
      const places = students.filter(({ studentId }) => studentId === memberId)
      const titles = [...new Set(places.map(row => world.courseOf(row).title))]
      const courses = text(titles.map(({ eng }) => eng).join(', '), titles.map(({ zho }) => zho).join('、'))
      const summary = saying(courses, text(description))
      const [{ classId }] = places
      notify({ memberId, role: TYPE_STUDENT, group: 5, title: text(title), summary, classId }, context)
    }
    return {}
  },
}
