import { randomUUID } from 'node:crypto'
import { API_SUCCESS_AND_DONT_EXIST_FACEBOOK_ACCOUNT, API_SUCCESS_BUT_ALREADY_ACCOUNT } from '@/api/codes'
import type { Registration, SessionMember, SignIn } from '@/api/records'
import { TYPE_STUDENT, TYPE_TEACHER, type RoleCode } from '@/app/constants/codes'
import { newStudent, newTeacher, PASSWORD } from '../market/members'
import type { Account, Session } from '../market/types'
import { md5, text } from '../market/values'
import { nextId, type World } from '../market/world'
import { Answer, done, refuse, type Context, type Handlers } from './handler'

const texts = {
  wrong: text('The e-mail or the password is wrong.', '電郵或密碼不正確。'),
  taken: text('This e-mail already has an account. Please sign in.', '此電郵已註冊，請直接登入。'),
  unknownEmail: text('No account has this e-mail.', '找不到使用此電郵的帳戶。'),
  unknownReferral: text('This referral code does not exist.', '推薦碼不存在。'),
  mailed: text('We have sent you a new password.', '新密碼已發送至你的電郵。'),
}

const accounts = (world: World, role: RoleCode): Account[] => (role === TYPE_STUDENT ? world.students : world.teachers)
const otherSide = (role: RoleCode) => (role === TYPE_STUDENT ? TYPE_TEACHER : TYPE_STUDENT)
const sameEmail =
  (email = '') =>
  (account: Account) =>
    email.trim() !== '' && account.email.toLowerCase() === email.trim().toLowerCase()

/** Opens a session. A member's other side on the same phone goes on with the new token as well. */
function openSession(role: RoleCode, account: Account, { world, deviceToken, language }: Context): SessionMember {
  // Push messages come in the phone's language.
  account.language = language
  const held = world.sessions.filter(row => row.memberId === account.id && row.deviceToken === deviceToken)
  const roles = [role, ...held.flatMap(session => session.roles)]
  const token = randomUUID()
  world.sessions.push({ token, memberId: account.id, roles: [...new Set(roles)], deviceToken })
  return {
    id: account.id,
    token,
    email: account.email,
    first_name: account.firstName,
    last_name: account.lastName,
    phone: account.phone,
    dob: account.birthday,
    gender: account.gender,
    image: account.picture,
    ...('kind' in account && { teacher_type: account.kind === '1' ? '1' : '0' }),
  }
}

export const idList = (list = '') => {
  const ids: unknown = list ? JSON.parse(list) : []
  return Array.isArray(ids) ? ids.map(String) : []
}

type Details = { email?: string; referral_code?: string }
/** An e-mail has one account on each side, and a referral code is somebody's. */
function check(role: RoleCode, { email, referral_code: referral }: Details, { world, say }: Context) {
  if (accounts(world, role).some(sameEmail(email))) refuse(say(texts.taken))
  const everybody = [...world.students, ...world.teachers]
  if (referral && !everybody.some(({ referralCode }) => referralCode === referral)) refuse(say(texts.unknownReferral))
}

/** A new side: of the member signed in on the other one, or of whoever has the same e-mail there, or of a new member. */
function openAccount(
  role: RoleCode,
  details: Partial<Registration> & Pick<SignIn, 'facebook_id' | 'apple_id'>,
  context: Context,
) {
  const { world, session, language } = context
  const { email = '' } = details
  check(role, details, context)
  const free = (id?: string) => (accounts(world, role).some(account => account.id === id) ? undefined : id)
  const known = accounts(world, otherSide(role)).find(sameEmail(email))
  const id = free(session?.memberId) ?? free(known?.id) ?? nextId([...world.students, ...world.teachers])
  const account: Partial<Account> = {
    email,
    password: details.password ?? '',
    firstName: details.first_name ?? '',
    lastName: details.last_name ?? '',
    phone: details.phone ?? '',
    picture: details.avatar_link || '',
    facebookId: details.facebook_id,
    appleId: details.apple_id,
    language,
  }
  if (role === TYPE_TEACHER) {
    const opened = newTeacher(id, account, details.teacher_type)
    world.teachers.push(opened)
    return opened
  }
  const opened = newStudent(id, account, idList(details.category_interest), idList(details.district_interest))
  world.students.push(opened)
  return opened
}

const socialSignIn = (identity: 'facebook' | 'apple') => (request: SignIn, context: Context) => {
  const id = identity === 'facebook' ? request.facebook_id : request.apple_id
  if (!id) return refuse(context.say(texts.wrong))
  const known = accounts(context.world, request.type).find(account => account[`${identity}Id`] === id)
  const details = { ...request, type: undefined }
  return openSession(request.type, known ?? openAccount(request.type, details, context), context)
}
const socialCheck = (key: 'facebookId' | 'appleId', id: string, { world, role }: Context) =>
  id && accounts(world, role).some(account => account[key] === id)
    ? done()
    : new Answer(API_SUCCESS_AND_DONT_EXIST_FACEBOOK_ACCOUNT)

/** Ends the side that asks; the member's other one goes on when both share the token. */
function signOut({ world, role }: Context, isMeant: (session: Session) => boolean) {
  for (const session of world.sessions.filter(isMeant)) session.roles = session.roles.filter(held => held !== role)
  world.sessions = world.sessions.filter(({ roles }) => roles.length)
  return {}
}

export const signIn: Handlers = {
  login({ type, email = '', password = '' }, context) {
    const account = accounts(context.world, type).find(sameEmail(email))
    if (!account || !account.password || account.password !== password) return refuse(context.say(texts.wrong))
    return openSession(type, account, context)
  },
  loginFacebook: socialSignIn('facebook'),
  loginApple: socialSignIn('apple'),

  logOut: ({ token }, context) => signOut(context, session => session.token === token),
  /** A phone can only sign its own sessions out. */
  forceLogout: ({ member_id: id }, context) =>
    signOut(context, ({ memberId, deviceToken }) => memberId === id && deviceToken === context.deviceToken),

  register(request, context) {
    openAccount(String(request.type) === TYPE_TEACHER ? TYPE_TEACHER : TYPE_STUDENT, request, context)
    return {}
  },
  checkUserExist(details, context) {
    const { world, role } = context
    check(role, details, context)
    return accounts(world, otherSide(role)).some(sameEmail(details.email))
      ? new Answer(API_SUCCESS_BUT_ALREADY_ACCOUNT)
      : done()
  },
  checkExistFacebookAccount: ({ facebook_id }, context) => socialCheck('facebookId', facebook_id, context),
  checkExistAppleAccount: ({ apple_id }, context) => socialCheck('appleId', apple_id, context),
  /** Nobody reads the mail here: the new password is the one that every test member has. */
  forgetPassword({ email }, { world, role, say }) {
    const account = accounts(world, role).find(sameEmail(email)) ?? refuse(say(texts.unknownEmail))
    account.password = md5(PASSWORD)
    return done(say(texts.mailed))
  },
}
