import type { ClassStatus, CourseType, EnrolmentStatus, OutgoingMessage, PaymentMethodId } from '@/api/records'
import type { LanguageCode, RoleCode } from '@/app/constants/codes'

/** Rows point at each other by id. Ids are texts, money is in Hong Kong dollars, `picture` is a path on the server. */
export type Text = Record<LanguageCode, string>
export type Named = { id: string; name: Text }
export type Position = { latitude: number; longitude: number }

export type Region = Named & { districts: District[] }
/** The first district of a region stands for the whole region. */
export type District = Named & { position: Position }
export type Category = Named & { picture: string; colour: string }

/** One side of a member. A person with both accounts has a row in each list, under one id. */
export type Account = {
  id: string
  email: string
  /** MD5 of the password. */
  password: string
  firstName: string
  lastName: string
  phone: string
  birthday: string
  /** Empty until the member says. */
  gender: '' | '1' | '2'
  picture: string
  referralCode: string
  facebookId?: string
  appleId?: string
  language: LanguageCode
  pushes: { course: boolean; payment: boolean; promotion: boolean; maintenance: boolean }
}
export type Student = Account & {
  credits: number
  stamps: number
  categoryIds: string[]
  districtIds: string[]
  favouriteCourseIds: string[]
}
export type Teacher = Account & {
  /** "1" is a company, whose `lastName` is the company's name. */
  kind: '0' | '1'
  payout: { method: PaymentMethodId | ''; bankId: string; account: string; holder: string }
  /** A person's identity or a company's registration, needed before the first course. */
  hasProof: boolean
}
/** `token` opens every side in `roles`; one person's two sides share it on one phone. */
export type Session = { token: string; memberId: string; roles: RoleCode[]; deviceToken: string }

export type Resume = {
  id: string
  teacherId: string
  name: string
  teacherName: string
  gender: Account['gender']
  picture: string
  introduction: Text
  education: (ResumeEntry & { school: Text })[]
  experience: ResumeEntry[]
  awards: ResumeEntry[]
  certificates: ResumeEntry[]
}
export type ResumeEntry = { year: string; description: Text }

export type Course = {
  id: string
  teacherId: string
  type: CourseType
  title: Text
  description: Text
  remark: Text
  terms: Text
  certificate: Text
  categoryId: string
  languageIds: string[]
  ageGroupIds: string[]
  resumeId: string
  /** What one lesson costs. */
  lessonPrice: number
  /** A wide and a 4:3 picture. */
  pictures: { wide: string; standard: string }
  /** Enrolments count at once; otherwise the teacher answers each. */
  approvesAtOnce: boolean
  allowsSwaps: boolean
  /** What a place costs in stamps, which then takes no money; else 0. */
  stampPrice: number
  published: Date
  teacherNote: string
  /** Listed for another school, without ratings and places. */
  catalogueSchool?: string
}

/** One run of a course, or one venue of a private course. */
export type CourseClass = {
  id: string
  courseId: string
  code: string
  /** "4" waits for the marketplace's approval, "3" was called off, "1" ended early; else the lessons' times tell. */
  fixedStatus?: Extract<ClassStatus, '1' | '3' | '4'>
  /** It was called off although somebody had a place. */
  letStudentsDown?: boolean
  districtId: string
  address: Text
  position: Position
  /** Places for the whole run; where students choose single lessons, each lesson has its own. */
  vacancy: number
  minimum: number
  /** A corrected price for one lesson. */
  adjustedPrice?: number
  views: number
  shares: number
}
/** Lessons of a private course exist once a student has paid for the agreed time. */
export type Lesson = {
  id: string
  classId: string
  start: Date
  end: Date
  cancelled: boolean
  vacancy: number
  minimum: number
  swapLimit: number
  /** A time agreed on in a swap: for one student alone, and none of its class's own lessons. */
  isExtra?: true
}

export type Enrolment = {
  id: string
  studentId: string
  classId: string
  /** The lessons taken; a swap changes the list and is remembered in `swaps`. */
  lessonIds: string[]
  checkedInLessonIds: string[]
  /** A private lesson's time, which becomes a lesson once it is paid for. */
  agreed?: { start: Date; end: Date }
  status: EnrolmentStatus
  method: PaymentMethodId | 'credits' | 'stamps'
  /** What was paid, the part from credits included. */
  price: number
  credits: number
  stamps: number
  created: Date
  /** Somebody else whom the student enrolled. */
  attendee?: { firstName: string; lastName: string; phone: string }
  /** What went back, when lessons were called off or the place ended. `credits` is the part that came as credits. */
  refunds: { at: Date; amount: number; credits: number }[]
  /** The teacher has got the fee with a statement. */
  isPaidOut?: boolean
}
export type Swap = {
  id: string
  enrolmentId: string
  fromLessonId: string
  toLessonId: string
  created: Date
}

/** A payment handed to a provider. The return link brings back its id, which only its member's phone knows. */
export type Payment = { id: string; method: PaymentMethodId; outcome: 'waiting' | 'paid' | 'failed' } & (
  { enrolmentId: string; planId?: undefined } | { planId: string; enrolmentId?: undefined }
)
/** A listing slot; `courseId` once it is used. */
export type Plan = {
  id: string
  teacherId: string
  courseType: CourseType
  maxLessons: number
  price: number
  created: Date
  expiry: Date
  paid: boolean
  courseId?: string
}
export type PlanPrice = { id: string; courseType: CourseType; maxLessons: number; price: number }
export type Statement = {
  id: string
  teacherId: string
  code: string
  created: Date
  bonus: number
  refund: number
  lines: { created: Date; courseId: string; students: { name: string; price: number }[] }[]
}

/** The messages between a student and the teacher of a class. */
export type Room = { id: string; studentId: string; classId: string; messages: Message[] }
/** `sent` is the message as the app sent it: a text, a picture's path or a proposal. */
export type Message = {
  from: RoleCode
  created: Date
  /** Whom it has news for: the other side, and the writer again once an offer was answered. */
  unreadBy?: RoleCode
  sent: Partial<OutgoingMessage> & Pick<OutgoingMessage, 'content' | 'is_json' | 'kind'>
}

export type Notification = {
  id: string
  memberId: string
  role: RoleCode
  group: 1 | 2 | 3 | 4 | 5
  title: Text
  summary: Text
  text: Text
  created: Date
  read: boolean
  classId?: string
  /** A sign-up that waits for the teacher's answer. */
  enrolmentId?: string
  /** Else the class's first. */
  lessonId?: string
}
export type Broadcast = {
  id: string
  teacherId: string
  courseIds: string[]
  title: string
  text: string
  created: Date
}

export type Review = {
  id: string
  studentId: string
  classId: string
  stars: number
  text: string
  anonymous: boolean
  created: Date
}

export type Gift = Named & {
  description: Text
  picture: string
  storeId: string
  stamps: number
  perPerson: number
  quota: number
  due: Date
}
export type Store = Named & { places: { id: string; address: Text }[] }
export type Redemption = {
  id: string
  studentId: string
  giftId: string
  placeId: string
  quantity: number
  coupon: string
  created: Date
  used: boolean
}

export type Banner = { picture: string; link: string; courseId: string }
export type Slide = { title: Text; text: Text; link: string; picture: string }
export type Upload = { path: string; type: string; bytes: Buffer }
