import { apiClient } from '@/api/client'
import { API_SUCCESS } from '@/api/codes'
import type { BaseRequest } from '@/api/endpoint'
import type { DeviceType, Registration, SessionMember } from '@/api/records'
import { strings } from '@/app/i18n'
import { device } from '@/app/platform/device'
import { SCREENS } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'
import { actionTypes } from '@/state/actionTypes'
import { alertError } from '@/state/alerts'
import { failureText, spoken } from '@/state/failureText'
import { requestFamily, type Outcome } from '@/state/request'
import { roles, type Role } from '@/state/roles'
import { forgetForms, isSigningIn } from '@/state/session/goOn'
import { autoLoginTeacher, loginStudent, settleIn } from '@/state/session/signIn'
import { onEvery } from '@/state/tasks'

/** The new account's owner, or why the automatic sign-in failed. */
type Registered = { member: SessionMember } | { cause: string }

/** The account exists now, so its owner is signed in with what the registration carried. */
async function signIn({ type }: Role, device_type: DeviceType, request: BaseRequest & Registration) {
  const { language, device_token, email, password } = request
  try {
    const reply = await apiClient.login({ language, device_token, type, email, password, device_type })
    if (reply.status === API_SUCCESS && reply.params) return { member: reply.params }
    return { cause: spoken(reply.message || strings.service_not_available) }
  } catch (failure) {
    return { cause: failureText(failure) }
  }
}
const registerAs = (role: Role, device_type: DeviceType) => async (request: BaseRequest & Registration) => {
  const { status, message } = await apiClient.register(request)
  const params: Registered = status === API_SUCCESS ? await signIn(role, device_type, request) : { cause: '' }
  return { status, message, params }
}

/** A registration has ended when its owner is signed in; until then no second one goes out. */
export const registerStudent = requestFamily(
  'acts',
  'AUTH_REGISTER_STUDENT',
  registerAs(roles.student, device.typeCode),
  {
    adds: ['type'],
    isForStrangers: true,
    unanswered: 'registration_unanswered',
    puts: (own, registered) => ('member' in registered ? [own, loginStudent.success(registered.member)] : [own]),
  },
)
export const registerTeacher = requestFamily('acts', 'AUTH_REGISTER_TEACHER', registerAs(roles.teacher, '1'), {
  adds: ['type'],
  isForStrangers: true,
  unanswered: 'registration_unanswered',
  puts: (own, registered) => ('member' in registered ? [own, autoLoginTeacher(registered.member)] : [own]),
})

/** Who could not be signed in does it by hand, and can't go back to register once more. */
const askToSignIn =
  (role: Role) =>
  ({ response }: Outcome<Registered>) => {
    if ('member' in response) return
    if (isSigningIn(role)) NavigationService.navigate(role.signIn)
    forgetForms(role)
    alertError(`${strings.registration_successful}\n${response.cause}`)
  }

/** The new tutor's tab bar lies beneath the good news. */
function* welcome() {
  if (isSigningIn(roles.teacher)) {
    NavigationService.replace(roles.teacher.tabBar)
    NavigationService.navigate(SCREENS.RegisterTeacherSuccess)
  }
  yield* settleIn(roles.teacher)
}

export const registrationFollowUps = [
  onEvery(registerStudent.types.SUCCESS, askToSignIn(roles.student)),
  onEvery(registerTeacher.types.SUCCESS, askToSignIn(roles.teacher)),
  onEvery(actionTypes.AUTH_LOGIN_TEACHER.AUTO, welcome, registerTeacher.fail),
]
