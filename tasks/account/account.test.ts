import type { SessionMember } from '@/api/records'
import { strings } from '@/app/i18n'
import * as session from '@/state/session'
import { loginStudent } from '@/state/session/signIn'
import { tasksOf } from '@/state/tasks'
import { base, startPhone } from '@/state/testPhone'
import * as accounts from '..'

type Answer = { status: number; message?: string; params?: unknown } | 'no connection'

/** A phone before a server that answers by the last word of the path. */
function start(answers: Record<string, Answer>, screen?: Parameters<typeof startPhone>[0]['screen']) {
  const posted: Record<string, unknown>[] = []
  const phone = startPhone({ tasks: tasksOf({ ...session, ...accounts }), screen }, ({ path, fields }) => {
    const name = path.split('/').at(-1)!.replace('.json', '')
    posted.push({ name, ...fields })
    const answer = answers[name] ?? answers.any ?? 'no connection'
    if (answer === 'no connection') throw new Error(answer)
    return answer
  })
  return { ...phone, posted }
}

describe('a reply becomes what the screens draw', () => {
  const districts = [1, 2, 3].map(id => ({ id: `${id}`, name: `D${id}`, parent_id: '9' }))
  const region = [{ id: '9', name: 'R', child: districts }]
  const tiles = Array.from({ length: 7 }, (_, id) => ({ id: `${id}` }))

  test.each([
    [
      'tiles in rows of three',
      accounts.getHomePage(base),
      { category: tiles },
      { getHomePage: { categories: [tiles.slice(0, 3), tiles.slice(3, 6), [tiles[6]]] } },
    ],
    ['a home page without content', accounts.getHomePage(base), undefined, { getHomePage: { categories: [] } }],
    [
      'the search around the user before the popular districts alone',
      accounts.getPopularKeywordSearches(base),
      [1, 2].map(type => ({ type, content: 'A,B' })),
      { getPopularKeywordSearches: { keyWords: [{ content: 'Nearby, A,B' }, { content: 'A,B' }] } },
    ],
    [
      'the search around the user also where nothing is popular',
      accounts.getPopularKeywordSearches(base),
      [],
      { getPopularKeywordSearches: { keyWords: [{ content: 'Nearby, ' }] } },
    ],
    [
      "a choice's text as its label",
      accounts.getGender(base),
      { Gender: [{ id: 2, value: 'Female' }] },
      { getGender: { genders: [{ id: 2, value: 2, label: 'Female', isSelect: false }] } },
    ],
    [
      'a swap choice that is sent as a text',
      accounts.getIsSwapClass(base),
      { IsSwapClass: [{ id: 1, value: 'Yes' }] },
      { getIsSwapClass: { isSwapClass: [{ id: 1, key: 1, value: '1', label: 'Yes', isSelect: false }] } },
    ],
    [
      "a region's districts",
      accounts.getListRegion({ ...base, slug_type: 'district' }),
      region,
      { getListRegion: { listRegion: [{ value: '9', child: [{ value: '1', disabled: false }, {}, {}] }] } },
    ],
    [
      'a reason without a text',
      accounts.getCourseReasons(base),
      [{ CourseReasonLanguage: [{ reason_id: '4', name: 'Late' }] }, { CourseReasonLanguage: [] }],
      {
        getCourseReasons: {
          reasons: [
            { value: '4', label: 'Late' },
            { value: -1, label: '' },
          ],
        },
      },
    ],
    [
      'a course type that the server leaves without a name',
      accounts.getListCourseType(base),
      [{ id: '1' }],
      { getListCourseType: { courseTypes: [{ id: '1', isClick: false }] } },
    ],
    [
      'a tutor who has brought nothing yet',
      accounts.checkExistPaymentMethod(base),
      undefined,
      { checkExistPaymentMethod: { result: {}, cause: '' } },
    ],
    [
      'a tutor whom nobody has rated',
      accounts.getTeacherReview({ ...base, teacher_id: '1' }),
      undefined,
      { getTeacherReview: { teacherReviews: { draw_star: 0, detail: [] } } },
    ],
    [
      'prices that know their course type',
      accounts.getCourseTypeAndPriceById({ ...base, course_type_id: '2' }),
      { table_price: [{ id: 5, no_of_lession: '8' }], expiry_date: 90 },
      {
        getCourseTypeAndPriceById: {
          priceByIds: { course_type_id: '2', expiry_date: 90, table_price: [{ value: 5, label: '8' }] },
        },
      },
    ],
  ])('%s', async (_, action, params, expected) => {
    const { send } = start({ any: { status: 200, params } })
    expect(await send(action)).toMatchObject(expected)
  })

  test('a record without its list is a failure, and the held list stays', async () => {
    const { send } = start({ get_gender: { status: 200, params: {} } })
    const held = [{ id: 1, value: 1, label: 'Male', isSelect: false }]
    const { getGender } = await send(accounts.getGender.success(held), accounts.getGender(base))
    expect(getGender).toEqual({ genders: held, loading: false, cause: strings.service_not_available })
  })
})

describe('a pressed heart', () => {
  const course = (course_id: string) => ({ course_id, is_faviour: false }) as never

  test('shows wherever the phone holds the course', () => {
    const { dispatch, getState } = start({})
    dispatch({
      type: accounts.getHomePage.types.SUCCESS,
      response: { sections: [{ params: [course('5'), course('6')] }] },
    })
    dispatch(accounts.getFavourCourse.success([course('5')]))
    const before = getState()
    dispatch(accounts.updateFavorite('5', true))
    const { getHomePage, getFavourCourse } = getState()
    expect([...getHomePage.sections[0].params, ...getFavourCourse.favours].map(row => row.is_faviour)).toEqual([
      true,
      false,
      true,
    ])
    expect(getHomePage.sections[0].params[1]).toBe(before.getHomePage.sections[0].params[1])
    expect(getState().auth).toBe(before.auth)
  })

  test.each([
    ['stays, though a list comes that was asked for before', { status: 200 }, true],
    ['turns back when it is refused', { status: 300, message: 'No' }, false],
  ])('%s', async (_, reply, isShown) => {
    let sendList = () => {}
    const phone = startPhone({ tasks: tasksOf(accounts) }, async ({ path }) => {
      if (path.includes('set_')) return reply
      await new Promise<void>(send => (sendList = send))
      return { status: 200, params: [course('5')] }
    })
    phone.dispatch(accounts.getFavourCourse(base))
    phone.dispatch(accounts.updateFavorite('5', true))
    phone.dispatch(accounts.setFavourCourse({ course_id: '5' }, '1'))
    await phone.turn()
    sendList()
    await phone.settled()
    expect(phone.getState().getFavourCourse.favours).toEqual([{ course_id: '5', is_faviour: isShown }])
  })
})

test('a server that says nothing keeps nobody from signing out', async () => {
  const phone = startPhone({ tasks: tasksOf(session) }, () => new Promise(() => {}))
  phone.dispatch(loginStudent.success({ id: '7', token: 't' } as SessionMember))
  phone.dispatch(session.logOutStudent({}, '1'))
  await phone.turn()
  expect(phone.getState().auth.idStudent).toBe('7')
  jest.advanceTimersByTime(5000)
  await phone.turn()
  expect(phone.getState().auth.idStudent).toBe('')
})

describe('a registration', () => {
  const person = { ...base, first_name: 'A', last_name: 'B', email: 'a@b.c', phone: '9', password: 'digest' }
  const member = { id: '7', token: 't' }
  const asTeacher = accounts.registerTeacher({ ...person, type: '2' }, '2')
  const asStudent = accounts.registerStudent({ ...person, type: 1 }, '1')

  test.each([
    [asTeacher, '2', 'teacher', 'RegisterTeacher', 'RegisterTeacherSuccess'],
    [asStudent, '1', 'student', 'RegisterStudentStepTwo', 'StudentNavigator'],
  ] as const)('signs the new member in', async (action, type, name, form, screen) => {
    const answers = { register: { status: 200 }, login: { status: 200, params: member } }
    const { send, posted, visited } = start(answers, form)
    const { auth } = await send(action)
    expect(posted[1]).toEqual({
      name: 'login',
      language: base.language,
      device_token: base.device_token,
      type,
      email: 'a@b.c',
      password: 'digest',
      device_type: expect.any(String),
    })
    expect(auth).toMatchObject({ [name]: member, currentSession: '', cause: '' })
    expect(visited.at(-1)).toBe(screen)
  })

  test.each([
    ['refused', { status: 300, message: 'Wait' } as const, 'Wait'],
    ['broken off', 'no connection' as const, strings.service_not_available],
  ])('stands when its sign-in is %s, and its owner signs in by hand', async (_, login, cause) => {
    const { send, pass, visited, shown } = start({ register: { status: 200 }, login }, 'RegisterTeacher')
    const { registerTeacher, auth } = await send(asTeacher)
    expect(registerTeacher).toEqual({ loading: false, cause: '' })
    expect(auth).toMatchObject({ teacher: '', loginTeacherLoading: false })
    await pass(200)
    expect([visited, shown]).toEqual([
      ['LoginTeacher'],
      [[strings.kelvora, `${strings.registration_successful}\n${cause}`]],
    ])
  })

  test('that meets a lost session says so', async () => {
    const { registerStudent } = await start({ register: { status: 201 } }).send(asStudent)
    expect(registerStudent).toEqual({ loading: false, cause: strings.service_not_available })
  })

  test("goes out once more without the other side's session that has ended", async () => {
    const phone = startPhone({ tasks: tasksOf({ ...session, ...accounts }), screen: 'RegisterTeacher' }, call => {
      if (call.fields.token) return { status: 201 }
      return call.path.includes('login') ? { status: 200, params: member } : { status: 200 }
    })
    phone.dispatch(loginStudent.success({ id: '8', token: 'ended' } as SessionMember))
    const { auth } = await phone.send(accounts.registerTeacher({ ...person, type: '2', token: 'ended' }, '2'))
    expect(auth).toMatchObject({ teacher: member, student: '' })
  })
})

test('a saved profile is read again, with its picture; when that fails it is saved all the same', async () => {
  const saved = { status: 200, message: 'Saved' }
  const profile = { MemberImage: [{ image_type_id: '1', path: 'new.jpg' }] }
  const answers: Record<string, Answer> = {
    update_profile: saved,
    get_profile: { status: 200, params: profile },
  }
  const { send, posted } = start(answers)
  const change = {
    ...base,
    token: 't',
    type: '1',
    email: '',
    first_name: '',
    last_name: '',
    phone: '',
    gender: '',
    dob: '',
  } as const
  await send({ type: loginStudent.types.SUCCESS, response: { id: '7', token: 't', image: 'old.jpg' } })
  const { getProfile, auth } = await send(accounts.updateProfile({ ...change, picture: [] }, '1'))
  expect(posted[1]).toMatchObject({ name: 'get_profile', token: 't', type: '1' })
  expect(getProfile).toMatchObject({ profileStudent: profile, profileTeacher: '' })
  expect(auth.student).toMatchObject({ id: '7', image: 'new.jpg' })

  answers.get_profile = 'no connection'
  const state = await send(accounts.updateProfile({ ...change, picture: [] }, '1'))
  expect(state.updateProfile).toEqual({ loading: false, cause: '', result: saved })
  expect(state.getProfile).toMatchObject({ profileStudent: profile, cause: strings.service_not_available })
})
