import { TEACHER_SCREEN } from '@/state/actionTypes'
import { roleOfSide, roles } from '@/state/roles'
import {
  getCourseCategoryRegisterStudent,
  getFlowIntroduceTeacherHomes,
  getHomePage,
  getListBanner,
  getListRegion,
  getPaymeStatus,
  getProfileTeacher,
  getTeacherHomePageImage,
  getTermConditions,
  messagesOf,
  withDistricts,
} from '@/tasks'
import { TC_STUDENT_SETTING } from './constants/codes'
import { store } from './store'

const { student, teacher } = roles

/** The unread counts of the side that the app shows, while somebody is signed in there. */
export function askBadges() {
  const { auth } = store.getState()
  const role = roleOfSide(auth.currentSession)
  if (role && auth[role.name]) store.dispatch(messagesOf[role.name].count({}, role.type))
}

/** Its hearts are those of whoever asks. */
export const askHomePage = () => store.dispatch(getHomePage({}, student.type))

/** The app may have been closed while the wallet was open: only this question makes the server find out how that has ended. */
function askPayment() {
  const { payment_receipt } = store.getState().savePaymentTemp.info.enrolment ?? {}
  if (payment_receipt) store.dispatch(getPaymeStatus({ payment_receipt }, student.type))
}

/** What the first screen of the current side shows. */
export function loadStartData() {
  const { auth } = store.getState()
  if (auth.currentSession === TEACHER_SCREEN) {
    store.dispatch(getFlowIntroduceTeacherHomes())
    store.dispatch(getTeacherHomePageImage())
  } else {
    store.dispatch(getListBanner())
    askHomePage()
    askPayment()
  }
  askBadges()
}

/** Lists whose names the server words in the user's language. */
export function reloadAfterLanguageSwitch() {
  const state = store.getState()
  store.dispatch(getTermConditions({ kind: TC_STUDENT_SETTING }))
  askHomePage()
  store.dispatch(getListBanner())
  store.dispatch(getListRegion(withDistricts))
  store.dispatch(getCourseCategoryRegisterStudent())
  if (state.auth.currentSession === TEACHER_SCREEN && state.auth.teacher)
    store.dispatch(getProfileTeacher({}, teacher.type))
}
