import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useLanguage } from '@/app/i18n'
import { actsSoFar, useActs } from '@/state/acts'
import { showAlert } from '@/state/alerts'
import { factOf, withFact } from '@/state/facts'
import { keepSame } from '@/state/keepSame'
import type { RequestFamilyOf } from '@/state/request'
import { useRole } from '@/state/roles'
import { useOutcomes } from '@/state/useOutcomes'
import { useAsk } from '@/state/useQuestion'
import { useSlice } from '@/state/useSlice'
import { useInFront, useReturn } from './useInFront'

type Options<Result> = {
  /** What a failure does in place of an alert. */
  failure?: (cause: string) => void
  /** What the store holds of the answer: it shows until there is one, and is what shows from then on. */
  held?: NoInfer<Result> | '' | []
  /** For a form that the answer fills: what has been typed must stay. */
  once?: boolean
  /** An old answer can still be read when the new one can't be had. */
  lasts?: boolean
  /** A failure is told only to a press that needs the answer. */
  quiet?: boolean
}

const isEmpty = (held: unknown) => !held || (Array.isArray(held) && !held.length)

/** What a page knows of its question. */
type Known<Result> = {
  question: string
  answer?: Result
  /** How many things had been done when that was asked for. */
  at: number
  /** Why the last try has failed, and the same count for it. */
  cause: string
  failedAt?: number
  /** The user waits for the answer. */
  isAwaited: boolean
}
/** A question under way. Its failure is told when somebody waits for the answer. */
type Asked<Result> = { question: string; at: number; isLoud: boolean; reply: Promise<Result | undefined> }

/**
 * What the server answers to a page's own question, be it a record or a list. `answer` is undefined until it is known;
 * `cause` tells why it couldn't be had. It is asked for when the page opens, when `fields` change, since an open page is
 * returned to with new params, and when the reader signs in or out. The page in front asks again when it comes there, when
 * something was done, and when something was refused. Without `fields` nothing is asked.
 *
 * What was asked for before something was done is old: it can be read, not pressed, until the new answer has come. When that
 * can't be had, the cause takes its place.
 */
export function useAnswer<Result, Fields extends object>(
  read: RequestFamilyOf<Result, Fields>,
  fields: Fields | undefined | false | '',
  { failure = showAlert, held, once, lasts, quiet }: Options<Result> = {},
) {
  const isKept = once ?? read.isSteady
  const { memberId } = useRole()
  const reader = useSlice('auth')[memberId]
  const question = JSON.stringify([fields, useLanguage(), read.adds?.includes('token') && reader])
  const acts = useActs()
  const [storedAt] = useState(read.storedAt)
  const stored = (held || undefined) as Result | undefined
  const nothing: Known<Result> = { question, at: storedAt, cause: '', isAwaited: !!fields && isEmpty(stored) }
  const [latest, setLatest] = useState(nothing)
  const known = latest.question === question ? latest : nothing
  /** Nothing is drawn for an answer that says the same again. */
  const learn = (news: Partial<Known<Result>>) =>
    setLatest(before => keepSame(before, { ...(before.question === question ? before : nothing), ...news }))

  const shown = isEmpty(stored) && fields ? known.answer : stored
  const isOld = !!fields && !isKept && known.at < acts
  const isMissing = isOld && known.failedAt === acts
  const answer = isMissing && !lasts ? undefined : shown

  const isInFront = useInFront()
  const send = useAsk(read)
  const newest = useRef<Asked<Result>>(undefined)
  function ask(isLoud = false): Promise<Result | undefined> {
    if (!fields) return Promise.resolve(undefined)
    const at = actsSoFar()
    const asked: Asked<Result> = {
      question,
      at,
      isLoud: isLoud || !!newest.current?.isLoud,
      reply: send(fields).then(({ type, response }) => {
        // Of several questions the last one counts, also for whoever waits for an earlier one.
        if (newest.current !== asked) return newest.current?.reply
        const isAnswered = type === read.types.SUCCESS
        const cause = isAnswered ? '' : String(response)
        learn({ cause, isAwaited: false, ...(isAnswered ? { at, answer: response as Result } : { failedAt: at }) })
        // Beneath another page, such as the sign-in after a lost session, nobody waits.
        if (cause && asked.isLoud && isInFront()) failure(cause)
        asked.isLoud = false
        return isAnswered ? (response as Result) : undefined
      }),
    }
    newest.current = asked
    return asked.reply
  }
  /** Asks again and keeps what there is meanwhile, without a spinner unless it is old. */
  const refresh = (): void => void ask()
  const load = () => {
    if (fields) learn({ isAwaited: true })
    return ask(true)
  }

  const lookAgain = () => void ((isKept && 'answer' in known) || refresh())
  // An awaited answer will do, unless something was done since it was asked for.
  useReturn(() => void ((known.isAwaited && newest.current?.at === actsSoFar()) || lookAgain()))
  const begin = useEffectEvent(() => {
    if (newest.current?.question !== question) void ask(!quiet)
    else if (!isKept && isInFront()) refresh()
  })
  useEffect(() => begin(), [question, acts])
  useOutcomes(action => {
    const fact = factOf(action)
    if (fact) setLatest(before => withFact(before, fact))
    // Also when an answer is on its way: it may have been asked for before the news.
    if (action.lookAgain && isInFront()) lookAgain()
  })

  return {
    answer,
    cause: known.cause,
    loading: known.isAwaited || (isOld && !isMissing && answer !== undefined),
    /** It can be read, not pressed. */
    isOld,
    reload: (): void => void load(),
    refresh,
    /**
     * For a press that can't go on without the answer: waits for one that is under way, and asks once more for one that
     * couldn't be had, or for a new one. Nothing comes when that fails, which the user has been told.
     */
    async need(anew?: 'anew') {
      if (!fields || (answer !== undefined && !isOld && !anew)) return answer
      if (anew || !known.isAwaited || !newest.current) return load()
      newest.current.isLoud = true
      return newest.current.reply
    },
  }
}
/** What frames and lists draw of it. They say themselves that it is on its way, or why it couldn't be had. */
export type From<Answer> = Pick<Answered<Answer>, 'answer' | 'cause' | 'loading' | 'reload'> & { isOld?: boolean }
export type Answered<Result> = Omit<ReturnType<typeof useAnswer<Result, object>>, 'need'> & {
  need: (anew?: 'anew') => Promise<Result | undefined>
}
