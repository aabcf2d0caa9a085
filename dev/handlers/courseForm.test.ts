import dayjs from 'dayjs'
import { apiClient } from '@/api/client'
import { base } from '@/state/testPhone'
import { startMarket } from './testMarket'

test('a published course can be found; a venue that an edit drops takes its lessons along', async () => {
  const { market } = startMarket()
  market.world.sessions.push({ token: 'karen', memberId: '101', roles: ['2'], deviceToken: 'phone' })
  const karen = { ...base, token: 'karen', type: '2' } as const
  const day = dayjs().add(3, 'day').format('YYYY-MM-DD')
  const at = (address: string, id = '') => JSON.stringify([{ id, address, district_id: '201', vacancy: 5 }])
  const form = {
    ...karen,
    course_type_id: '1',
    course_id: '',
    course_title_eng: 'Chess for two',
    course_title_zho: '雙人國際象棋',
    course_description: '',
    course_remark: '',
    course_certification: '',
    course_term_and_condition: '',
    approve_method: 1,
    is_swap_class: 1,
    course_lang_id: '[2]',
    age_group_id: '[3]',
    member_resume_id: '1',
    course_category_id: '1',
    course_price_amount: 0,
    max_lession_can_open_each_class: 1,
    price: 400,
    min_number: 1,
    number_pic: 0,
    image_type: '[]',
    lession: JSON.stringify([{ id: '', start_time: `${day} 10:00:00`, end_time: `${day} 11:00:00` }]),
    class: at('1 Nathan Road'),
  } as const
  const find = async () => (await apiClient.studentSearch({ ...base, course_name: 'chess', type: 1, page: 1 })).params

  await apiClient.createCourse(form)
  const [found] = await find()
  expect(found).toMatchObject({ course_title: 'Chess for two', price: 400, status: '0' })
  const edited = { ...form, course_id: found.course_id ?? '', class: at('2 Nathan Road') }
  expect((await apiClient.updateCourseDetails(edited)).status).toBe(200)
  const { params: page } = await apiClient.getCourseDetail({ ...base, course_id: edited.course_id })
  expect(page.CourseClass).toMatchObject([{ address: '2 Nathan Road', ClassLession: [{ start_date: day }] }])
  // A lowered price was less than the old fee.
  const [{ course_class_id }] = page.CourseClass
  await apiClient.adjustPriceTeacher({ ...karen, course_id: edited.course_id, course_class_id, adjust_price: 300 })
  expect((await find())[0]).toMatchObject({ price: 400, adjust_price: 300 })
  await apiClient.updateCourseDetails({ ...edited, price: 500, class: at('2 Nathan Road', course_class_id) })
  expect((await find())[0]).toMatchObject({ price: 500 })
  expect((await find())[0]).not.toHaveProperty('adjust_price')
  const lessons = { course_id: '', course_class_id: '', class_lession_id: '', swap_lesson: '1' } as const
  expect((await apiClient.lessonSearch({ ...karen, ...lessons })).status).toBe(200)

  // A plan is for one course.
  const plan = market.world.plans.find(({ teacherId, paid, courseId }) => teacherId === '101' && paid && !courseId)
  const planned = { ...form, teacher_purchase_plan_transaction_id: plan?.id }
  expect((await apiClient.createCourse(planned)).status).toBe(200)
  expect((await apiClient.createCourse(planned)).status).toBe(300)
})
