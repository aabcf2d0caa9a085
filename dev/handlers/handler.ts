import { API_LOST_SESSION, API_SUCCESS, type PaymentReturn } from '@/api/codes'
import type { Endpoint, Upload } from '@/api/endpoint'
import type { OperationName, Operations } from '@/api/operations'
import type { LanguageCode, RoleCode } from '@/app/constants/codes'
import type { Account, Session, Student, Teacher, Text } from '../market/types'
import type { World } from '../market/world'

type Carried<Row> = Row extends Endpoint<infer Params, infer Request> ? { params: Params; request: Request } : never
/** Uploads arrive as a form, whose values are texts; their pictures are in the context. */
type Received<Request> = 'picture' extends keyof Request
  ? Request extends { picture?: Upload[] }
    ? { [Key in Exclude<keyof Request, 'picture'>]: string }
    : Request
  : Request

/** The payment returns are no rows of the table: the app reports them with the query of the link that it got. */
export type CallName = OperationName | PaymentReturn
type RowOf<Name extends CallName> = Name extends OperationName
  ? Carried<Operations[Name]>
  : { request: { paymentRequestId?: string }; params: unknown }
export type RequestOf<Name extends CallName> = Received<RowOf<Name>['request']>
export type ParamsOf<Name extends CallName> = RowOf<Name>['params']

/** Answers one operation with the reply's `params`, or with an `Answer` when the reply is more or other than that. */
export type Handler<Name extends CallName> = (
  request: RequestOf<Name>,
  context: Context,
) => ParamsOf<Name> | Answer | Promise<ParamsOf<Name> | Answer>
export type Handlers = { [Name in CallName]?: Handler<Name> }

export class Answer {
  constructor(
    readonly status: number,
    readonly message = '',
    /** Left out of the reply when undefined. */
    readonly params?: unknown,
  ) {}
}
/** A success that only has something to say. */
export const done = (message = '') => new Answer(API_SUCCESS, message, {})
/** Thrown from anywhere below a handler: the reply for a request that can't be served. */
export class Refusal extends Error {
  constructor(readonly answer: Answer) {
    super(answer.message)
  }
}
/** A status that the app has no name for: it shows the message. */
export const REFUSED = 300
export const refuse = (message: string, status = REFUSED): never => {
  throw new Refusal(new Answer(status, message, {}))
}

type Services = {
  world: World
  request: { language?: string; type?: unknown; device_token?: string }
  session?: Session
  /** Paths of the uploaded pictures, in the form's order. */
  pictures: string[]
  /** The server's address as the phone reached it, ending in "/". */
  address: string
  /** Sends a push message to every phone on which the member is signed in on that side. */
  push: (role: RoleCode, memberId: string, data: Record<string, string>) => void
}
export class Context {
  readonly world: World
  readonly pictures: string[]
  readonly address: string
  readonly push: Services['push']
  readonly session?: Session
  readonly language: LanguageCode
  readonly deviceToken: string
  /** The side that asks, for operations that serve both. */
  readonly role: RoleCode

  constructor({ world, request, session, pictures, address, push }: Services) {
    this.world = world
    this.pictures = pictures
    this.address = address
    this.push = push
    this.session = session
    this.language = request.language === 'eng' ? 'eng' : 'zho'
    this.deviceToken = request.device_token ?? ''
    this.role = request.type === '1' || request.type === '2' ? request.type : (session?.roles[0] ?? '1')
  }

  /** A text in the request's language. */
  readonly say = (text: Text) => text[this.language]

  /** The student who asks, if one is signed in; `student` and `teacher` end the request when nobody is. */
  get visitor(): Student | undefined {
    return this.session?.roles.includes('1') ? this.world.student(this.session.memberId) : undefined
  }
  get student(): Student {
    return this.visitor ?? lostSession()
  }
  get teacher(): Teacher {
    return this.session?.roles.includes('2') ? this.world.teacher(this.session.memberId) : lostSession()
  }
  /** The signed-in member on the side that asks. */
  get account(): Account {
    return this.role === '1' ? this.student : this.teacher
  }
}
const lostSession = () => refuse('Please sign in again.', API_LOST_SESSION)
