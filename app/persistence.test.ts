import { AppState } from 'react-native'
import { legacy_createStore as createStore } from 'redux'
import { actionTypes } from '@/state/actionTypes'
import { rootReducer } from '@/state/rootReducer'
import { clearUser } from '@/state/session/lostSession'
import { loginStudent } from '@/state/session/signIn'
import { logOutStudent } from '@/state/session/signOut'
import { persistedSlices } from '@/state/slices'
import { clickFirstRunApp, saveKeywordSearchHistory, setLanguage } from '@/state/slices/local'
import { restore } from './persistence'
import { restorable } from './restorable'

const mockPhone = {
  /** The newest layout; nothing stands for a folder that doesn't exist. */
  files: undefined as Record<string, string> | undefined,
  /** The two older ones. */
  keys: {} as Record<string, string>,
  secrets: {} as Record<string, string>,
  broken: [] as string[],
}
const mockWork = (name: string) => {
  if (mockPhone.broken.includes(name)) throw new Error(`${name} is broken`)
}
jest.mock('./platform/storage', () => ({
  fileStore: {
    exists: async () => !!mockPhone.files,
    async read(key: string) {
      mockWork('file read')
      return mockPhone.files?.[key] ?? null
    },
    async write(key: string, text: string) {
      mockWork('file write')
      mockPhone.files = { ...mockPhone.files, [key]: text }
    },
  },
  keyValueStore: {
    keys: async () => Object.keys(mockPhone.keys),
    async read(key: string) {
      mockWork(`read of ${key}`)
      return mockPhone.keys[key] ?? null
    },
    write: async (key: string, text: string) => void (mockPhone.keys[key] = text),
    async remove(keys: string[]) {
      mockWork('removal')
      for (const key of keys) delete mockPhone.keys[key]
    },
  },
  secretStore: {
    async read(key: string) {
      mockWork('secret read')
      return mockPhone.secrets[key] ?? null
    },
    async write(key: string, text: string | null) {
      if (text === null) delete mockPhone.secrets[key]
      else mockPhone.secrets[key] = text
    },
  },
}))

const settled = () => new Promise(done => setImmediate(done))
/** Starts the app on what the phone holds, as after closing it. */
async function start() {
  const store = createStore(restorable(rootReducer))
  await restore(store)
  return {
    ...store,
    async change(action: { type: string; response?: unknown }) {
      store.dispatch(action)
      await settled()
      return store.getState()
    },
  }
}
const savedFile = () => JSON.parse(mockPhone.files?.root ?? '{}')

const member = { id: '7', email: 'ann@kelvora.example' }
const signedIn = { student: { ...member, token: 'secret' }, idStudent: '7', currentSession: 'STUDENT_SCREEN' }
/** An earlier version kept the request of a referral sign-out whole. */
const referral = { status: 200, params: { is_redirect: true, token: 'secret' } }
const older = {
  auth: { ...signedIn, logoutReferralResultTeacher: referral },
  getTokenFirebase: { token: 'phone' },
  getListRegion: { listRegion: [{ id: '1' }] },
  // As the server wrote it.
  i18n: { lang: 'ENG' },
}
const bySlice = (slices: object) =>
  Object.fromEntries(Object.entries(slices).map(([name, slice]) => [`persist:${name}`, JSON.stringify(slice)]))

beforeEach(() => {
  Object.assign(mockPhone, { files: undefined, keys: {}, secrets: {}, broken: [] })
  jest.spyOn(console, 'log').mockImplementation(() => {})
})

test('what is persisted is there after a restart, and the session token in protected storage alone', async () => {
  const first = await start()
  await first.change(setLanguage('zho'))
  await first.change({ type: loginStudent.types.SUCCESS, response: { ...member, token: 'secret' } })
  expect(JSON.stringify(mockPhone.files)).not.toContain('secret')
  expect(Object.keys(savedFile())).toEqual(persistedSlices)
  expect(mockPhone.secrets).toEqual({ 'student.token': 'secret 7' })

  const second = await start()
  expect(second.getState()).toMatchObject({ i18n: { lang: 'zho' }, auth: { student: { ...member, token: 'secret' } } })
  await second.change(logOutStudent())
  expect((await start()).getState().auth).toMatchObject({ idStudent: '7', logoutStudentLoading: false })
  await second.change(clearUser.student())
  expect(mockPhone.secrets).toEqual({})
})

test('an answer that repeats the last one is not written again', async () => {
  const { REQUEST, SUCCESS } = actionTypes.GET_LIST_BANNER
  const app = await start()
  await app.change({ type: SUCCESS, response: [{ path: 'a' }] })
  const { files } = mockPhone
  await app.change({ type: REQUEST })
  await app.change({ type: SUCCESS, response: [{ path: 'a' }] })
  expect(mockPhone.files).toBe(files)
})

test.each([
  ['one entry for all slices', { root: JSON.stringify(older) }],
  ['an entry for each slice', bySlice(older)],
  ["with the member's id as a number", { root: JSON.stringify({ ...older, auth: { ...older.auth, idStudent: 7 } }) }],
  [
    'both, of which the newer counts',
    { root: JSON.stringify(older), ...bySlice({ getTokenFirebase: { token: 'old' } }) },
  ],
  ['a newer one that is damaged', { root: '{"auth":', ...bySlice(older) }],
])('an older layout moves to the newest and leaves no token behind: %s', async (_, keys) => {
  mockPhone.keys = { ...keys, elsewhere: 'kept' }
  const app = await start()
  expect(app.getState()).toMatchObject({ auth: signedIn, getTokenFirebase: { token: 'phone' }, i18n: { lang: 'eng' } })
  expect(mockPhone.files).toBeUndefined()
  await app.change(clickFirstRunApp())
  expect(savedFile()).toMatchObject({ auth: { student: member }, getTokenFirebase: { token: 'phone' } })
  expect(JSON.stringify([mockPhone.files, mockPhone.keys])).not.toContain('secret')
  expect(Object.keys(mockPhone.keys).filter(key => key !== 'root')).toEqual(['elsewhere'])
  expect((await start()).getState().auth).toMatchObject(signedIn)
})

test('of the oldest layout a slice that is damaged or no longer kept does no harm', async () => {
  const rooms = { listChatsStudent: { detail: [] } }
  mockPhone.keys = { ...bySlice({ getListChat: rooms, getWallet: { myWallet: 5 } }), 'persist:getListRegion': '[{' }
  const { getListChat, getWallet, getListRegion } = (await start()).getState()
  expect(getListChat).toMatchObject(rooms)
  expect([getWallet.myWallet, getListRegion.listRegion]).toEqual([0, []])
})

test('the newest layout hides older ones even when it is empty', async () => {
  Object.assign(mockPhone, { files: {}, keys: { root: JSON.stringify(older) } })
  expect((await start()).getState().auth.student).toBe('')
})

test.each([
  ['gone', {}, ''],
  ["somebody else's, whose record a full phone didn't take", { 'student.token': 'secret 8' }, ''],
  ['from before it was saved with its owner', { 'student.token': 'secret' }, '7'],
])('a user whose token is %s: the rest stays', async (_, secrets, idStudent) => {
  mockPhone.files = { root: JSON.stringify({ ...older, auth: { ...signedIn, student: member } }) }
  mockPhone.secrets = secrets
  const { auth, getTokenFirebase } = (await start()).getState()
  expect(auth).toMatchObject({ idStudent, currentSession: 'STUDENT_SCREEN' })
  expect(!!auth.student).toBe(!!idStudent)
  expect(getTokenFirebase.token).toBe('phone')
})

test("a token that the protected storage can't read costs its role the sign-in, with all that was the member's", async () => {
  const favourites = { favours: [{ course_id: '1' }] }
  mockPhone.files = {
    root: JSON.stringify({ ...older, auth: { ...signedIn, student: member }, getFavourCourse: favourites }),
  }
  mockPhone.broken = ['secret read']
  const { auth, getFavourCourse, getListRegion } = (await start()).getState()
  expect([auth.student, getFavourCourse.favours]).toEqual(['', []])
  expect(getListRegion.listRegion).toHaveLength(1)
})

test('slices of another shape start anew, one by one', async () => {
  const saved = {
    ...older,
    getHomePage: { sections: [null] },
    getListBanner: { banners: 'none' },
    getFavourCourse: [1],
    getBadgeNumber: 7,
  }
  mockPhone.files = { root: JSON.stringify(saved) }
  const state = (await start()).getState()
  expect([state.getHomePage.sections, state.getListBanner.banners, state.getFavourCourse.favours]).toEqual([[], [], []])
  expect(state.getBadgeNumber.unread_chat_student).toBe(0)
  expect(state.getListRegion.listRegion).toHaveLength(1)
})

test.each([
  ['file read', { root: JSON.stringify(older) }, {}],
  ['read of root', undefined, { root: JSON.stringify(older) }],
])('after a failed read the app starts and writes over nothing: %s', async (broken, files, keys) => {
  Object.assign(mockPhone, { files, keys, broken: [broken] })
  const app = await start()
  expect((await app.change(clickFirstRunApp())).clickFirstRunApp.isRunFirstApp).toBe(true)
  expect(mockPhone).toMatchObject({ files, keys, secrets: {} })
})

test('damaged files are set aside till a member leaves', async () => {
  mockPhone.files = { root: '{"auth":' }
  await (await start()).change(clickFirstRunApp())
  expect(savedFile().clickFirstRunApp).toEqual({ isRunFirstApp: true })
  mockPhone.files.root = '{"again'
  const app = await start()
  await app.change({ type: loginStudent.types.SUCCESS, response: { ...member, token: 'secret' } })
  expect(mockPhone.files['root.unreadable']).toBe('{"auth":\n{"again')
  await app.change(clearUser.student())
  expect(mockPhone.files['root.unreadable']).toBe('')
})

test('a failed save keeps the older layout; the next change saves everything', async () => {
  Object.assign(AppState, { currentState: 'active' })
  mockPhone.keys = bySlice(older)
  mockPhone.broken = ['file write']
  const app = await start()
  await app.change(clickFirstRunApp())
  expect(mockPhone.keys).toEqual(bySlice(older))
  mockPhone.broken = []
  await app.change({ type: 'no news' })
  expect(mockPhone.files).toBeUndefined()
  mockPhone.broken = ['removal']
  await app.change(saveKeywordSearchHistory([{ key: 2, value: 'Piano', hash: '1' }]))
  expect(savedFile()).toMatchObject({ clickFirstRunApp: { isRunFirstApp: true }, getTokenFirebase: { token: 'phone' } })
})
