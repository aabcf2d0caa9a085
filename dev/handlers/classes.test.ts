import dayjs from 'dayjs'
import type { ChatDetail } from '@/api/records'
import { proposal } from '@/app/constants/chat'
import { tasksOf } from '@/state/tasks'
import { ofLesson as base } from '@/state/testPhone'
import * as classes from '@/tasks'
import { momentText } from '../market/values'
import { enrolmentPrice } from './prices'
import { teacherRating } from './rows'
import { startMarket } from './testMarket'

/** A phone on which a student and a teacher are signed in. */
function start(studentId: string, teacherId: string) {
  const phone = startMarket(tasksOf(classes))
  const signIn = <Role extends '1' | '2'>(memberId: string, type: Role) => {
    phone.market.world.sessions.push({ token: type, memberId, roles: [type], deviceToken: memberId })
    return { ...base, token: type, type }
  }
  return { ...phone, student: signIn(studentId, '1'), teacher: signIn(teacherId, '2') }
}

test('a sign-up that the teacher accepts shows in the classes of both', async () => {
  const { send, student, teacher, pushed } = start('201', '102')
  const confirmed = async () => {
    const state = await send(classes.getListCourseClassWithStatusConfirmStudent(student, '1'))
    return state.getListCourseClassWithStatusStudent.courseClassesConfirm.map(row => row.course_class_id)
  }
  expect(await confirmed()).not.toContain('1004')

  const { getListNotificationTeacher: inbox } = await send(classes.getListNotificationTeacher(teacher, '2'))
  const [request] = inbox.notificationsTeacher
  const { getPushDetail } = await send(classes.getPushDetail({ ...teacher, ...request }, '2'))
  const detail = getPushDetail.pushDetail || {}
  expect(detail).toMatchObject({ is_accept_message: true, student_id: '201', course_class_id: '1004' })
  const answer = {
    student_id: '',
    student_course_payment_transaction_id: '',
    ...detail,
    ...teacher,
    action: '1',
  } as const
  await send(classes.acceptDeclineStudent({ ...answer, inbox_id: request.inbox_id }, '2'))

  expect(await confirmed()).toContain('1004')
  expect(pushed).toHaveBeenCalledWith('1', '201', expect.objectContaining({ type: '1', is_type_notification: '1' }))
  const taught = await send(classes.getTeacherClassDetail({ ...teacher, course_class_id: '1004' }, '2'))
  expect(taught.getTeacherClassDetail.courseClass).toMatchObject({
    student: expect.arrayContaining([expect.objectContaining({ student_id: '201' })]),
  })
})

type Phone = ReturnType<typeof start>
type Lessons = { course_class_id: string; class_lession_id: string; student_id: string; teacher_id: string }
/** The teacher offers another lesson in the chat, and the student takes it. */
async function swapByChat(
  { send, student, teacher }: Phone,
  room: Lessons,
  times: Record<'start_time' | 'end_time', string>,
) {
  const offer = classes.buildChatMessage('swapProposal', { sender_id: room.teacher_id, room }, times)
  await send(classes.sendChat({ ...teacher, ...offer }, '2'))
  const { getChatDetail } = await send(classes.getChatDetailStudent({ ...student, ...room }, '1'))
  const [received] = (getChatDetail.chatDetailsStudent as ChatDetail).detail ?? []
  const content = { content: proposal.accepted }
  const answer = classes.buildChatMessage(
    'studentAnswer',
    { sender_id: room.student_id, room, proposal: received },
    content,
  )
  await send(classes.sendChat({ ...student, ...answer }, '1'))
  return received
}
const studentsOf = (roster: object) => ('student' in roster ? roster.student : [])

test('a time of its own that a student accepts belongs to that student, and changes no price', async () => {
  const phone = start('201', '101')
  const { send, student, teacher, market, pushed } = phone
  const { world } = market
  const courseClass = world.courseClass('1001')
  const price = enrolmentPrice(courseClass, world)
  const [, lesson] = world.lessonsOf(courseClass).filter(({ start }) => start > new Date())
  const day = dayjs(lesson.start).add(1, 'day').format('YYYY-MM-DD')
  const room = { course_class_id: '1001', class_lession_id: lesson.id, student_id: '201', teacher_id: '101' }
  const times = { start_time: `${day} 16:00:00`, end_time: `${day} 17:00:00` }

  const offer = await swapByChat(phone, room, times)
  expect(offer).toMatchObject({ position: 1, kind: '1', display_date: `${day} 16:00 - 17:00` })
  const message = { type: '2', content: proposal.waiting, room_id: '1' }
  expect(pushed).toHaveBeenCalledWith('1', '201', expect.objectContaining(message))

  const [year, month] = day.split('-')
  const swapped = { ...room, class_lession_id: '', lession_swap_id: world.swaps.at(-1)!.id }
  const state = await send(
    classes.getCourseCalendarStudent({ ...student, year, month }, '1'),
    classes.getSwapClassHistoryTeacher(teacher, '2'),
    classes.getStudentEnrolClassLessionDetail({ ...teacher, ...swapped }, '2'),
  )
  expect(state.getCourseCalendar.courseCalendarsStudent).toMatchObject({
    calendarObj: {
      [day]: { item: expect.arrayContaining([expect.objectContaining({ is_swap: 1, start_time: '16:00:00' })]) },
    },
  })
  const [latest] = state.getSwapClassHistory.swapClassHistoriesTeacher
  expect(latest).toMatchObject({ start_day_to: day, student: 'Alex Wong' })
  expect(studentsOf(state.getStudentEnrolClassLessionDetail.students)).toMatchObject([
    { student_id: '201', is_swap: true },
  ])
  expect(enrolmentPrice(courseClass, world)).toBe(price)
})

test('a student who moves into another course is on its roster, and is checked in there by the code', async () => {
  const phone = start('203', '102')
  const { send, student, teacher, market } = phone
  const { world } = market
  const lesson = world.lesson('100504')
  const [target] = world.lessonsOf(world.courseClass('1004'))
  const room = { course_class_id: '1005', class_lession_id: lesson.id, student_id: '203', teacher_id: '102' }
  const times = { start_time: momentText(target.start), end_time: momentText(target.end) }
  await swapByChat(phone, { ...room, ...{ swap_class_lession_id: target.id } }, times)

  const code = { course_class_id: '1004', class_lession_id: target.id, lession_swap_id: '' }
  await send(classes.checkInLesson({ ...student, ...code, student_id: '203', status: '1' }, '1'))
  const state = await send(classes.getStudentEnrolClassLessionDetail({ ...teacher, ...code }, '2'))
  expect(studentsOf(state.getStudentEnrolClassLessionDetail.students)).toContainEqual(
    expect.objectContaining({ student_id: '203', is_checkin: true, is_swap: true }),
  )

  // Who comes to it already would lose the lesson that is given for it.
  const held = world.enrolments.map(({ lessonIds }) => lessonIds)
  await swapByChat(phone, { ...room, class_lession_id: '100503', ...{ swap_class_lession_id: target.id } }, times)
  expect(world.enrolments.map(({ lessonIds }) => lessonIds)).toEqual(held)

  // Called off, the other course gives back that lesson alone.
  await send(classes.teacherCancelClass({ ...teacher, course_class_id: '1004', remarks: 'Ill' }, '2'))
  expect(world.enrolments.find(row => row.studentId === '203' && row.classId === '1005')).toMatchObject({
    status: '3',
    refunds: [{ amount: 150, credits: 150 }],
  })
  const { memberId, summary } = world.notifications.at(-1)!
  expect(`${memberId} ${summary.eng}`).toMatch(/^203 Piano .+ 11:00 - 12:00: Ill$/)
})

test('of two offers for one lesson the student can take one', async () => {
  const { send, student, teacher, market } = start('203', '102')
  const room = { course_class_id: '1005', class_lession_id: '100504', student_id: '203', teacher_id: '102' }
  const offers = [9, 11].map(hour => {
    const times = { start_time: `2099-03-05 ${hour}:00:00`, end_time: `2099-03-05 ${hour + 1}:00:00` }
    return classes.buildChatMessage('swapProposal', { sender_id: '102', room }, times)
  })
  for (const offer of offers) await send(classes.sendChat({ ...teacher, ...offer }, '2'))
  const take = (offer: (typeof offers)[0]) =>
    send(classes.sendChat({ ...student, ...offer, content: proposal.accepted }, '1'))
  await take(offers[0])
  expect((await take(offers[1])).sendChat.cause).toBe('This lesson can no longer be swapped.')
  const { messages = [] } = market.world.rooms.find(({ classId }) => classId === '1005') ?? {}
  expect(messages.slice(-2).map(({ sent }) => sent.content)).toEqual([proposal.accepted, proposal.waiting])
})

test('a class that is called off costs its tutor a point, unless its students had left before', async () => {
  const { send, market, student, teacher } = start('209', '102')
  const callOff = async (course_class_id: string) => {
    await send(classes.teacherCancelClass({ ...teacher, course_class_id, remarks: '' }, '2'))
    return teacherRating(market.world.teacher('102'), market.world).teacher_review_total_stars
  }
  await send(classes.studentCancelClass({ ...student, course_class_id: '1008', class_lession_id: '' }, '1'))
  expect([await callOff('1008'), await callOff('1004')]).toEqual([3.5, 2.5])
})
