import { removeSpace } from './utils'

export const POSITION_CHAT_LEFT = 1
export const POSITION_CHAT_RIGHT = 2

/** Requests send the number; records from the server carry its text. */
export const KIND_SWAP = 1
export const KIND_STUDY = 2
export const KIND_CHAT = 3

export const ACCEPT_SIGN_UP = 'ACCEPT_SIGN_UP'
export const DECLINE_SIGN_UP = 'DECLINE_SIGN_UP'

export const STUDENT_CANCEL_LESSON = 'STUDENT_CANCEL_LESSON'
export const STUDENT_ACCEPT_LESSON = 'STUDENT_ACCEPT_LESSON'
export const TEACHER_WAITING_RESPONSE = 'TEACHER_WAITING_RESPONSE'
export const TEACHER_CANCEL_LESSON = 'TEACHER_CANCEL_LESSON'
export const NORMAL_CHAT = 'NORMAL_CHAT'

export const TYPE_NOTIFICATION_PUSH = '1'
export const TYPE_NOTIFICATION_CHAT = '2'

/** The contents of a proposal's message, from the teacher's offer to its end. */
export const proposal = {
  declined: '{"action":0}',
  accepted: '{"action":1}',
  waiting: '{"action":3}',
  withdrawn: '{"action":4}',
  beingPaid: '{"action":5}',
} as const

type Told = { is_json: string; content: string }
export const says = ({ is_json, content }: Told, ...what: string[]) =>
  is_json === '1' && what.includes(removeSpace(content))
/** Answers and withdrawals are no messages of their own: they change the proposal that they are about. */
export const settles = (message: Told) => says(message, proposal.accepted, proposal.declined, proposal.withdrawn)

const outcomes: Record<string, ProposalOutcome> = {
  0: STUDENT_CANCEL_LESSON,
  1: STUDENT_ACCEPT_LESSON,
  4: TEACHER_CANCEL_LESSON,
}
export type ProposalOutcome =
  | typeof STUDENT_CANCEL_LESSON
  | typeof STUDENT_ACCEPT_LESSON
  | typeof TEACHER_WAITING_RESPONSE
  | typeof TEACHER_CANCEL_LESSON
  | typeof NORMAL_CHAT

/** What has become of the proposal that a chat message holds. */
export function parseChatSignUp(content: string): ProposalOutcome {
  try {
    const proposal: { action?: number } | null = JSON.parse(content)
    if (!proposal) return NORMAL_CHAT
    return (typeof proposal.action === 'number' && outcomes[proposal.action]) || TEACHER_WAITING_RESPONSE
  } catch {
    return NORMAL_CHAT
  }
}

/** It can still be answered, also when its payment was begun and broke off. */
export const isOpenOffer = ({ content }: Pick<Told, 'content'>) => parseChatSignUp(content) === TEACHER_WAITING_RESPONSE
