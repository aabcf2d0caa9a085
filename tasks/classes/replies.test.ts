import dayjs from 'dayjs'
import type { CourseCalendarMonth } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { strings } from '@/app/i18n'
import { tasksOf } from '@/state/tasks'
import { ofLesson as base, startPhone, type Call } from '@/state/testPhone'
import * as classes from '..'

const start = (answer: (call: Call) => unknown) => startPhone({ tasks: tasksOf(classes) }, answer)
const answering = (params: unknown) => start(() => ({ status: 200, params }))

const teacher = 'getListCourseClassWithStatus' as const
const student = 'getListCourseClassWithStatusStudent' as const
test.each([
  [classes.getListCourseClassWithStatusAll, teacher, { COMPLETE: '11', ALL: '0234678' }],
  [classes.getListCourseClassWithStatusCancel, teacher, { CANCEL: '3', COMPLETE: '11' }],
  [classes.getListCourseClassWithStatusPending, teacher, { COMPLETE: '11', PENDING: '4' }],
  [classes.getListCourseClassWithStatusComplete, teacher, { COMPLETE: '012346781' }],
  [classes.getListCourseClassWithStatusAllStudent, student, { COMPLETE: '7', ALL: '012346781' }],
  [classes.getListCourseClassWithStatusConfirmStudent, student, { COMPLETE: '7', CONFIRM: '3' }],
  [classes.getListCourseClassWithStatusPendingStudent, student, { COMPLETE: '7', PENDING: '11' }],
  [classes.getListCourseClassWithStatusCancelStudent, student, { CANCEL: '468' }],
  [classes.getListCourseClassWithStatusCompleteStudent, student, { COMPLETE: '012346781' }],
])('a tab keeps its own classes and brings the finished ones up to date (%#)', async (tab, slice, expected) => {
  const phone = answering([...'012346781'].map(status => ({ status })))
  const { [slice]: lists } = await phone.send(tab(base, '2'))
  const stored = phone.actions
    .filter(({ type }) => type.endsWith('SUCCESS'))
    .map(({ type, response }) => [
      /STATUS_([A-Z]+)/.exec(type)![1],
      (response as { status: string }[]).map(({ status }) => status).join(''),
    ])
  expect(stored).toEqual(Object.entries(expected))
  expect(lists).toMatchObject({ loading: false, cause: '' })
})

const lesson = (id: string, start_date: string, start_time = '09:30:00') => ({
  class_lession_id: id,
  start_date,
  start_time,
  end_time: '11:00:00',
})
const venue = { region_name: 'Kowloon', district_name: 'Mong Kok', address: '1 Nathan Road' }
const courseClasses = [
  { ...venue, course_class_id: 'a', ClassLession: [lesson('1', '2020-05-03'), lesson('2', '2020-11-25')] },
  { ...venue, course_class_id: 'b', ClassLession: [lesson('3', '2020-05-10'), lesson('4', '2020-05-03', '18:00:00')] },
]
test('a course page offers classes with labelled lessons and a calendar, a private one its venues', async () => {
  const group = await answering({ course_type_id: '1', CourseClass: courseClasses }).send(classes.getCourseDetail(base))
  expect(group.getCourseDetail.courseDetail).toMatchObject({
    no_of_class: 2,
    calendarObj: { '2020-05-03': { selected: true, index: 1 }, '2020-11-25': { index: 1 }, '2020-05-10': { index: 0 } },
    CourseClass: [
      { value: 'a', label: '1 Nathan Road', isSelect: false },
      { ClassLession: [{ value: '3' }, { value: '4', label: '3/05/2020 (SUN) 18:00 - 11:00' }] },
    ],
  })
  const one = await answering({ course_type_id: '2', CourseClass: courseClasses }).send(
    classes.getEnrolCourseDetail(base),
  )
  expect(one.getEnrolCourseDetail.courseDetail).toMatchObject({
    no_of_lesson: 4,
    CourseClass: [{ label: 'Kowloon - Mong Kok - 1 Nathan Road', ClassLession: courseClasses[0].ClassLession }, {}],
  })
})

test('a month marks its days, also for a lesson without one of its own, and lists a class once for each colour', async () => {
  const day = (offset: number) => dayjs().add(offset, 'day').format('YYYY-MM-DD')
  const row = (offset: number, code: string, is_swap: unknown) => ({
    code,
    course_title: code,
    start_date: day(offset),
    is_swap,
  })
  const month = {
    [day(3)]: [row(3, 'A', 1), row(3, 'B', 1)],
    [day(2)]: [row(2, 'A', 1)],
    [day(-2)]: [row(-2, 'A', 0)],
    [day(-1)]: [row(-1, 'A', 0)],
    [day(0)]: [row(0, 'A', 1), { ...row(0, 'A', 1), first_name_related: 'Bo' }],
    [day(4)]: [row(4, 'C', '1')],
  }
  const sent = { ...month, [day(4)]: [{ code: 'C', course_title: 'C', is_swap: '1' }] }
  const { getCourseCalendar } = await answering(sent).send(classes.getCourseCalendarTeacher(base))
  const { GREY_DANK: past, GREEN: today, ORANGE: swapped, YELLOW_DARK: ahead } = COLORS
  const colours = [ahead, swapped, past, past, today, ahead]
  expect(getCourseCalendar.courseCalendarsTeacher).toEqual({
    days: Object.keys(month),
    calendarObj: Object.fromEntries(
      Object.entries(month).map(([date, item], at) => [date, { item, selected: true, selectedColor: colours[at] }]),
    ),
    render: [
      { ...row(-2, 'A', 0), selectedColor: past },
      { ...row(0, 'A', 1), selectedColor: today },
      { ...row(0, 'A', 1), first_name_related: 'Bo', selectedColor: today },
      { ...row(2, 'A', 1), selectedColor: swapped },
      { ...row(3, 'A', 1), selectedColor: ahead },
      { ...row(3, 'B', 1), selectedColor: ahead },
      { ...row(4, 'C', '1'), selectedColor: ahead },
    ],
  })
  const { calendarObj } = classes.monthOn(day(2), getCourseCalendar.courseCalendarsTeacher as CourseCalendarMonth)
  expect(Object.values(calendarObj).map(mark => mark.selectedColor)).toEqual([ahead, today, past, past, past, ahead])
})

test('a day groups the lessons that begin together, by time of day', async () => {
  const rows = ['14:30:00', '9:00:00', '14:30:00', undefined].map((start_time, at) => ({
    start_time,
    code: `${at}`,
    address: 'x',
  }))
  const { getCourseCalendarDetail: day } = await answering({ CourseClass: rows }).send(
    classes.getCourseCalendarDetailStudent(base),
  )
  expect(day.courseCalendarDetailStudent).toEqual([
    { key: '', value: [{ code: '3' }] },
    { key: '9:00:00', value: [{ start_time: '9:00:00', code: '1' }] },
    { key: '14:30:00', value: [0, 2].map(at => ({ start_time: '14:30:00', code: `${at}` })) },
  ])
  const { getCourseCalendarDetail: unknown } = await answering({}).send(classes.getCourseCalendarDetailStudent(base))
  expect(unknown.courseCalendarDetailStudent).toBe('')
})

test('a row without its lists shows nothing there', async () => {
  const { getCourseDetail } = await answering({ CourseClass: [{ course_class_id: 'a' }] }).send(
    classes.getCourseDetail(base),
  )
  expect(getCourseDetail.courseDetail).toMatchObject({ no_of_class: 1, CourseClass: [{ ClassLession: [] }] })
})

test('a lesson without a day marks none, and nobody can choose what has no name', async () => {
  const lessons = [{ start_date: null }, lesson('2', '2020-05-03')]
  const page = await answering({ CourseClass: [{ ClassLession: lessons }] }).send(classes.getCourseDetail(base))
  expect(page.getCourseDetail.courseDetail).toHaveProperty('calendarObj', { '2020-05-03': expect.anything() })
  const Gender = [{ id: '1', value: null }, { id: '2' }, { id: '3', value: 'Female' }]
  const form = await answering({ Gender }).send(classes.getGender(base))
  expect(form.getGender.genders).toMatchObject([{ value: '3', label: 'Female' }])
})

test('students who have left are no part of a class', async () => {
  const students = ['3', '6', '7', '8', 6].map(code => ({ student_course_payment_transaction_id_status: code }))
  const detail = { Course: {}, CourseClass: [{}], student: students }
  const { getTeacherClassDetail } = await answering(detail).send(classes.getTeacherClassDetail(base))
  expect(getTeacherClassDetail.courseClass).toMatchObject({ student: [students[0], students[2], students[4]] })
})

test.each([
  ['a course without a list of classes', classes.getCourseDetail(base), { CourseClass: 7 }],
  ['no class', classes.getTeacherClassDetail(base), undefined],
  ['a day without a list of classes', classes.getCourseCalendarDetailTeacher(base), { CourseClass: 7 }],
  ['no month', classes.getCourseCalendarStudent(base), undefined],
])('a malformed reply is one failure: %s', async (_, request, params) => {
  const phone = answering(params)
  await phone.send(request)
  const [, ...outcomes] = phone.actions
  expect(outcomes).toMatchObject([
    { type: request.type.replace('REQUEST', 'FAILURE'), response: strings.service_not_available },
  ])
})

test("the user's Google calendar is read to its last page, and any content is a success", async () => {
  const event = (summary: string) => ({ summary })
  const pages: Record<string, unknown> = {
    '': { items: [event('a')], nextPageToken: 'p/2' },
    'p/2': { items: [event('b')], nextPageToken: 'p3' },
    p3: { items: [event('c')], status: 201 },
  }
  const phone = start(({ path }) => pages[new URLSearchParams(path.split('?')[1]).get('pageToken') ?? ''])
  const { getAllEventCalendar: calendar } = await phone.send(classes.getAllEventCalendar({ accessToken: 'key' }))
  expect(calendar).toMatchObject({ accessToken: 'key', cause: '', events: { items: ['a', 'b', 'c'].map(event) } })

  pages.p3 = ''
  const failed = await phone.send(classes.getAllEventCalendar({ accessToken: 'other' }))
  expect(failed.getAllEventCalendar).toEqual({ ...calendar, cause: strings.service_not_available })
})
