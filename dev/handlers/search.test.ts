import { apiClient } from '@/api/client'
import type { SearchCriteria } from '@/api/records'
import { base } from '@/state/testPhone'
import { startMarket } from './testMarket'

test.each<[string, SearchCriteria, found: string]>([
  ['words in any order, of any width', { course_name: 'sprint ＤＳＥ：maths' }, '1'],
  ['a tutor by the name that the courses tell', { course_name: 'miss karen' }, '1 17'],
  ['a kind of class', { course_name: 'private tutoring' }, '2 8'],
  ['small groups', { group_class: true, number_of_vacancy: 6 }, '3 6'],
  ['years of teaching, all in all', { course_name: 'dse', teacher_experience: '[{"start":"10","end":"20"}]' }, '1'],
  ['what is near a phone that nobody can find', { search_nearby: true, category_id: '["7","8"]' }, '7 12'],
])('a search finds %s', async (_, criteria, found) => {
  startMarket()
  const { params } = await apiClient.studentSearch({ ...base, type: 1, page: 1, ...criteria })
  expect(params.map(({ course_id }) => course_id).join(' ')).toBe(found)
})

test("a student who teaches, too, reads of the same places in a list as on the course's page", async () => {
  const { world } = startMarket().market
  world.sessions.push({ token: 'joyce', memberId: '202', roles: ['2', '1'], deviceToken: 'joyce' })
  world.student('202').favouriteCourseIds = ['4']
  const joyce = { ...base, token: 'joyce' }
  const { params: page } = await apiClient.getCourseDetail({ ...joyce, type: '1', course_id: '4' })
  const { vacancy, number_student_registration } = page
  expect((await apiClient.getFavourCourse(joyce)).params).toMatchObject([{ vacancy, number_student_registration }])
})
