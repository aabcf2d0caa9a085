import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { strings, useLanguage } from '@/app/i18n'
import { timeNow } from '@/app/rules/moments'
import { actsSoFar, useActs } from '@/state/acts'
import { showAlert } from '@/state/alerts'
import { factOf, withFact } from '@/state/facts'
import { keepSame } from '@/state/keepSame'
import type { Reading } from '@/state/request'
import { useRole } from '@/state/roles'
import { useOutcomes } from '@/state/useOutcomes'
import { useAsk } from '@/state/useQuestion'
import { useSlice } from '@/state/useSlice'
import { useToday } from '@/ui/useClock'
import { useInFront, useReturn, useTabReturn } from './useInFront'

type Options<Result> = {
  /** What the store holds of an earlier answer: it shows until there is a new one. */
  held?: NoInfer<Result> | '' | []
  /** For a form that the answer fills: what has been typed must stay. */
  once?: boolean
  /** A failure is told only to a press that needs the answer. */
  quiet?: boolean
}

const isEmpty = (held: unknown) => !held || (Array.isArray(held) && !held.length)

/** What a page knows of its question. */
type Known<Result> = {
  question: string
  answer?: Result
  /** How many things had been done when the answer was asked for. */
  actsThen: number
  /** Why the last try has failed, and how many things had been done when it began. */
  cause: string
  triedAt?: number
  /** The user waits for the answer. */
  isAwaited: boolean
}
/** A question under way, and when it was asked. Its failure is told when somebody waits for the answer. */
type Asked<Result> = {
  question: string
  actsThen: number
  day: string
  isLoud: boolean
  reply: Promise<Result | undefined>
}

/**
 * What the server answers to a page's own question, be it a record or a list. `answer` is undefined until it is known;
 * `cause` tells why it couldn't be had. It is asked for when the page opens, when `fields` change, since an open page is
 * returned to with new params, and when the reader signs in or out. The page in front asks again when it comes there, when it
 * is pulled, when something was done, when something was refused, and when a new day has begun. Without `fields` nothing is
 * asked. Where two questions meet, the newer one counts for all who wait.
 *
 * What was asked for before something was done is old: it can be read until the new answer has come, and its links lead on;
 * what acts on it waits. When the new answer can't be had, the cause stands beside the old one.
 */
export function useAnswer<Result, Fields extends object>(
  read: Reading<Result, Fields>,
  fields: Fields | undefined | false | '',
  { held, once, quiet }: Options<Result> = {},
) {
  const isSteady = once ?? read.isSteady
  const { memberId } = useRole()
  const reader = useSlice('auth')[memberId]
  const question = JSON.stringify([fields, useLanguage(), read.adds?.includes('token') && reader])
  const begin = (): Known<Result> => {
    const answer = isEmpty(held) ? undefined : (held as Result)
    return { question, answer, actsThen: read.storedAt(), cause: '', isAwaited: !!fields && answer === undefined }
  }
  const [known, setKnown] = useState(begin)
  if (known.question !== question) setKnown(begin())
  const { answer } = known
  const acts = useActs()
  const today = useToday()
  const isOld = !!fields && !isSteady && answer !== undefined && known.actsThen < acts
  // An earlier failure says nothing of the answer that has become old since.
  const cause = isOld && known.triedAt !== acts ? '' : known.cause

  const isInFront = useInFront()
  const send = useAsk(read)
  const newest = useRef<Asked<Result>>(undefined)
  function ask(isLoud = false): Promise<Result | undefined> {
    if (!fields) {
      // The same question may come back, and is asked anew then.
      newest.current = undefined
      return Promise.resolve(undefined)
    }
    const actsThen = actsSoFar()
    const asked: Asked<Result> = {
      question,
      actsThen,
      day: timeNow().slice(0, 10),
      isLoud: isLoud || !!newest.current?.isLoud,
      reply: send(fields).then(({ type, response }) => {
        if (newest.current !== asked) return newest.current?.reply
        const isAnswered = type === read.types.SUCCESS && response !== undefined
        const news = isAnswered ? { answer: response as Result, actsThen, cause: '' } : undefined
        const cause = news ? '' : String(response ?? strings.service_not_available)
        setKnown(before => {
          if (before.question !== question) return before
          // Nothing is drawn for an answer that says the same again.
          return keepSame(before, { ...before, ...(news ?? { cause, triedAt: actsThen }), isAwaited: false })
        })
        // Beneath another page, such as the sign-in after a lost session, nobody waits.
        if (cause && asked.isLoud && isInFront()) showAlert(cause)
        asked.isLoud = false
        return news?.answer
      }),
    }
    newest.current = asked
    return asked.reply
  }
  /** Asks again and keeps what there is meanwhile, without a spinner. */
  const refresh = (): void => void ask()
  /** Asks again, and the user waits for it. */
  const load = () => {
    if (fields) setKnown(before => ({ ...before, isAwaited: true }))
    return ask(true)
  }

  const refreshUnlessSteady = () => {
    const isSettled = isSteady && answer !== undefined && !cause
    if (!isSettled) refresh()
  }
  // Whoever comes back by a tab is told a failure, as at the first press. The return itself asks.
  useTabReturn(() => {
    if (!quiet && newest.current) newest.current.isLoud = true
  })
  useReturn(() => {
    // An awaited answer will do, unless something was done since it was asked for.
    const isComing = known.isAwaited && newest.current?.actsThen === actsSoFar()
    if (!isComing) refreshUnlessSteady()
  })
  const follow = useEffectEvent(() => {
    const { current: asked } = newest
    if (asked?.question !== question) return void ask(!quiet)
    // Whoever opens the app in the morning has asked by coming back.
    const isOfToday = asked.actsThen === acts && asked.day === today
    if (!isOfToday && !isSteady && isInFront()) refresh()
  })
  useEffect(() => follow(), [question, acts, today])
  useOutcomes(action => {
    const fact = factOf(action)
    if (fact) setKnown(before => withFact(before, fact))
    if (!action.lookAgain || !isInFront()) return
    // Also when an answer is on its way: it may have been asked for before the news. Who brings them may ask by itself.
    const before = newest.current
    queueMicrotask(() => newest.current === before && refreshUnlessSteady())
  })

  return {
    answer,
    cause,
    /** There is nothing that could be acted on yet: the user waits, or an old answer is to be followed by a new one. */
    loading: known.isAwaited || (isOld && !cause),
    isOld,
    reload: (): void => void load(),
    refresh,
    /**
     * For a press that can't go on without the answer: waits for one that the user waits for already, and asks again for one
     * that is old or couldn't be had. Nothing comes when that fails, which the user has been told.
     */
    async need(anew?: 'anew'): Promise<Result | undefined> {
      if (!fields || (answer !== undefined && !isOld && !anew)) return answer
      if (anew || !known.isAwaited || !newest.current) return load()
      newest.current.isLoud = true
      return newest.current.reply
    },
  }
}
/** What frames and lists draw of it. They say themselves that it is on its way, or why it couldn't be had. */
export type From<Answer> = Pick<Answered<Answer>, 'answer' | 'cause' | 'loading' | 'reload'> & { isOld?: boolean }
export type Answered<Result> = ReturnType<typeof useAnswer<Result, object>>
