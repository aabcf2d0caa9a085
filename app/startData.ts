import { DISTRICT, TEACHER_SCREEN } from '@/state/actionTypes'
import { baseRequest } from '@/state/baseRequest'
import { roles } from '@/state/roles'
import {
  getCourseCategoryRegisterStudent,
  getFlowIntroduceTeacherHomes,
  getHomePage,
  getListBanner,
  getListRegion,
  getProfileTeacher,
  getTeacherHomePageImage,
  getTermConditions,
} from '@/tasks/accounts'
import { getBadgeNumberStudent, getBadgeNumberTeacher } from '@/tasks/classes'
import { store } from './store'

const { student, teacher } = roles
const badges = {
  [student.side]: [student, getBadgeNumberStudent],
  [teacher.side]: [teacher, getBadgeNumberTeacher],
} as const

/** The unread counts of the side that the app shows, while somebody is signed in there. */
export function askBadges() {
  const state = store.getState()
  const side = state.auth.currentSession
  if (!side) return
  const [role, getBadgeNumber] = badges[side]
  if (!state.auth[role.name]) return
  store.dispatch(getBadgeNumber({ ...baseRequest(state, role.type), type: role.type }, role.type))
}

/** Its hearts are those of whoever asks. */
export const askHomePage = () => store.dispatch(getHomePage(baseRequest(store.getState(), student.type), student.type))

/** What the first screen of a side shows, asked for while the splash stands. */
export const loadStartData = {
  student() {
    const state = store.getState()
    store.dispatch(getListBanner(baseRequest(state), student.type))
    askHomePage()
    if (state.auth.student)
      store.dispatch(getBadgeNumberStudent({ ...baseRequest(state, student.type), type: student.type }, student.type))
  },
  teacher() {
    const state = store.getState()
    store.dispatch(getFlowIntroduceTeacherHomes(baseRequest(state), teacher.type))
    store.dispatch(getTeacherHomePageImage(baseRequest(state), teacher.type))
    if (state.auth.teacher)
      store.dispatch(getBadgeNumberTeacher({ ...baseRequest(state, teacher.type), type: teacher.type }, teacher.type))
  },
}

/** The terms of the student's settings. */
const STUDENT_SETTING_TERMS = '5'

/** Lists whose names the server words in the user's language. */
export function reloadAfterLanguageSwitch() {
  const state = store.getState()
  const base = baseRequest(state)
  store.dispatch(getTermConditions({ ...base, kind: STUDENT_SETTING_TERMS }, student.type))
  askHomePage()
  store.dispatch(getListBanner(base, student.type))
  store.dispatch(getListRegion({ ...base, slug_type: DISTRICT }, student.type))
  store.dispatch(getCourseCategoryRegisterStudent(base))
  if (state.auth.currentSession === TEACHER_SCREEN && state.auth.teacher)
    store.dispatch(getProfileTeacher({ ...baseRequest(state, teacher.type), type: teacher.type }, teacher.type))
}
