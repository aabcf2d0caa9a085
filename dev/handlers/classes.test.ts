import dayjs from 'dayjs'
import type { ChatDetail } from '@/api/records'
import { proposal } from '@/app/constants/chat'
import { ofLesson as base } from '@/state/testPhone'
import * as classes from '@/tasks/classes'
import { startMarket } from './testMarket'

/** A phone on which a student and a teacher are signed in. */
function start(studentId: string, teacherId: string) {
  const phone = startMarket(classes.classTasks)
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

test('a lesson offered in the chat moves once the student accepts', async () => {
  const { send, student, teacher, market, pushed } = start('201', '101')
  const [, lesson] = market.world.lessonsOf(market.world.courseClass('1001')).filter(({ start }) => start > new Date())
  const day = dayjs(lesson.start).add(1, 'day').format('YYYY-MM-DD')
  const room = {
    course_class_id: '1001',
    class_lession_id: lesson.id,
    student_id: '201',
    teacher_id: '101',
    course_type_id: '1',
  }
  const times = { start_time: `${day} 16:00:00`, end_time: `${day} 17:00:00` }

  const offer = classes.buildChatMessage('swapProposal', { sender_id: '101', room }, times)
  await send(classes.sendChat({ ...teacher, ...offer }, '2'))
  expect(pushed).toHaveBeenLastCalledWith(
    '1',
    '201',
    expect.objectContaining({ type: '2', content: proposal.waiting, room_id: '1' }),
  )
  const { getChatDetail } = await send(classes.getChatDetailStudent({ ...student, ...room }, '1'))
  const [received] = (getChatDetail.chatDetailsStudent as ChatDetail).detail ?? []
  expect(received).toMatchObject({
    content: proposal.waiting,
    position: 1,
    kind: '1',
    display_date: `${day} 16:00 - 17:00`,
  })

  const answer = { sender_id: '201', room, proposal: received }
  const accepted = classes.buildChatMessage('studentAnswer', answer, { content: proposal.accepted })
  await send(classes.sendChat({ ...student, ...accepted }, '1'))
  const [year, month] = day.split('-')
  const state = await send(
    classes.getCourseCalendarStudent({ ...student, year, month }, '1'),
    classes.getSwapClassHistoryTeacher(teacher, '2'),
    classes.getStudentEnrolClassLessionDetail({ ...teacher, ...room }, '2'),
  )
  expect(state.getCourseCalendar.courseCalendarsStudent).toMatchObject({
    calendarObj: {
      [day]: { item: expect.arrayContaining([expect.objectContaining({ is_swap: 1, start_time: '16:00:00' })]) },
    },
  })
  expect(state.getSwapClassHistory.swapClassHistoriesTeacher[0]).toMatchObject({
    start_day_to: day,
    student: 'Alex Wong',
  })
  const { students } = state.getStudentEnrolClassLessionDetail
  expect('student' in students && students.student.find(({ student_id }) => student_id === '201')).toMatchObject({
    swap_time: `${day} 16:00 - 17:00`,
  })
})
