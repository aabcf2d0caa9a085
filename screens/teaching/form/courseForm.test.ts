import dayjs from 'dayjs'
import type { TaughtLesson, TeacherClassDetail } from '@/api/records'
import { eng } from '@/app/i18n/eng'
import { emptyForm, emptyVenue, type CourseForm } from './courseForm'
import { courseRequest } from './courseRequest'
import { finishedForm } from './finishedForm'
import { formRules, lessonFault } from './formRules'
import { asPlain, listedForm } from './listedForm'
import type { Listing } from './listing'
import { resumedForm } from './resumedForm'

jest.mock('@/app/platform/picture', () => ({
  async pictureSize(uri: string) {
    if (uri.includes('gone')) throw new Error('No such file')
    return { width: 1600, height: 900 }
  },
}))

const resumes = [{ id: '7' }, { id: '8' }]
const listing = (course_type_id: Listing['course_type_id'], more: Partial<Listing> = {}): Listing => ({
  ...{ course_type_id, plan: '', params: {}, taken: 0, isResumed: false },
  ...more,
})
const lesson = (id: string, start_time = '10:00', end_time = '11:30') => ({
  ...{ id, date_lesson: '2099/05/01', start_time, end_time, max_lesson_can_swap: '' },
})
const picture = (id: string) => ({ id, image: { uri: `${id}.jpg`, type: 'image/jpeg', width: 16, height: 9, size: 1 } })
const typed: CourseForm = {
  ...emptyForm(0),
  ...{ course_title_zho: '棋', course_title_eng: 'Chess', price: '400', course_lang_id: '1,2', age_group_id: '3' },
  ...{ region_id: '2', district_id: '201', address: '1 Nathan Road', is_swap_class: '0', approve_method: '2' },
  ...{ vacancy: '12', min_number: '3', vacancy_each_lession: '6', min_number_each_lesson: '0' },
  list_lesson: [lesson('id_1'), lesson('id_2')],
  list_class: [{ ...emptyVenue, id: 'id_1', region_id: '2', district_id: '201', address: 'Here' }],
  listImages: [picture('3'), picture('4')],
}
const send = (form: CourseForm, of: Listing) => {
  const { lession, class: classes, ...course } = courseRequest(finishedForm(form, of, resumes), of)
  return { course, lessons: JSON.parse(lession ?? 'null'), classes: JSON.parse(classes) }
}

test('each type of course sends its own lessons, venues and places', () => {
  const whole = send(typed, listing('1'))
  expect(whole.course).toMatchObject({
    course_id: '',
    course_lang_id: '[1,2]',
    approve_method: '2',
    is_swap_class: 0,
    member_resume_id: '7',
    image_type: '[3,4]',
    number_pic: 2,
    course_price_amount: 0,
    max_lession_can_open_each_class: 1,
  })
  expect(whole.lessons[1]).toMatchObject({ id: 'id_2', start_time: '2099/05/01 10:00', end_time: '2099/05/01 11:30' })
  const places = { vacancy: '12', min_number: '3', vacancy_each_lession: '12', min_number_each_lesson: '3' }
  expect(whole.classes).toEqual([{ id: '', region_id: '2', district_id: '201', address: '1 Nathan Road', ...places }])

  const ofAnyLesson = { vacancy: '12', min_number: '0', vacancy_each_lession: '6', min_number_each_lesson: '0' }
  expect(send(typed, listing('4')).classes).toMatchObject([ofAnyLesson])
  const inPrivate = send(typed, listing('2'))
  expect(inPrivate).toMatchObject({ course: { approve_method: 1 }, lessons: null, classes: [{ address: 'Here' }] })
})

const taughtLesson = (id: string, day: string, is_class_lesson: boolean): TaughtLesson => ({
  ...{ id, class_lession_id: id, course_class_id: '1001', status: '1', display_all: '', max_lesson_can_swap: 2 },
  ...{ start_time: `${day} 10:00:00`, end_time: `${day} 11:30:00` },
  ...{ is_class_lesson, is_swap_class: true, is_swap_lesson: !is_class_lesson },
})
const texts = { course_description: '<p>Tom &amp; Ann, &lt;12</p>', course_certification: 'A medal' }
const taught: TeacherClassDetail = {
  Course: {
    ...{ id: '1', course_title: 'Chess', course_title_eng: 'Chess', course_title_zho: '棋', course_type_id: '1' },
    ...{ status: '0', teacher_note: '', price: '400.00', course_category_id: '1', approve_method: '2' },
    ...{ is_swap_class: '1', member_resume_id: '8', course_lang_id: ['1'], age_group_id: ['3'], image: [] },
    course_language: [{ ...texts, course_remark: '', course_term_and_condition: '' }],
  },
  CourseClass: [
    {
      ...{ id: '1001', code: 'KV1', district: 'Mong Kok', address: 'Here', region_id: '2', district_id: '201' },
      ...{ vacancy: 12, vacancy_each_lession: 12, min_number: 1, min_number_each_lesson: 1 },
      ...{ registered_number: 2, can_adjust_price: false },
      class_lession: [taughtLesson('11', '2030-05-01', true), taughtLesson('12', '2030-05-08', false)],
    },
  ],
  student: [],
}

test('a class that is changed keeps what nobody has touched, and its ids', () => {
  const params = { repost: true, courseUpdate: true, course_id: '1', course_class_id: '1001' }
  const listed = listedForm(taught, true, 0)
  const form = asPlain(listed)
  expect(form).toMatchObject({ course_description: 'Tom & Ann, <12', price: '400', course_lang_id: '1' })
  const sent = send({ ...form, course_certification: 'A cup' }, listing('1', { params, listed }))
  expect(sent.course).toMatchObject({
    course_id: '1',
    course_description: '<p>Tom &amp; Ann, &lt;12</p>',
    course_certification: 'A cup',
  })
  expect(sent).toMatchObject({ lessons: [{ id: '11', start_time: '2030-05-01 10:00' }], classes: [{ id: '1001' }] })
  expect(listedForm(taught, false, 3).list_lesson.map(({ date_lesson }) => date_lesson)).toEqual(['', '', ''])
})

const errors = (form: CourseForm, of: Listing) =>
  Object.fromEntries(
    formRules(form, of, eng)
      .filter(({ wrong }) => wrong)
      .map(({ field, text }) => [field, text]),
  )

test('the rules ask for what is missing, but not of a listed class for what it never had or can no longer change', () => {
  expect(errors({ ...typed, price: '0', min_number: '13' }, listing('1'))).toMatchObject({
    price: eng.please_input_course_fee,
    min_number: eng.min_number_cannot_more_than_vacancy,
    course_category_id: eng.please_select_category,
  })
  const listed = { ...typed, course_description: 'Play', course_title_zho: '' }
  const params = { repost: true, courseUpdate: true }
  expect(errors(listed, listing('1', { params, listed }))).toEqual({
    course_title_zho: eng.please_input_course_title_zho,
  })
  expect(errors({ ...listed, list_lesson: [lesson('1', '')] }, listing('1', { params, listed, taken: 2 }))).toEqual({})

  const inPrivate = { ...listed, list_class: [{ ...emptyVenue, id: '9' }] }
  const of = listing('2', { params, listed: inPrivate })
  expect(errors(inPrivate, of)).toEqual({})
  const [venue] = inPrivate.list_class
  expect(errors({ ...inPrivate, course_title_eng: '', list_class: [venue, { ...emptyVenue }] }, of)).toMatchObject({
    course_title_eng: eng.please_input_course_title_eng,
    'list_class.1.address': eng.please_select_address,
  })
})

const over = { ...lesson('1'), date_lesson: dayjs().subtract(1, 'day').format('YYYY/MM/DD') }
test.each([
  ['ends before it begins', lesson('1', '11:00', '10:00'), true, 'time_is_greater_then_time_from'],
  ['is over', over, false, 'please_select_future_date'],
  ['is over where it may be', over, true, undefined],
  ['is today', { ...over, date_lesson: dayjs().format('YYYY-MM-DD') }, false, undefined],
])('a lesson that %s', (_, row, mayBeOver, fault) =>
  expect(lessonFault({ ...typed, list_lesson: [lesson('0'), row] }, mayBeOver)).toBe(fault),
)

test('a form left by an earlier version comes back, without the pictures that have gone', async () => {
  const kept = { ...typed, course_region: '2', course_lang_id: ['1', '2'], region_id: undefined, price: 400 }
  const listImages = [picture('4'), picture('gone'), picture('http://server/gone')]
  const draft = JSON.parse(JSON.stringify({ ...kept, listImages, list_lesson: [{ id: 'id_1' }] }))
  expect(await resumedForm(draft)).toMatchObject({
    region_id: '2',
    course_lang_id: '1,2',
    price: '400',
    course_remark: '',
    list_lesson: [{ id: 'id_1', date_lesson: '', start_time: '' }],
    // The server keeps its own, also while it can't be reached.
    listImages: [{ image: { uri: '4.jpg' } }, { image: { uri: 'http://server/gone.jpg', width: 16 } }],
  })
})
